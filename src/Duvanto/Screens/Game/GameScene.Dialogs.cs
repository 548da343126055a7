using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The questions and notices during a match, and the panels at its end.</summary>
public static partial class GameScene
{
    private const int DialogOrder = 10;
    private const float QuestionHeight = 500;

    /// <summary>First one looks at the board as it ended.</summary>
    private const float LookSeconds = 0.9f;

    private const float DiscSeconds = 0.35f;

    /// <summary>From the winner's disc to its crown.</summary>
    private const float CrownSeconds = DiscSeconds + ResultDisc.SecondsToTurn;

    private const float DiscSize = 420;

    private static readonly Vector2 resultPlace = new(0, 180);

    private static void BuildDialogs(SceneObject content, ZelGameSceneController screen)
    {
        var canvas = Make.Canvas("Dialogs", content, DialogOrder);
        var windows = Make.Box("Windows", canvas);
        screen.sureDialog = windows.Add<ZelSureGameDialogWindow>();
        screen.mustPassDialog = windows.Add<ZelMustPassGameDialogWindow>();
        screen.drawDialog = windows.Add<ZelDrawGameDialogWindow>();
        screen.gameOverDialog = windows.Add<ZelGameOverDialogWindow>();
        screen.sureDialog.gameSceneController = screen.mustPassDialog.gameSceneController =
            screen.drawDialog.gameSceneController = screen.gameOverDialog.gameSceneController = screen;

        var question = BuildQuestion(canvas);
        screen.sureDialog.sureDialogGameManager = question;
        screen.mustPassDialog.mustPassDialogGameManager = question;
        screen.drawDialog.dialogDrawGameManager = question;
        screen.drawDialog.dialogRejectedDrawManager = BuildRejected(canvas);
        screen.gameOverDialog.dialogGameManager = BuildGameOver(canvas, screen);
    }

    private static ZelGameDialogManager BuildQuestion(SceneObject canvas)
    {
        var question = Make.Box("Question", canvas).Add<ZelGameDialogManager>();
        question.sign = BuildFrame(question, QuestionHeight).Signed("flag").Sign!.Object.Add<SpriteClips>();
        question.sign.Clips = Array.ConvertAll(["flag", "tie", "board"], sign => new Clip(sign, [Resources.Sprite($"Pictures/Signs/{sign}-white")!]));
        return question;
    }

    private static ZelRejectedDrawDialogManager BuildRejected(SceneObject canvas)
    {
        var rejected = Make.Box("Rejected", canvas).Add<ZelRejectedDrawDialogManager>();
        var frame = BuildFrame(rejected, 640);
        frame.Title.Rect.Size = frame.Title.Rect.Size with { Y = 150 };
        frame.Title.Rect.AnchoredPosition += new Vector2(0, -30);
        frame.Text.Rect.OffsetMax = frame.Text.Rect.OffsetMax with { Y = -340 };

        rejected.tieCounter = rejected.Object.Add<TieCounter>();
        rejected.tieCounter.tieAnimator = BuildOffers(frame.Panel, new Vector2(0, -290),
            [Count(2), Count(1), Count(0)]);
        return rejected;

        static Clip Count(int left) =>
            new($"{ZelRejectedDrawDialogManager.TIE_COUNT_POPUP_ANIM}_{left + 1}_{left}", [Offers(left + 1), Offers(left)], 0.5f);
    }

    private static ZelTimerDialogManager BuildGameOver(SceneObject canvas, ZelGameSceneController screen)
    {
        var it = Make.Box("GameOver", canvas);
        var end = it.Add<ZelTimerDialogManager>();
        var frame = BuildFrame(end, 540);
        frame.Text.Rect.OffsetMin = frame.Text.Rect.OffsetMin with { Y = 290 };
        frame.Text.FontSize = frame.Text.BestFitMax = Theme.ButtonSize;
        end.descDetailsText = Make.Label("Details", frame.Panel, "");
        end.descDetailsText.Rect.Place(Theme.Bottom, new Vector2(0, 262), new Vector2(800, 60));
        end.descDetailsText.Color = Theme.QuietText;

        end.blackPanel = Cover("Black", it);
        // Behind the winner's disc.
        end.winParticles = Make.Box("Particles", it);
        end.winParticles.Add<Confetti>(confetti =>
        {
            (confetti.Source, confetti.Delay) = (resultPlace, LookSeconds + CrownSeconds);
            confetti.MakePieces();
        });
        end.winRankedDialog = BuildResult("WinRanked", it, isWon: true);
        end.winDialog = BuildResult("Win", it, isWon: true);
        end.loseDialog = BuildResult("Lose", it, isWon: false);
        end.winTextsPanel = BuildResultText("WinTexts", it, DiscSeconds + ResultDisc.SecondsToTurn / 2);
        end.loseTextsPanel = BuildResultText("LoseTexts", it);
        end.winLoseDialogButton = Make.Button("Continue", it, "OK", "primaryButton").Translated(screen.translator!, OK_KEY);
        end.winLoseDialogButton.Object.Rect!.Place(Theme.Centre, new Vector2(0, -470), new Vector2(480, Theme.ButtonHeight));
        end.winLoseDialogButton.Object.Add<Appear>(appear => (appear.Seconds, appear.Delay) = (0.3f, DiscSeconds));
        end.blackPanel.Add<PopUp>().GoBack = end.winLoseDialogButton.Clicked.Raise;
        foreach (var part in new[] { end.blackPanel, end.winRankedDialog, end.winDialog, end.loseDialog, end.winParticles,
            end.winTextsPanel, end.loseTextsPanel, end.winLoseDialogButton.Object })
        {
            foreach (var appear in part.GetAllBelow<Appear>(inactiveToo: true))
                appear.Delay += LookSeconds;
            part.SetActive(false);
        }
        return end;
    }

    private static DialogFrame BuildFrame(ZelGameDialogManager dialog, float height)
    {
        var root = Make.Box("Panel", dialog.Object);
        var frame = new DialogFrame(root, height);
        dialog.containerGameOverPanelObject = root;
        dialog.titleText = frame.Title;
        dialog.descText = frame.Text;
        (dialog.noGameButton, dialog.noButtonLabel) = WithText(frame.AddButton("No", "Cancel"));
        (dialog.yesButton, dialog.yesButtonLabel) = WithText(frame.AddButton("Yes", "OK", primary: true));
        return frame;

        static (Button, Label) WithText(Button button) => (button, button.TextLabel());
    }

    /// <summary>Three dots for the draw offers that are left.</summary>
    private static SpriteClips BuildOffers(SceneObject parent, Vector2 fromTop, IReadOnlyList<Clip> counts)
    {
        var dots = Make.Picture("Offers", parent, "Pictures/Interface/offers-3");
        dots.Rect.Place(Theme.Top, fromTop, dots.PreferredSize);
        var clips = dots.Object.Add<SpriteClips>();
        clips.Clips = counts;
        return clips;
    }

    private static Sprite Offers(int left) => Resources.Sprite($"Pictures/Interface/offers-{left}")!;

    private static SceneObject Cover(string name, SceneObject parent)
    {
        var cover = Make.Cover(name, parent, Color.Black.WithAlpha(0.78f));
        cover.Object.Add<Appear>().From = 1;
        return cover.Object;
    }

    private static SceneObject BuildResult(string name, SceneObject parent, bool isWon)
    {
        var result = Make.Box(name, parent);
        if (isWon)
        {
            var rays = Make.Picture("Rays", result, "Pictures/Interface/particles/rays");
            rays.Rect.Place(Theme.Centre, resultPlace, new Vector2(1000));
            rays.Object.Add<Turning>();
            rays.Object.Add<Appear>(appear => (appear.Seconds, appear.Delay) = (0.6f, CrownSeconds));
        }
        var disc = Make.Box("Disc", result);
        disc.Rect!.Place(Theme.Centre, resultPlace, new Vector2(DiscSize));
        disc.Add<Appear>(appear => (appear.From, appear.Seconds) = (0.5f, DiscSeconds));
        var end = disc.Add<ResultDisc>();
        end.Delay = LookSeconds + DiscSeconds;
        if (isWon)
        {
            end.Turner = Make.Box("Turner", disc).Add<TurningDisc>();
            // The discs with a sign are that much larger in their pictures.
            end.Turner.Object.Rect!.Place(Theme.Centre, new Vector2(0, 2 * DiscSize / 128), new Vector2(DiscSize * 1.08f));
        }
        end.Face = Make.Picture("Face", disc, "Pictures/Results/win-white1");
        if (isWon)
            end.Face.Object.Add<Appear>(appear => (appear.From, appear.Seconds, appear.Delay) = (1, 0.12f, CrownSeconds));
        return result;
    }

    private static SceneObject BuildResultText(string name, SceneObject parent, float delay = 0)
    {
        var panel = Make.Box(name, parent);
        panel.Rect!.Place(Theme.Centre, new Vector2(0, -190), new Vector2(960, 220));
        Make.Label("Text", panel, "", 96, bold: true);
        panel.Add<Appear>(appear => (appear.Seconds, appear.Delay) = (0.3f, delay));
        return panel;
    }
}

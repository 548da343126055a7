using System.Numerics;
using Corvane.Utils.Translator;
using QuilloZel.Serialization.Local;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The start menu: the game's name, and below it the ways into a match.</summary>
public static partial class StartScene
{
    private const float ButtonWidth = 680;
    private const int Discs = 5;
    private const float DiscScale = 1.5f;
    private const float DiscPitch = 176;
    private const int Buttons = 1;

    public static void Build(Scene scene)
    {
        var it = Make.Canvas("StartMenu", Make.Content());
        var texts = it.Add<TranslationApplyScript>();
        var menu = it.Add<ZelStartMenuController>();
        // Nothing else leads to the pop-up, and so to a match of two people, while there is no settings screen.
        menu.testShowStartPopUp = true;

        Make.Background(it);
        Make.Logo(it).Object.Add<Appear>(appear => appear.IsKnown = ZelSceneLoader.FindInstance() is { useSplashLoadingScene: true });
        var body = Make.Box("Body", it);
        body.Add<Appear>();
        BuildPicture(body, texts);
        BuildButtons(body, texts, menu);
        BuildStartPopUp(it, menu);
        BuildQuestions(it, texts, menu);
        var shade = Make.Box("Shade", it).Add<Image>();
        (shade.Color, shade.IsTouchTarget) = (Theme.Dim.WithAlpha(0), false);
        shade.Object.Add<FadingShade>().Dialogs =
            [menu.startGamePopUp!, menu.tutorialPopUp!, menu.surePopUp!, menu.feedbackPopUp!, menu.ratePopUp!];
        it.Add<StartEvent>().Started.Add(GameBoardScene.Prepare);
    }

    private static void BuildPicture(SceneObject body, TranslationApplyScript texts)
    {
        var slogan = Make.Label("Slogan", body, "").Translated(texts, SLOGAN_KEY);
        slogan.Color = Theme.QuietText;
        slogan.Rect.Place(Theme.Centre, new Vector2(0, 420), new Vector2(900, 60));

        var row = Make.Box("Discs", body);
        row.Rect!.Place(Theme.Centre, new Vector2(0, 210), Vector2.Zero);
        var prefix = $"piece_duvanto{(int)PrefsManager.Instance.StoneSet + 1}_";
        var clips = Resources.Clips("Pictures/Discs/clips", prefix);
        var wave = row.Add<DiscWave>();
        (wave.ToBlack, wave.ToWhite) = (prefix + "A-to-B", prefix + "B-to-A");
        Clip[] turns = [clips[wave.ToBlack], clips[wave.ToWhite]];
        for (var i = 0; i < Discs; i++)
        {
            var disc = Make.Box("Disc", row);
            disc.Rect!.Place(Theme.Centre, new Vector2((i - (Discs - 1) / 2f) * DiscPitch, 0), Vector2.Zero);
            wave.Discs.Add(disc);
            Part("Shadow", disc, Array.ConvertAll(turns, clip => new Clip(clip.Name, clip.Shadows, clip.FrameSeconds)));
            Part("Top", disc, turns);
        }

        // A disc at rest looks like one that has just been turned to white.
        static void Part(string name, SceneObject disc, Clip[] turns)
        {
            var image = Make.Box(name, disc).Add<Image>();
            image.IsTouchTarget = false;
            image.Sprite = turns[1].Frames[^1];
            image.Rect.Place(Theme.Centre, Vector2.Zero, image.PreferredSize * DiscScale);
            image.Object.Add<SpriteClips>().Clips = [new Clip("rest", [image.Sprite]), .. turns];
        }
    }

    private static void BuildButtons(SceneObject body, TranslationApplyScript texts, ZelStartMenuController menu)
    {
        var column = Make.Box("Buttons", body);
        column.Rect!.Place(Theme.Centre, new Vector2(0, -360), new Vector2(ButtonWidth, 700));
        column.Add<ColumnLayout>(layout =>
        {
            layout.Spacing = Theme.Gap;
            layout.Alignment = Theme.Top;
        });
        // With a saved match, going on with it comes first.
        var playLook = File.Exists(ZelLocalGameStateManager.SavePath) ? "normalButton" : "primaryButton";
        menu.continueOfflineButton = Button("Continue", CONTINUE_OFFLINE_KEY, "primaryButton", menu.ContinueSingleOfflineBtnClick);
        menu.showStartPopUpButton = Button("Play", PLAY_KEY, playLook, menu.ShowStartGamePopUp);
        menu.vsCPUButton = Button("VsComputer", PLAY_VS_CPU_KEY, playLook, menu.PlayDefaultOfflineBtnClickWithSureDialog);
        menu.hotSeatButton = Button("TwoPlayers", PLAY_VS_HUMAN_KEY, playLook, menu.PlayDefaultOfflineBtnClickWithSureDialog);
        Button("Online", PLAY_ONLINE_KEY, "normalButton", menu.PlayOnlineBtnClick);
        // Not as before a first match: the rules then lead into one, which would end a saved match unasked.
        Button("Rules", RULES_KEY, "normalButton", () => ZelMenusManager.Instance.ToTutorialScene());

        Button Button(string name, LanguageKeyConstants.KeyName key, string look, Action operation)
        {
            var button = Make.Button(name, column, "", look).Translated(texts, key, Buttons);
            button.Object.Rect!.Size = new Vector2(ButtonWidth, Theme.ButtonHeight);
            button.Clicked.Bind(operation);
            return button;
        }
    }

    private static void BuildQuestions(SceneObject it, TranslationApplyScript texts, ZelStartMenuController menu)
    {
        (menu.tutorialPopUp, _, _, _) =
            Question("TutorialPopUp", TUTORIAL_DESC_KEY, TUTORIAL_QUESTION, menu.PlayDefaultNewGameBtnClick, menu.ToTutorial);
        (menu.surePopUp, _, _, _) =
            Question("SurePopUp", GAME_NEW_GAME_BTN_KEY, SURE_GAME_TERMINATED_QUESTION_KEY, null, menu.PlayDefaultOfflineBtnClick);
        (menu.feedbackPopUp, menu.feedbackTitleText, menu.feedbackNoText, menu.feedbackYesText) =
            Question("FeedbackPopUp", FEEDBACK_BTN_KEY, RTG_QUESTION_A6_GIVE_FEEDBACK_KEY, null, menu.SendFeedback);
        (menu.ratePopUp, menu.rateTitleText, menu.rateNoText, menu.rateYesText) =
            Question("RatePopUp", RATE_THIS_GAME_BTN_KEY, RTG_QUESTION_A5_HOW_ABOUT_KEY, null, menu.OpenRateSite);

        (SceneObject Root, Label Question, Label No, Label Yes) Question(
            string name, LanguageKeyConstants.KeyName title, LanguageKeyConstants.KeyName question, Action? no, Action yes)
        {
            var root = Make.Box(name, it);
            var frame = new DialogFrame(root, 520);
            frame.Title.Translated(texts, title);
            frame.Text.Translated(texts, question);
            var noText = Answer("No", NO_KEY, no, primary: false);
            var yesText = Answer("Yes", YES_KEY, yes, primary: true);
            root.SetActive(false);
            return (root, frame.Text, noText, yesText);

            Label Answer(string answer, LanguageKeyConstants.KeyName key, Action? operation, bool primary)
            {
                var button = frame.AddButton(answer, "", primary).Translated(texts, key, Buttons + 1);
                button.Clicked.Bind(root.SetActive, false);
                if (operation is not null)
                    button.Clicked.Bind(operation);
                return button.TextLabel();
            }
        }
    }
}

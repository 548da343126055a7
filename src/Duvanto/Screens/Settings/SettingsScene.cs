using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>Every setting with its present value. What it looks like comes first, as pictures.</summary>
public static class SettingsScene
{
    private const float LookWidth = 322;

    public static void Build(Scene scene)
    {
        var page = new PageFrame("Settings", SETTINGS_KEY);
        var it = page.LedBy<ZelSettingsController>(it => it.ToLastScene);
        BuildLooks(page, it);

        var senses = page.AddGroup();
        it.soundButton = Changes(senses.AddSwitch("sound-on", SOUND_DESC_KEY));
        it.musicButton = Changes(senses.AddSwitch("music-on", MUSIC_DESC_KEY));
        it.animationButton = Changes(senses.AddNext("speed", ANIMATION_SPEED_DESC_KEY, it.ToAnimationSelectionScene));

        var help = page.AddGroup();
        it.showMovesButton = Changes(help.AddSwitch("moves", SHOW_MOVES_DESC_KEY));
        it.liveScoresButton = Changes(help.AddSwitch("discs", LIVE_SCORES_DESC_KEY));
        it.noMoveWarningButton = Changes(help.AddSwitch("warning", NO_MOVE_WARNING_DESC_KEY));

        var opponent = page.AddGroup();
        it.humanOpponentButton = Changes(opponent.AddSwitch("people", HUMAN_OPPONENT_TITLE_KEY));
        it.difficultyButton = Changes(opponent.AddNext("level", DIFFICULTY_DESC_KEY, it.ToDifficultySelectionScene));
        it.opponentNameButton = Script(opponent.AddValue("edit", OPPONENT_NAMES_TITLE_KEY, it.ToOppNameSelectionScene));

        // The player's colour and the starting position have pages, but no match follows them.
        var rules = page.AddGroup();
        it.standardRulesButton = Changes(rules.AddSwitch("tutorial", STANDARD_RULES_DESC_KEY));
        it.timeLimitButton = Script(rules.AddValue("clock", TIMER_DESC_KEY, it.ToTimeSelectionScene));
        it.firstMoveButton = Script(rules.AddValue("first-move", FIRST_MOVE_DESC_KEY, it.ToFirstMoveSelectionScene));

        var rest = page.AddGroup();
        it.showStartPopUpButton = Changes(rest.AddSwitch("settings", SHOW_START_POPUP_KEY));
        if (BannoxManager.Instance is not null)
            it.consentButton = Changes(rest.AddLink("shield", ADS_SETTINGS_KEY));

        ButtonScript Changes(Button button)
        {
            var script = Script(button);
            button.Clicked.Bind(it.OnButtonClicked, script);
            return script;
        }
    }

    private static ButtonScript Script(Button button) => button.Get<ButtonScript>()!;

    private static void BuildLooks(PageFrame page, ZelSettingsController it)
    {
        var shelf = Make.Box("Looks", page.Column);
        shelf.Rect!.Size = new Vector2(PageFrame.Width, 320);
        shelf.Add<RowLayout>().Spacing = (PageFrame.Width - 3 * LookWidth) / 2;

        it.boardStyleButton = Look("Board", it.ToSkinSelectionScene, "piece-small");
        Make.Discs(it.boardStyleButton.Get<Button>()!.Piece(), 47, ["..wb..", "..bw.."]);
        it.stoneSetButton = Look("Set", it.ToStoneSetSelectionScene);
        BuildStone(it.stoneSetButton.Get<Button>()!.Piece());
        it.stoneColorButton = Look("Colours", it.ToStoneColorsSelectionScene);
        var colours = it.stoneColorButton.Get<Button>()!.Piece();
        Make.Disc(colours, "white", new Vector2(54, 0), 132);
        Make.Disc(colours, "black", new Vector2(-54, 0), 132);

        ButtonScript Look(string name, Action open, string piece = "piece-shelf")
        {
            var button = Make.Choice(name, shelf, piece, size: Theme.SmallestSize);
            button.Clicked.Bind(open);
            return Script(button);
        }
    }

    private static void BuildStone(SceneObject piece)
    {
        const float size = 176;
        var shadow = Make.Picture("Shadow", piece, "Pictures/Discs/shadow/rest");
        shadow.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(size));
        var disc = Make.Box("Disc", piece);
        disc.Rect!.Place(Theme.Centre, Vector2.Zero, shadow.PreferredSize);
        disc.LocalScale = new Vector3(size / shadow.PreferredSize.X);
        disc.Add<Image>().IsTouchTarget = false;
        var style = disc.Add<ApplyDifficultySpriteScript>();
        // Each time: the colours may be others.
        piece.Add<StartEvent>().Shown.Add(() => style.spriteSet =
            [.. Enum.GetValues<PrefsValues.StoneSet>().Select(stones => (DiscSet.Own with { Stones = stones }).Disc("white"))]);
    }
}

using System.Numerics;
using static Duvanto.PrefsValues;
using static Duvanto.LanguageKeyConstants.KeyName;
using KeyName = Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The pages on which one of several values is chosen. What looks different is shown as it lies on the board.</summary>
public static partial class ChoiceScenes
{
    private const float Field = 150;
    private const float LargeField = 215;

    private static readonly string[] position = ["......", ".wwb..", "..bww.", "...b.."];
    private static readonly string[] scattered = [".bwwb.", "bwbbw."];
    private static readonly string[][] formations = [["..wb..", "..bw.."], ["..ww..", "..bb.."]];
    private static readonly string[] colours = ["wbbwbw", "wwwwww", "bbbbbb"];
    private static readonly float[] speeds = [ZelPawnManager.PAWN_MOVE_SPEED_NORMAL, ZelPawnManager.PAWN_MOVE_SPEED_FAST, ZelPawnManager.PAWN_MOVE_SPEED_OFF];

    public static IReadOnlyList<(string Name, Action<Scene> Build)> All { get; } =
    [
        Pictures<ZelSkinSelectionController>(
            SceneNames.Skin, SKINS_TITLE_KEY, ValueNames.Skins, page => page.SetSkin, page => page.ToSettings,
            skin => $"Pictures/Boards/{((BoardStyle)skin).ToString().ToLowerInvariant()}-wide", (piece, _) => Make.Discs(piece, Field, position)),
        Rows<ZelDiffSelectionController>(
            SceneNames.Difficulty, DIFFICULTY_TITLE_KEY, page => page.SetDifficulty, page => page.ToPreSettingScene, BuildDifficulties),
        Pictures<ZelAnimSelectionController>(
            SceneNames.Animation, ANIMATION_SPEED_TITLE_KEY, ValueNames.Animations, page => page.SetAnimation, page => page.ToSettings,
            _ => "piece-line", (piece, speed) => Make.Box("Move", piece).Add<SampleMove>().Speed = speeds[speed]),
        (SceneNames.OpponentName, OpponentNameScene.Build),
        Rows<ZelTimeSelectionController>(
            SceneNames.Time, TIMER_DESC_KEY, page => page.SetTime, page => page.ToPreSettingScene, BuildTimes),
        Pictures<ZelPlayerColorSelectionController>(
            SceneNames.PlayerColor, PLAYER_COLOR_DESC_KEY, ValueNames.PlayerColors, page => page.SetPlayerColor, page => page.ToSettings,
            _ => "piece-line", (piece, colour) => Make.Discs(piece, Field, [colours[colour]], colours: StoneColors.BLACK_WHITE)),
        Pictures<ZelFirstMoveSelectionController>(
            SceneNames.FirstMove, FIRST_MOVE_DESC_KEY, ValueNames.FirstMoves, page => page.SetFirstMove, page => page.ToPreSettingScene,
            _ => "piece-line", BuildTurns),
        Pictures<ZelStartingFormationSelectionController>(
            SceneNames.StartingFormation, START_FORMATION_DESC_KEY, ValueNames.StartFormations, page => page.SetStartingFormation,
            page => page.ToSettings, _ => "piece-wide", (piece, formation) => Make.Discs(piece, Field, formations[formation])),
        Pictures<ZelStoneColorSelectionController>(
            SceneNames.StoneColor, STONE_COLOR_DESC_KEY, ValueNames.StoneColors, page => page.SetStoneColor, page => page.ToSettings,
            _ => "piece-strip", (piece, pair) => Make.Discs(piece, Field, scattered, colours: (StoneColors)pair)),
        Pictures<ZelStoneSetSelectionController>(
            SceneNames.StoneSet, STONE_SET_DESC_KEY, ValueNames.StoneSets, page => page.SetStoneSet, page => page.ToPreSettingScene,
            _ => "piece-square", (piece, set) => Make.Discs(piece, LargeField, ["bw", "wb"], (StoneSet)set), columns: 2),
    ];

    /// <summary>A page of pieces of the board.</summary>
    /// <param name="piece">For a value's number what it is shown on, as in <see cref="ChoiceMakers"/>.</param>
    /// <param name="fill">Puts something on it.</param>
    private static (string Name, Action<Scene> Build) Pictures<T>(
        string scene, KeyName title, KeyName[] names, Func<T, Action<int>> select, Func<T, Action> back,
        Func<int, string> piece, Action<SceneObject, int> fill, int columns = 1)
        where T : SelectionPageScript, new() => Rows(scene, title, select, back, page =>
    {
        page.Column.Add<StandsInMiddle>();
        var choices = new Button[names.Length];
        for (var i = 0; i < names.Length; i++)
        {
            var line = i % columns == 0 ? Make.Box("Line", page.Column) : page.Column.Children[^1];
            if (i % columns == 0)
                line.Add<RowLayout>().Spacing = 44;
            choices[i] = Make.Choice(names[i].ToString(), line, piece(i)).Translated(page.Texts, names[i], sizeGroup: 1);
            line.Rect!.Size = new Vector2(PageFrame.Width, choices[i].Object.Rect!.Height);
            fill(choices[i].Piece(), i);
        }
        return choices;
    });

    /// <param name="build">Gives the button of each value.</param>
    private static (string Name, Action<Scene> Build) Rows<T>(
        string scene, KeyName title, Func<T, Action<int>> select, Func<T, Action> back, Func<PageFrame, IReadOnlyList<Button>> build)
        where T : SelectionPageScript, new()
    {
        return (scene, Build);

        void Build(Scene _)
        {
            var page = new PageFrame("Choice", title);
            var controller = page.LedBy(back);
            var choices = build(page);
            for (var i = 0; i < choices.Count; i++)
                choices[i].Clicked.Bind(select(controller), i);
            controller.checkList = [.. choices.Select(choice => choice.Get<ButtonScript>()!)];
        }
    }
}

namespace Duvanto;

/// <summary>The names of the game's scenes. Those of a set are loaded in its order.</summary>
public static class SceneNames
{
    public const string Start = "StartMenuScene";
    public const string MainMenu = "MainMenuScene";
    public const string Settings = "SettingsScene";
    public const string Statistics = "StatsScene";
    public const string About = "AboutScene";
    public const string Info = "InfoScene";
    public const string Invite = "InviteScene";
    public const string Skin = "SkinSelectionScene";
    public const string Difficulty = "DiffSelectionScene";
    public const string Animation = "AnimSelectionScene";
    public const string OpponentName = "OppNameSelectionScene";
    public const string Time = "TimeSelectionScene";
    public const string PlayerColor = "PlayerColorSelectionScene";
    public const string FirstMove = "FirstMoveSelectionScene";
    public const string StartingFormation = "StartingFormationSelectionScene";
    public const string StoneColor = "StoneColorSelectionScene";
    public const string StoneSet = "StoneSetSelectionScene";
    public const string Tutorial = "TutorialScene";
    public const string Summary = "SummaryScene";

    public static IReadOnlyList<string> SettingPages { get; } = [.. ChoiceScenes.All.Select(page => page.Name)];

    public static IReadOnlyList<string> MenuSet { get; } = [.. GameScenes.Menus.Select(screen => screen.Name)];

    public static IReadOnlyList<string> GameSet { get; } = [ZelGameSceneController.SceneName, Summary, Invite];
}

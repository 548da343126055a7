/*
 * Logs the handler and the pressed game's language-independent name, with one handler for each
 * tile; RecGamesScenes.BuildMenu sets the panels and binds them.
 */
namespace Duvanto;

/// <summary>Logs which of three recommended games was pressed.</summary>
public sealed class TestClick : Component
{
    public RecAppPanel panel1 = null!;
    public RecAppPanel panel2 = null!;
    public RecAppPanel panel3 = null!;

    public void AdditionalClickPanel1() => Note(nameof(AdditionalClickPanel1), panel1);

    public void AdditionalClickPanel2() => Note(nameof(AdditionalClickPanel2), panel2);

    public void AdditionalClickPanel3() => Note(nameof(AdditionalClickPanel3), panel3);

    /// <summary>
    /// Needs a game in the panel by the time of the press.
    /// </summary>
    private static void Note(string operation, RecAppPanel panel) => Log.Write($"{operation}: {panel.appIconBtn.rgApp!.defaultAppName}");
}

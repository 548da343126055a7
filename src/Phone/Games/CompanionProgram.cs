using System.ComponentModel;
using System.Diagnostics;

namespace Phone;

/// <summary>How a companion game is started: a program beside this one, or this one itself with another scene.</summary>
/// <param name="Program">Its name; none for this one.</param>
internal sealed record CompanionProgram(string Key, string? Program, string Scene)
{
    /// <summary>So long its window may take to come in front. Until then an impatient second press reaches nothing.</summary>
    private const float StartSeconds = 3;

    private static readonly CompanionProgram[] all =
    [
        new("nine-of-hearts", null, "SampleGameScene"),
        new("tic-tac-toe", "Samples", "TTTMenuScene"),
        new("first-to-ten", "Samples", "QltMenuScene"),
    ];

    /// <summary>None if this copy of the program came without it.</summary>
    public static CompanionProgram? Of(CompanionGame game) => Array.Find(all, it => it.Key == game.Key && it.IsThere);

    private bool IsThere => Program is null ? Scenes.IndexOf(Scene) >= 0 : File.Exists(Library);

    /// <summary>Beside this program, or in the build folder of its own project.</summary>
    private string Library
    {
        get
        {
            var here = Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory);
            var beside = Path.Combine(here, Program + ".dll");
            return File.Exists(beside)
                ? beside
                : Path.GetFullPath(Path.Combine(here, "../../../..", Program!, "bin", Path.GetFileName(Path.GetDirectoryName(here))!, Path.GetFileName(here), Program + ".dll"));
        }
    }

    /// <summary>It keeps its files in a folder of its own.</summary>
    public void Start(SheetQueue sheets)
    {
        // A run without a window, such as a test, has no desktop to start it on.
        if (Links.Opener is null)
            return;
        var library = Program is null ? Environment.GetCommandLineArgs()[0] : Library;
        var dotnet = Environment.ProcessPath!;
        // It plays online as this program does.
        var sdk = Environment.GetCommandLineArgs().SkipWhile(argument => argument != "--sdk").Take(2);
        string[] options = ["--scene", Scene, "--data", Path.Combine(Device.DataFolder, "games", Key), .. sdk];
        var isHosted = Path.GetFileNameWithoutExtension(dotnet) == "dotnet";
        try
        {
            using var started = isHosted
                ? Process.Start(dotnet, [library, .. options])
                : Process.Start(Program is null ? dotnet : Path.ChangeExtension(library, OperatingSystem.IsWindows() ? ".exe" : null), options);
            sheets.LeaveGameFor(StartSeconds);
        }
        catch (Win32Exception failure)
        {
            Log.Failure(failure, $"Starting {Key}");
        }
    }
}

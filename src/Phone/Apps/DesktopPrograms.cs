using System.ComponentModel;
using System.Diagnostics;

namespace Phone;

/// <summary>Knows whether the desktop has a program for a kind of address.</summary>
internal static class DesktopPrograms
{
    private const int Patience = 2000;

    private static readonly PerRun<Dictionary<string, bool>> known = new(() => []);

    public static bool Take(string scheme)
    {
        if (!known.Value!.TryGetValue(scheme, out var isTaken))
            known.Value[scheme] = isTaken = !OperatingSystem.IsLinux() || Ask(scheme);
        return isTaken;
    }

    /// <summary>Decides it without asking the desktop.</summary>
    public static void Set(string scheme, bool isTaken) => known.Value![scheme] = isTaken;

    /// <summary>On Linux the window library says yes to every address, even when no program takes it.</summary>
    private static bool Ask(string scheme)
    {
        try
        {
            var question = new ProcessStartInfo("xdg-mime", ["query", "default", $"x-scheme-handler/{scheme}"]) { RedirectStandardOutput = true };
            using var answer = Process.Start(question)!;
            return answer.WaitForExit(Patience) && answer.StandardOutput.ReadToEnd().Trim().Length > 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}

using System.ComponentModel;
using System.Diagnostics;

namespace Phone;

/// <summary>Knows whether the desktop has a program for a kind of address.</summary>
internal sealed class DesktopPrograms
{
    private const int Patience = 2000;

    /// <summary>By scheme, as far as somebody has asked.</summary>
    public Dictionary<string, bool> Known { get; } = [];

    public bool Take(string scheme)
    {
        if (!Known.TryGetValue(scheme, out var isTaken))
            Known[scheme] = isTaken = !OperatingSystem.IsLinux() || Ask(scheme);
        return isTaken;
    }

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

using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;

namespace Phone;

/// <summary>Knows whether the desktop has a program for a kind of address.</summary>
internal sealed class DesktopPrograms
{
    private const int Patience = 2000;

    /// <summary>By scheme, for the whole process: asking takes some tenths of a second, too long for a press.</summary>
    private static readonly ConcurrentDictionary<string, Lazy<bool>> answers = [];

    /// <summary>What is said here goes before the desktop's answer.</summary>
    public Dictionary<string, bool> Known { get; } = [];

    public bool Take(string scheme) => Known.TryGetValue(scheme, out var isTaken) ? isTaken : Answer(scheme);

    /// <summary>Asks for what the game may open. For a worker.</summary>
    public static void Prepare()
    {
        foreach (var scheme in (string[])["https", "mailto", .. PhoneLinks.Messengers])
            Answer(scheme);
    }

    private static bool Answer(string scheme) => answers.GetOrAdd(scheme, static scheme => new Lazy<bool>(() => Ask(scheme))).Value;

    /// <summary>On Linux the window library says yes to every address, even when no program takes it.</summary>
    private static bool Ask(string scheme)
    {
        if (!OperatingSystem.IsLinux())
            return true;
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

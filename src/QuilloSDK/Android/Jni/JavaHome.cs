using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.Android.Player;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Where Java and the native SDK's library are on this machine.</summary>
internal static class JavaHome
{
    public static bool IsComplete => File.Exists(Library) && LoadMachine() != 0;

    /// <summary>Built along with the program where a Java compiler is installed.</summary>
    public static string Library => Path.Combine(AppContext.BaseDirectory, "quillo-sdk.jar");

    public static string WhatIsMissing =>
        $"The multiplayer SDK for Java needs a JDK, 17 or later: install one (Debian: default-jdk-headless) or let JAVA_HOME name it{(File.Exists(Library) ? "" : ", and build again")}.";

    private static string MachineFile =>
        OperatingSystem.IsWindows() ? "bin/server/jvm.dll" : OperatingSystem.IsMacOS() ? "lib/server/libjvm.dylib" : "lib/server/libjvm.so";

    /// <summary>Starts Java, or says what to install when that fails or it is too old for the library.</summary>
    public static void Require()
    {
        try
        {
            ClassHandle.FindClass(VelmarPlayer.Signature);
        }
        catch (Exception failure) when (failure is ArgumentException or InvalidOperationException)
        {
            throw new PlatformNotSupportedException(WhatIsMissing, failure);
        }
    }

    /// <summary>The first Java machine that can be loaded, or 0.</summary>
    public static nint LoadMachine() => Homes()
        .Where(static home => File.Exists(Path.Combine(home, "lib/modules"))) // or the machine would end the process as it starts
        .Select(static home => NativeLibrary.TryLoad(Path.Combine(home, MachineFile), out var machine) ? machine : 0)
        .FirstOrDefault(static machine => machine != 0);

    private static IEnumerable<string> Homes()
    {
        if (Environment.GetEnvironmentVariable("JAVA_HOME") is { Length: > 0 } home)
            yield return home;
        foreach (var folder in (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator, StringSplitOptions.RemoveEmptyEntries))
        {
            var java = new FileInfo(Path.Combine(folder, OperatingSystem.IsWindows() ? "java.exe" : "java"));
            if (java.Exists)
                yield return Path.Combine(Path.GetDirectoryName(java.ResolveLinkTarget(returnFinalTarget: true)?.FullName ?? java.FullName)!, "..");
        }
    }
}

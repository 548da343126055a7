namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Where Java and the native SDK's library are on this machine.</summary>
internal static class JavaHome
{
    public static bool IsComplete => File.Exists(Library) && Machine is not null;

    /// <summary>Built along with the program where a Java compiler is installed.</summary>
    public static string Library => Path.Combine(AppContext.BaseDirectory, "quillo-sdk.jar");

    public static string? Machine => Homes().Select(home => Path.Combine(home, MachineFile)).FirstOrDefault(File.Exists);

    /// <summary>Says what to install when something is missing.</summary>
    public static void Require()
    {
        if (!IsComplete)
            throw new PlatformNotSupportedException("The multiplayer SDK's Java library isn't here: install a JDK (Debian: default-jdk-headless) and build again.");
    }

    private static string MachineFile =>
        OperatingSystem.IsWindows() ? "bin/server/jvm.dll" : OperatingSystem.IsMacOS() ? "lib/server/libjvm.dylib" : "lib/server/libjvm.so";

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

using System.Diagnostics;
using System.Reflection;

namespace QuilloSDK.Tests.MatchServer;

/// <summary>The match server itself, in a process of its own and on a free port.</summary>
public sealed class RunningServer : IDisposable
{
    private readonly Process process;

    public RunningServer()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "tools", "match-server.cs")))
            folder = folder.Parent!;
        // In the configuration that is built already.
        var configuration = typeof(RunningServer).Assembly.GetCustomAttribute<AssemblyConfigurationAttribute>()!.Configuration;
        process = Process.Start(new ProcessStartInfo("dotnet", ["run", "-c", configuration, "tools/match-server.cs", "0"])
        {
            WorkingDirectory = folder.FullName,
            RedirectStandardOutput = true,
        })!;
        var said = "";
        while (!said.StartsWith("Listening", StringComparison.Ordinal))
            said = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"The match server doesn't start: {said}");
        Port = int.Parse(said[(said.LastIndexOf(':') + 1)..]);
        // It prints whatever it is asked for, and would wait for somebody to read it.
        _ = process.StandardOutput.ReadToEndAsync();
    }

    public int Port { get; }

    public void Dispose()
    {
        process.Kill(entireProcessTree: true);
        process.Dispose();
    }
}

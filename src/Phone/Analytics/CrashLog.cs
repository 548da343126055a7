namespace Phone;

/// <summary>Notes what ends the program against its will.</summary>
internal sealed class CrashLog
{
    private readonly string path = Path.Combine(Device.DataFolder, "services", "crash.log");

    public CrashLog() => AppDomain.CurrentDomain.UnhandledException += Write;

    public void Stop() => AppDomain.CurrentDomain.UnhandledException -= Write;

    private void Write(object sender, UnhandledExceptionEventArgs what)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.AppendAllText(path, $"{DateTime.UtcNow:u} {what.ExceptionObject}\n\n");
    }
}

namespace Engine.Tests.Objects;

/// <summary>Writes down which of its hooks ran, and can do something from inside one.</summary>
public class Recorder : Component
{
    private static readonly PerRun<List<string>> told = new(() => []);

    /// <summary>Called with the hook's name, after it was written down.</summary>
    public Action<string>? Then { get; set; }

    public static List<string> Told => told.Value!;

    /// <summary>What was told since the last call.</summary>
    public static string TakeTold()
    {
        var all = string.Join(' ', Told);
        Told.Clear();
        return all;
    }

    protected override void OnCreated() => Note("created");
    protected override void OnEnabled() => Note("enabled");
    protected override void OnStart() => Note("start");
    protected override void OnFrame() => Note("frame");
    protected override void OnDisabled() => Note("disabled");
    protected override void OnDestroyed() => Note("destroyed");
    protected override void OnFocus(bool focused) => Note($"focus({focused})");
    protected override void OnPause(bool paused) => Note($"pause({paused})");
    protected override void OnQuit() => Note("quit");

    private void Note(string hook)
    {
        Told.Add($"{Object.Name}.{hook}");
        Then?.Invoke(hook);
    }
}

namespace Engine;

/// <summary>
/// One run of the engine: it owns every module and steps them frame by frame. One at a time in a process.
/// Game code reaches the modules by their names through <see cref="Runtime"/>.
/// </summary>
public sealed partial class World : IDisposable
{
    private static World? current;

    private Task unfinished = Task.CompletedTask;

    public World(WorldOptions? options = null)
    {
        if (current is not null)
            throw new InvalidOperationException("One world at a time: dispose the one before.");
        RunNumber++;
        current = this;
        Options = options ?? new WorldOptions();
        Dice = new Chance(Options.Seed);
        Screen = new ScreenInfo(Options);
        Routines = new RoutineList(Time);
    }

    public static World Current => current ?? throw new InvalidOperationException("No world runs.");

    /// <summary>Tells one run's static state from the next one's.</summary>
    internal static int RunNumber { get; private set; }

    public WorldOptions Options { get; }

    public Chance Dice { get; }

    public FrameTime Time { get; } = new();

    public ScreenInfo Screen { get; }

    public SceneList Scenes { get; } = new();

    public PostedActions MainThread { get; } = new();

    public PointerInput Pointer { get; } = new();

    public KeyInput Keys { get; } = new();

    public ScreenOverlay Overlay { get; } = new();

    internal HookLists Hooks { get; } = new();

    internal RoutineList Routines { get; }

    internal Destruction Destruction { get; } = new();

    internal CanvasList Canvases { get; } = new();

    internal PointerRouter Router { get; } = new();

    /// <summary>Ends the run: everything is destroyed, and what workers still post is dropped.</summary>
    public void Dispose()
    {
        if (current != this)
            return;
        Scenes.RemoveAll();
        Overlay.RemoveAll();
        Routines.StopAll();
        MainThread.End();
        web?.Dispose();
        prefs?.Finish();
        unfinished.Wait();
        current = null;
    }

    /// <summary>The run doesn't end before that.</summary>
    internal void KeepUntil(Task done) => unfinished = unfinished.IsCompleted ? done : Task.WhenAll(unfinished, done);
}

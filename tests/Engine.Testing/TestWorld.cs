using System.Numerics;

namespace Engine.Testing;

/// <summary>
/// A world for one test, stepped by hand. Disposing it ends the run and fails the test when an error was logged
/// that <see cref="Expect"/> did not announce.
/// </summary>
public sealed class TestWorld : IDisposable
{
    private static TestWorld? open;

    private readonly List<LogEntry> entries = [];
    private readonly List<string> expected = [];
    private readonly string folder = Directory.CreateTempSubdirectory("engine-test").FullName;

    public TestWorld(WorldOptions? options = null)
    {
        // Nobody disposes a test that failed or was skipped in its constructor.
        open?.End();
        options ??= new WorldOptions();
        Log.Output = null;
        Log.Written += Note;
        World = new World(options with { DataFolder = options.DataFolder ?? folder, Seed = options.Seed ?? 1 });
        open = this;
        Furnish?.Invoke();
    }

    /// <summary>Puts into every new world what all tests of an assembly need.</summary>
    public static Action? Furnish { get; set; }

    public World World { get; }

    /// <summary>Everything logged so far.</summary>
    public IReadOnlyList<LogEntry> Entries
    {
        get
        {
            lock (entries)
                return [.. entries];
        }
    }

    /// <summary>Announces that an error containing this text will be logged.</summary>
    public void Expect(string text) => expected.Add(text);

    /// <summary>Builds a scene, loads it and steps until it is there.</summary>
    public Scene Load(Action<Scene> build, string name = "Test")
    {
        World.Scenes.Define(name, build);
        var load = World.Scenes.LoadBeside(name);
        while (!load.IsDone)
            World.Step();
        return load.Scene!;
    }

    public void Step(int frames = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < frames; i++)
            World.Step(seconds);
    }

    /// <summary>Steps until something is so; fails when it takes longer than that many seconds of game time.</summary>
    public void StepUntil(Func<bool> isSo, float atMost = 10)
    {
        for (var frames = (int)(atMost * 60); !isSo(); frames--)
        {
            if (frames <= 0)
                throw new TimeoutException($"Not so after {atMost} s.");
            World.Step();
        }
    }

    /// <summary>Clicks the button of that name that lies on top.</summary>
    public void Click(string button) => Click(
        World.FindAll<Button>().FindLast(it => it.Object.Name == button)?.Object ?? throw new ArgumentException($"No button {button} is shown."));

    /// <summary>Clicks the middle of what is seen of an object.</summary>
    public void Click(SceneObject it)
    {
        World.LayOut();
        var place = it.Rect?.WorldCorners() is { } corners ? (corners[0] + corners[2]) / 2 : it.Position;
        Click(Camera.ToScreen(Camera.Main, place));
    }

    /// <summary>Presses and releases the pointer there, each in a frame of its own.</summary>
    public void Click(Vector2 position)
    {
        World.Pointer.Press(position);
        World.Pointer.Release(position);
        Step(2);
    }

    public void Dispose()
    {
        End();
        var unannounced = Entries.Where(entry => entry.Level == LogLevel.Error && !expected.Any(entry.Text.Contains)).ToArray();
        var missing = expected.Where(text => !Entries.Any(entry => entry.Level == LogLevel.Error && entry.Text.Contains(text))).ToArray();
        if (unannounced.Length + missing.Length > 0)
            throw new UnexpectedLogException(unannounced, missing);
    }

    private void End()
    {
        open = null;
        World.Dispose();
        Log.Written -= Note;
        Directory.Delete(folder, recursive: true);
    }

    private void Note(LogEntry entry)
    {
        lock (entries)
            entries.Add(entry);
    }
}

using System.Diagnostics;
using System.Numerics;

namespace Bench;

/// <summary>The program as it runs for a player, with every frame noted. It is led by clicks.</summary>
internal abstract class ProgramRun : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("bench").FullName;
    private readonly World world;

    protected ProgramRun(bool servesMaker, double pace)
    {
        // As in the program itself.
        Engine.Log.Threshold = LogLevel.Error;
        AppServices.PrepareFirstCalls();
        world = new World(new WorldOptions { DataFolder = folder, Seed = 1 });
        Log = new FrameLog(pace);
        AnsweredPhone.Bring(servesMaker);
    }

    protected FrameLog Log { get; }

    public void Dispose()
    {
        Log.Dispose();
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    protected void Start()
    {
        Log.Part = "start";
        // The window is hidden until there is a menu in it.
        Log.IsSeen = false;
        FrameLog.Announce();
        Prefs.SetInt(PrefsManager.PREFS_DONT_SHOW_START_POPUP_KEY, 0);
        GameScenes.Define();
        Scenes.LoadBeside(GameScenes.First);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Log.IsSeen = true;
        using (var process = Process.GetCurrentProcess())
            Console.WriteLine($"Start menu after {(DateTime.Now - process.StartTime).TotalMilliseconds:0} ms");
        Log.Part = "menu";
        Step(60);
    }

    protected void StepUntil(Func<bool> isSo)
    {
        for (var frames = 0; !isSo(); frames++)
        {
            if (frames > 3600)
                throw new TimeoutException($"Stuck: {Log.Part}, {Log.Event}, in {Scenes.Active.Name}.");
            Step(1);
        }
    }

    protected void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            // An advertisement fills the screen.
            if (world.Overlay.Cover != OverlayCover.Nothing)
                world.Keys.Press(Key.Escape);
            Log.Step();
        }
    }

    protected void Click(string button)
    {
        Log.Event = button;
        Click(world.FindAll<Button>().Last(it => it.Object.Name == button).Object);
        Step(30);
    }

    /// <summary>Clicks the middle of what is seen of an object.</summary>
    protected void Click(SceneObject it)
    {
        var place = it.Position;
        if (it.Rect?.WorldCorners() is { } corners)
            place = (corners[0] + corners[2]) / 2;
        var seen = Camera.Main!.WorldToScreen(place);
        world.Pointer.Press(new Vector2(seen.X, seen.Y));
        world.Pointer.Release(new Vector2(seen.X, seen.Y));
        Step(2);
    }
}

namespace Engine;

public sealed partial class World
{
    private readonly ImmediateLabels unseenLabels = new();

    public bool HasFocus { get; private set; } = true;

    /// <summary>While it is paused, frames change nothing.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>
    /// Runs one frame. <paramref name="draw"/> shows the scenes (see <c>World.Draw</c>); it is called when everything is laid out and
    /// before anything destroyed in this frame is gone.
    /// </summary>
    public void Step(float seconds = 1 / 60f, Action? draw = null)
    {
        if (IsPaused)
            return;
        Time.Advance(seconds);
        Scenes.CarryLoads();
        MainThread.Run();
        Pointer.Advance();
        Keys.Advance();
        Router.Route(Pointer);
        TextInput.Feed(Pointer, Keys);
        Hooks.Start();
        Hooks.RunFrame(Time.Frame);
        Routines.RunDue();
        // What was enabled meanwhile must be ready before it is seen.
        Hooks.Start();
        LayOut();
        if (draw is not null)
            Draw(draw);
        else
            Hooks.RunImmediateLabels(unseenLabels);
        unseenLabels.Clear();
        Routines.RunEndOfFrame();
        Destruction.Carry();
        Scenes.CarryUnloads();
        Hooks.Tidy();
    }

    /// <summary>Puts all canvases, groups and labels right at once; done in every frame before drawing.</summary>
    public void LayOut()
    {
        Canvases.Fit();
        Button.ShowStates();
        LayoutGroup.ArrangeAll();
        Label.LayOutAll();
    }

    /// <summary>Another window came in front of this one, or this one is back.</summary>
    public void SetFocus(bool focused)
    {
        if (HasFocus == focused)
            return;
        HasFocus = focused;
        Hooks.Tell("focus", component => component.OnFocus(focused));
        if (!focused)
            Saving?.Invoke();
    }

    /// <summary>Minimised or back. Game time and routines stand still meanwhile.</summary>
    public void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        Hooks.Tell("pause", component => component.OnPause(paused));
    }

    /// <summary>Lets the game save what it must: focus lost, paused, quit, in this order. Nothing has been destroyed yet.</summary>
    public void Quit()
    {
        SetFocus(false);
        SetPaused(true);
        Hooks.Tell("quit", component => component.OnQuit());
        Saving?.Invoke();
    }

    /// <summary>Raised when what is kept between runs must reach the disk.</summary>
    internal event Action? Saving;

    private static void Draw(Action draw)
    {
        try
        {
            draw();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, "Drawing");
        }
    }
}

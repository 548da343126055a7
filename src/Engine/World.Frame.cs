namespace Engine;

public sealed partial class World
{
    private readonly ImmediateLabels unseenLabels = new();
    private bool windowHasFocus = true;

    /// <summary>The window has it, and nothing above the scenes takes it.</summary>
    public bool HasFocus { get; private set; } = true;

    /// <summary>Game time and routines stand still: the window is minimised, or something covers the game.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Nobody sees the window: frames change nothing at all.</summary>
    public bool IsMinimised { get; private set; }

    /// <summary>
    /// Runs one frame. <paramref name="draw"/> shows the scenes (see <c>World.Draw</c>); it is called when everything is laid out and
    /// before anything destroyed in this frame is gone.
    /// </summary>
    public void Step(float seconds = 1 / 60f, Action? draw = null)
    {
        Overlay.TakeCover();
        if (IsMinimised)
            return;
        if (IsPaused)
        {
            StepOverlay(seconds, draw);
            return;
        }
        Time.Advance(seconds);
        Scenes.CarryLoads();
        MainThread.Run();
        Overlay.ShareInput(Pointer, Keys);
        Overlay.Route();
        Router.Route(Pointer);
        TextInput.Feed(Pointer, Keys);
        Keys.Offer();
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
        windowHasFocus = focused;
        SettleAttention();
    }

    /// <summary>Minimised or back. Without focus meanwhile: some systems give it to the window before they show it again.</summary>
    public void SetPaused(bool paused)
    {
        IsMinimised = paused;
        SettleAttention();
    }

    /// <summary>Tells the game what has changed: first it loses the focus and then time stands still; on the way back it is the other way round.</summary>
    internal void SettleAttention()
    {
        var hasFocus = windowHasFocus && !IsMinimised && Overlay.Felt == OverlayCover.Nothing;
        if (!hasFocus)
            TellFocus(false);
        TellPause(IsMinimised || Overlay.Felt == OverlayCover.Everything);
        if (hasFocus)
            TellFocus(true);
    }

    private void TellFocus(bool focused)
    {
        if (HasFocus == focused)
            return;
        HasFocus = focused;
        // What has been typed is to be saved with all else.
        if (!focused)
            TextInput.Focused?.EndEditing();
        Hooks.Tell("focus", component => component.OnFocus(focused));
        if (!focused)
            Saving?.Invoke();
    }

    private void TellPause(bool paused)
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

    /// <summary>A frame of what lies above the game, which stands still.</summary>
    private void StepOverlay(float seconds, Action? draw)
    {
        Time.AdvanceStill(seconds);
        Overlay.ShareInput(Pointer, Keys);
        Overlay.Route();
        Hooks.Start(overlayOnly: true);
        Hooks.RunFrame(Time.Frame, overlayOnly: true);
        Hooks.Start(overlayOnly: true);
        LayOut();
        if (draw is not null)
            Draw(draw);
        Destruction.Carry();
        Hooks.Tidy();
    }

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

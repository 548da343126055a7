namespace Phone;

/// <summary>Opens sheets above the game, one at a time, each a frame after it was asked for: the game first ends what it is doing.</summary>
internal sealed class SheetQueue : Component
{
    /// <summary>Between two sheets the game goes on, to act on the answer to the first.</summary>
    private const float PauseSeconds = 0.3f;

    private readonly List<Request> waiting = [];
    private readonly List<Action> answers = [];
    private Request? open;
    private float pause;
    private float away;
    private float fade;

    /// <summary>Nothing is open and nothing waits.</summary>
    public bool IsFree => open is null && waiting.Count == 0 && answers.Count == 0;

    public bool Has(string name) => open?.Name == name || waiting.Exists(it => it.Name == name);

    /// <summary>Opens a sheet as soon as the ones before it are closed. One of that name at a time: false when there is one.</summary>
    /// <param name="fadeSeconds">So long the game goes on below it without input: what it has closed for the sheet fades out before it stands still.</param>
    public bool Open(string name, OverlayCover cover, Action<Sheet> build, float fadeSeconds = 0)
    {
        if (Has(name))
            return false;
        waiting.Add(new Request(name, cover, build, fadeSeconds, Time.Frame));
        return true;
    }

    /// <summary>Takes the game's focus for a moment: another program has come in front, or will.</summary>
    public void LeaveGameFor(float seconds)
    {
        away = seconds;
        Settle();
    }

    /// <summary>The open sheet is gone.</summary>
    internal void Closed(Action? answer)
    {
        open = null;
        Settle();
        if (answer is not null)
            answers.Add(answer);
        pause = PauseSeconds;
    }

    protected override void OnFrame()
    {
        away -= Time.RealDelta;
        fade -= Time.RealDelta;
        Settle();
        // Not the window's own focus: who plays in the one beside it may ask for this player.
        if (open is not null || Overlay.Felt != OverlayCover.Nothing)
            return;
        // The game hears the answer when nothing covers it any more, and before anything else opens.
        foreach (var answer in answers)
            MainThread.Post(answer);
        answers.Clear();
        pause -= Time.RealDelta;
        if (pause > 0 || waiting.Count == 0 || waiting[0].AskedIn == Time.Frame)
            return;
        open = waiting[0];
        waiting.RemoveAt(0);
        fade = open.FadeSeconds;
        Settle();
        new Sheet(open.Name, this).Build(open.Build);
    }

    private void Settle() => Overlay.Cover =
        open is not null && fade <= 0 ? open.Cover : open is not null || away > 0 ? OverlayCover.Focus : OverlayCover.Nothing;

    private sealed record Request(string Name, OverlayCover Cover, Action<Sheet> Build, float FadeSeconds, int AskedIn);
}

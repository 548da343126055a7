namespace QuilloGame.Tests.ThreeInARow;

/// <summary>
/// Plays its moves in order. Like a person behind a screen it answers some frames after it was shown a state, and then with whatever state it holds:
/// a late answer to one state can so report the next. Without a delay it answers inside the call.
/// </summary>
public sealed class RowPlayer(int id, int delay, params int[] moves) : IGamePlayer
{
    private readonly List<int> answersDue = [];
    private readonly Queue<int> movesLeft = new(moves);
    private RowState? state;
    private int frame;

    public event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    public int Id => id;

    /// <summary>A copy of each state as it was handed in.</summary>
    public List<RowState> Shown { get; } = [];

    /// <summary>Whether a host was started for this player.</summary>
    public bool Plays { get; set; }

    /// <summary>Whether it left a running match.</summary>
    public bool HasQuit { get; private set; }

    /// <summary>Fails when it is handed the next state.</summary>
    public bool FailsOnce { get; set; }

    public void ProcessGameState(IGameState gameState)
    {
        state = (RowState)gameState;
        Shown.Add((RowState)state.Copy());
        if (FailsOnce)
        {
            FailsOnce = false;
            throw new InvalidOperationException($"{this} fails.");
        }

        if (state.Finished)
            state.PlayerQuit(id);

        if (delay == 0)
            Answer();
        else
            answersDue.Add(frame + delay);
    }

    public void Step()
    {
        frame++;
        foreach (var _ in answersDue.FindAll(due => due == frame))
            Answer();
    }

    /// <summary>Leaves the match, also while it still waits for the first state.</summary>
    public void Quit()
    {
        HasQuit |= Plays && state is not { Finished: true };
        state?.PlayerQuit(id);
        Report();
    }

    public void Report() => Report(state);

    public void Report(RowState? reported) => GamePlayerStateChangeEvent?.Invoke(this, new() { GameState = reported });

    public override string ToString() => $"player {id}";

    private void Answer()
    {
        if (!state!.Finished && state.PlayerToMove == id && movesLeft.TryDequeue(out var cell))
            state.Cells[cell] = id;
        Report();
    }
}

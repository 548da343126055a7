namespace Samples;

/// <summary>Moves at once, and leaves when the match is over.</summary>
public abstract class ComputerGamePlayer<TState>(int id, QuilloSDK.Internal.Logger.Logger logger) : GamePlayer<TState>(id, logger)
    where TState : class, ITurnState
{
    public override string ToString() => $"{{{GetType().Name}: id: {Id}}}";

    protected sealed override void Process(TState state)
    {
        if (state.Finished)
            state.PlayerQuit(Id);
        else if (state.IsPlayerMove(Id))
            Move(state);
        Report(state);
    }

    protected abstract void Move(TState state);
}

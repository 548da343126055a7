namespace Samples;

/// <summary>A person at this device. The screen shows the match and says what the person does.</summary>
public abstract class HumanGamePlayer<TState, TMove> : GamePlayer<TState> where TState : class, ITurnState
{
    private readonly List<GamePlayerInfo> gamePlayersInfos;
    private readonly IGameUI<TState, TMove> gameUI;
    private readonly bool updateUI;
    private readonly bool handleEventsAlways;

    /// <summary>The last state received.</summary>
    private TState? gameState;

    /// <param name="updateUI">Shows its states on the screen. Of several people at one device, one is enough.</param>
    /// <param name="handleEventsAlways">Otherwise the screen speaks for this person only while it is to move.</param>
    protected HumanGamePlayer(
        int id, List<GamePlayerInfo> gamePlayersInfos, IGameUI<TState, TMove> gameUI, bool updateUI, bool handleEventsAlways, QuilloSDK.Internal.Logger.Logger logger)
        : base(id, logger)
    {
        this.gamePlayersInfos = gamePlayersInfos;
        this.gameUI = gameUI;
        this.updateUI = updateUI;
        this.handleEventsAlways = handleEventsAlways;
        if (handleEventsAlways)
            Listen();
    }

    public override string ToString() => $"{GetType().Name}: id: {Id}";

    protected sealed override void Process(TState state)
    {
        gameState = state;
        if (state.Finished)
        {
            // Tells the host that this player is done; the result stays.
            state.PlayerQuit(Id);
            Show(state);
            Report(state);
        }
        else if (state.IsPlayerMove(Id))
        {
            if (!handleEventsAlways)
                Listen();
            Show(state);
            // The report follows when the person has moved.
            gameUI.PerformMove();
        }
        else
        {
            Show(state);
            Report(state);
        }
    }

    /// <summary>Makes the person's move in the state.</summary>
    protected abstract void Move(TState state, TMove move);

    private void OnMove(object? sender, TMove move)
    {
        if (!handleEventsAlways)
            StopListening();
        if (gameState is not { } state || !state.IsPlayerMove(Id))
            throw new InvalidOperationException("Should be my turn");
        Move(state, move);
        if (updateUI)
            gameUI.ShowGameState(gamePlayersInfos, state);
        Report(state);
    }

    private void OnQuit(object? sender, EventArgs e)
    {
        if (gameState is { Finished: true })
            return;
        if (!handleEventsAlways)
            StopListening();
        if (gameState is { } state)
        {
            state.PlayerQuit(Id);
            Show(state);
        }
        Report(gameState);
    }

    private void Show(TState state)
    {
        if (!updateUI)
            return;
        gameUI.ShowGameState(gamePlayersInfos, state);
        if (state.Finished)
            gameUI.Finish(gamePlayersInfos, state);
    }

    private void Listen()
    {
        gameUI.MoveEvent += OnMove;
        gameUI.QuitEvent += OnQuit;
    }

    private void StopListening()
    {
        gameUI.MoveEvent -= OnMove;
        gameUI.QuitEvent -= OnQuit;
    }
}

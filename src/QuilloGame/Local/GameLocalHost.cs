namespace QuilloGame;

/// <summary>
/// Owns the game and runs it in lock-step: every player gets its own copy of the state, and once each has reported,
/// the game makes the next one. Players report from inside a hand-out as well; such reports wait until it is over.
/// </summary>
public class GameLocalHost : IGameHost
{
    private static readonly Logger logger = new(typeof(GameLocalHost));

    private readonly IGame game;
    private readonly IGamePlayer[] allPlayers;
    private readonly List<IGamePlayer> gamePlayers;
    private readonly Queue<GameStateInfo> receivedGameStates = new();

    /// <summary>One slot for each player in the match; an empty one hasn't reported since the last hand-out.</summary>
    private readonly List<IGameState?> receivedStates;

    private bool broadcasting;

    public GameLocalHost(IGame game, List<IGamePlayer> gamePlayers)
    {
        this.game = game;
        allPlayers = [.. gamePlayers];
        this.gamePlayers = [.. gamePlayers];
        receivedStates = [.. gamePlayers.Select(_ => (IGameState?)null)];

        foreach (var player in allPlayers)
            player.GamePlayerStateChangeEvent += OnGamePlayerStateChange;
    }

    public virtual void StartGame()
    {
        logger.Debug("Game start. gamePlayer {0}", PlayersText());
        logger.Debug("Game state: {0}", game.GameState);
        HandOut(game.GameState);
        HandleReports();
    }

    private void OnGamePlayerStateChange(object? sender, GamePlayerStateChangeEventArgs e)
    {
        var player = (IGamePlayer)sender!;
        logger.Debug("Received game state. gamePlayer: {0}, gameState: {1}", player, e.GameState);
        receivedGameStates.Enqueue(new(player, e.GameState, game.Finished));

        if (!broadcasting)
            HandleReports();
    }

    private void HandOut(IGameState state)
    {
        logger.Debug("Sending game state. gameState: {0}, gamePlayers: {1}", state, PlayersText());
        broadcasting = true;
        try
        {
            foreach (var player in gamePlayers)
                player.ProcessGameState(state.Copy());
        }
        finally
        {
            broadcasting = false;
        }
    }

    private void HandleReports()
    {
        while (receivedGameStates.TryDequeue(out var report))
        {
            if (report.GameState?.HasPlayerQuit(report.Sender.Id) == true)
                HandleQuit(report.Sender);
            else if (!game.Finished || report.CameAfterEnd)
                HandleState(report.Sender, report.GameState);
            else
                logger.Debug("Somebody has ended the match since. Ignoring. gamePlayer: {0}", report.Sender);
        }

        if (gamePlayers.Count == 0)
            Finish();
    }

    private void HandleQuit(IGamePlayer player)
    {
        var index = gamePlayers.IndexOf(player);
        if (index < 0)
        {
            logger.Error("Unknown game player has quit. gamePlayer: {0}", player);
            return;
        }

        logger.Info("Player has quit the game. gamePlayer: {0}", player);
        gamePlayers.RemoveAt(index);
        receivedStates.RemoveAt(index);

        var wasFinished = game.Finished;
        game.PlayerQuit(player.Id);
        if (!wasFinished)
            HandOut(game.GameState);
    }

    private void HandleState(IGamePlayer player, IGameState? state)
    {
        if (game.Finished)
            throw new InvalidOperationException($"Player send state after game finished. gamePlayer:{player}");

        var index = gamePlayers.IndexOf(player);
        if (index < 0)
        {
            logger.Error("Unknown game player. Ignoring. gamePlayer: {0}", player);
            return;
        }

        if (receivedStates[index] is not null)
        {
            logger.Error("Game player already reported state. Ignoring. gamePlayer: {0}", player);
            return;
        }

        receivedStates[index] = state;
        if (receivedStates.Contains(null))
            return;

        logger.Debug("Process gameStates. receivedGameStates: {0}", new LazyText(() => string.Join(",", receivedStates)));
        game.ProcessPlayersGameStates(receivedStates!);
        for (var i = 0; i < receivedStates.Count; i++)
            receivedStates[i] = null;
        HandOut(game.GameState);
    }

    private void Finish()
    {
        foreach (var player in allPlayers)
            player.GamePlayerStateChangeEvent -= OnGamePlayerStateChange;
        logger.Debug("Game finished.");
    }

    private LazyText PlayersText() => new(() => $"[{string.Join(", ", gamePlayers)}]");

    private readonly record struct GameStateInfo(IGamePlayer Sender, IGameState? GameState, bool CameAfterEnd);
}

using QuilloSDK;
using QuilloSDK.Internal.Utils;

namespace QuilloGame;

/// <summary>
/// Stands for the opponent on the device that hosts an online match: sends it every state the host hands out and reports what it answers.
/// Its leaving the room is its quit.
/// </summary>
public class QuilloRemotePlayer : IGamePlayer
{
    private static readonly Logger logger = new(typeof(QuilloRemotePlayer));

    private readonly Quillo quillo;
    private readonly GameRoom gameRoom;
    private readonly User gameRoomPlayer;
    private readonly GameStateExchange exchange;
    private readonly RunActionWhenAllUsersLoadedResources runActionWhenAllUsersLoadedResources;

    /// <summary>The last state handed in by the host or received from the opponent.</summary>
    private IGameState? gameState;

    private bool isListening;

    public QuilloRemotePlayer(Quillo quillo, GameRoom gameRoom, int playerId, IGameStateSerializer gameStateSerializer)
        : this(quillo, gameRoom, Find(gameRoom, playerId), gameStateSerializer)
    {
    }

    /// <param name="player">May have left the room since it was asked who is there: then the match ends with the first state.</param>
    public QuilloRemotePlayer(Quillo quillo, GameRoom gameRoom, User player, IGameStateSerializer gameStateSerializer)
    {
        this.quillo = quillo;
        this.gameRoom = gameRoom;
        gameRoomPlayer = player;
        exchange = new(gameRoom, gameRoomPlayer, gameStateSerializer, logger);
        runActionWhenAllUsersLoadedResources = new(gameRoom, this);
        StartListening();
    }

    public event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    public int Id => gameRoomPlayer.Id;

    public virtual void ProcessGameState(IGameState gs)
    {
        // Reported already: the host reads it as soon as it has handed out this state.
        if (gameState?.HasPlayerQuit(Id) == true)
            return;

        // Who left before this player listened won't be heard leaving.
        var hasLeft = gameState is null && gameRoom.GetUserById(Id) is null;
        gameState = gs;
        if (hasLeft)
        {
            MarkAsQuit(gameState);
        }
        else if (quillo.Authenticated)
        {
            logger.Debug("Sending game state. mySelf: {0}, gameState: {1}", this, gameState);
            runActionWhenAllUsersLoadedResources.Run(() => exchange.Send(gameState));
        }
        else if (gs.Finished)
        {
            logger.Debug("No connection. Quitting.");
            MarkAsQuit(gameState);
        }
        // Otherwise this device's own player loses the match: it is about to hear that the connection is lost.
    }

    /// <summary>Stops listening to the room.</summary>
    public void Quit(Action? completionHandler)
    {
        StopListening();
        completionHandler?.Invoke();
    }

    public override string ToString() => $"{{{nameof(QuilloRemotePlayer)}, id: {Id}}}";

    private static User Find(GameRoom gameRoom, int playerId) => gameRoom.GetUserById(playerId) ?? throw new ArgumentException(ErrorMessage
        .withContext($"Initializing {nameof(QuilloRemotePlayer)}.")
        .withCause($"Failed to find player with playerId={playerId}, in gameRoom={gameRoom}.")
        .withSolution($"Ensure that playerId is a valid player id in gameRoom={gameRoom}.")
        .toString());

    private void StartListening()
    {
        logger.Debug("Setup");
        isListening = true;
        quillo.ConnectionLostEvent += OnSessionLost;
        quillo.LogoutEvent += OnSessionLost;
        gameRoom.UserExitRoomEvent += OnUserExitRoom;
        gameRoom.MessageEvent += OnMessage;
        runActionWhenAllUsersLoadedResources.Init();
    }

    private void StopListening()
    {
        if (!isListening)
            return;
        logger.Debug("Tear down");
        isListening = false;
        quillo.ConnectionLostEvent -= OnSessionLost;
        quillo.LogoutEvent -= OnSessionLost;
        gameRoom.UserExitRoomEvent -= OnUserExitRoom;
        gameRoom.MessageEvent -= OnMessage;
        runActionWhenAllUsersLoadedResources.Deinit();
    }

    private void OnMessage(object? sender, GameRoomMessageEventArgs e)
    {
        // The answer to an earlier state can cross the final one on its way.
        // Who has lost the connection to the room has lost the match, too, and is about to hear it: no answer counts any more.
        if (gameState is { Finished: true } || !gameRoom.Equals(quillo.GameManager?.GameRoom) || exchange.Receive(e) is not { } received)
            return;

        gameState = received;
        Report(received);
        if (received.HasPlayerQuit(Id))
            throw new InvalidOperationException("Should notify about quit through onUserExitRoom.");
    }

    private void OnSessionLost(object? sender, EventArgs e) => StopListening();

    private void OnUserExitRoom(object? sender, RoomUserEventArgs e)
    {
        if (e.User is { IsItMe: true })
        {
            // Nobody is heard any more in a room that was left.
            StopListening();
            return;
        }

        if (gameState is null)
            return;

        if (e.User?.Id == Id)
        {
            logger.Debug("I've left game room. Quitting. mySelf: {0}", this);
            MarkAsQuit(gameState);
        }
        else if (gameState.Finished)
        {
            runActionWhenAllUsersLoadedResources.RunIfNobodyIsAwaited();
        }
    }

    private void MarkAsQuit(IGameState state)
    {
        state.PlayerQuit(Id);
        Quit(() => Report(state));
    }

    private void Report(IGameState state) => GamePlayerStateChangeEvent?.Invoke(this, new() { GameState = state });
}

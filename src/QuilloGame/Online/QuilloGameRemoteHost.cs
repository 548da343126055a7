using QuilloSDK;
using QuilloSDK.Internal.Utils;

namespace QuilloGame;

/// <summary>
/// The host on the device that doesn't host an online match. It holds no game: it passes states between the hosting user and the local player,
/// and reports the match when that player is done.
/// </summary>
public class QuilloGameRemoteHost : IGameHost
{
    private static readonly Logger logger = new(typeof(QuilloGameRemoteHost));

    private readonly Quillo quillo;
    private readonly GameRoom gameRoom;
    private readonly User gameRoomHostPlayer;
    private readonly IGamePlayer gamePlayer;
    private readonly GameStateExchange exchange;

    /// <summary>The last state received or reported. The given one is what the player gets when the match ends before the first message.</summary>
    private IGameState gameState;

    private bool playerHasFinalState;

    public QuilloGameRemoteHost(
        Quillo quillo, GameRoom gameRoom, IGamePlayer gamePlayer, IGameState gameState, IGameStateSerializer gameStateSerializer)
    {
        this.quillo = quillo;
        this.gameRoom = gameRoom;
        this.gamePlayer = gamePlayer;
        this.gameState = gameState;
        gameRoomHostPlayer = gameRoom.StartingPlayer ?? throw new InvalidOperationException(ErrorMessage
            .withContext($"Initializing {nameof(QuilloGameRemoteHost)}.")
            .withCause($"Failed to find starting player in gameRoom={gameRoom}.")
            .withSolutionReportBug()
            .toString());
        exchange = new(gameRoom, gameRoomHostPlayer, gameStateSerializer, logger);
    }

    public int Id => gamePlayer.Id;

    public virtual void StartGame()
    {
        StartListening();
        if (quillo.MySelf is { } mySelf && !gameRoom.IsUserResourcesLoaded(mySelf))
            gameRoom.SetUserResourcesLoaded();

        // Who left while this device was still loading won't be heard leaving.
        if (gameRoom.GetUserById(gameRoomHostPlayer.Id) is null)
            EndAfterOpponentLeft(gameRoomHostPlayer.Id);
    }

    private void StartListening()
    {
        logger.Debug("SetUp");
        gamePlayer.GamePlayerStateChangeEvent += OnGamePlayerStateChange;
        quillo.ConnectionLostEvent += OnConnectionLost;
        quillo.LogoutEvent += OnLogout;
        gameRoom.UserExitRoomEvent += OnUserExitRoom;
        gameRoom.MessageEvent += OnMessage;
    }

    private void StopListening()
    {
        logger.Debug("TearDown");
        quillo.ConnectionLostEvent -= OnConnectionLost;
        quillo.LogoutEvent -= OnLogout;
        gameRoom.UserExitRoomEvent -= OnUserExitRoom;
        gameRoom.MessageEvent -= OnMessage;
        gamePlayer.GamePlayerStateChangeEvent -= OnGamePlayerStateChange;
    }

    private void OnMessage(object? sender, GameRoomMessageEventArgs e)
    {
        if (exchange.Receive(e) is not { } received)
            return;

        logger.Debug("Received game state. gameState: {0}", received);
        HandOver(received);
    }

    /// <summary>A player that has a final state gets no other: it would play the last move again and count the match twice.</summary>
    private void HandOver(IGameState state)
    {
        if (playerHasFinalState)
            return;

        gameState = state;
        playerHasFinalState = state.Finished;
        gamePlayer.ProcessGameState(state);
    }

    private void OnGamePlayerStateChange(object? sender, GamePlayerStateChangeEventArgs e)
    {
        if (e.GameState is { } reported)
            gameState = reported;
        else
            gameState.PlayerQuit(Id);

        // The second question is for a final state that doesn't know this player.
        if (gameState.HasPlayerQuit(Id) || gameState.Finished)
        {
            logger.Debug("Player quit. gameState: {0}", gameState);
            Quit();
        }
        else
        {
            logger.Debug("Sending game state. gameState: {0}", gameState);
            exchange.Send(gameState);
        }
    }

    private void OnConnectionLost(object? sender, EventArgs e)
    {
        logger.Debug("Connection lost.");
        EndMatch(Id);
    }

    private void OnLogout(object? sender, EventArgs e)
    {
        logger.Debug("Logout. Quiting.");
        EndMatch(Id);
    }

    private void OnUserExitRoom(object? sender, RoomUserEventArgs e)
    {
        if (e.User is { } user && user.Id != Id)
            EndAfterOpponentLeft(user.Id);
    }

    private void EndAfterOpponentLeft(int userId)
    {
        logger.Debug("Opponent left game room. userId: {0}", userId);
        EndMatch(userId);
    }

    private void EndMatch(int quitterId)
    {
        gameState.PlayerQuit(quitterId);
        HandOver(gameState);
    }

    private void Quit()
    {
        // The hosting device learns of it from this user's leaving the room.
        StopListening();
        if (!quillo.Authenticated)
        {
            logger.Error("Failed to report. Not authenticated.");
            return;
        }

        MatchReport.Submit(quillo, gameState, Id, logger, () => MatchReport.LeaveRoom(quillo, gameRoom, logger));
    }
}

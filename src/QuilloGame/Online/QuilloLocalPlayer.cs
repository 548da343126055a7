using QuilloSDK;

namespace QuilloGame;

/// <summary>
/// Wraps the person at the device that hosts an online match. It shows nothing before everyone has loaded, turns a lost session into a quit,
/// and at the end waits for the others to leave, reports the match, leaves the room and only then lets the host drop the player.
/// </summary>
public class QuilloLocalPlayer : IGamePlayer
{
    private static readonly Logger logger = new(typeof(QuilloLocalPlayer));

    private readonly Quillo quillo;
    private readonly GameRoom gameRoom;
    private readonly IGamePlayer gamePlayer;
    private readonly RunActionWhenAllUsersLoadedResources runActionWhenAllUsersLoadedResources;

    /// <summary>The last state handed in by the host or reported by the wrapped player.</summary>
    private IGameState? gameState;

    private bool userResourcesLoadedSent;
    private bool playerHasFinalState;
    private bool sessionLost;
    private bool waitUntilEveryoneElseLeaveRoom;
    private bool quitting;

    public QuilloLocalPlayer(Quillo quillo, GameRoom gameRoom, IGamePlayer gamePlayer)
    {
        this.quillo = quillo;
        this.gameRoom = gameRoom;
        this.gamePlayer = gamePlayer;
        runActionWhenAllUsersLoadedResources = new(gameRoom, this);
        gamePlayer.GamePlayerStateChangeEvent += OnGamePlayerStateChange;
        StartListening();
    }

    public event EventHandler<GamePlayerStateChangeEventArgs>? GamePlayerStateChangeEvent;

    public int Id => gamePlayer.Id;

    public virtual void ProcessGameState(IGameState gs)
    {
        if (waitUntilEveryoneElseLeaveRoom)
            throw new InvalidOperationException("Shouldn't get game state while waiting until everybody else leave room");

        gameState = gs;
        logger.Debug("Processing game state. mySelf: {0}, gameState: {1}", this, gameState);

        // The first state says that this device is ready.
        if (!userResourcesLoadedSent && quillo.MySelf is { } mySelf && !gameRoom.IsUserResourcesLoaded(mySelf))
        {
            gameRoom.SetUserResourcesLoaded();
            userResourcesLoadedSent = true;
        }

        // Of a connection that was lost before this player listened nothing will be heard.
        if (quillo.Authenticated)
            runActionWhenAllUsersLoadedResources.Run(HandOverGameState);
        else
            EndWithoutSession();
    }

    /// <summary>Submits this player's score and match, and goes on once the match report has finished; at once for a quitter.</summary>
    public void Report(IGameState gameState, Action completionHandler) =>
        MatchReport.Submit(quillo, gameState, Id, logger, completionHandler);

    public override string ToString() => $"{{{nameof(QuilloLocalPlayer)}, gamePlayer: {gamePlayer}}}";

    private void StartListening()
    {
        logger.Debug("Setup");
        quillo.ConnectionLostEvent += OnConnectionLost;
        quillo.LogoutEvent += OnLogout;
        gameRoom.UserExitRoomEvent += OnUserExitRoom;
        runActionWhenAllUsersLoadedResources.Init();
    }

    private void StopListening()
    {
        logger.Debug("Tear down");
        quillo.ConnectionLostEvent -= OnConnectionLost;
        quillo.LogoutEvent -= OnLogout;
        gameRoom.UserExitRoomEvent -= OnUserExitRoom;
        runActionWhenAllUsersLoadedResources.Deinit();
    }

    /// <summary>A player that has a final state gets no other: it would play the last move again and count the match twice.</summary>
    private void HandOverGameState()
    {
        if (playerHasFinalState || gameState is null)
            return;

        playerHasFinalState = gameState.Finished;
        gamePlayer.ProcessGameState(gameState);
    }

    private void OnGamePlayerStateChange(object? sender, GamePlayerStateChangeEventArgs e)
    {
        // A player may answer an earlier state only now, when the match is already being reported.
        if (quitting)
            return;

        if (e.GameState is { } reported)
            gameState = reported;
        else
            gameState?.PlayerQuit(Id);
        if (gameState is not { Finished: true })
        {
            logger.Debug("Game state changed. mySelf: {0}, gameState: {1}", this, gameState);
            NotifyGameStateChanged();
            return;
        }

        playerHasFinalState = true;
        logger.Debug("Game finished. mySelf: {0}, gameState: {1}", this, gameState);
        if (gameState.IsPlayerQuitter(Id))
        {
            logger.Debug("Quitting. mySelf: {0}, gameState: {1}", this, gameState);
            Quit(gameState);
        }
        else if (sessionLost || AloneInRoom())
        {
            logger.Debug("Everybody already left room. Quitting. mySelf: {0}, gameState: {1}", this, gameState);
            Quit(gameState);
        }
        else
        {
            logger.Debug("Waiting until everybody leave room. mySelf: {0}, gameState: {1}", this, gameState);
            waitUntilEveryoneElseLeaveRoom = true;
        }
    }

    private void OnUserExitRoom(object? sender, RoomUserEventArgs e)
    {
        // Who has gone on to the next match hears nobody else leave this one.
        if (waitUntilEveryoneElseLeaveRoom && (e.User is { IsItMe: true } || AloneInRoom()))
        {
            logger.Debug("Everybody left room. Now my turn. mySelf: {0}, gameState: {1}", this, gameState);
            Quit(gameState!);
        }
        else if (gameState is { Finished: true })
        {
            runActionWhenAllUsersLoadedResources.RunIfNobodyIsAwaited();
        }
    }

    private void OnConnectionLost(object? sender, EventArgs e)
    {
        logger.Debug("Connection lost. mySelf: {0}", this);
        EndWithoutSession();
    }

    private void OnLogout(object? sender, EventArgs e)
    {
        logger.Debug("Logout. Quiting. mySelf: {0}", this);
        EndWithoutSession();
    }

    private void EndWithoutSession()
    {
        // Nobody's leaving will be heard from now on.
        sessionLost = true;
        if (waitUntilEveryoneElseLeaveRoom)
        {
            Quit(gameState!);
            return;
        }

        gameState?.PlayerQuit(Id);
        HandOverGameState();
    }

    /// <summary>This user may have left already, too, for the next match.</summary>
    private bool AloneInRoom() => gameRoom.JoinedUsers.Count <= 1;

    private void Quit(IGameState finalState)
    {
        quitting = true;
        StopListening();
        if (!quillo.Authenticated)
        {
            Leave();
            return;
        }

        Report(finalState, () =>
        {
            MatchReport.LeaveRoom(quillo, gameRoom, logger);
            Leave();
        });
    }

    private void Leave()
    {
        waitUntilEveryoneElseLeaveRoom = false;
        NotifyGameStateChanged();
    }

    private void NotifyGameStateChanged() => GamePlayerStateChangeEvent?.Invoke(this, new() { GameState = gameState });
}

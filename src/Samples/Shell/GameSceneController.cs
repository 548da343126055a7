using System.Collections;

namespace Samples;

/// <summary>
/// What all games' screens have in common: the match that the menu asked for begins with them, they let a person make one move at a time,
/// and lead back to the menu when it is over.
/// </summary>
public abstract class GameSceneController<TSample, TState, TMove> : Component, IGameUI<TState, TMove>
    where TSample : ISample where TState : class, ITurnState
{
    public Label messageText = null!;

    protected GameMode gameMode;

    private IGameHost? gameHost;
    private bool performingMove;
    private bool isLeaving;

    public event EventHandler<TMove>? MoveEvent;

    public event EventHandler? QuitEvent;

    /// <summary>The way out of a running match.</summary>
    protected abstract Button WayOut { get; }

    /// <summary>The way back to the menu when it is over.</summary>
    protected abstract Button WayBack { get; }

    /// <summary>The last move isn't seen whole yet. How a match ended is told after it.</summary>
    protected virtual bool IsMoving => false;

    protected override void OnStart()
    {
        Clear();
        EnableBoard(false);
        messageText.Text = CommonStrings.GameUIMessageWaitingForOpponentReady;
        WayOut.Object.SetActive(true);
        WayOut.Interactable = false;
        WayBack.Object.SetActive(false);

        var settings = World.Current.Find(GameSceneSettings<TSample>.ObjectName)?.Get<GameSceneSettings<TSample>>();
        new QuilloSDK.Internal.Logger.Logger(TSample.LogTag, GetType()).Debug("Settings: {0}", settings);
        gameMode = settings?.GameMode ?? GameMode.SinglePlayer;
        gameHost = CreateGame(QuilloProvider.Instance!.Quillo);
        if (gameHost is null)
        {
            FinishWithoutMatch();
            return;
        }
        // Online, the first state comes when everybody is ready, which may be never.
        WayOut.Interactable = true;
        gameHost.StartGame();
    }

    protected override void OnDestroyed()
    {
        // An invitation can take the player away from a running match: the others must not wait.
        isLeaving = true;
        QuitEvent?.Invoke(this, EventArgs.Empty);
    }

    public void PerformMove()
    {
        if (performingMove)
            throw new InvalidOperationException("Should not be performing move");
        performingMove = true;
        EnableBoard(true);
    }

    void IGameUI<TState, TMove>.ShowGameState(List<GamePlayerInfo> playersInfos, TState gameState)
    {
        if (isLeaving)
            return;
        ShowGameState(playersInfos, gameState);
        WayOut.Interactable = !gameState.Finished;
    }

    void IGameUI<TState, TMove>.Finish(List<GamePlayerInfo> playersInfos, TState gameState)
    {
        if (!isLeaving)
            StartRoutine(ShowEnd(ResultOf(playersInfos, gameState)));
    }

    /// <summary>Starts the scene as it is before the first state arrives.</summary>
    protected virtual void Clear() { }

    /// <summary>The match for the current mode; none when nobody is there to play with.</summary>
    protected abstract IGameHost? CreateGame(Quillo quillo);

    protected abstract void ShowGameState(List<GamePlayerInfo> playersInfos, TState gameState);

    protected abstract string ResultOf(List<GamePlayerInfo> playersInfos, TState gameState);

    /// <summary>Lets the buttons be pressed that make a move.</summary>
    protected abstract void EnableBoard(bool isEnabled);

    protected void Move(TMove move)
    {
        if (!performingMove)
            return;
        performingMove = false;
        EnableBoard(false);
        MoveEvent?.Invoke(this, move);
    }

    protected void Quit()
    {
        EnableBoard(false);
        QuitEvent?.Invoke(this, EventArgs.Empty);
        // A match that hasn't begun has no end to show.
        if (!WayBack.Object.ActiveSelf)
            SceneLoadingHelper<TSample>.LoadMenuScenes();
    }

    /// <summary>Says whose turn it is, as far as the people don't see it themselves.</summary>
    protected string TurnMessage(TState gameState, GamePlayerInfo? current, string waiting) =>
        gameState.Finished || gameMode == GameMode.HotSeat || current is null ? ""
        : current.mySelf ? CommonStrings.GameUIMessagePlaceYourMark
        : waiting;

    /// <summary>The opponent has left while this scene was loading.</summary>
    private void FinishWithoutMatch()
    {
        StartRoutine(ShowEnd(CommonStrings.GameUIError));
        if (QuilloProvider.Instance!.Quillo.GameManager is { GameRoom: not null } manager)
            manager.Cancel();
    }

    private IEnumerator ShowEnd(string message)
    {
        EnableBoard(false);
        WayOut.Object.SetActive(false);
        WayBack.Object.SetActive(true);
        while (IsMoving)
            yield return null;
        messageText.Text = message;
    }
}

using static CardEngine.CardGraphicsInterfaceScript;

namespace CardEngine;

/// <summary>
/// A small complete card game: who holds the nine of hearts begins; each player lays one, three or four cards of a value on top, never
/// lower than what lies there, or takes up to three cards. After a spade the one before plays. It changes its own state only, and sends
/// that to the table.
/// </summary>
public sealed partial class SampleGameLogicScript : Component, ICardGraphicsLogic
{
    /// <summary>The way to the table; the scene's one unless it is set.</summary>
    public SampleGraphicInterfaceScript? interfaceScript;

    public int playersNumber = 4;

    /// <summary>Seconds before the computer plays.</summary>
    public float timeBetweenTurns = 1;

    public float betweenMovesTimer = 1;
    public SampleGameState currGameState = new();
    public GamePhase currGamePhase;

    /// <summary>The move just made left a spade on top.</summary>
    public bool lastCardWasSpade;

    public bool showDebugLogs;

    /// <summary>All that was sent has been seen: the turn is over, unless the user is to move.</summary>
    public void OnCardAnimationEnd()
    {
        if (showDebugLogs)
            Log.Write("SampleGameLogicScript:  EventAnimationsFinished received.");
        if (!IsPlayersTurn(currGameState))
            PlayerTurnEnd();
    }

    public bool IsGameEnd(SampleGameState? state) => (state ?? currGameState).playerHands.TrueForAll(static hand => hand.cardsList.Count == 0);

    /// <summary>Whether the user is to move.</summary>
    public bool IsPlayersTurn(SampleGameState? state) =>
        currGamePhase == GamePhase.PLAYERS_MOVE && (state ?? currGameState) is var it && it.currentPlayer == it.userControllerPlayer;

    /// <summary>How many cards the user would get for taking now.</summary>
    public int CountToTake() => IsPlayersTurn(currGameState) ? Math.Clamp(currGameState.discardPile!.cardsList.Count - 1, 0, MostTaken) : 0;

    public void PlayerTakeCards()
    {
        if (CountToTake() == 0)
            return;
        SetPlayerTakesThreeState(currGameState, currGameState.userControllerPlayer);
        SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.MOVE_DELAY);
        PlayerTurnEnd();
    }

    public void SendUpdateGraphicsWithStateCopy(SampleGameState state, UpdateType updateType) => Send(new SampleGameState(state), updateType, false);

    protected override void OnStart()
    {
        currGamePhase = GamePhase.GAME_STARTING;
        if (CardGraphicsInterfaceScript.Instance is { } bridge)
        {
            bridge.cardLogicScript = this;
            bridge.EventAnimationsFinished += OnCardAnimationEnd;
            if (!interfaceScript.Exists())
                interfaceScript = bridge as SampleGraphicInterfaceScript;
        }
        else
        {
            Log.Error("SampleGameLogicScript.Start: CardGraphicsInterfaceScript.Instance is null!");
        }
        currGameState = CreateStartGameState();
        SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.GAME_START);
        SetPreDealState(currGameState);
        SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.MOVE_SHUFFLE);
        SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.DELAY);
        DealCardsInState(currGameState);
        SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.DEAL_ALT);
        FollowCardSkins();
    }

    protected override void OnDestroyed()
    {
        if (CardGraphicsInterfaceScript.Instance is { } bridge)
            bridge.EventAnimationsFinished -= OnCardAnimationEnd;
        LeaveCardSkins();
    }

    protected override void OnFrame()
    {
        if (currGamePhase != GamePhase.BETWEEN_MOVES)
            return;
        betweenMovesTimer -= Time.Delta;
        if (betweenMovesTimer > 0)
            return;
        if (IsGameEnd(currGameState))
        {
            currGamePhase = GamePhase.GAME_END;
            return;
        }
        currGamePhase = GamePhase.PLAYERS_MOVE;
        lastCardWasSpade = false;
        if (IsPlayersTurn(currGameState))
            SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.UPDATE_UI);
        else if (CPUMakeAMove(currGameState, currGameState.currentPlayer))
            SendUpdateGraphicsWithStateCopy(currGameState, UpdateType.MOVE_DELAY);
        else
            PlayerTurnEnd();
    }

    private void PlayerTurnEnd()
    {
        if (currGamePhase is not (GamePhase.GAME_STARTING or GamePhase.PLAYERS_MOVE))
            return;
        currGamePhase = GamePhase.BETWEEN_MOVES;
        var (state, player) = (currGameState, currGameState.currentPlayer);
        state.currentPlayer = IsGameEnd(state) ? -1
            : player < 0 ? GetPlayerIdWithNineHeart(state)
            : lastCardWasSpade ? DecreasePlayerNr(player, state)
            : IncreasePlayerNr(player, state);
        if (state.currentPlayer != state.userControllerPlayer)
            betweenMovesTimer = timeBetweenTurns;
        SendUpdateGraphicsWithStateCopy(state, UpdateType.UPDATE_UI);
    }

    private void Send(SampleGameState state, UpdateType updateType, bool keepCardsInOrder) =>
        interfaceScript.OrNone()?.UpdateGraphics(state, updateType, -1, keepCardsInOrder);
}

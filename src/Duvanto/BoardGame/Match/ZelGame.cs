namespace QuilloZel;

/// <summary>One match of the board game: it holds the state that counts and takes over what the player to move reports.</summary>
public class ZelGame : IGame
{
    public const int PLAYERS_COUNT = 2;
    public const long SCORE_FOR_WIN = 3;
    public const long SCORE_FOR_LOSE = 0;
    public const long SCORE_FOR_TIE = 1;

    /// <summary>From this turn on a match can have a winner, when its rules ask for a minimum.</summary>
    public const int VALID_MOVES_NUMBER_TO_RAPORT_SCORE = 3;

    public const string LEADERBOARD_IDENTIFIER = "5b0c2f6e-8a41-4d2b-9c57-3e1f7d9a6b84";

    private static readonly Logger logger = new(typeof(ZelGame));

    private readonly ZelPawnColorHelper pawnColorHelper = new();
    private readonly ZelGameOverHelper gameOverHelper = new();
    private readonly ZelRaportGameHelper raportGameHelper = new();
    private readonly ZelRulesHelper rulesHelper;
    private ZelGameState gameState = null!;

    /// <summary>
    /// Resumes the saved match when asked to; otherwise a local match ends the saved one as lost and begins anew.
    /// </summary>
    public ZelGame(
        List<IGamePlayer> gamePlayers, GameMode gameMode, Dictionary<string, bool> backwardCompabilityRulesDict, bool isLocalGameToLoad)
    {
        rulesHelper = new ZelRulesHelper(backwardCompabilityRulesDict);
        var savedGame = ZelLocalGameStateManager.Instance;
        if (gameMode != GameMode.MULTI_PLAYER && savedGame.SavedStateExists())
        {
            if (isLocalGameToLoad)
            {
                logger.Warning("Loading game state");
                if (savedGame.LoadGameStateFromJson() is { gameState.playState: not ZelGameState.PlayState.STATE_OVER } loaded)
                {
                    LoadGame(gamePlayers, loaded);
                    return;
                }
            }
            else
            {
                var loaded = savedGame.LoadGameStateFromJson();
                logger.Warning("PreviousGameStateExist: the previous saved game will be over.");
                FinishSavedGame(loaded);
            }
        }

        CreateNewGame(gamePlayers, gameMode);
    }

    public bool Finished => gameState.Finished;

    public IGameState GameState => gameState;

    public void CreateNewGame(List<IGamePlayer> gamePlayers, GameMode gameMode)
    {
        var rules = gameMode == GameMode.MULTI_PLAYER
            ? rulesHelper.GetMultiplayerRulesSet()
            : rulesHelper.GetLocalRulesSet(gameMode);
        rules.playerOnePawnColor = pawnColorHelper.GenerateFirstMovePawnColor(rules);

        gameState = new ZelGameState([.. gamePlayers.Select(player => player.Id)])
        {
            rulesSet = rules,
            turnColor = rules.firstMovePawnColor,
        };
        gameState.currentBoardField = gameState.currentBoardField.GetBeginningField(rules.startPos, rules.boardSize);
        gameState.historyFieldsManager = gameMode == GameMode.MULTI_PLAYER ? null : new ZelHistoryFieldsManager();
        gameState.playersStates[0].pawnColor = rules.playerOnePawnColor;
        gameState.playersStates[1].pawnColor = rules.playerOnePawnColor.Opposite();
        ZelLocalGameStateManager.Instance.GameStateIsLoaded = false;
    }

    public void LoadGame(List<IGamePlayer> gamePlayers, ZelLocalGameStateManager.LocalGameStateData loadedGameState)
    {
        gameState = loadedGameState.gameState!;
        // Nothing of the last action is shown again, and the players find out themselves who must pass.
        gameState.aniMove = new ZelGameState.AnimMove();
        gameState.mustPassMove = new ZelMustPassTurn();
        // Nobody offers a draw here, and none could be answered.
        gameState.drawOffer = new ZelDrawOffer();
        ZelLocalGameStateManager.Instance.GameStateIsLoaded = true;
    }

    /// <summary>Counts a saved match that was given up as lost, and removes it.</summary>
    public void FinishSavedGame(ZelLocalGameStateManager.LocalGameStateData? loadedGameState)
    {
        if (loadedGameState is not { gameState: { } state, gamePlayerInfosList: { } infos })
            return;
        gameOverHelper.GameOverBreakingLoadedGame(state, infos);
        raportGameHelper.RaportGameOverBreakingLoadedState(state, infos);
        ZelLocalGameStateManager.Instance.RemoveGameState();
    }

    public IGameState ProcessPlayersGameStates(List<IGameState> playersGameStates)
    {
        logger.Debug("ProcessPlayersGameStates");
        if (gameState.playState != ZelGameState.PlayState.STATE_RUNNING)
            return gameState;

        var mover = Array.FindIndex(gameState.playersStates, player => player.pawnColor == gameState.turnColor);
        var report = (ZelGameState)playersGameStates[mover].Copy();
        gameState.currentBoardField = report.currentBoardField;
        gameState.drawOffer = report.drawOffer;
        gameState.logicMove = report.logicMove;
        gameState.aniMove = report.aniMove;
        gameState.isTimeFinished = report.isTimeFinished;
        gameState.historyFieldsManager = report.historyFieldsManager;

        // Whose turn it is follows from the board's new turn counter: a report without an action leaves it where it was.
        gameState.rulesSet.playerOnePawnColor = gameState.playersStates[0].pawnColor;
        gameState.turnColor = gameState.WhoseTurn();
        gameState.rulesSet = report.rulesSet;

        if (gameOverHelper.GameIsOver(gameState))
            gameOverHelper.GameOver(gameState);
        return gameState;
    }

    public void PlayerQuit(int playerId) => gameState.PlayerQuit(playerId);
}

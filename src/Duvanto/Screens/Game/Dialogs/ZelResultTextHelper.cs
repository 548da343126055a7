namespace QuilloZel;

/// <summary>Says in the current language how a match ended.</summary>
public sealed class ZelResultTextHelper : Component
{
    /// <summary>A clock that still held this share didn't run out: the player was cut off.</summary>
    private const float TimeLeftAtCutOff = 0.05f;

    private static readonly Logger logger = new(typeof(ZelResultTextHelper));

    public bool debuggerEnabled;

    protected override void OnStart()
    {
        if (debuggerEnabled)
            logger.Debug("ZelResultTextHelper");
    }

    public string GetGameOverSentence(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos) => gameState.result switch
    {
        ZelResult.WIN => GetWinnerText(gameState, gamePlayersInfos),
        ZelResult.TIE => LanguageManager.Text("tie_sentence", "Tie"),
        _ => "",
    };

    public string GetWinnerText(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos)
    {
        if (gameState.rulesSet.gameMode == GameMode.HOT_SEAT)
            return GetWinnerPlayerNameText(gameState, gamePlayersInfos);
        return gameState.WinnerIsMe(gamePlayersInfos)
            ? LanguageManager.Text("win_sentence", "You Won")
            : LanguageManager.Text("lost_sentence", "You Lost");
    }

    public string GetWinnerPlayerNameText(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos) =>
        LanguageManager.Text("win_sentence_player", "@Player Won").Replace("@Player", gameState.WinnerName(gamePlayersInfos));

    /// <summary>Why the match ended early; none when it was played to its end.</summary>
    public string? GetDescriptionReason(ZelGameOverReason gameOverReason, ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos) =>
        gameOverReason switch
        {
            ZelGameOverReason.CONNECTION_LOST => ConnectionLost,
            ZelGameOverReason.OPPONENT_LEFT_GAME => OpponentLeft,
            ZelGameOverReason.TIME_IS_UP => GetTimeUpReason(gameState, gamePlayersInfos),
            _ => null,
        };

    public string GetColorWinnerText(ZelGameState gameState) => gameState.winnerColor switch
    {
        PawnColor.BLACK_PAWN => LanguageManager.Text("win_black_color_sentence", "Black Won"),
        PawnColor.WHITE_PAWN => LanguageManager.Text("win_white_color_sentence", "White Won"),
        _ => "Undefined",
    };

    private static string ConnectionLost => LanguageManager.Text("connection_lost", "Connection Lost");

    private static string OpponentLeft => LanguageManager.Text("opponent_left_sentence", "Opponent left the game.");

    private static string GetTimeUpReason(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos)
    {
        if (gameState.rulesSet.gameMode == GameMode.MULTI_PLAYER && ZelTimeBarManager.FindTagged() is { } clocks)
        {
            var iWon = gameState.WinnerIsMe(gamePlayersInfos);
            var losersClock = iWon ? clocks.upperProgressBar : clocks.bottomProgressBar;
            if (losersClock.filledBar.mainFilledBar.FillAmount >= TimeLeftAtCutOff)
                return iWon ? OpponentLeft : ConnectionLost;
        }
        return LanguageManager.Text("time_up_sentence", "Time is up.");
    }
}

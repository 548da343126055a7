namespace QuilloZel;

/// <summary>The rules of one match.</summary>
[Serializable]
public class ZelRulesSet
{
    public enum GameBoardSize { SIZE_8x8_DEFAULT = 0, SIZE_6x6 = 1, SIZE_10x10 = 2 }

    public enum PossibleMovesMode { POSSIBLE_MOVES_OFF = 0, POSSIBLE_MOVES_ON = 1 }

    public enum DifficultyMode
    {
        DIFF_EVEN_EASIER = 0,
        DIFF_VERY_EASY = 1,
        DIFF_EASY = 2,
        DIFF_NORMAL = 3,
        DIFF_HARD = 4,
        DIFF_VERY_HARD = 5,
    }

    public enum StartPos { CROSS = 0, STRAIGHT = 1 }

    /// <summary>How player one's colour is chosen.</summary>
    public enum FirstMoveMode { RANDOM = 0, PLAYER = 1, OPPONENT = 2 }

    public enum TimerMode { TIMER_MODE_OFF = 0, TIMER_MODE_MOVE = 1, TIMER_MODE_GAME = 2 }

    /// <summary>Opponents are told the number. An older game gives no time at all for one that it doesn't know: the match ends at once.</summary>
    public enum TimerValue
    {
        TIMER_OFF = 0,
        TIMER_TWO_SEC_MOVE = 1,
        TIMER_FIVE_SEC_MOVE = 2,
        TIMER_TEN_SEC_MOVE = 3,
        TIMER_THIRTY_SEC_MOVE = 4,
        TIMER_ONE_MIN_GAME = 5,
        TIMER_THREE_MIN_GAME = 6,
        TIMER_FIVE_MIN_GAME = 7,
        TIMER_TEN_MIN_GAME = 8,
    }

    public enum DrawOfferHumanMode { DRAW_OFFER_OFF = 0, DRAW_OFFER_ON = 1 }

    public GameMode gameMode;
    public GameBoardSize boardSize;
    public PossibleMovesMode possibleMovesMode;
    public DifficultyMode difficultyMode;
    public StartPos startPos;
    public FirstMoveMode firstMoveMode;

    /// <summary>The colour that moves on turn 0.</summary>
    public PawnColor firstMovePawnColor;

    public PawnColor playerOnePawnColor;
    public TimerMode timerMode;
    public TimerValue timerValue;
    public DrawOfferHumanMode drawOfferHumanMode;

    /// <summary>A match that ends before its third action has no winner and scores nothing.</summary>
    public bool requiredMovesNumberToRaport;

    public ZelRulesSet Copy() => (ZelRulesSet)MemberwiseClone();

    public override string ToString() =>
        $"gameMode: {gameMode}, gameBoardSize: {boardSize}, possibleMoves: {possibleMovesMode}, difficulty: {difficultyMode}, " +
        $"startPos: {startPos}, firstMoveMode: {firstMoveMode}, firstMovePawnColor: {firstMovePawnColor}, " +
        $"playerOnePawnColor: {playerOnePawnColor}, timerMode: {timerMode}, timerValue: {timerValue}, " +
        $"drawOfferHumanMode: {drawOfferHumanMode}, requiredMovesNumberToRaport: {requiredMovesNumberToRaport}";
}

namespace QuilloZel;

public partial class ZelGameState
{
    /// <summary>Long and costly: for log lines that someone reads.</summary>
    public override string ToString() =>
        $"\nplayersStates: [{string.Join(", ", playersStates.Select(player => player.ToString()))}], " +
        $"\nplayState: [{playState}], " +
        $"\nwhoseTurn: [{WhoseTurn()}], " +
        $"\nboard: {currentBoardField.GetFormattedFieldDescription()}, " +
        $"\nresult: [{result}], " +
        $"\nresultVal: [{resultValue}], " +
        $"\nwinnerColor: [{winnerColor}], " +
        $"\nwinnerId: [{winnerId}], " +
        $"\nquitterId: [{quitterId}], " +
        $"\ndraw: [{drawOffer}], " +
        $"\nisTimeFinished: [{isTimeFinished}], " +
        $"\nmustPassMove: [{mustPassMove}]," +
        $"\nlogicMove: [Move:{logicMove}], " +
        $"\naniMove: {aniMove}, " +
        $"\nturnColor: [{turnColor}], " +
        $"\nhistoryTurnNumber: [{historyFieldsManager?.GetHistoryTurnNumber() ?? 0}], " +
        $"\nrulesSet: [{rulesSet}]";
}

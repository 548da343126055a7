using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Helpers;

/// <summary>Chooses the colour of a match's first player.</summary>
public class ZelPawnColorHelper
{
    public PawnColor GenerateFirstMovePawnColor(ZelRulesSet rulesSet)
    {
        var firstMover = rulesSet.firstMovePawnColor == PawnColor.BLACK_PAWN ? PawnColor.BLACK_PAWN : PawnColor.WHITE_PAWN;
        return rulesSet.firstMoveMode switch
        {
            FirstMoveMode.RANDOM => RandColorPawn(),
            FirstMoveMode.OPPONENT => firstMover.Opposite(),
            _ => firstMover,
        };
    }

    public PawnColor RandColorPawn() => Dice.Range(0, 2) == 0 ? PawnColor.WHITE_PAWN : PawnColor.BLACK_PAWN;
}

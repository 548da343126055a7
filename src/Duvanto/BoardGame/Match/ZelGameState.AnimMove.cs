namespace QuilloZel;

public partial class ZelGameState
{
    /// <summary>The last action, as the screen animates it.</summary>
    [Serializable]
    public class AnimMove
    {
        public enum MoveTypeOwner
        {
            UNDENTIFIED_OWNER_MOVE = 0,
            HUMAN_PLAYER_MOVE = 1,
            AI_PLAYER_MOVE = 2,
            GAME_MOVE = 3,
        }

        public enum ActionType
        {
            NONE_TYPE_ACTION = 0,
            PAWN_ACTION = 1,
            UNDO_ACTION = 2,
            DRAW_ACTION = 3,
            MUST_PASS_ACTION = 4,
        }

        public MoveTypeOwner owner;
        public ActionType typeAction;
        public PawnColor turnPawnColor;
        public int playerID = -1;

        /// <summary>How many discs a placement turned over.</summary>
        public int ret;

        public ZelMove logicMove = new();
        public bool shouldRemoveHighlights;

        /// <summary>False for an illegal touch, and for the computer's pass, which looks like a placement in the middle.</summary>
        public bool legalMoveFound;

        /// <summary>What an undo went back to.</summary>
        public ZelHistoryTurnState? hTurn;

        /// <summary>The cells of the turned discs.</summary>
        public List<ZelMove>? listTurnerMoves;

        public AnimMove Copy()
        {
            var copy = (AnimMove)MemberwiseClone();
            copy.logicMove = logicMove.Copy();
            copy.hTurn = hTurn?.Copy();
            copy.listTurnerMoves = listTurnerMoves?.ToList();
            return copy;
        }

        public override string ToString() =>
            $"[Move: {logicMove}, Ret: {ret}, PlayerID: {playerID}, Owner: {owner}, TurnPawnColor {turnPawnColor}, " +
            $"ShouldRemoveHighlights {shouldRemoveHighlights}, legalMoveFound: {legalMoveFound}, ActionType: {typeAction}, " +
            $"TurnerMoves: [{DescribeTurned()}]]";

        private string DescribeTurned() => listTurnerMoves is { Count: > 0 }
            ? string.Concat(listTurnerMoves.Select(move => $"PawnToTurn:[{move.touchedX}][{move.touchedY}],\n"))
            : "list is empty";
    }
}

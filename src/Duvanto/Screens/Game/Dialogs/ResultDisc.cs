using System.Collections;

namespace Duvanto;

/// <summary>
/// The end of a match on a disc: a crown on the winner's, a flag on the loser's, both colours for a tie. The winner's turns over to it first.
/// </summary>
public sealed class ResultDisc : Component
{
    public const float SecondsToTurn = 0.45f;

    /// <summary>The disc with its sign.</summary>
    public Image? Face { get; set; }

    /// <summary>The winner's disc, which the face covers when it has turned.</summary>
    public TurningDisc? Turner { get; set; }

    /// <summary>Seconds before it turns.</summary>
    public float Delay { get; set; }

    protected override void OnEnabled()
    {
        if (ZelGameSceneController.FindTagged() is not { qgmGameState: { } state, qgmPlayersInfos: { } players })
            return;
        var isWon = state.WinnerIsHere(players);
        var isWhite = (isWon ? state.winnerColor : state.GetMyPawnColor(players)) != PawnColor.BLACK_PAWN;
        var sign = state.result == ZelResult.TIE ? "tie" : $"{(isWon ? "win" : "lose")}-{(isWhite ? "white" : "black")}";
        Face!.Sprite = DiscSet.Own.Result(sign);
        World.Current.Prepare(Face.Object);
        if (Turner.Exists())
            StartRoutine(TurnOver(isWhite));
    }

    private IEnumerator TurnOver(bool toWhite)
    {
        Turner!.Turn(!toWhite, seconds: 0);
        yield return Wait.Seconds(Delay);
        Turner.Turn(toWhite, SecondsToTurn);
    }
}

namespace Duvanto;

/// <summary>A disc of the current stone set: the winner's with a crown, the loser's with a flag or, for a tie, one of both colours.</summary>
public sealed class ResultDisc : Component
{
    protected override void OnEnabled()
    {
        if (ZelGameSceneController.FindTagged() is not { qgmGameState: { } state, qgmPlayersInfos: { } players })
            return;
        // At one device nobody who reads this has only lost.
        var isWon = state.WinnerIsMe(players) || state.rulesSet.gameMode == GameMode.HOT_SEAT;
        var colour = (isWon ? state.winnerColor : state.GetMyPawnColor(players)) == PawnColor.BLACK_PAWN ? "black" : "white";
        var sign = state.result == ZelResult.TIE ? "tie" : $"{(isWon ? "win" : "lose")}-{colour}";
        Get<Image>()!.Sprite = Resources.Sprite($"Pictures/Results/{sign}{(int)PrefsManager.Instance.StoneSet + 1}");
    }
}

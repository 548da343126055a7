using QuilloZel;

namespace Duvanto;

/// <summary>A disc of the current stone set with a crown, a white flag or, for a tie, both colours.</summary>
public sealed class ResultDisc : Component
{
    protected override void OnEnabled()
    {
        if (ZelGameSceneController.FindTagged() is not { qgmGameState: { } state, qgmPlayersInfos: { } players })
            return;
        // At one device nobody who reads this has only lost.
        var isWon = state.WinnerIsMe(players) || state.rulesSet.gameMode == GameMode.HOT_SEAT;
        var result = state.result == ZelResult.TIE ? "tie" : isWon ? "win" : "lose";
        Get<Image>()!.Sprite = Resources.Sprite($"Pictures/Results/{result}{(int)PrefsManager.Instance.StoneSet + 1}");
    }
}

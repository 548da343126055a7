namespace QuilloZel;

/// <summary>The discs of each side, counted while the match runs.</summary>
public partial class ZelGameSceneController
{
    public SceneObject? counterCanvas;

    // One in each colour for either side; the two that fit are shown.
    public SceneObject? topCounterWhite;
    public SceneObject? topCounterBlack;
    public SceneObject? bottomCounterWhite;
    public SceneObject? bottomCounterBlack;
    public Label? topCounterWhiteText;
    public Label? topCounterBlackText;
    public Label? bottomCounterWhiteText;
    public Label? bottomCounterBlackText;

    public void RefreshLiveScoreCounter()
    {
        if (!pawnManager.Exists())
        {
            logger.Warning("RefreshLiveScoreCounter pawnManager is null");
            return;
        }
        var amWhite = pawnManager.GetMyPawnColor() == PawnColor.WHITE_PAWN;
        bottomCounterWhite.OrNone()?.SetActive(amWhite);
        topCounterBlack.OrNone()?.SetActive(amWhite);
        bottomCounterBlack.OrNone()?.SetActive(!amWhite);
        topCounterWhite.OrNone()?.SetActive(!amWhite);
        var (bottom, top) = amWhite ? (bottomCounterWhiteText, topCounterBlackText) : (bottomCounterBlackText, topCounterWhiteText);
        if (!bottom.Exists() || !top.Exists())
        {
            logger.Warning("RefreshLiveScoreCounter bottomCounterText or topCounterText is null!");
            return;
        }
        var white = CountLanded(PawnColor.WHITE_PAWN);
        var black = CountLanded(PawnColor.BLACK_PAWN);
        (bottom.Text, top.Text) = amWhite ? ($"{white}", $"{black}") : ($"{black}", $"{white}");
    }

    /// <summary>The disc manager counts a disc as soon as it leaves its tray.</summary>
    private int CountLanded(PawnColor color)
    {
        var isOnWay = ZelPawnManager.PawnIsMoving && pawnManager.pawnToMove.OrNone()?.LogicSymbol == color.ToBoardValue();
        return pawnManager.CountPlayerPawns(color) - (isOnWay ? 1 : 0);
    }

    private void HideCounters()
    {
        if (LiveScoresAreOn)
        {
            foreach (var counter in new[] { topCounterWhite, topCounterBlack, bottomCounterWhite, bottomCounterBlack })
                counter.OrNone()?.SetActive(false);
        }
        counterCanvas.OrNone()?.SetActive(LiveScoresAreOn);
    }
}

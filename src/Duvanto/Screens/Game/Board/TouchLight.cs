namespace Duvanto;

/// <summary>
/// Glows on the cell below the held pointer, red where no disc can go, and then on the cell that a disc is on its way to, whoever placed it.
/// </summary>
public sealed class TouchLight : Component
{
    private const float Seconds = 0.12f;

    public ZelGameTouchDetector detector = null!;
    public SpriteRenderer light = null!;

    private ZelTouchSpot? lit;
    private bool isLegal;

    private ZelGameSceneController Screen => detector.gameSceneController;

    private ZelTouchSpot? Destination => ZelPawnManager.PawnIsMoving && Screen.pawnManager.pawnToMove.OrNone() is { } disc
        ? Screen.board.touchSpotsTab[disc.currentIndexBoardX, disc.currentIndexBoardY]
        : null;

    /// <summary>Online it takes a moment until the disc that was asked for sets off.</summary>
    private bool IsAwaited => isLegal && Screen is { performingMove: false, qgmGameState.Finished: false }
        && !Screen.pawnManager.boardPawnTab2Col[lit!.rowX, lit.columnY].Exists();

    protected override void OnCreated() => light.Color = Color.White.WithAlpha(0);

    protected override void OnFrame()
    {
        var spot = Destination;
        var isOnWay = spot is not null;
        if (detector.OrNone() is { IsPressed: true, GlobalTouchEnabled: true })
            spot ??= detector.GetTouchedSpot();
        else if (lit.Exists() && IsAwaited)
            spot ??= lit;
        if (spot != lit)
            Follow(spot, isOnWay);
        var step = Time.Delta / Seconds;
        light.Color = light.Color.WithAlpha(Math.Clamp(light.Color.A + (lit.Exists() ? step : -step), 0, 1));
    }

    private void Follow(ZelTouchSpot? spot, bool isOnWay)
    {
        lit = spot;
        if (spot is null || Screen.qgmGameState is not { } state)
            return;
        isLegal = isOnWay
            || ZelDuvantoMovesGenerator.GetInstance().MoveIsCorrect(state.currentBoardField, state.rulesSet, spot.rowX, spot.columnY);
        light.Object.Position = spot.Object.Position;
        light.Object.LocalScale = spot.Object.WorldScale;
        light.Color = (isLegal ? Color.White : Theme.Refusal).WithAlpha(0);
        // A disc is in the way: it must not hide why nothing happens.
        light.SortingLayer = isLegal ? GameLayers.Table : GameLayers.FlyingPawns;
    }
}

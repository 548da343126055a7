namespace Duvanto;

/// <summary>Glows on the cell below the held pointer: where a disc would go, and red where none can.</summary>
public sealed class TouchLight : Component
{
    private const float Seconds = 0.12f;

    private static readonly Color refusal = new(1, 0.45f, 0.5f);

    public ZelGameTouchDetector detector = null!;
    public SpriteRenderer light = null!;

    private ZelTouchSpot? touched;

    protected override void OnFrame()
    {
        var spot = detector is { IsPressed: true, GlobalTouchEnabled: true } ? detector.GetTouchedSpot() : null;
        if (spot != touched)
            Follow(spot);
        var step = Time.Delta / Seconds;
        light.Color = light.Color.WithAlpha(Math.Clamp(light.Color.A + (touched is null ? -step : step), 0, 1));
    }

    private void Follow(ZelTouchSpot? spot)
    {
        touched = spot;
        if (spot is null || detector.gameSceneController.qgmGameState is not { } state)
            return;
        var isLegal = ZelDuvantoMovesGenerator.GetInstance().MoveIsCorrect(state.currentBoardField, state.rulesSet, spot.rowX, spot.columnY);
        light.Object.Position = spot.Object.Position;
        light.Object.LocalScale = spot.Object.WorldScale;
        light.Color = (isLegal ? Color.White : refusal).WithAlpha(0);
        // A disc is in the way: it must not hide why nothing happens.
        light.SortingLayer = isLegal ? GameLayers.Table : GameLayers.FlyingPawns;
    }
}

using QuilloZel;
using QuilloZel.Logic;

namespace Duvanto;

/// <summary>Glows on the cell where the held pointer would place a disc.</summary>
public sealed class TouchLight : Component
{
    private const float Seconds = 0.12f;

    public ZelGameTouchDetector detector = null!;
    public SpriteRenderer light = null!;

    private ZelTouchSpot? touched;
    private bool isLegal;

    protected override void OnFrame()
    {
        var spot = detector is { IsPressed: true, GlobalTouchEnabled: true } ? detector.GetTouchedSpot() : null;
        if (spot != touched)
            Follow(spot);
        var step = Time.Delta / Seconds;
        light.Color = light.Color.WithAlpha(Math.Clamp(light.Color.A + (isLegal ? step : -step), 0, 1));
    }

    private void Follow(ZelTouchSpot? spot)
    {
        touched = spot;
        isLegal = spot is not null && detector.gameSceneController.qgmGameState is { } state
            && ZelDuvantoMovesGenerator.GetInstance().MoveIsCorrect(state.currentBoardField, state.rulesSet, spot.rowX, spot.columnY);
        if (!isLegal)
            return;
        light.Object.Position = spot!.Object.Position;
        light.Object.LocalScale = spot.Object.WorldScale;
        light.Color = light.Color.WithAlpha(0);
    }
}

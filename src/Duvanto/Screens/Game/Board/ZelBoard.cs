using System.Numerics;

namespace QuilloZel;

/// <summary>The places of the cells in the world, each with something to touch.</summary>
public class ZelBoard : Component
{
    /// <summary>On tall screens the board may come closer to the sides than the rest.</summary>
    private const float TallScreenGrowth = 1.04f;

    public ZelTouchSpot touchSpotTemplate = null!;

    // The centres of the columns (X) and rows (Y), the top row first.
    public float[] board8x8PositionTabX = [-4.151f, -2.957f, -1.76f, -0.57f, 0.61f, 1.8f, 2.99f, 4.19f];
    public float[] board8x8PositionTabY = [4.144f, 2.96f, 1.77f, 0.58f, -0.61f, -1.79f, -2.97f, -4.17f];
    public float[] board6x6PositionTabX = [-2.799f, -1.676f, -0.545f, 0.57f, 1.704f, 2.819f];
    public float[] board6x6PositionTabY = [2.87f, 1.74f, 0.62f, -0.516f, -1.652f, -2.78f];
    public float[] board10x10PositionTabX = [-5.09f, -3.95f, -2.799f, -1.676f, -0.545f, 0.57f, 1.704f, 2.819f, 3.98f, 5.12f];
    public float[] board10x10PositionTabY = [5.15f, 4.01f, 2.87f, 1.74f, 0.62f, -0.516f, -1.652f, -2.78f, -3.9f, -5.04f];

    /// <summary>By row and column.</summary>
    public ZelTouchSpot[,] touchSpotsTab = new ZelTouchSpot[0, 0];

    protected override void OnCreated()
    {
        if (ScalerObjectManager.instance is not { } scaler || !scaler.IsIphoneXRes())
            return;
        scaler.SetScaleAspectRatio();
        var scale = scaler.scaleAspectRatioChange * TallScreenGrowth;
        scaler.AdjustScaleAspectRatioWithCustomScale(Object, scale);
        foreach (float[] centres in new[]
        {
            board8x8PositionTabX, board8x8PositionTabY, board6x6PositionTabX, board6x6PositionTabY, board10x10PositionTabX, board10x10PositionTabY,
        })
        {
            for (var i = 0; i < centres.Length; i++)
                centres[i] *= scale;
        }
    }

    /// <summary>Lays a touch spot on every cell of the state's board.</summary>
    public void Init(ZelGameState gameState)
    {
        var rows = gameState.currentBoardField.boardPos.GetLength(0);
        var columns = gameState.currentBoardField.boardPos.GetLength(1);
        var (x, y) = gameState.rulesSet.boardSize switch
        {
            ZelRulesSet.GameBoardSize.SIZE_10x10 => (board10x10PositionTabX, board10x10PositionTabY),
            ZelRulesSet.GameBoardSize.SIZE_6x6 => (board6x6PositionTabX, board6x6PositionTabY),
            _ => (board8x8PositionTabX, board8x8PositionTabY),
        };
        touchSpotsTab = new ZelTouchSpot[rows, columns];
        for (var i = 0; i < rows; i++)
        {
            for (var j = 0; j < columns; j++)
                touchSpotsTab[i, j] = MakeSpot(i, j, i * columns + j, new Vector3(x[j], y[i], 0));
        }
    }

    private ZelTouchSpot MakeSpot(int row, int column, int id, Vector3 place)
    {
        var it = touchSpotTemplate.Object.Copy(Object);
        it.Name = $"TouchSpot_[{row}][{column}]";
        it.Position = place;
        var spot = it.Get<ZelTouchSpot>()!;
        (spot.touchSpotID, spot.rowX, spot.columnY) = (id, row, column);
        return spot;
    }
}

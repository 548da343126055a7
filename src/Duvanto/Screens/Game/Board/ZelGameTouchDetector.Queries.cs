using System.Numerics;

namespace QuilloZel;

/// <summary>Other ways to ask what lies below a point.</summary>
public partial class ZelGameTouchDetector
{
    private const string SpotTag = "TouchSpot";

    public bool TouchedObjIsSpot(SceneObject touched) => touched.Tag == SpotTag;

    public bool IsCorrectTouchedObject(int index, int maxIndex) => index >= 0 && index < maxIndex;

    /// <summary>The disc on the board that one touches there.</summary>
    public ZelPawn? GetTouchedPawnByOverlapPoint(float x, float y) =>
        CircleCollider.At(new Vector2(x, y)) is { } touched ? PawnOf(touched) : null;

    /// <summary>The cell's object, or else the disc's.</summary>
    public SceneObject? GetTouchedObjectByOverlapPoint(float x, float y) =>
        GetTouchedSpotByOverlapPoint(x, y)?.Object ?? GetTouchedPawnByOverlapPoint(x, y)?.Object;

    /// <summary>The first cell below the pointer, whatever lies on it.</summary>
    public ZelTouchSpot? GetTouchedSpotByRaycastAll(float x, float y)
    {
        var spot = CircleCollider.AllAt(PointerInWorld()).Select(SpotOf).FirstOrDefault(spot => spot is not null);
        if (spot is not null)
            Debug("ZelTouchSpot ID {0}::GetMouseButtonDown1 x:{1}, y:{2}", spot.touchSpotID, x, y);
        return spot;
    }

    /// <summary>The first disc on the board below the pointer, whatever lies on it.</summary>
    public ZelPawn? getTouchedPawnByRaycastAll(float x, float y) =>
        CircleCollider.AllAt(PointerInWorld()).Select(PawnOf).FirstOrDefault(pawn => pawn is not null);

    private ZelPawn? PawnOf(CircleCollider touched)
    {
        foreach (var pawn in gameSceneController.pawnManager.boardPawnTab2Col)
        {
            if (!pawn.Exists() || pawn.TouchCollider2d != touched)
                continue;
            Debug("TouchedPawn: {0}", pawn.currentIndexBoardX);
            return pawn;
        }
        return null;
    }

    private static void DebugAllTouchedObject()
    {
        foreach (var hit in CircleCollider.AllAt(PointerInWorld()))
        {
            logger.Debug(hit.Object.Tag);
            logger.Debug("ColliderHit: {0}", World.Current.Find(hit.Object.Name));
        }
    }
}

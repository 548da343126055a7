using System.Numerics;

namespace CardEngine;

/// <summary>What lies below the finger, how far things are from each other, and what the card game's settings say.</summary>
public static class CardEngineTools
{
    /// <summary>Where a touch ends that meets nothing.</summary>
    private const float EmptyDistance = 4;

    public static BaseItemScript? GetBaseItemUnderPos(Vector3 position) => Cast(position)?.Collider.Get<BaseItemScript>();

    public static Vector3 Get3DWorldPosUnderScreenPos(Vector3 position) =>
        Cast(position)?.Point ?? Camera.Main?.Object.WorldPose.ToOuter(new Vector3(0, 0, EmptyDistance)) ?? Vector3.Zero;

    /// <summary>The outermost pile that holds the item; its own one when nothing holds it.</summary>
    public static CardContainerScript? GetTopOwnerScript(BaseItemScript baseItem)
    {
        if (baseItem.myOwner.OrNone() is not { } top)
            return baseItem.Get<CardContainerScript>();
        while (top.myOwner.OrNone() is { } above)
            top = above;
        return top;
    }

    public static bool HasOwner(BaseItemScript baseItem, CardContainerScript? checkOwner)
    {
        for (var owner = baseItem.myOwner.OrNone(); owner is not null; owner = owner.myOwner.OrNone())
        {
            if (owner == checkOwner)
                return true;
        }
        return false;
    }

    public static Vector3 MultVec3(Vector3 vec1, Vector3 vec2, bool withZ) => CEAnimTools.MultVectors(vec1, vec2, withZ);

    public static Vector3 DivVec3(Vector3 vec1, Vector3 vec2, bool withZ) => vec1 / (withZ ? vec2 : vec2 with { Z = 1 });

    /// <summary>How far a point lies from the first one, on the way towards the second.</summary>
    public static float GetVectorDistance(Vector3 pos1, Vector3 pos2, Vector3 targetPos) =>
        Vector3.Dot(targetPos - pos1, Vector3.Normalize(pos2 - pos1));

    /// <summary>How deep a point lies before the main camera.</summary>
    public static float GetPointCameraDist(Vector3 worldPos) => Camera.Main?.Object is { } camera
        ? GetVectorDistance(camera.Position, camera.Position + camera.Forward, worldPos)
        : 0;

    public static Vector3 ScreenPosToWorldPosWithDist(Vector3 screenPos, float dist) =>
        Camera.Main?.ScreenToWorld(screenPos with { Z = dist }) ?? Vector3.Zero;

    /// <summary>The point below the finger that is as deep as the object.</summary>
    public static Vector3 ScreenPosToWorldWithObjDistFromCamera(SceneObject measuredObj, Vector3 screenPos) =>
        ScreenPosToWorldPosWithDist(screenPos, GetPointCameraDist(measuredObj.Position));

    /// <summary>The same, as the main camera sees it.</summary>
    public static Vector3 CalcSweepPos(SceneObject affectedObj, Vector3 screenPos)
    {
        var point = ScreenPosToWorldWithObjDistFromCamera(affectedObj, screenPos);
        return Camera.Main?.Object.ToLocal(point) ?? point;
    }

    /// <summary>The point below the finger that is so high above a table seen at an angle; none above its horizon.</summary>
    internal static Vector3? ScreenPosToWorldAtHeight(Vector3 screenPos, float height)
    {
        if (Camera.Main?.RayThrough(new Vector2(screenPos.X, screenPos.Y)) is not { } ray)
            return null;
        var distance = (height - ray.Origin.Y) / ray.Direction.Y;
        return distance is > 0 and < float.PositiveInfinity ? ray.At(distance) : null;
    }

    /// <param name="pointCoord">In half sizes: (1, 1) is the upper right corner.</param>
    public static Vector3 GetCornerLocalCoord(Vector2 pointCoord, Quaternion rotation, Vector3 centerPos, Vector3 scale, Vector3 baseSize)
    {
        var offset = new Vector3(pointCoord.X * scale.X * baseSize.X / 2, pointCoord.Y * scale.Y * baseSize.Y / 2, 0);
        return (centerPos + Rotation.Turn(rotation, offset)) with { Z = 0 };
    }

    public static float GetSimpleDist(Vector3 worldPos1, Vector3 worldPos2, bool includeZ)
    {
        var distance = Vector3.Abs(worldPos1 - worldPos2);
        return distance.X + distance.Y + (includeZ ? distance.Z : 0);
    }

    public static float Sqr(float arg) => arg * arg;

    public static List<CardGraphicsControllerScript.CardSpriteSetInfo>? GetCardFrontSpritesList() => Settings?.GetCardGraphicsList();

    public static List<CardGraphicsControllerScript.CardSpriteSetInfo>? GetCardBackSpritesList() => Settings?.GetCardBacksList();

    public static Sprite? GetSelectionSprite(string selectionSpriteTag) => Settings?.GetSelectionSprite(selectionSpriteTag);

    // Counters are numbered from 1; 0 is none.
    public static int GetCounterDisplay(string pileCounterSetName) =>
        Settings?.GetCounterDisplay(pileCounterSetName) ?? Table?.defaultCounterDisplay ?? 0;

    public static int GetPointsDisplay(string pilePointsCounterSetName) =>
        Settings?.GetPointsDisplay(pilePointsCounterSetName) ?? Table?.defaultPointsDisplay ?? 0;

    public static int GetPilePointsDisplay(string pileCounterSetName) =>
        Settings?.GetPilePointsDisplay(pileCounterSetName) ?? Table?.defaultPilePointsDisplay ?? 0;

    public static Vector3 GetCounterOffset(int counterIndex, string pileCounterSetName) =>
        Settings?.GetCounterOffset(counterIndex, pileCounterSetName) ?? Vector3.Zero;

    public static Vector3 GetPilePointsDisplayOffset(int counterIndex, string pilePointsCounterSetName) =>
        Settings?.GetPilePointsDisplayOffset(counterIndex, pilePointsCounterSetName) ?? Vector3.Zero;

    public static bool GetCardSweepingValue() => Settings?.GetCardSweepingValue() ?? Table?.defaultCardSweeping ?? true;

    public static bool GetForceOnTouchActionValue() => Settings?.GetCardForceOnTouchActionValue() ?? Table?.defaultForceOnTouchAction ?? true;

    public static List<bool>? GetHandCurrPlayerMarksList() => Settings?.GetHandCurrPlayerMarksList();

    private static CardsVarInterfaceScript? Settings => CardsVarInterfaceScript.Instance;

    private static CardGraphicsControllerScript? Table => CardGraphicsControllerScript.Instance;

    private static RayHit? Cast(Vector3 screenPosition) =>
        Camera.Main is { } camera ? BoxCollider.Cast(camera.RayThrough(new Vector2(screenPosition.X, screenPosition.Y))) : null;
}

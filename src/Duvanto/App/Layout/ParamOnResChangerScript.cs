using System.Numerics;

namespace Corvane.Utils;

/// <summary>Moves or resizes its object on tall screens, and puts it back on others.</summary>
public sealed class ParamOnResChangerScript : Component
{
    private const float TwoToOne = 2;
    private const float TwoToOneTolerance = 0.1f;

    /// <summary>What it changes: a rectangle, or else a plain object. Its own one unless set.</summary>
    public SceneObject? rTransform;

    public SceneObject? myTransform;

    /// <summary>On tall screens.</summary>
    public bool changeOnPhoneX;

    /// <summary>On screens about twice as long as wide.</summary>
    public bool changeOn2Ratio;

    public bool changeOnLandscape = true;
    public bool changeOnPortrait = true;

    /// <summary>On all screens.</summary>
    public bool forceApply;

    public bool applyPosX;
    public float newPosX;
    public bool applyPosY;
    public float newPosY;

    // Offsets of the upper right and of the lower left corner.
    public bool applyTop;
    public float newTop;
    public bool applyBot;
    public float newBot;

    /// <summary>Of a plain object it is the scale.</summary>
    public bool applyHeight;
    public float newHeight;

    /// <summary>Leaves room for the banner.</summary>
    public bool addBannerParams;

    public bool showDebugLogs;

    public Vector2 startPos;

    /// <summary>Its y is the top offset.</summary>
    public Vector2 startAnchMin;

    /// <summary>Its y is the bottom offset.</summary>
    public Vector2 startAnchMax;

    public Vector2 startSize;
    public bool startValuesInited;

    protected override void OnCreated()
    {
        if (showDebugLogs)
            Log.Write($"ParamOnResChangerScript: {Object.Name} created.");
        SaveStartParams();
        ApplyParamChange();
    }

    protected override void OnEnabled() => ApplyParamChange();

    public void SaveStartParams()
    {
        startValuesInited = true;
        if (!rTransform.Exists() && Object.Rect is not null)
            rTransform = Object;
        if (rTransform.OrNone()?.Rect is { } area)
        {
            (startPos, startSize) = (area.AnchoredPosition, area.SizeDelta);
            (startAnchMin.Y, startAnchMax.Y) = (area.OffsetMax.Y, area.OffsetMin.Y);
            return;
        }
        myTransform = myTransform.OrNone() ?? Object;
        startPos = new Vector2(myTransform.LocalPosition.X, myTransform.LocalPosition.Y);
        startSize = new Vector2(myTransform.LocalScale.X, myTransform.LocalScale.Y);
    }

    public void ApplyParamChange()
    {
        if (!startValuesInited)
            SaveStartParams();
        var applies = Applies();
        var banner = BannerRoom();
        if (showDebugLogs)
            Log.Write($"ParamOnResChangerScript: {Object.Name}, applies = {applies}, banner = {banner}");
        if (rTransform.OrNone()?.Rect is { } area)
        {
            if (applyTop)
                area.OffsetMax = area.OffsetMax with { Y = applies ? newTop + banner.Y : startAnchMin.Y };
            if (applyBot)
                area.OffsetMin = area.OffsetMin with { Y = applies ? newBot + banner.Y : startAnchMax.Y };
            area.AnchoredPosition = Place(area.AnchoredPosition);
            if (applyHeight && applies)
                area.Size = area.Size with { Y = newHeight };
            else if (applyHeight)
                area.SizeDelta = area.SizeDelta with { Y = startSize.Y };
        }
        else if (myTransform.OrNone() is { } it)
        {
            it.LocalPosition = new Vector3(Place(new Vector2(it.LocalPosition.X, it.LocalPosition.Y)), it.LocalPosition.Z);
            if (applyHeight)
                it.LocalScale = it.LocalScale with { Y = applies ? newHeight : startSize.Y };
        }

        Vector2 Place(Vector2 now)
        {
            if (applyPosX)
                now.X = applies ? newPosX + banner.X : startPos.X;
            if (applyPosY)
                now.Y = applies ? newPosY + banner.Y : startPos.Y;
            return now;
        }
    }

    private bool Applies()
    {
        if (forceApply)
            return true;
        var isMeant = Screen.Orientation == ScreenOrientation.Landscape ? changeOnLandscape : changeOnPortrait;
        return isMeant && PrefsManager.instance is { } screen
            && (changeOnPhoneX && screen.IsIphoneXRes() || changeOn2Ratio && screen.IsGivenRatio(TwoToOne, TwoToOneTolerance));
    }

    /// <summary>Without a settings store nobody knows the banner, now or later.</summary>
    private Vector2 BannerRoom()
    {
        addBannerParams &= PrefsManager.instance.Exists();
        return addBannerParams ? PrefsManager.instance!.bannerInGameSize : Vector2.Zero;
    }
}

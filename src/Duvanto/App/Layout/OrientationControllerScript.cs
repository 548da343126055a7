using System.Numerics;

namespace Duvanto;

/// <summary>
/// Lays a screen out as its descriptions say, and again when the screen is turned, resized or shown anew.
/// <c>assets/Layouts/README.md</c> says how descriptions are written.
/// </summary>
public partial class OrientationControllerScript : Component
{
    /// <summary>A phone that starts has not found its orientation yet.</summary>
    private const float FirstCheck = 2;

    private static readonly PerRun<OrientationControllerScript> _instance = new();
    private static readonly PerRun<bool> isAlive = new(() => true);

    /// <summary>The description, as JSON.</summary>
    public string? settingsJson;

    /// <summary>Taken in place of it when they apply; the first one that does counts.</summary>
    public List<string?> altSettingsJsons = [];

    /// <summary>Added on top when they apply.</summary>
    public List<string?> extraSettingsJsons = [];

    public List<ScreenSpecInfoHolder> screenSpecInfoHolders = [];

    /// <summary>Whether changes of the screen move the objects to their new places or put them there.</summary>
    public bool animateObjs;

    /// <summary>Seconds between two looks at the screen.</summary>
    public float CheckDelay = 0.5f;

    public bool onEnableApply = true;
    public bool onEnableAnimated = true;

    /// <summary>When the screen is shown, its objects come from where the scene has placed them.</summary>
    public bool onEnableResetAndAnimate;

    public bool showBaseDebugLogs = true;
    public bool showExtraDebugLogs;

    private bool settingsLoaded;
    private bool startMethodsPlayed;

    // The screen as it was last seen.
    private Vector2 resolution;
    private DeviceOrientation orientation;
    private float checkTimer = FirstCheck;

    public enum LayoutType { HORIZONTAL = 0, VERTICAL = 1 }

    /// <summary>The one that was started or enabled last.</summary>
    public static OrientationControllerScript? Instance => _instance.Value;

    public LayoutType currLayoutType { get; private set; }

    /// <summary>Where the layout in force wants the banner.</summary>
    public BannerPlacement bannerPlacement { get; private set; }

    /// <summary>Raised after each load that worked.</summary>
    public event Action? EventOnSettingsLoaded;

    public static void SetDeviceAutoOrientation() => Screen.TurnsWithDevice = true;

    public static void SetDeviceHorizontalOrientation() => SetOrientation(ScreenOrientation.Landscape);

    public static void SetDeviceVerticalOrientation() => SetOrientation(ScreenOrientation.Portrait);

    protected override void OnStart()
    {
        if (!startMethodsPlayed)
            StartMethods();
        ReApplyPositions(onEnableAnimated, 0, callPostReOrientEvents: false, callOnStartEvents: true, 0, 0);
    }

    protected virtual void StartMethods()
    {
        startMethodsPlayed = true;
        WriteBaseLog("StartMethods called.");
        _instance.Value = this;
        FillStaticEvents();
        LoadSettings(force: false);
        UpdateLayoutValues();
        if (callStartEvents)
            Raise(OnStartEvent, OnStartStaticEvent);
    }

    protected override void OnEnabled()
    {
        _instance.Value = this;
        WriteBaseLog($"enabled, settingsLoaded = {settingsLoaded}");
        if (!startMethodsPlayed)
            return;
        if (ShouldReloadSetting())
            LoadSettings(force: true);
        if (onEnableApply && settingsLoaded)
        {
            if (onEnableAnimated && onEnableResetAndAnimate)
                ApplyStartParams();
            ReApplyPositions(onEnableAnimated, 0, callPostReOrientEvents: false, callOnStartEvents: true, 0, 0);
        }
        if (callEnableEvents)
            Raise(OnEnableEvent, OnEnableStaticEvent);
    }

    protected virtual bool ShouldReloadSetting() => false;

    protected override void OnFrame()
    {
        checkTimer -= Time.Delta;
        if (checkTimer > 0)
            return;
        checkTimer = CheckDelay;
        UpdateLayout(withReOrientDelay: true, sceneStart: false);
    }

    protected override void OnDestroyed() => isAlive.Value = false;

    protected virtual void AfterSettingsLoaded() { }

    /// <summary>Reads the descriptions. What a faulty one would have changed stays as it is.</summary>
    public void LoadSettings(bool force)
    {
        if (settingsLoaded && !force)
            return;
        if (!loadedStartProperties)
            NoteStartProperties();
        conditionsList = [.. screenSpecInfoHolders.SelectMany(holder => holder.conditionsList)];
        NameObjects();
        if (Camera.Main is { } camera)
        {
            var (min, max) = (camera.ViewportToWorld(Vector3.Zero), camera.ViewportToWorld(new Vector3(1, 1, 0)));
            WriteBaseLog($"LoadSettings: screen min pos: {min.X},{min.Y} Max pos: {max.X},{max.Y} Screen size: {max.X - min.X},{max.Y - min.Y}");
        }
        try
        {
            if (!ParseJsons())
                return;
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{this}, reading its descriptions");
            return;
        }
        settingsLoaded = true;
        AfterSettingsLoaded();
        EventOnSettingsLoaded?.Invoke();
    }

    /// <summary>Lays out again if the screen has changed since it was last looked at.</summary>
    public void UpdateLayout(bool withReOrientDelay, bool sceneStart)
    {
        if (!settingsLoaded)
        {
            WriteBaseLog("UpdateLayout called, but settings are not loaded, and no action will be taken.");
            return;
        }
        if (Screen.Size != resolution)
            FollowChange($"resolution change to {Screen.Width}:{Screen.Height}");
        if (Device.Orientation is not (DeviceOrientation.Unknown or DeviceOrientation.FaceUp or DeviceOrientation.FaceDown)
            && Device.Orientation != orientation)
            FollowChange($"deviceOrientation change to {Device.Orientation}");

        void FollowChange(string change)
        {
            WriteBaseLog($"UpdateLayout: Noticed {change}, and about to call ReApplyPositions, "
                + $"withReOrientDelay = {withReOrientDelay}, sceneStart = {sceneStart}.");
            UpdateLayoutValues();
            Update3DAreaParams();
            if (!sceneStart && callOnOrientationChangeEvents)
                Raise(OnOrientationChangeEvent, OnOrientationChangeStaticEvent);
            ReApplyPositions(
                sceneStart ? onEnableAnimated : animateObjs, withReOrientDelay ? ReOrientAnimationDelay : 0, !sceneStart, sceneStart, 0, 0);
        }
    }

    /// <summary>Takes the screen as it is now, and reads the descriptions again if other parts of them apply.</summary>
    public void UpdateLayoutValues()
    {
        if (settingsLoaded && (IsLongRatio() != currUsedIPhoneXRes || IsSmallRes() != currSmallRes || !DoCustomConditionsMatchCurrValues()))
            LoadSettings(force: true);
        orientation = Device.Orientation;
        resolution = Screen.Size;
        currLayoutType = Screen.Height >= Screen.Width ? LayoutType.VERTICAL : LayoutType.HORIZONTAL;
        bannerPlacement = CurrentLayout.bannerPlace;
    }

    /// <summary>Reads the descriptions again and lays out.</summary>
    public void ForceUpdateLayout()
    {
        LoadSettings(force: true);
        OnForceUpdateLayoutReset();
    }

    public void OnForceUpdateLayoutReset()
    {
        UpdateLayoutValues();
        Update3DAreaParams();
        ReApplyPositions(animateObjs, 0, callPostReOrientEvents: false, callOnStartEvents: true, 0, 0);
    }

    /// <summary>For who changes the screen and can't wait: everything is in its new place when this returns.</summary>
    public void OnScreenResChange(Vector2 newRes)
    {
        LoadSettings(force: true);
        ReApplyPositions(tryToAnimate: false, 0, callPostReOrientEvents: true, callOnStartEvents: false, 0, 0);
        Log.Write($"OrientationControllerScript: OnScreenResChange called with newRes = {newRes.X} / {newRes.Y}");
    }

    /// <summary>Looks at the screen again and again, for as long as the routine runs.</summary>
    public System.Collections.IEnumerator CheckForChange()
    {
        (resolution, orientation) = (Screen.Size, Device.Orientation);
        while (isAlive.Value)
        {
            UpdateLayout(withReOrientDelay: true, sceneStart: false);
            yield return Wait.Seconds(CheckDelay);
        }
    }

    /// <summary>Called by its name when the scene is shown.</summary>
    public void SetSceneActive() { }

    public void ApplyLayout() { }

    private static void SetOrientation(ScreenOrientation wanted)
    {
        Screen.TurnsWithDevice = false;
        Screen.Orientation = wanted;
    }

    private OrientationData CurrentLayout =>
        Screen.Orientation == ScreenOrientation.Landscape ? settings.landscapeOrientation : settings.portraitOrientation;

    private void WriteBaseLog(string text)
    {
        if (showBaseDebugLogs)
            Log.Write($"OrientationControllerScript.{text}");
    }
}

using System.Numerics;

namespace Duvanto;

/// <summary>
/// Photographs the screen that is shown for the game's store pages: once, or in a run through all sizes, all languages or both.
/// Keys and <see cref="ScreenshotControlPanelScript"/> lead it.
/// </summary>
public sealed partial class ScreenshotScript : Component
{
    private const int None = -1;

    private static readonly SingleInstance<ScreenshotScript> registered = new();

    /// <summary>How <see cref="onLangChangeObjects"/> names objects.</summary>
    public enum ObjAdressType { objName = 0, objTag = 1, compName = 2 }

    public static ScreenshotScript? Instance => registered.Value;

    public SceneObject? controlPanelTemplate;

    public Key nextSizeKey = Key.L;
    public Key prevSizeKey = Key.K;
    public Key nextLangKey = Key.Period;
    public Key prevLangKey = Key.Comma;
    public Key takeScreenshotKey = Key.P;
    public Key takeAllScreenshotsKey = Key.U;
    public Key takeLangScreenshotsKey = Key.J;

    /// <summary>All sizes, and all languages for each.</summary>
    public Key takeUltimateScreenshotsKey = Key.Y;

    public string screenshotSaveFolder = "";

    /// <summary>The folder lies in the game's data folder.</summary>
    public bool saveRelativePath = true;

    public bool saveDeviceFolders = true;

    /// <summary>The size to begin with; negative for the real one.</summary>
    public int onStartScreenSizeNr = None;

    public Vector2[] screenSizes = [];

    /// <summary>A device for each size; without one the size is its name.</summary>
    public string[] screenNames = [];

    /// <summary>The languages to photograph, and the folder of each; its name begins with the language's code.</summary>
    public string[] languageNames = [];
    public string[] languageFolderNames = [];

    public string defaultLanguageName = "Default";
    public string onLangChangeMethodName = "OnLanguageChange";

    /// <summary>Who is told of a new language.</summary>
    public string[] onLangChangeObjects = [];

    public ObjAdressType objAdressType;
    public bool controlPanelEnabled = true;
    public bool controlPanelVisible;
    public string screenshotFormatName = ".png";

    // Real seconds until it takes the next order.
    public float timeToChangeScreen = 0.5f;
    public float timeToMakeScreenshot = 0.5f;
    public float timeToChangeLanguage = 0.5f;
    public float timeToMakeSmallScreenshot = 0.25f;

    /// <summary>The same for each step of a run.</summary>
    public float timeAutoInterval = 2;

    // Orders, for one frame.
    public bool inputNextRes;
    public bool inputPrevRes;
    public bool inputNextLang;
    public bool inputPrevLang;
    public bool inputTakeScreenshot;
    public bool inputTakeAllScreenshots;
    public bool inputTakeLanguageScreenshots;
    public bool inputTakeUltScreenshots;

    /// <summary>Index of the simulated size; -1 while the real one counts.</summary>
    public int currentScreenSize = None;

    public int currentLanguageNr = None;

    /// <summary>What the run through all sizes is at; -1 when there is none.</summary>
    public int autoScreenSizeId = None;

    public int autoLanguageId = None;
    public string currentSaveFolder = "";

    private float busyTimer;
    private bool isLayoutDue;
    private Vector2? firstView;
    private Scene? toldScreen;

    public bool isBusy => busyTimer > 0;

    private bool IsRunning => autoScreenSizeId >= 0 || autoLanguageId >= 0;

    protected override void OnStart()
    {
        if (Instance is null && screenSizes.Length == 0)
        {
            Log.Error("ScreenshotScript: screenSizes array has zero elements. Shutting down...");
            Object.Destroy();
            return;
        }
        if (!registered.Take(this))
            return;
        if (languageNames.Length == 0)
            Log.Warning("ScreenshotScript: languageNames array has zero elements.");
        if (onLangChangeObjects.Length == 0)
            Log.Warning("ScreenshotScript: onLangChangeObjects array has zero elements.");
        if (controlPanelEnabled && controlPanelTemplate.Exists() && ScreenshotControlPanelScript.Instance is null)
            controlPanelTemplate.Copy();
        if (onStartScreenSizeNr >= 0)
            SwitchResolution(onStartScreenSizeNr);
        ShowSelection();
    }

    public string GetCurrentDeviceRes() =>
        currentScreenSize < 0 ? "" : $"{screenSizes[currentScreenSize].X} x {screenSizes[currentScreenSize].Y}";

    public string GetCurrentDeviceName()
    {
        if (currentScreenSize < 0 || currentScreenSize >= screenSizes.Length)
            return "";
        var size = screenSizes[currentScreenSize];
        return screenNames.ElementAtOrDefault(currentScreenSize) is { Length: > 0 } name ? name : $"{(int)size.X}_{(int)size.Y}";
    }

    public string GetCurrentLanguageName() => currentLanguageNr < 0 ? "" : languageNames[currentLanguageNr];

    public string GetCurrentSavLocation() => currentSaveFolder;

    public int GetCurrentScreenSizeIndex() => currentScreenSize;

    public void SetControlPanelDisplay(bool newActive) => ScreenshotControlPanelScript.Instance?.Object.SetActive(newActive);

    public void UpdateControlPanelInfo() => ScreenshotControlPanelScript.Instance?.UpdateContent();

    /// <summary>While the panel is open, the game takes no touches.</summary>
    public void SetControlPanelMinimalized(bool newMinimalized)
    {
        foreach (var canvas in Scenes.Loaded.SelectMany(scene => scene.Roots).SelectMany(root => root.GetAllBelow<Canvas>(inactiveToo: true)))
            canvas.AcceptsInput = newMinimalized;
    }

    /// <summary>An index that doesn't exist keeps the size as it is.</summary>
    public void SwitchResolution(int targetResNumber)
    {
        if (targetResNumber < 0 || targetResNumber >= screenSizes.Length)
        {
            Log.Warning($"ScreenshotScript: there is no screen size {targetResNumber}.");
            if (currentScreenSize < 0)
                return;
            targetResNumber = currentScreenSize;
        }
        var size = screenSizes[targetResNumber];
        Log.Write($"ScreenshotScript: Changing screen resolution to {size.X} / {size.Y}");
        Resize(size);
        currentScreenSize = targetResNumber;
        BeBusy(timeToChangeScreen);
        ShowSelection();
    }

    public void SwitchLanguage(int targetLangId)
    {
        if (targetLangId >= 0 && targetLangId < languageNames.Length)
        {
            var name = languageNames[targetLangId];
            Log.Write($"ScreenshotScript: Changing language to {name}");
            currentLanguageNr = targetLangId;
            TellLanguage(name);
            BeBusy(timeToChangeLanguage);
        }
        ShowSelection();
    }

    /// <summary>
    /// What stands in the world was built for the screen that the game started with: on a narrower one the camera steps back, so that
    /// nothing is cut off at the sides.
    /// </summary>
    private void Resize(Vector2 size)
    {
        var camera = Camera.Main;
        firstView ??= camera?.HalfExtent(0);
        Screen.Resize((int)size.X, (int)size.Y);
        if (camera is { Orthographic: true } && firstView is { } view)
            camera.HalfHeight = MathF.Max(view.Y, view.X / camera.Aspect);
        isLayoutDue = true;
    }

    private void ShowSelection()
    {
        currentSaveFolder = GetCurrentSaveFolder(GetCurrentDeviceName(), noPersistentData: false);
        UpdateControlPanelInfo();
    }

    private void TellLanguage(string name)
    {
        toldScreen = Scenes.Active;
        if (onLangChangeMethodName.Length == 0)
            return;
        foreach (var address in onLangChangeObjects.Where(address => address.Length > 0))
        {
            var receivers = World.Current.FindAll<Component>().Where(component => address == objAdressType switch
            {
                ObjAdressType.objName => component.Object.Name,
                ObjAdressType.objTag => component.Object.Tag,
                _ => component.GetType().Name,
            });
            foreach (var it in receivers.Select(component => component.Object).Distinct())
                it.Send(onLangChangeMethodName, name);
        }
    }

    private void BeBusy(float seconds) => busyTimer = IsRunning ? timeAutoInterval : seconds;
}

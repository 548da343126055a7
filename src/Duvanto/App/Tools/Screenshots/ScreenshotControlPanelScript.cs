/*
 * Shows the state of the ScreenshotScript and passes on the orders of the panel's buttons. The
 * methods for the buttons take no pictures: through Order they set a flag or change the interval
 * on the tool, and then the labels are written anew. The tool is looked up at each use, and
 * without one the orders and UpdateContent do nothing. OnStart must win the registration before it
 * sets anything up.
 */
namespace Duvanto;

/// <summary>The screenshot tool's panel. Folded it is a small button, which can be made invisible.</summary>
public sealed class ScreenshotControlPanelScript : Component
{
    /// <summary>
    /// Holds the one panel that Instance returns. A panel whose Take is refused leaves OnStart at
    /// once, without keeping its canvas or touching its parts.
    /// </summary>
    private static readonly SingleInstance<ScreenshotControlPanelScript> registered = new();

    public SceneObject? myCanvas;
    public SceneObject? minimalizedPanel;
    public SceneObject? maximalizedPanel;

    public Label? resNameText;
    public Label? devNameText;
    public Label? lanNameText;
    public Label? savLocationText;
    public Label? activeIntervalText;

    public Image? maximalizeButtonImage;

    /// <summary>What else is seen of that button.</summary>
    public SceneObject[] maximalizeButtonParts = [];

    public static ScreenshotControlPanelScript? Instance => registered.Value;

    private static ScreenshotScript? Tool => ScreenshotScript.Instance;

    protected override void OnStart()
    {
        if (!registered.Take(this))
            return;
        // The canvas is kept when scenes change, so the panel outlasts the scene it was started
        // in.
        myCanvas.OrNone()?.SurviveSceneLoads();
        SetMaximalized(false);
        // The pattern also fails when there is no tool, so the button then starts out invisible.
        SetVisible(Tool is { controlPanelVisible: true });
        UpdateContent();
    }

    /// <summary>
    /// The two panels are switched in opposition, so one call both opens one and folds the other.
    /// </summary>
    public void SetMaximalized(bool newMaximalized)
    {
        minimalizedPanel.OrNone()?.SetActive(!newMaximalized);
        maximalizedPanel.OrNone()?.SetActive(newMaximalized);
    }

    /// <summary>Unseen, the button still is where it was.</summary>
    public void SetVisible(bool newVisible)
    {
        foreach (var part in maximalizeButtonParts)
            part.SetActive(newVisible);
        // The parts are deactivated, but the image only becomes transparent and its object stays
        // active. White also replaces any tint it had.
        if (maximalizeButtonImage.OrNone() is { } image)
            image.Color = Color.White.WithAlpha(newVisible ? 1 : 0);
    }

    /// <summary>
    /// Labels don't follow the tool by themselves; whoever changes it from elsewhere has to call
    /// this to have them show it.
    /// </summary>
    public void UpdateContent()
    {
        if (Tool is not { } tool)
            return;
        Write(resNameText, $"Current resolution: {tool.GetCurrentDeviceRes()}");
        Write(devNameText, $"Device: {tool.GetCurrentDeviceName()}");
        Write(lanNameText, $"Language: {tool.GetCurrentLanguageName()}");
        Write(savLocationText, $"Save location: {tool.currentSaveFolder}");
        // The cast cuts off the fraction, so 2.7 is shown as 2.
        Write(activeIntervalText, $"Current interval: {(int)tool.timeAutoInterval}");

        static void Write(Label? label, string text)
        {
            if (label.OrNone() is { } it)
                it.Text = text;
        }
    }

    /// <summary>
    /// Like the other orders up to UltimateScreenshots, this only raises a flag on the tool, and
    /// pressing twice before it is read counts once.
    /// </summary>
    public void ResPlus() => Order(tool => tool.inputNextRes = true);

    public void ResMinus() => Order(tool => tool.inputPrevRes = true);

    public void LanPlus() => Order(tool => tool.inputNextLang = true);

    public void LanMinus() => Order(tool => tool.inputPrevLang = true);

    public void SingleScreenshot() => Order(tool => tool.inputTakeScreenshot = true);

    public void AllResScreenshots() => Order(tool => tool.inputTakeAllScreenshots = true);

    public void AllLangScreenshots() => Order(tool => tool.inputTakeLanguageScreenshots = true);

    public void UltimateScreenshots() => Order(tool => tool.inputTakeUltScreenshots = true);

    public void AutoInterPlus() => Order(tool => tool.timeAutoInterval++);

    /// <summary>
    /// Subtracts 1 only from an interval above 1: 3 becomes 2, 2 becomes 1, and 1 stays.
    /// </summary>
    public void AutoInterMinus() => Order(tool => tool.timeAutoInterval -= tool.timeAutoInterval > 1 ? 1 : 0);

    /// <summary>
    /// The labels are refreshed after the order, so that a changed interval shows at once.
    /// </summary>
    private void Order(Action<ScreenshotScript> order)
    {
        if (Tool is not { } tool)
            return;
        order(tool);
        UpdateContent();
    }
}

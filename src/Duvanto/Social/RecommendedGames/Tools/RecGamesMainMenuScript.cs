/*
 * Answers the panel's rating events on the try-out page. OnStart subscribes to them; a low rating
 * opens the feedback question and a high one the question about rating on the site.
 * RecGamesScenes.BuildMenu sets the fields and binds the buttons to the public methods.
 */
namespace Duvanto;

/// <summary>Leads the page on which the panel with the other games can be tried out.</summary>
public sealed class RecGamesMainMenuScript : Component
{
    public const string SceneName = "RecGamesExampleScene";

    public static readonly string LOG_TAG = nameof(RecGamesMainMenuScript);

    public RecGamesPanel? recGamesPanel;

    public SceneObject? feedbackPanel;
    public Label? feedbackTitleText;
    public Label? feedbackYesText;
    public Label? feedbackNoText;

    public SceneObject? ratePanel;
    public Label? rateTitleText;
    public Label? rateYesText;
    public Label? rateNoText;

    /// <summary>As the last high rating named it.</summary>
    public string rateURL = "";

    protected override void OnStart()
    {
        // Without a panel the page still runs, but neither question is opened by a rating.
        if (recGamesPanel.OrNone() is not { } games)
            return;
        games.EventLowRating += OnLowRate;
        games.EventHighRating += OnHighRate;
    }

    protected override void OnFrame()
    {
        // Escape doesn't leave this page, it only logs a warning.
        if (Keys.WentDown(Key.Escape))
            KzDebugUtils.Log(LOG_TAG, ZelMenusManager.NoQuitText, KzDebugUtils.MessageType.Warning);
    }

    public void OnLowRate(string titleText, string yesText, string noText)
    {
        Log.Write("MainMenuScript: OnLowRate called");
        PopUp.Open(feedbackPanel);
        Write((feedbackTitleText, titleText), (feedbackYesText, yesText), (feedbackNoText, noText));
    }

    public void OnHighRate(string titleText, string yesText, string noText, string rateSite)
    {
        Log.Write("MainMenuScript: OnHighRate called");
        PopUp.Open(ratePanel);
        Write((rateTitleText, titleText), (rateYesText, yesText), (rateNoText, noText));
        // Kept because the address is needed later, when ToRateSite runs at the press of Yes.
        // Until a high rating has come it is empty.
        rateURL = rateSite;
    }

    public void ToRateSite() => Feed.OpenPage(rateURL);

    public void DisableFeedbackPanel() => PopUp.Close(feedbackPanel);

    public void ToGameScene() => Scenes.LoadAlone(RecGamesGameSceneScript.SceneName);

    public void ShowNativeRateThisGame() => Log.Warning("Not working on platform different than iOS");

    private static void Write(params (Label? Label, string Text)[] texts)
    {
        foreach (var (label, text) in texts)
        {
            // An empty text leaves the label as it was built, so a feed without a translation
            // still shows a readable question.
            if (label.Exists() && text.Length > 0)
                label.Text = text;
        }
    }
}

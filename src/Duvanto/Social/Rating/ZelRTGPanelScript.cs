namespace Duvanto;

/// <summary>
/// Leads the question whether the player likes the game on to a rating in the store or to a letter. It also tells the analytics which stars
/// were given and which other games were pressed, so it stands on an object that is always there, not on a question.
/// </summary>
public sealed class ZelRTGPanelScript : Component
{
    private static readonly Logger logger = new(typeof(ZelRTGPanelScript));

    public RecGamesPanel? recGamesPanel;

    /// <summary>Asks whether the player likes the game.</summary>
    public SceneObject? startMessageObj;

    public SceneObject? rateMessageObj;
    public SceneObject? feedbackMessageObj;

    public event Action? EventUserRated;

    public BoundEvent? AdditionalEventUserRated { get; set; }

    protected override void OnStart()
    {
        if (recGamesPanel.OrNone() is not { } games)
        {
            logger.Warning("recGamesPanel is null");
            return;
        }
        games.EventLowRating += OnUserRTGLowRated;
        games.EventHighRating += OnUserRTGHighRated;
    }

    public void OnStartYesPress() => GoOn(startMessageObj, rateMessageObj);

    public void OnStartNoPress() => GoOn(startMessageObj, feedbackMessageObj);

    public void OnStartLaterPress() => PutOff(startMessageObj);

    public void OnRateYesPress()
    {
        PopUp.Close(rateMessageObj);
        ZelMenusManager.Instance.OpenRateThisGameSite();
        OnUserRated();
    }

    public void OnRateNoPress() => PutOff(rateMessageObj);

    public void OnFeedbackYesPress()
    {
        PopUp.Close(feedbackMessageObj);
        ZelMenusManager.Instance.SendFeedbackMail();
        OnUserRated();
    }

    public void OnFeedbackNoPress() => PutOff(feedbackMessageObj);

    public void OnUserRated()
    {
        ZelMenusManager.Instance.OnUserRated();
        EventUserRated?.Invoke();
        AdditionalEventUserRated?.Raise();
    }

    public void OnUserRTGLowRated(string titleText, string yesText, string noText) => OnUserRTGStarsRated();

    public void OnUserRTGHighRated(string titleText, string yesText, string noText, string link) => OnUserRTGStarsRated();

    public void OnUserRTGStarsRated() =>
        AnalyticsHelper.instance?.LogRTGStarsRate(recGamesPanel!.currentActiveStars, RecInfoHolderScript.Instance.rtgHighScoreStars);

    /// <summary>One of the other games was pressed.</summary>
    public void AdditionalClickPanel(RecAppPanel panel)
    {
        var name = panel.appIconBtn.rgApp?.defaultAppName ?? "";
        logger.Debug("AdditionalClickPanel: {0}", name);
        AnalyticsHelper.instance?.LogRecommendedGameClick(name);
    }

    private static void GoOn(SceneObject? from, SceneObject? to)
    {
        PopUp.Close(from);
        PopUp.Open(to);
    }

    private static void PutOff(SceneObject? question)
    {
        PopUp.Close(question);
        RTGGlobalScript.Instance.SetLongDelay();
    }
}

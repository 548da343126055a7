namespace Duvanto;

/// <summary>Ratings, advertising and messages from the maker.</summary>
public sealed partial class ZelStartMenuController
{
    public SceneObject? feedbackPopUp;
    public Label? feedbackTitleText;
    public Label? feedbackYesText;
    public Label? feedbackNoText;

    public SceneObject? ratePopUp;
    public Label? rateTitleText;
    public Label? rateYesText;
    public Label? rateNoText;

    /// <summary>The template of the rate box; what is seen is a copy of it.</summary>
    public RecGamesPanel? rtgBoxScript;
    public SceneObject? createdRTGBoxObj;

    /// <summary>The game's page in the store, as the last high rating named it.</summary>
    public string rtgUrl = "";

    /// <summary>After a low rating.</summary>
    public void ShowFeedbackPopup(string titleText, string yesText, string noText)
    {
        OnRTGRate();
        Ask(feedbackPopUp, ref feedbackTitleText, ref feedbackYesText, ref feedbackNoText, titleText, yesText, noText);
    }

    /// <summary>After a high rating.</summary>
    public void ShowRatePopup(string titleText, string yesText, string noText, string newRTGLink)
    {
        OnRTGRate();
        Ask(ratePopUp, ref rateTitleText, ref rateYesText, ref rateNoText, titleText, yesText, noText);
        rtgUrl = newRTGLink;
    }

    public void ShowRatePopup() => PopUp.Open(nameChangePopUp);

    public void OpenRateSite() => Feed.OpenPage(rtgUrl);

    public void OnRTGLowRate() => Log.Write("OnRTGLowRate called.");

    public void SendFeedback() => ZelMenusManager.Instance.SendFeedbackMail();

    public void OnRecGameClicked() => AchievementsDuvantoScript.Tell(it => it.OnRecGameClicked());

    public void RegisterPushNotificationIfNeeded()
    {
        if (PushNotificationsController.instance is not { } messages)
            return;
        Log.Write($"{LOG_TAG}: RegisterPushNotificationIfNeeded: {messages.notificationsRegisteredSuccesfully}");
        if (!messages.notificationsRegisteredSuccesfully)
            EventsBus.instance?.SendEvent(AppEvent.RegisterPush, PrefsManager.Instance.LocalPermissionForPushGiven);
    }

    public void OnLoginEvent(object? sender, EventArgs e)
    {
        if (PushNotificationsController.instance is not { } messages)
            return;
        Log.Write($"{LOG_TAG}: OnLoginEvent: sender; {sender}, e: {e}, "
            + $"WaitAndRegisterPushNotificationIfNeeded: {messages.notificationsRegisteredSuccesfully}");
        if (!messages.notificationsRegisteredSuccesfully)
            messages.WaitAndRegisterPushNotificationIfNeeded();
    }

    /// <summary>Makes the rate box anew in the language of that name.</summary>
    public void OnLanguageChange(string newLangName)
    {
        if (ScreenshotScript.Instance is { } tool)
        {
            var settings = RecGamesSettings.CreateOrLoad("Resources", RecGamesSettings.ASSET_NAME);
            for (var i = 0; i < tool.languageNames.Length; i++)
            {
                if (tool.languageNames[i] == newLangName)
                    settings.mainLanguageISOCode = tool.languageFolderNames[i][..2];
            }
        }
        if (rtgBoxScript.OrNone() is { } template)
        {
            createdRTGBoxObj.OrNone()?.Destroy();
            template.Object.SetActive(true);
            createdRTGBoxObj = template.Object.Copy(template.Object.Parent);
            template.Object.SetActive(false);
        }
        Log.Write($"ZelStartMenuController: OnLangChange called with newLang = {newLangName}");
    }

    private static void OnRTGRate()
    {
        Log.Write("OnRTGRate called.");
        ZelMenusManager.Instance.OnUserRated();
    }

    private static void RefreshDisplayingAdBannerPlacement() => BannoxManager.Instance?.AddBannerPlacementToView();

    private static void ShowAdsAfterGDPRPopup(BannoxBinding.ManagedConsentState managedConsentState)
    {
        if (BannoxManager.GetFirstConsentPopUpShown() && Scenes.Active.Name == sceneName)
            RefreshDisplayingAdBannerPlacement();
    }

    private static void Ask(
        SceneObject? popUp, ref Label? title, ref Label? yes, ref Label? no, string titleText, string yesText, string noText)
    {
        PopUp.Open(popUp);
        var isComplete = title.Exists() && yes.Exists() && no.Exists();
        if (!isComplete && popUp.OrNone()?.GetAllBelow<Label>() is [var first, var second, var third, ..])
            (title, yes, no) = (first, second, third);
        Write(title, titleText);
        Write(yes, yesText);
        Write(no, noText);

        // What the feed lacks is said in the scene's own words.
        static void Write(Label? label, string text)
        {
            if (label.Exists() && text.Length > 0)
                label.Text = text;
        }
    }
}

namespace Duvanto;

/// <summary>The stars, and the questions that follow a vote.</summary>
public sealed partial class RecGamesPanel
{
    /// <summary>Says in English what the feed doesn't say in the device's language.</summary>
    private static readonly RecommendedGames english = new();

    private static readonly PerRun<bool> hasCountedOffer = new();

    public delegate void LowRatingHandler(string titleText, string yesText, string noText);

    public delegate void HighRatingHandler(string titleText, string yesText, string noText, string link);

    /// <summary>From left to right. The first child of each shows the full star.</summary>
    public List<Button> rateButtons = [];

    public Button? acceptRateButton;
    public Label? rateTopText;
    public Label? rateButtonText;

    // As the feed says.
    public string rtgUrl = "";
    public string rtgThanksText = "";
    public string rtgButtonText = "";
    public string feedbackTitleText = "";
    public string feedbackYesText = "";
    public string feedbackNoText = "";
    public string rateTitleText = "";
    public string rateYesText = "";
    public string rateNoText = "";

    /// <summary>So many were chosen last.</summary>
    public int currentActiveStars;

    /// <summary>Few stars were given; with the texts of the question for feedback.</summary>
    public event LowRatingHandler? EventLowRating;

    /// <summary>Many were given; with the texts of the question for a review, and the store's address.</summary>
    public event HighRatingHandler? EventHighRating;

    public BoundEvent? AdditionalEventLowRating { get; set; }

    public BoundEvent? AdditionalEventHighRating { get; set; }

    /// <summary>This run has counted as one in which the stars were offered.</summary>
    public static bool appliedIgnoreRatesYet { get => hasCountedOffer.Value; set => hasCountedOffer.Value = value; }

    public void OnRateStarClick(int starNr)
    {
        Log.Write($"OnRateStarClick called with starNr = {starNr}");
        for (var i = 0; i < rateButtons.Count; i++)
            SetAllChildrenActive(rateButtons[i].Object, i < starNr);
        SetInteractable(acceptRateButton, true);
        currentActiveStars = starNr;
    }

    public void OnRateAcceptClick()
    {
        Log.Write("OnRateAcceptClick called");
        var holder = RecInfoHolderScript.Instance;
        SetBoxStateAfterVote();
        holder.SetHasUserRated(true, currentActiveStars);
        if (currentActiveStars < holder.rtgHighScoreStars)
        {
            EventLowRating?.Invoke(feedbackTitleText, feedbackYesText, feedbackNoText);
            AdditionalEventLowRating?.Raise();
        }
        else
        {
            EventHighRating?.Invoke(rateTitleText, rateYesText, rateNoText, rtgUrl);
            AdditionalEventHighRating?.Raise();
            if (EventHighRating is null && AdditionalEventHighRating is null)
                Feed.OpenPage(rtgUrl);
        }
        holder.hasRatedThisLaunch = true;
    }

    /// <summary>Thanks, and takes no further vote in this run.</summary>
    public void SetBoxStateAfterVote()
    {
        if (RecInfoHolderScript.Instance is { hasRatedThisLaunch: true } holder)
            OnRateStarClick(holder.lastlyRatedStars);
        SetInteractable(acceptRateButton, false);
        rateButtons.ForEach(star => SetInteractable(star, false));
        Write(rateTopText, Either(rtgThanksText, english.rtgThankYouText));
        Write(rateButtonText, Either(rtgButtonText, english.rtgButtonText));
    }

    public void ShowNativeRateThisGame() => Log.Warning("Not working on platform different than iOS");

    private void TakeRating(RecommendedGames games)
    {
        var holder = RecInfoHolderScript.Instance;
        holder.rtgActive = games.rtgActive;
        if (!games.rtgActive)
            return;
        holder.maxIgnoreRatesValue = games.rtgRetention;
        holder.rtgMinLaunches = games.rtgMinLaunches;
        holder.rtgMinSecs = games.rtgMinSecs;
        holder.rtgForce = games.rtgForce;
        holder.rtgHighScoreStars = games.rtgMinStars;
        holder.nativeIOSDialog = games.rtgIOSNative;
        holder.iOSNewVerReset = games.rtgIOSNewVerReset;
        (rtgThanksText, rtgButtonText, rtgUrl) = (games.rtgThankYouText, games.rtgButtonText, games.rtgUrl);
        (feedbackTitleText, feedbackYesText, feedbackNoText) = (games.feedbackTitleText, games.feedbackYesText, games.feedbackNoText);
        (rateTitleText, rateYesText, rateNoText) = (games.rateTitleText, games.rateYesText, games.rateNoText);
        Write(rateTopText, Either(games.rtgTitleText, english.rtgTitleText));
        Write(rateButtonText, Either(rtgButtonText, english.rtgButtonText));
        foreach (var star in rateButtons)
        {
            Show(star.Object, games.starEmptyImage);
            Show(star.Object.Children[0], games.starFullImage);
        }
    }

    private bool AreStarsDue(RecommendedGames games)
    {
        var holder = RecInfoHolderScript.Instance;
        if (mainPanels.Count <= StarsContent || !holder.GetAreStarsOut())
            return false;
        if (!appliedIgnoreRatesYet)
        {
            holder.ignoredRates++;
            appliedIgnoreRatesYet = true;
        }
        return games.rtgForce || holder.hasRatedThisLaunch || !holder.GetHasUserRated();
    }

    private static string Either(string text, string otherwise) => text.Length > 0 ? text : otherwise;

    private static void SetInteractable(Button? button, bool isInteractable)
    {
        if (button.OrNone()?.Get<ButtonScript>() is { } skinned)
            skinned.SetInteractibility(isInteractable);
        else if (button.Exists())
            button.Interactable = isInteractable;
    }

    private static void Show(SceneObject star, Picture? picture)
    {
        if (picture is not null && star.Get<RawImage>() is { } image)
            image.Picture = picture;
    }
}

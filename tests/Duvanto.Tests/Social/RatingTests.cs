using Duvanto.Tests.Menus;
using Duvanto.Tests.Services;

namespace Duvanto.Tests.Social;

/// <summary>The start menu of a phone asks for stars.</summary>
public sealed class RatingTests : MenuTest
{
    private readonly TestPhone phone;
    private readonly List<string> opened = [];

    public RatingTests()
    {
        phone = new TestPhone();
        World.Prefs.SetInt(BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, 1);
        World.Links.Answerer = address =>
        {
            opened.Add(address);
            return true;
        };
    }

    [Theory]
    [InlineData(1, 500, 0, false)]
    [InlineData(2, 60, 0, false)]
    [InlineData(2, 90, 0, true)]
    [InlineData(9, 900, 2, true)]
    [InlineData(9, 900, 3, false)]
    public void Stars_are_offered_from_the_third_start_and_some_play_on_in_three_runs(int starts, float seconds, int offers, bool areDue)
    {
        var panel = Start(starts, seconds, offers);
        Assert.Equal((areDue, !areDue), (panel.mainPanels[1].Active, panel.mainPanels[0].Active));
        Assert.Equal(areDue ? offers + 1 : offers, RecInfoHolderScript.Instance.ignoredRates);
    }

    [Theory]
    [InlineData(3, "FeedbackPopUp", "ratedWithRTGBox rateStars=3 positiveRate=False", "mailto:")]
    [InlineData(4, "RatePopUp", "ratedWithRTGBox rateStars=4 positiveRate=True", "https://play.corvane.example/duvanto")]
    public void A_vote_is_told_once_and_leads_on(int stars, string question, string told, string address)
    {
        var panel = Start(starts: 2, seconds: 90);
        Click($"Star {stars}");
        phone.Take();
        Click("Rate");
        Assert.Single(phone.Take("platform rated"), line => line.EndsWith(told, StringComparison.Ordinal));
        Assert.True(IsShown(question));
        // Kept, whatever is answered and if the program is killed then.
        Assert.Equal((stars, 1), (World.Prefs.GetInt(RecInfoHolderScript.KEY_LAST_RATED_STARS), World.Prefs.GetInt(RTGGlobalScript.HAS_VOTED_KEY)));
        Click("Yes");
        Assert.StartsWith(address, Assert.Single(opened));
        Assert.Equal((false, "Thanks for voting!"), (panel.acceptRateButton!.Interactable, panel.rateTopText!.Text));
        Assert.True(RecInfoHolderScript.Instance.GetHasUserRated() && RTGGlobalScript.Instance.hasAlreadyVoted);

        // A new menu in the same run remembers.
        ZelSceneLoadingHelper.LoadMenuScenes();
        Test.Step();
        Test.StepUntil(() => ActiveScene == SceneNames.Start && World.FindFirst<RecGamesPanel>() is not null);
        Test.Step(2);
        panel = World.FindFirst<RecGamesPanel>()!;
        Assert.Equal((false, stars), (panel.rateButtons[0].Interactable, panel.rateButtons.Count(star => star.Object.Children[0].Active)));
    }

    [Fact]
    public void Who_speaks_none_of_the_feeds_languages_is_asked_in_English()
    {
        World.Device.Language = SystemLanguage.Swedish;
        var panel = Start(starts: 2, seconds: 90);
        Assert.Equal(("Rate this game:", "Rate"), (panel.rateTopText!.Text, panel.rateButtonText!.Text));
        Click("Star 5");
        Click("Rate");
        Assert.Equal("Thanks for voting!", panel.rateTopText.Text);
    }

    [Theory]
    [InlineData("RTG_ANSWER_A2_YES_KEY RTG_ANSWER_A7_OK_SURE_KEY", "https://play.corvane.example/duvanto", 0)]
    [InlineData("RTG_ANSWER_A3_NOT_REALLY_KEY RTG_ANSWER_A8_NO_THANKS_KEY", "", 50)]
    [InlineData("RTG_ANSWER_A4_ASK_ME_LATER_KEY", "", 50)]
    public void In_its_fiftieth_run_the_menu_asks_by_itself(string answers, string address, int runsToWait)
    {
        World.Prefs.SetInt(RTGGlobalScript.LAUNCHES_REMAINING_KEY, 1);
        StartProgram();
        Assert.True(IsShown("LikePopUp"));
        foreach (var answer in answers.Split(' '))
            Click(answer);
        Assert.Equal((address, runsToWait), (string.Concat(opened), World.Prefs.GetInt(RTGGlobalScript.LAUNCHES_REMAINING_KEY)));
        Assert.False(PopUp.IsAnyShown);
    }

    private RecGamesPanel Start(int starts, float seconds, int offers = 0)
    {
        World.Prefs.SetInt(RecInfoHolderScript.KEY_LAUNCH_NR, starts);
        World.Prefs.SetFloat(RecInfoHolderScript.KEY_PLAY_TIME, seconds);
        World.Prefs.SetInt(RecInfoHolderScript.KEY_IGNORED_RATES, offers);
        StartProgram();
        var panel = World.FindFirst<RecGamesPanel>()!;
        for (var frames = 0; !panel.mainPanels.Exists(content => content.Active); frames++)
        {
            Assert.True(frames < 10_000, "There are neither games nor stars.");
            Thread.Sleep(2);
            // The workers need real time, and game time counts.
            Test.Step(seconds: 0.001f);
        }
        return panel;
    }
}

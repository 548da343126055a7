using static Duvanto.FacebookQueriesHelper;

namespace Duvanto.Tests.Social;

public sealed class SocialNetworkTests : WorldTest, EventsReceiverInterface
{
    private readonly TestSocialNetwork network;
    private readonly List<string> events = [];
    private FacebookHelper it = null!;

    public SocialNetworkTests()
    {
        network = new TestSocialNetwork();
        Test.Load(_ =>
        {
            var bus = new SceneObject("Bus").Add<EventsBus>();
            foreach (var appEvent in Enum.GetValues<AppEvent>())
                bus.RegisterReceiver(appEvent, this);
        });
        it = FacebookHelper.Instance;
    }

    void EventsReceiverInterface.EventTriggered(AppEvent appEvent, object? parameter) =>
        events.Add(parameter is ServiceUpdate update ? $"online {update.online}" : appEvent.ToString());

    [Fact]
    public void Only_a_log_in_that_was_answered_counts()
    {
        List<string> answers = [];
        Test.Expect("You are not logged in!");
        it.GetFacebookFriends(null, answers.Add);
        foreach (var answer in (TestSocialNetwork.Answer?[])[null, new() { Cancelled = true }, new() { Error = "no" }, new()])
        {
            network.Next = answer;
            it.LogInWithReadPermissions(() => answers.Add("in"), answers.Add);
        }
        it.LogInWithReadPermissions(() => answers.Add("still in"), answers.Add);
        Assert.Equal(
        [
            "GetFacebookFriends. You are not logged in!", "Facebook Auth Failed: ", "Facebook Auth Failed: ", "Facebook Auth Failed: no", "in", "still in",
        ], answers);
        Assert.Equal(["online False", "FacebookFriendsError", "online False", "online False", "online False", "online True"], events);
    }

    [Fact]
    public void Friends_may_lack_a_name_and_the_token_is_in_no_log()
    {
        LogIn();
        network.Next = new() { RawResult = $$"""{"data":[{"id":"1"},{"name":"Bo"}],"paging":"/me?access_token={{TestSocialNetwork.Secret}}"}""" };
        it.GetFacebookFriends(null, null);
        Assert.Equal(["1 ", " Bo"], it.FacebookFriends!.Select(friend => $"{friend.facebookID} {friend.fullName}"));
        network.Next = new() { RawResult = """{"id":"7","name":"Ada"}""" };
        it.GetFacebookUserInfo(null, null);
        Assert.Contains(TestSocialNetwork.Secret, network.Told[^1]);
        it.enabledDebugLogs = true;
        it.DisplayGrantedPermissions();
        Assert.DoesNotContain(Test.Entries, entry => entry.Text.Contains(TestSocialNetwork.Secret));
        Assert.StartsWith("fullName: Ada,facebookID: 7,email: ,", it.CustomFacebookUserInfo!.ToString());
    }

    [Fact]
    public void A_portrait_is_kept_once_for_each_person()
    {
        LogIn();
        foreach (var id in (string[])["42", "a/../me?x", "42"])
        {
            network.Next = new() { Texture = new Picture(3, 2) };
            it.GetFacebookProfilePicture(id, null, null, PictureQueryType.SMALL, 50, 50);
        }
        Assert.Equal("/42/picture?type=small&width=50&height=50&redirect=True", network.Told[^1]);
        Assert.Equal("/a%2F..%2Fme%3Fx/picture?type=small&width=50&height=50&redirect=True", network.Told[^2]);
        Assert.Equal(2, it.ProfilePictureList!.Count);
        Assert.Same(it.ProfilePicture, it.GetFacebookProfilePictureFromCachedList("42")!.sprite);
        Test.Expect("Texture is null!");
        network.Next = new();
        it.GetFacebookProfilePicture("42", null, null, PictureQueryType.SMALL, 50, 50);
        Assert.Equal("FacebookUserPictureError", events[^1]);
    }

    [Fact]
    public void The_time_played_is_told_once_for_each_threshold()
    {
        World.Prefs.SetInt(PlayingTimeCounter.ALL_PLAYING_TIME_KEY, 17_999);
        network.IsInitialized = false;
        var counter = new SceneObject("Counter").Add<PlayingTimeCounter>();
        Wait(1);
        Assert.DoesNotContain(network.Told, line => line.StartsWith("fb_"));
        network.IsInitialized = true;
        Wait(3);
        Assert.Equal(
            ["fb_over_thirty_minutes_play", "fb_over_one_hour_play", "fb_over_three_hours_play", "fb_over_five_hours_play"],
            network.Told.Where(line => line.StartsWith("fb_")));
        Assert.Equal((4, 3, 5), (counter.playTimeCurrent, counter.secondsAll, counter.hoursAll));
        World.SetPaused(true);
        Assert.Equal(18_003, World.Prefs.GetInt(PlayingTimeCounter.ALL_PLAYING_TIME_KEY));

        void Wait(int seconds) => Test.Step(seconds * 4 + 1, 0.25f);
    }

    [Fact]
    public void Posts_name_the_player_with_and_without_translations()
    {
        it.ShareLinkPhoto("Ada");
        Assert.Contains("under the username Ada", network.Told[^1]);
        Assert.DoesNotContain("@", network.Told[^1]);
        World.Device.Platform = DevicePlatform.Other;
        network.Told.Clear();
        it.FeedSharePhoto("Ada");
        Assert.Empty(network.Told);
    }

    [Fact]
    public void Lines_become_a_map_and_lines_again()
    {
        var converter = FacebookNotifications.StringConverter.GetInstance();
        Assert.Equal("a=1\nb=2\n", converter.ConvertDictionaryIntoString(converter.ConvertStringIntoDictionary("a=1\nb=2=3\nc")));
    }

    private void LogIn()
    {
        network.Next = new();
        it.LogInWithReadPermissions(null, null);
    }
}

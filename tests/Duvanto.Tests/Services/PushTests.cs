namespace Duvanto.Tests.Services;

public sealed class PushTests : PhoneTest
{
    private readonly List<AppEvent> heard = [];

    public PushTests()
    {
        new SceneObject(nameof(EventsBus)).Add<EventsBus>();
        new SceneObject("Push").Add<PushNotificationsController>();
        foreach (var appEvent in (AppEvent[])[AppEvent.RegisterPushSucceed, AppEvent.RegisterPushFailed, AppEvent.NotifMessageReceived])
            EventsBus.instance!.RegisterReceiver(appEvent, new Witness(heard));
        Test.Step();
    }

    private static PushNotificationsController Push => PushNotificationsController.instance!;

    public enum Answer { Granted, Denied, DeniedForGood }

    /// <summary>What each answer leads to, and what the next registration does.</summary>
    [Theory]
    [InlineData(Answer.Granted, true, true, AppEvent.RegisterPushSucceed, false)]
    [InlineData(Answer.Denied, false, false, null, true)]
    [InlineData(Answer.DeniedForGood, false, true, null, false)]
    public void The_player_is_asked_some_seconds_after_the_token(Answer answer, bool given, bool shown, AppEvent? told, bool asksAgain)
    {
        Phone.TellToken("t0");
        Phone.TellToken("t0");
        Test.Step(230);
        Assert.Null(Phone.Question);
        Test.StepUntil(() => Phone.Question is not null);

        var (question, name) = (Phone.Question!, PushNotificationsController.POST_NOTIFICATIONS_ANDROID_PERMISSION);
        Phone.HasPermission = answer == Answer.Granted;
        (answer switch { Answer.Granted => question.Granted, Answer.Denied => question.Denied, _ => question.DeniedAndDontAskAgain })(name);
        var settings = PrefsManager.Instance;
        Assert.Equal((given, shown), (settings.LocalPermissionForPushGiven, settings.LocalPermissionForPushShown));
        Assert.Equal(told is { } it ? [it] : [], heard);

        heard.Clear();
        Push.RegisterForPush(always: true);
        Assert.Equal(asksAgain, !ReferenceEquals(Phone.Question, question));
        Assert.Equal(answer switch { Answer.Granted => [AppEvent.RegisterPushSucceed], Answer.Denied => [], _ => [AppEvent.RegisterPushFailed] }, heard);
    }

    [Fact]
    public void Older_phones_and_others_need_no_permission()
    {
        World.Device.Platform = DevicePlatform.Other;
        Push.RegisterForPush(always: false);
        Assert.Equal([AppEvent.RegisterPushSucceed], heard);
        Assert.Null(Phone.Question);
    }

    [Fact]
    public void A_message_is_announced_and_kept()
    {
        Push.OnMessageReceivedAndroid(null, new PushMessage("maker", new Dictionary<string, string> { ["a"] = "b" }, new("News", "New boards")));
        Assert.Equal("TITLE: News\nBODY: New boards\n", Push.lastMsg);
        World.Device.Platform = DevicePlatform.Other;
        Push.OnMessageReceivedAndroid(null, new PushMessage("maker", new Dictionary<string, string>()));
        Assert.Equal(("", 2), (Push.lastMsg, heard.Count));
    }

    private sealed class Witness(List<AppEvent> heard) : EventsReceiverInterface
    {
        public void EventTriggered(AppEvent appEvent, object? parameter) => heard.Add(appEvent);
    }
}

using QuilloSDK.Internal;

namespace QuilloSDK.Tests.Widgets;

public sealed class WidgetTests : WorldTest
{
    private readonly StagedSession session = new();

    public WidgetTests()
    {
        QuilloPlatform.Current = new StagedPlatform(session);
        QuilloProvider.Initialize();
    }

    public override void Dispose()
    {
        base.Dispose();
        QuilloPlatform.Current = null;
    }

    [Fact]
    public void Avatar_and_name_follow_the_session()
    {
        var (image, name) = (new SceneObject("Avatar"), new SceneObject("Name"));
        var avatar = image.Add<RawImage>();
        var label = name.Add<Label>(it => it.Text = "left over");
        image.Add<UserAvatarImageUpdater>();
        name.Add<UserDisplayNameController>();
        var nobody = Resources.Picture("QuilloSDK/avatar_small_none");
        var own = Resources.Picture("QuilloSDK/avatar_small_ai");

        Assert.Equal((nobody, ""), (avatar.Picture, label.Text));
        Assert.Same(Resources.Picture("QuilloSDK/status_small_mask_alpha"), avatar.AlphaMask);

        session.Lose();
        session.Connect();
        Assert.Equal((nobody, ""), (avatar.Picture, label.Text));
        session.LogIn();
        Assert.Equal((own, "Ada"), (avatar.Picture, label.Text));

        session.Profile.Change("Grace", Save(new Picture(5, 5)));
        Assert.Equal("Grace", label.Text);
        Test.WaitUntil(() => avatar.Picture!.Width == 5);

        session.LogOut();
        Assert.Equal((nobody, "", 0), (avatar.Picture, label.Text, session.Profile.Followers));
        session.LogIn();
        Assert.Equal(2, session.Profile.Followers);
        session.Lose();
        Assert.Equal((nobody, "", 0), (avatar.Picture, label.Text, session.Profile.Followers));

        // The avatar follows only while it is shown, the name as long as it exists.
        session.Connect();
        image.SetActive(false);
        name.SetActive(false);
        session.LogIn();
        Assert.Equal((nobody, "Grace"), (avatar.Picture, label.Text));
        image.SetActive(true);
        Assert.Equal(2, session.Profile.Followers);
        image.Destroy();
        name.Destroy();
        Test.Step();
        Assert.Equal(0, session.Profile.Followers);
    }

    [Fact]
    public void A_log_in_just_when_the_name_appears_is_not_missed()
    {
        session.Connect();
        session.LogsInMeanwhile = true;
        var label = new SceneObject("Name").Add<Label>();
        label.Object.Add<UserDisplayNameController>();
        session.Tell();
        Assert.Equal("Ada", label.Text);
    }

    [Fact]
    public void An_avatar_that_is_late_or_does_not_come_changes_nothing()
    {
        var image = new SceneObject("Avatar");
        var avatar = image.Add<RawImage>();
        image.Add<UserAvatarImageUpdater>();
        session.Connect();
        session.LogIn();
        var own = avatar.Picture;

        session.Profile.Change("Ada", "file:///nowhere.png");
        Test.WaitUntil(() => Test.Entries.Any(entry => entry.Text.Contains("Failed to download texture. url: file:///nowhere.png, error: ")));
        Test.Step();
        Assert.Same(own, avatar.Picture);

        session.Profile.Change("Ada", Save(new Picture(5, 5)));
        session.Profile.Change("Ada");
        Thread.Sleep(100);
        Test.Step(2);
        Assert.Same(own, avatar.Picture);
    }

    [Fact]
    public void Badge_follows_the_own_presence()
    {
        var badge = new SceneObject("Badge");
        var image = badge.Add<RawImage>();
        badge.Add<UserAvatarStatusUpdater>();
        var button = badge.Add<UserAvatarController>();

        Assert.Equal(StagedPlatform.BadgeWidth(false, null), image.Picture!.Width);
        button.ToggleOnlineState();
        session.Buddies.Move(BuddyManagerState.Initializing);
        session.Buddies.Move(BuddyManagerState.Ready);
        Assert.Equal(StagedPlatform.BadgeWidth(true, UserState.Available), image.Picture.Width);

        button.ToggleOnlineState();
        Assert.Equal(StagedPlatform.BadgeWidth(true, UserState.Invisible), image.Picture.Width);
        button.ToggleOnlineState();
        Assert.Equal(StagedPlatform.BadgeWidth(true, UserState.Available), image.Picture.Width);
        session.Buddies.GoOffline();
        Assert.Equal(StagedPlatform.BadgeWidth(false, null), image.Picture.Width);

        badge.SetActive(false);
        Assert.Equal(0, session.Buddies.Followers);
        badge.SetActive(true);
        Assert.Equal(2, session.Buddies.Followers);
        session.Buddies.Move(BuddyManagerState.NotConnected);
        Assert.Equal(0, session.Buddies.Followers);
    }

    private static string Save(Picture picture)
    {
        var path = Path.Combine(Device.DataFolder, "avatar.png");
        File.WriteAllBytes(path, picture.ToPng());
        return "file://" + path;
    }
}

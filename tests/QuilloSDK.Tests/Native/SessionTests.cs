using System.Diagnostics;
using QuilloSDK.Internal;
using QuilloSDK.Internal.Logger;
using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Internal.PlatformBridge.iOS;
using QuilloSDK.Sfs;
using QuilloSDK.Tests.Android;

namespace QuilloSDK.Tests.Native;

/// <summary>What every native library has to keep to, told by a server that the test leads.</summary>
public class SessionTests : WorldTest
{
    private readonly ServerSide server = new();
    private readonly List<string> heard = [];
    private QuilloProvider provider = null!;

    private UserProfile Profile => provider.Quillo.MySelf!.Profile!;

    public static TheoryData<string> Platforms => ["Android", "iOS"];

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
        QuilloPlatform.Current = null;
    }

    [Theory, MemberData(nameof(Platforms))]
    public void Connects_with_the_first_frame_and_tells_what_it_knows_already(string platform)
    {
        Start(platform);
        var session = provider.Quillo;
        var mainThread = Environment.CurrentManagedThreadId;
        session.ConnectionEvent += (_, _) =>
        {
            heard.Add("connected");
            session.StatisticsManager!.GetMyStatistics();
        };
        session.LoginEvent += (_, _) => heard.Add($"{provider.Quillo.MySelf!.Name} on {(Environment.CurrentManagedThreadId == mainThread ? "main" : "another")} thread");
        session.BuddyManager!.StateEnterEvent += (_, args) => heard.Add($"enter {args.State}");
        session.BuddyManager.StateExitEvent += (_, args) => heard.Add($"exit {args.State}");
        Thread.Sleep(100);
        Assert.False(server.IsAsked);
        Assert.Equal((false, null), (session.Connected, session.MySelf));

        LogIn();
        WaitFor("enter Ready");
        Assert.Equal(
            "connected, exit NotConnected, enter NotAuthenticated, exit NotAuthenticated, enter Initializing, Ann on main thread, exit Initializing, enter Ready",
            string.Join(", ", heard));
        Assert.Equal("{do: String statistics, nr: Int 1}", Hear());
        Assert.Equal(provider.Quillo.MySelf, provider.Quillo.MySelf);
        session.MySelf!.SetUserVariables([UserVariable.CreateBoolVariable("supportsTieProposals", true), UserVariable.CreateIntVariable("level", 3)]);
        Assert.Equal("{do: String variables, values: Object {supportsTieProposals: Bool True, level: Int 3}}", Hear());

        session.BuddyManager.MySelf!.DataUpdateEvent += (_, _) => heard.Add($"seen as {provider.Quillo.BuddyManager!.MySelf!.State}");
        session.BuddyManager.MySelf.State = UserState.Invisible;
        Assert.Equal("{do: String presence, state: Int 1}", Hear());
        server.Tell("presence", ("state", SFSDataType.Int, 1));
        WaitFor("seen as Invisible");
    }

    [Theory, MemberData(nameof(Platforms))]
    public void Pictures_and_colours_are_the_same_on_every_platform(string platform)
    {
        Start(platform);
        LogIn();
        var resources = new ResourcesProvider();
        for (var number = 0; number < 8; number++)
        {
            server.TellUser(1, "Ann", number);
            Test.WaitUntil(() => Profile.Avatar == $"{number}");
            Picture? avatar = null;
            while (resources.GetAvatarResource(Profile, ResourceSize.LARGE).Load(picture => avatar = picture).MoveNext())
                Test.Step();
            Assert.Equal(192, avatar!.Width);
            // The player's colour is the ground's, in the middle between light and shade.
            var (ground, colour) = (avatar[8, 96], resources.GetAvatarDominantColor(Profile));
            Assert.True(Math.Abs(ground.R - colour.R) + Math.Abs(ground.G - colour.G) + Math.Abs(ground.B - colour.B) < 0.1f, $"{number}: {ground}, {colour}");
        }
        Assert.Equal((192, 96), (resources.GetAvatarAlphaMaskTexture2D(ResourceSize.NORMAL)!.Width, resources.GetBuddyStateTexture2D(true, null, ResourceSize.SMALL)!.Width));
        Assert.Equal(new Color(1, 0, 0), resources.GetAvatarForOfflineUsageDominantColor());
        Assert.Equal(8, resources.GetNUniqueAvatarDominantColors(8).Distinct().Count());
        Assert.Equal(("", ""), (resources.GetCountryName(Profile.Country), resources.GetGenderName(Profile.Gender)));
    }

    [Theory, MemberData(nameof(Platforms))]
    public void A_country_is_read_by_its_name(string platform)
    {
        Start(platform);
        LogIn();
        server.TellUser(1, "Ann", country: "PL");
        Test.WaitUntil(() => Profile.Country == "PL");
        Assert.DoesNotContain(new ResourcesProvider().GetCountryName("PL"), (string[])["", "PL"]);
    }

    [Theory, MemberData(nameof(Platforms))]
    public void A_match_is_known_before_it_starts_and_its_messages_arrive_in_order(string platform)
    {
        Start(platform);
        LogIn();
        provider.GameStartedEvent += (_, args) => heard.Add($"started {args.GameRoomId}");
        server.TellUser(2, "Bob");
        server.Tell("room", ("id", SFSDataType.Int, 7), ("users", SFSDataType.IntArray, new[] { 2, 1 }), ("starts", SFSDataType.Int, 2));
        server.Tell("start", ("room", SFSDataType.Int, 7));
        WaitFor("started 7");

        var room = provider.Quillo.GameManager!.GameRoom!;
        var bob = room.GetUserById(2)!;
        Assert.Equal(("Bob, Ann", false, bob), (string.Join(", ", room.JoinedUsers.Select(user => user.Name)), room.MeStarts, room.StartingPlayer));
        Assert.Equal(room, provider.Quillo.GameManager.GameRoom);
        Assert.Equal("match 7 [Bob, Ann]", room.ToString()); // what logs say

        // Others have told by then what comes next.
        EventHandler<GameRoomMessageEventArgs> once = null!;
        once = (_, _) =>
        {
            heard.Add("once");
            room.MessageEvent -= once;
        };
        room.MessageEvent += once;
        room.MessageEvent += (_, args) => heard.Add($"{args.User!.Name}: {args.Message!.GetInt("nr")}");
        room.UserResourcesLoadedEvent += (_, args) => heard.Add($"loaded {args.User!.Name}");
        room.UserExitRoomEvent += (_, args) => heard.Add($"left {args.User!.Name}, there are {room.JoinedUsers.Count}");
        heard.Clear();
        room.SetUserResourcesLoaded();
        Assert.Equal((true, false), (room.IsUserResourcesLoaded(provider.Quillo.MySelf!), room.IsUserResourcesLoaded(bob)));
        Assert.Equal(GameRoomState.WaitingForPlayersReady, room.State);
        room.StateChangeEvent += (_, _) => heard.Add($"{room.State}");
        server.Tell("loaded", ("user", SFSDataType.Int, 2));
        WaitFor("Playing");
        for (var i = 1; i <= 3; i++)
            server.Tell("message", ("user", SFSDataType.Int, 2), ("data", SFSDataType.Object, Tree(i)));
        server.Tell("left", ("user", SFSDataType.Int, 2));
        WaitFor("Finished");
        Assert.Equal("loaded Bob, Playing, once, Bob: 1, Bob: 2, Bob: 3, left Bob, there are 1, Finished", string.Join(", ", heard));

        room.SendMessage(new Data(Tree(4)), bob);
        Assert.Equal("{do: String loaded, room: Int 7}", Hear());
        Assert.Equal("{do: String send, room: Int 7, to: IntArray [2], data: Object {nr: Int 4}}", Hear());
    }

    [Theory, MemberData(nameof(Platforms))]
    public void A_request_is_answered_once_also_when_the_answer_was_there_first_or_never_comes(string platform)
    {
        Start(platform);
        LogIn();
        var statistics = provider.Quillo.StatisticsManager!.GetMyStatistics();
        Assert.Equal("{do: String statistics, nr: Int 1}", Hear());
        server.Tell("done", ("nr", SFSDataType.Int, 1), ("wins", SFSDataType.Int, 3), ("losses", SFSDataType.Int, 2), ("ties", SFSDataType.Int, 1));
        Test.WaitUntil(() => statistics.Done);
        statistics.OnFinishDelegate = (_, args) => heard.Add($"{args.Result!.Wins} {args.Result.Losses} {args.Result.Ties} {args.Error?.Id}");
        WaitFor("3 2 1 ");

        // Two operations of one object are two listeners.
        provider.Quillo.ConnectionLostEvent += TellNothing;
        provider.Quillo.ConnectionLostEvent += TellLost;
        provider.Quillo.ConnectionLostEvent -= TellNothing;
        var report = provider.Quillo.MatchHistoryManager!.ReportMatch(true, 3);
        report.OnFinishDelegate = (_, args) => heard.Add($"report: {(args.Error is null ? "done" : "failed")}");
        Assert.Equal("{do: String report, winner: Bool True, score: Long 3, nr: Int 2}", Hear());
        server.Tell("presence", ("state", SFSDataType.Int, 1));
        server.Leave();
        WaitFor("lost");
        Assert.Equal("3 2 1 , report: failed, lost", string.Join(", ", heard));
        Assert.Equal((false, false, null), (provider.Quillo.Connected, provider.Quillo.Authenticated, provider.Quillo.GameManager!.GameRoom));
        provider.Quillo.StatisticsManager.GetMyStatistics().OnFinishDelegate = (_, args) => heard.Add($"late: {args.Error?.Id}");
        WaitFor("late: quillo.connection_error");

        // It comes back by itself, and who was hidden stays so.
        LogIn();
        Assert.Equal("{do: String presence, state: Int 1}", Hear());
    }

    [Theory, MemberData(nameof(Platforms))]
    public void Who_waits_before_a_screen_of_the_service_is_told_that_the_server_is_gone(string platform)
    {
        var screen = new ServiceScreen();
        Platform.ServiceScreen = screen;
        Start(platform);
        LogIn();
        for (var i = 0; i < 2; i++)
        {
            server.Tell("screen", ("nr", SFSDataType.Int, 7 + i), ("title", SFSDataType.String, $"Search {i}"),
                ("lines", SFSDataType.StringArray, Array.Empty<string>()), ("buttons", SFSDataType.StringArray, new[] { "cancel" }));
            Test.WaitUntil(() => screen.Content?.Title == $"Search {i}");
            if (i > 0)
                continue;
            screen.Content!.Pressed(0);
            Assert.Equal("{do: String press, screen: Int 7, button: Int 0}", Hear());
        }
        server.Leave();
        Test.WaitUntil(() => screen.Content?.Title == "online_unreachable");
    }

    [Theory, MemberData(nameof(Platforms))]
    public void Avatar_name_and_badge_follow_the_session(string platform)
    {
        Start(platform);
        var (avatar, name, badge) = (new SceneObject("Avatar").Add<RawImage>(), new SceneObject("Name").Add<Label>(), new SceneObject("Badge").Add<RawImage>());
        avatar.Object.Add<UserAvatarImageUpdater>(it => it.size = ResourceSize.LARGE);
        name.Object.Add<UserDisplayNameController>();
        badge.Object.Add<UserAvatarStatusUpdater>(it => it.size = ResourceSize.LARGE);
        var button = badge.Object.Add<UserAvatarController>();
        button.ToggleOnlineState();
        Shows("", "avatar_small_none", "offline");

        LogIn();
        Shows("Ann", "avatar_0", "online");
        server.TellUser(1, "Anna", avatar: 3);
        Shows("Anna", "avatar_3", "online");
        foreach (var (state, look) in new[] { (1, "invisible"), (0, "online") })
        {
            button.ToggleOnlineState();
            Assert.Equal($"{{do: String presence, state: Int {state}}}", Hear());
            server.Tell("presence", ("state", SFSDataType.Int, state));
            Shows("Anna", "avatar_3", look);
        }
        server.Leave();
        Shows("", "avatar_small_none", "offline");

        void Shows(string text, string portrait, string state) =>
            Test.WaitUntil(() => name.Text == text && IsPicture(avatar, portrait) && IsPicture(badge, $"status_small_{state}"));

        static bool IsPicture(RawImage shown, string drawn) =>
            shown.Picture?.ToPng().AsSpan().SequenceEqual(Resources.Picture($"QuilloSDK/{drawn}")!.Resized(192, 192).ToPng()) == true;
    }

    [Theory, MemberData(nameof(Platforms))]
    public void A_notice_that_makes_no_sense_ends_the_connection(string platform)
    {
        Start(platform);
        LogIn();
        provider.Quillo.ConnectionLostEvent += TellLost;
        server.Tell("presence"); // without a state
        WaitFor("lost");
    }

    [JavaFact]
    public void A_notice_that_Java_has_no_memory_for_ends_the_connection_too()
    {
        Start("Android");
        LogIn();
        provider.Quillo.ConnectionLostEvent += TellLost;
        var held = new Stack<GlobalRef<InstanceHandle>>();
        Assert.Throws<Exception>(() => Array.ForEach(new byte[100][], _ => held.Push(InstanceHandle.FromByteArray(new byte[1_000_000]).CreateGlobalRef())));
        for (var i = 0; i < 8; i++)
            held.Pop().Dispose();
        var texts = new SFSArray();
        for (var i = 0; i < 15; i++)
            texts.Add(SFSDataWrapper.Of(SFSDataType.StringArray, Enumerable.Repeat("", short.MaxValue).ToArray()));
        server.Tell("message", ("texts", SFSDataType.Array, texts));
        WaitFor("lost");
        foreach (var it in held)
            it.Dispose();
    }

    [Theory, MemberData(nameof(Platforms))]
    public void A_message_without_content_is_dropped_and_one_without_a_recipient_goes_to_all(string platform)
    {
        Start(platform);
        LogIn();
        server.Tell("room", ("id", SFSDataType.Int, 7), ("users", SFSDataType.IntArray, new[] { 1 }), ("starts", SFSDataType.Int, 1));
        Test.WaitUntil(() => provider.Quillo.GameManager!.GameRoom is not null);
        var room = provider.Quillo.GameManager!.GameRoom!;
        room.MessageEvent += (_, args) => heard.Add(args.Message!.SfsObject.GetDump(false));
        if (platform == "Android")
            Test.Expect("Failed to notify delegate.");
        server.Tell("message", ("user", SFSDataType.Int, 1));
        server.Tell("message", ("user", SFSDataType.Int, 1), ("data", SFSDataType.Object, new SFSObject()));
        WaitFor("{}");
        Assert.Single(heard);

        room.SendMessage(new Data(), (User)null!);
        Assert.Equal("{do: String send, room: Int 7, data: Object {}}", Hear());
    }

    [Theory, MemberData(nameof(Platforms))]
    public void A_server_that_reads_late_holds_no_frame_up_and_gets_everything(string platform)
    {
        Start(platform);
        LogIn();
        server.Tell("room", ("id", SFSDataType.Int, 7), ("users", SFSDataType.IntArray, new[] { 1 }), ("starts", SFSDataType.Int, 1));
        Test.WaitUntil(() => provider.Quillo.GameManager!.GameRoom is not null);
        var large = new SFSObject();
        large.Put("bytes", new(SFSDataType.ByteArray, new byte[500_000]));
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < 16; i++) // more than a system keeps for one connection
            provider.Quillo.GameManager!.GameRoom!.SendMessage(new Data(large));
        provider.Quillo.GameManager!.Cancel();
        Assert.InRange(watch.ElapsedMilliseconds, 0, 2000);
        for (var i = 0; i < 16; i++)
            Assert.StartsWith("{do: String send, room: Int 7, data: ", Hear());
        Assert.Equal("{do: String leave, room: Int 7}", Hear());
    }

    [Theory, MemberData(nameof(Platforms))]
    public void Each_handler_of_a_request_hears_of_its_end_once_and_is_let_go(string platform)
    {
        Start(platform);
        LogIn();
        var held = platform == "Android" ? DelegateCallbackMemory.Count : 0;
        Ask();
        server.Tell("done", ("nr", SFSDataType.Int, 1), ("wins", SFSDataType.String, "many"));
        server.Tell("done", ("nr", SFSDataType.Int, 2));
        WaitFor("quillo.error");
        Assert.Equal(["cancelled", "cancelled, heard later", "quillo.error"], heard);
        if (platform == "Android")
            JavaBridgeTests.WaitForRelease(held);

        // The handlers hold the requests, as a screen does that asks.
        void Ask()
        {
            var senseless = provider.Quillo.StatisticsManager!.GetMyStatistics();
            senseless.OnFinishDelegate = (_, args) => heard.Add(senseless.Done ? args.Error!.Id : "");
            var cancelled = provider.Quillo.StatisticsManager.GetMyStatistics();
            cancelled.OnFinishDelegate = (_, _) => heard.Add($"finished {cancelled.Result}");
            cancelled.OnCancelDelegate = (_, _) => heard.Add("replaced");
            cancelled.OnCancelDelegate = null;
            cancelled.OnCancelDelegate = (_, _) => heard.Add("cancelled");
            cancelled.Cancel();
            cancelled.Cancel();
            cancelled.OnCancelDelegate = (_, _) => heard.Add("cancelled, heard later");
        }
    }

    private static SFSObject Tree(int number)
    {
        var tree = new SFSObject();
        tree.Put("nr", new(SFSDataType.Int, number));
        return tree;
    }

    private void Start(string platform)
    {
        try
        {
            QuilloPlatform.Current = platform == "Android" ? new Android() : new Apple();
        }
        catch (PlatformNotSupportedException missing)
        {
            Assert.Skip(missing.Message);
        }
        QuilloProvider.Initialize("127.0.0.1", server.Port, "Test", 1, "notification");
        provider = QuilloProvider.Instance!;
    }

    private void LogIn()
    {
        Test.WaitUntil(() => server.IsAsked);
        server.Accept();
        Assert.StartsWith("{do: String login, zone: String Test, country: String ", Hear());
        server.TellUser(1, "Ann");
        server.Tell("login", ("user", SFSDataType.Int, 1));
        Test.WaitUntil(() => provider.Quillo.Authenticated);
    }

    /// <summary>What the server is asked next. Frames go on meanwhile: a session may need them to speak.</summary>
    private string Hear()
    {
        var question = Task.Run(server.Hear);
        Test.WaitUntil(() => question.IsCompleted);
        return question.Result;
    }

    private void TellLost(object? sender, EventArgs args) => heard.Add("lost");

    private void TellNothing(object? sender, EventArgs args) => heard.Add("unsubscribed");

    private void WaitFor(string notice) => Test.WaitUntil(() => heard.Contains(notice));

    /// <summary>Told by the library's threads.</summary>
    private sealed class ServiceScreen : IServiceScreen
    {
        public volatile ServiceScreenContent? Content;

        public void Open(ServiceScreenContent content) => Content = content;

        public void Close() => Content = null;
    }

    /// <summary>Logs where the test sees it: classes keep the logger that they were first given.</summary>
    private sealed class Android : AndroidPlatform
    {
        public override ILoggerImpl CreateLogger(string tag) => new LoggerImplVelmar(tag);
    }

    private sealed class Apple : iOSPlatform
    {
        public override ILoggerImpl CreateLogger(string tag) => new LoggerImplVelmar(tag);
    }
}

using QuilloSDK.Internal;
using QuilloSDK.Internal.PlatformBridge;

namespace QuilloSDK.Tests;

public class ProviderTests : WorldTest
{
    [Fact]
    public void Starts_offline_once_and_survives_scene_loads()
    {
        Settings.Load("QuilloSDK/Settings");
        QuilloProvider.Initialize();
        var provider = QuilloProvider.Instance!;
        QuilloProvider.Initialize();

        Assert.Same(provider, QuilloProvider.Instance);
        Assert.Contains(Test.Entries, entry => entry.Text.EndsWith("QuilloSDK Velmar Plugin is already initialized"));
        Test.Load(_ => { });
        World.Scenes.LoadAlone("Test");
        Test.Step(3);
        Assert.Same(provider.PluginObject, World.Find("QuilloSDKVelmarPlugin"));
    }

    [Fact]
    public void The_offline_session_answers_everything()
    {
        QuilloProvider.Initialize();
        var quillo = QuilloProvider.Instance!.Quillo;

        Assert.NotSame(quillo, QuilloProvider.Instance.Quillo);
        Assert.False(quillo.Connected || quillo.Authenticated);
        Assert.Null(quillo.MySelf);
        Assert.Null(quillo.GameManager);
        Assert.Equal(BuddyManagerState.NotConnected, quillo.BuddyManager!.State);
        Assert.Throws<NotSupportedException>(() => quillo.StatisticsManager!.GetMyStatistics());
        Assert.Equal("Unknown", Quillo.Version);
        Assert.Equal(2, new GameSettings(2).NumOfPlayers);

        var variable = UserVariable.CreateBoolVariable("supportsTieProposals", true);
        Assert.Equal(("supportsTieProposals", true, null), (variable.Name, variable.BoolValue, variable.IntValue));
    }

    [Fact]
    public void Native_callbacks_run_one_a_frame_in_order_and_a_failing_one_is_not_repeated()
    {
        QuilloProvider.Initialize();
        Test.Step();
        var handler = QuilloProvider.Instance!.Impl.EventLoopHandler!;
        List<int> ran = [];
        var poster = new Thread(() =>
        {
            handler.PostAction(() => ran.Add(1));
            handler.PostAction(() => throw new FormatException("bad callback"));
            handler.PostAction(() => ran.Add(3));
        });
        poster.Start();
        poster.Join();
        Test.Expect("bad callback");

        Assert.Empty(ran);
        Test.Step();
        Assert.Equal([1], ran);
        Test.Step();
        Assert.Equal([1], ran);
        Test.Step(2);
        Assert.Equal([1, 3], ran);
    }

    [Fact]
    public void Tells_that_the_native_side_started_a_game()
    {
        QuilloProvider.Initialize();
        var provider = QuilloProvider.Instance!;
        World.MainThread.Post("QuilloSDKVelmarPlugin", "GameStarted", "nobody listens, nobody reads this");
        Test.Step();

        List<int> started = [];
        EventHandler<GameStartedEventArgs> handler = (sender, args) =>
        {
            Assert.IsType<VelmarEventListener>(sender);
            started.Add(args.GameRoomId);
        };
        provider.GameStartedEvent += handler;
        World.MainThread.Post("QuilloSDKVelmarPlugin", "GameStarted", "42");
        Test.Step();
        Assert.Equal([42], started);

        provider.PluginObject.Destroy();
        Test.Step();
        provider.GameStartedEvent -= handler;
    }

    [Fact]
    public void The_running_project_chooses_the_platform()
    {
        try
        {
            QuilloPlatform.Current = null;
            Assert.IsType<OfflinePlatform>(QuilloPlatform.Current);

            AppContext.SetData(QuilloPlatform.Setting, "Offlin");
            QuilloPlatform.Current = null;
            Assert.Throws<NotSupportedException>(() => QuilloPlatform.Current);
        }
        finally
        {
            AppContext.SetData(QuilloPlatform.Setting, null);
        }
    }

    [Fact]
    public void Draining_a_queue_leaves_what_is_added_meanwhile()
    {
        var queue = ConcurrentQueue<int>.InitFromArray([1, 2]);
        List<int> drained = [];
        queue.Drain(value =>
        {
            drained.Add(value);
            queue.Enqueue(value + 10);
        });
        Assert.Equal([1, 2], drained);
        Assert.Equal([11, 12], queue.CopyToArray());
        queue.Clear();
        Assert.Equal(0, queue.Poll());
        Assert.Throws<InvalidOperationException>(() => queue.Dequeue());
    }
}

public class ProviderWithoutAssetsTests() : WorldTest(new WorldOptions { AssetsFolder = Directory.CreateTempSubdirectory("empty").FullName })
{
    [Fact]
    public void Settings_may_be_missing_but_not_the_version()
    {
        Assert.Equal("", Settings.CreateOrLoad("Resources", "QuilloSDK/Settings").ServerAddress);
        Assert.Equal("Asset 'x' not found.", Assert.Throws<ArgumentException>(() => Settings.Load("x")).Message);

        Assert.Equal("QuilloSDK/Version resource is missing.", Assert.Throws<InvalidOperationException>(QuilloProvider.Initialize).Message);
        Assert.NotNull(QuilloProviderImpl.Instance);
        Assert.Null(QuilloProvider.Instance);
    }
}

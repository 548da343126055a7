using QuilloSDK.Internal;
using QuilloSDK.Internal.Logger;
using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Sfs;
using QuilloSDK.Tests.Native;

namespace QuilloSDK.Tests.Android;

public class JavaSessionTests : WorldTest
{
    private readonly ServerSide server = new();

    public JavaSessionTests()
    {
        if (!JavaHome.IsComplete)
            return;
        QuilloPlatform.Current = new Platform();
        QuilloProvider.Initialize("127.0.0.1", server.Port, "Test", 1, "notification");
        Test.WaitUntil(() => server.IsAsked);
        server.Accept();
    }

    private static Quillo Session => QuilloProvider.Instance!.Quillo;

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
        QuilloPlatform.Current = null;
    }

    [JavaFact]
    public void A_notice_that_makes_no_sense_ends_the_connection()
    {
        var isLost = false;
        Session.ConnectionLostEvent += (_, _) => isLost = true;
        server.Tell("presence"); // without a state
        Test.WaitUntil(() => isLost);
    }

    [JavaFact]
    public void A_message_without_content_is_dropped_and_one_without_a_recipient_goes_to_all()
    {
        server.TellUser(1, "Ann");
        server.Tell("login", ("user", SFSDataType.Int, 1));
        server.Tell("room", ("id", SFSDataType.Int, 7), ("users", SFSDataType.IntArray, new[] { 1 }), ("starts", SFSDataType.Int, 1));
        Test.WaitUntil(() => Session.GameManager!.GameRoom is not null);
        var room = Session.GameManager!.GameRoom!;
        var heard = new List<string>();
        room.MessageEvent += (_, args) => heard.Add(args.Message!.SfsObject.GetDump(false));
        Test.Expect("Failed to notify delegate.");
        server.Tell("message", ("user", SFSDataType.Int, 1));
        server.Tell("message", ("user", SFSDataType.Int, 1), ("data", SFSDataType.Object, new SFSObject()));
        Test.WaitUntil(() => heard.Count > 0);
        Assert.Equal(["{}"], heard);

        room.SendMessage(new Data(), (User)null!);
        Assert.Equal(["{do: String login, zone: String Test}", "{do: String send, data: Object {}}"], [server.Hear(), server.Hear()]);
    }

    [JavaFact]
    public void Each_listener_of_a_request_hears_of_its_end_once_and_is_let_go()
    {
        var heard = new List<string>();
        var before = DelegateCallbackMemory.Count;
        Ask();
        server.Tell("done", ("nr", SFSDataType.Int, 1), ("wins", SFSDataType.String, "many"));
        server.Tell("done", ("nr", SFSDataType.Int, 2));
        Test.WaitUntil(() => heard.Count == 3);
        Assert.Equal(["cancelled", "cancelled, heard later", "quillo.error"], heard);
        JavaBridgeTests.WaitForRelease(before);

        // The handlers hold the requests, as a screen does that asks.
        void Ask()
        {
            var senseless = Session.StatisticsManager!.GetMyStatistics();
            senseless.OnFinishDelegate = (_, args) => heard.Add(senseless.Done ? args.Error!.Id : "");
            var cancelled = Session.StatisticsManager.GetMyStatistics();
            cancelled.OnFinishDelegate = (_, _) => heard.Add($"finished {cancelled.Result}");
            cancelled.OnCancelDelegate = (_, _) => heard.Add("replaced");
            cancelled.OnCancelDelegate = null;
            cancelled.OnCancelDelegate = (_, _) => heard.Add("cancelled");
            cancelled.Cancel();
            cancelled.Cancel();
            cancelled.OnCancelDelegate = (_, _) => heard.Add("cancelled, heard later");
        }
    }

    /// <summary>Logs where the test sees it.</summary>
    private sealed class Platform : AndroidPlatform
    {
        public override ILoggerImpl CreateLogger(string tag) => new LoggerImplVelmar(tag);
    }
}

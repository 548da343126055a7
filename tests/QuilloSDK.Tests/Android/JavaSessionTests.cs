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

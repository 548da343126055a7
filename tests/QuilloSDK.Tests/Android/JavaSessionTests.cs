using QuilloSDK.Internal;
using QuilloSDK.Internal.Logger;
using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Tests.Native;

namespace QuilloSDK.Tests.Android;

public class JavaSessionTests : WorldTest
{
    public override void Dispose()
    {
        base.Dispose();
        QuilloPlatform.Current = null;
    }

    [JavaFact]
    public void A_notice_that_makes_no_sense_ends_the_connection()
    {
        using var server = new ServerSide();
        QuilloPlatform.Current = new Platform();
        QuilloProvider.Initialize("127.0.0.1", server.Port, "Test", 1, "notification");
        var isLost = false;
        QuilloProvider.Instance!.Quillo.ConnectionLostEvent += (_, _) => isLost = true;
        Test.WaitUntil(() => server.IsAsked);
        server.Accept();
        server.Tell("presence"); // without a state
        Test.WaitUntil(() => isLost);
    }

    /// <summary>Logs where the test sees it.</summary>
    private sealed class Platform : AndroidPlatform
    {
        public override ILoggerImpl CreateLogger(string tag) => new LoggerImplVelmar(tag);
    }
}

using QuilloSDK.Internal;

namespace QuilloGame.Testing;

/// <summary>
/// The SDK of a game that runs on one device of an <see cref="OnlineMatch"/>. Make it before the game starts its SDK;
/// disposing it gives the SDK its own choice back.
/// </summary>
public sealed class TestPlatform : QuilloPlatform, IDisposable
{
    private readonly TestDevice device;

    public TestPlatform(TestDevice device)
    {
        this.device = device;
        Current = this;
    }

    public override string Version => "Test";

    public override IQuilloProviderImpl Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName) =>
        new DeviceProvider(device);

    public override IResourcesProviderImpl CreateResourcesProvider() => new TestResources();

    public void Dispose() => Current = null;
}

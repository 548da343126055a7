using QuilloSDK.Internal.Logger;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>The SDK on a phone's Objective-C objects.</summary>
public class iOSPlatform : QuilloPlatform
{
    private static readonly Lazy<ClassHandle> queue = new(() => ClassHandle.ForClass("QlMainQueue"));

    /// <summary>Fails when the library isn't here, before anything uses it.</summary>
    public iOSPlatform()
    {
        NativeHome.Require();
        AutoreleasePool.Renew();
    }

    public override string Version => QuilloImpliOS.Version;

    public override IQuilloProviderImpl? Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName)
    {
        PlayerCalls.Register();
        return QuilloProviderImpliOS.Initialize(serverAddress, serverPort, zoneName, gameProtocolVersion);
    }

    public override void BeginFrame()
    {
        AutoreleasePool.Renew();
        NSObject.ReleaseAll();
        queue.Value.CallRetVoid("run");
    }

    public override ILoggerImpl CreateLogger(string tag) => new LoggerImpliOS(tag);
    public override IDataImpl CreateData(Data data) => new DataImpliOS(data);
    public override IDataArrayImpl CreateDataArray(DataArray dataArray) => new DataArrayImpliOS(dataArray);
    public override IGameSettingsImpl CreateGameSettings(int numOfPlayers) => new GameSettingsImpliOS(numOfPlayers);
    public override IUserVariableImpl CreateBoolVariable(string name, bool? value) => UserVariableImpliOS.CreateBoolVariable(name, value);
    public override IUserVariableImpl CreateIntVariable(string name, int? value) => UserVariableImpliOS.CreateIntVariable(name, value);
    public override IResourcesProviderImpl CreateResourcesProvider() => new ResourcesProviderImpliOS();
}

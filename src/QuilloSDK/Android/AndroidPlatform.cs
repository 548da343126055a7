using QuilloSDK.Internal.Logger;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>The SDK on a phone's Java: every call ends there, and every notice begins there.</summary>
public class AndroidPlatform : QuilloPlatform
{
    private bool hasBegun;

    /// <summary>Fails when there is no Java here, before anything starts it.</summary>
    public AndroidPlatform() => JavaHome.Require();

    public override string Version => QuilloImplAndroid.Version;

    public override IQuilloProviderImpl? Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName)
    {
        if (string.IsNullOrEmpty(notificationIconName))
            new Internal.Utils.Logger(typeof(QuilloProviderImpl)).Warning("Android notification icon name is missing. Invitation notifications won't work on Android.");
        PlayerCalls.Register();
        Sdk.QuilloVelmarProviderSync.Initialize(serverAddress, serverPort, zoneName, gameProtocolVersion, notificationIconName);
        hasBegun = false;
        return QuilloProviderImplAndroid.Create(Sdk.QuilloVelmarProviderSync.GetInstance());
    }

    public override void BeginFrame()
    {
        JavaMachine.BeginFrame();
        if (hasBegun)
            return;
        hasBegun = true;
        PlayerCalls.Run();
    }

    public override ILoggerImpl CreateLogger(string tag) => new LoggerImplAndroid(tag);
    public override IDataImpl CreateData(QuilloSDK.Data data) => new DataImplAndroid(data);
    public override IDataArrayImpl CreateDataArray(DataArray dataArray) => new DataArrayImplAndroid(dataArray);
    public override IGameSettingsImpl CreateGameSettings(int numOfPlayers) => new GameSettingsImplAndroid(numOfPlayers);
    public override IUserVariableImpl CreateBoolVariable(string name, bool? value) => UserVariableImplAndroid.CreateBoolVariable(name, value);
    public override IUserVariableImpl CreateIntVariable(string name, int? value) => UserVariableImplAndroid.CreateIntVariable(name, value);
    public override IResourcesProviderImpl CreateResourcesProvider() => new ResourcesProviderImplAndroid();
}

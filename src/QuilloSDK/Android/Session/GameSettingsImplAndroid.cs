using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class GameSettingsImplAndroid(int numOfPlayers) : IGameSettingsImpl
{
    public GlobalRef<Sdk.GameSettings> Obj { get; } = Sdk.GameSettings.Create(numOfPlayers).CreateGlobalRef();

    public int NumOfPlayers => Obj.Handle.GetNumOfPlayers();

    public override string? ToString() => Obj.ToString();
}

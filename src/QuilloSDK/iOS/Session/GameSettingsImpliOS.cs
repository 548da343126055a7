namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class GameSettingsImpliOS : NSObject, IGameSettingsImpl
{
    public GameSettingsImpliOS(int numOfPlayers) => InstanceHandle = InstanceHandle.CallRetHandle("initWithNumOfPlayers:", numOfPlayers)!;

    public override string ClassName => "QlGameSettings";

    public int NumOfPlayers => InstanceHandle.CallRetInt("numOfPlayers");
}

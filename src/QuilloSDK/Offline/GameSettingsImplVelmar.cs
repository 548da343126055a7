namespace QuilloSDK.Internal;

public sealed class GameSettingsImplVelmar(int numOfPlayers) : IGameSettingsImpl
{
    public int NumOfPlayers { get; set; } = numOfPlayers;
}

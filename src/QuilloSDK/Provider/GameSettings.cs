using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>What a match should be like that the native match-making screen is to set up.</summary>
public sealed class GameSettings(int numOfPlayers)
{
    public IGameSettingsImpl Impl { get; set; } = GameSettingsImplFactory.Create(numOfPlayers);

    public int NumOfPlayers => Impl.NumOfPlayers;

    public override string? ToString() => Impl.ToString();
}

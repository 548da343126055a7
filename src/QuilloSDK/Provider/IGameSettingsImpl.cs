namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="GameSettings"/>.</summary>
public interface IGameSettingsImpl
{
    int NumOfPlayers { get; }
}

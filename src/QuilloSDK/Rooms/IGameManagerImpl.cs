namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="GameManager"/>.</summary>
public interface IGameManagerImpl
{
    GameRoom? GameRoom { get; }

    void Cancel();
}

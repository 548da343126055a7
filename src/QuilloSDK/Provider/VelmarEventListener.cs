using System.Globalization;
using QuilloSDK.Internal.Utils;

namespace QuilloSDK;

/// <summary>Receives the native side's engine messages; they find it by its object's name and the operation's.</summary>
public sealed class VelmarEventListener : Component
{
    private static readonly Logger logger = new(typeof(VelmarEventListener));

    public event EventHandler<GameStartedEventArgs>? GameStartedEvent;

    public void GameStarted(string gameRoomIdString)
    {
        if (GameStartedEvent is not { } started)
            return;
        var gameRoomId = int.Parse(gameRoomIdString, CultureInfo.InvariantCulture);
        logger.Debug("Notify game started. gameRoomId: {0}", gameRoomId);
        started(this, new GameStartedEventArgs { GameRoomId = gameRoomId });
    }
}

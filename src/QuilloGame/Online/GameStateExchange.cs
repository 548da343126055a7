using QuilloSDK;

namespace QuilloGame;

/// <summary>
/// Exchanges states with one other device. A message is the difference to the last tree exchanged, whoever sent it,
/// so both sides hold equal trees after every message. Both start from an empty one.
/// </summary>
internal sealed class GameStateExchange(GameRoom gameRoom, User peer, IGameStateSerializer gameStateSerializer, Logger logger)
{
    private Data gameStateData = new();

    public void Send(IGameState gameState)
    {
        var newData = gameStateSerializer.GameStateToData(gameState);
        gameRoom.SendMessage(DataDiff.CreateDiff(gameStateData, newData), peer);
        gameStateData = newData;
    }

    /// <summary>The state that the peer sent; none for another user's message and for one that can't be read.</summary>
    public IGameState? Receive(GameRoomMessageEventArgs e)
    {
        if (!peer.Equals(e.User))
            return null;

        try
        {
            var message = e.Message ?? throw new InvalidDataException("The message has no content.");
            return gameStateSerializer.GameStateFromData(DataDiff.ApplyDiff(gameStateData, message));
        }
        catch (Exception failure)
        {
            // What was patched stays patched: the sender's tree has changed too.
            logger.Error("Failed to read a game state. user: {0}, failure: {1}", e.User, failure);
            return null;
        }
    }
}

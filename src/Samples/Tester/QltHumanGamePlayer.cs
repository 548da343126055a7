/*
 * Adds the increment of a person's move to the score of the state's current player, changing the
 * given state in place and leaving the turn alone.
 */
namespace QuilloTester;

public sealed class QltHumanGamePlayer(int id, List<QltGamePlayerInfo> gamePlayersInfos, QltIGameUI gameUI, bool updateUI, bool handleEventsAlways)
    : HumanGamePlayer<QltGameState, QltIGameUIMoveEventArgs>(id, gamePlayersInfos, gameUI, updateUI, handleEventsAlways, logger)
{
    private static readonly Logger logger = new(typeof(QltHumanGamePlayer));

    protected override void Move(QltGameState state, QltIGameUIMoveEventArgs move) => state.GetCurrentPlayerState().score += move.Increment;
}

namespace QuilloTester;

/// <summary>Takes one point after the other.</summary>
public sealed class QltAIGamePlayer(int id) : ComputerGamePlayer<QltGameState>(id, logger)
{
    public const int ScoreIncrement = 1;

    private static readonly Logger logger = new(typeof(QltAIGamePlayer));

    protected override void Move(QltGameState state) => state.GetCurrentPlayerState().score += ScoreIncrement;
}

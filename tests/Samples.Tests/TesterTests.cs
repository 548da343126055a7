using QuilloTester;

namespace Samples.Tests;

public sealed class TesterTests : SampleTest<Tester>
{
    [Fact]
    public void Four_players_take_turns_until_one_has_ten_points()
    {
        Start();
        Play("1 player");
        for (var i = 0; i < 3; i++)
            Test.Click("Move");
        Assert.Equal(["3", "3", "3", "3"], Scores);
        Test.Click("Ten");
        Assert.Equal("Me wins!", Message);
        Assert.Equal(["13", "3", "3", "3"], Scores);
        GoBackToMenu();

        Play("4 players");
        Test.Click("Move");
        Test.Click("Ten");
        Assert.Equal(("Player 1 wins!", 4), (Message, Scores.Length));
        GoBackToMenu();

        Play("4 players");
        Test.Click("Move");
        Test.Click("Quit");
        Assert.Equal("Player 1 left the game.", Message);
    }

    [Fact]
    public void Who_left_before_this_device_had_loaded_is_told_as_well()
    {
        Start();
        Play("1 player");
        IGameUI<QltGameState, QltIGameUIMoveEventArgs> screen = World.FindAll<QltGameSceneController>().Single();
        var state = new QltGameState([5, 6]);
        state.PlayerQuit(7);
        screen.Finish([], state);
        Test.Step();
        Assert.Equal("Player 7 left the game.", Message);
    }

    [Fact]
    public void A_state_from_another_device_must_fit_its_players()
    {
        var serializer = new QltGameStateSerializer();
        var state = new QltGameState([5, 6, 7, 8]) { currentPlayerIdx = 3, quitterId = 6 };
        Assert.Equal(state.ToString(), serializer.GameStateFromData(serializer.GameStateToData(state)).ToString());

        foreach (var (count, current) in new[] { (int.MaxValue, 0), (5, 4), (4, 4), (4, -1), (0, 0), (-1, 0) })
        {
            var data = serializer.GameStateToData(state);
            data.PutInt(QltGameStateSerializer.KeyPlayerCount, count);
            data.PutInt(QltGameStateSerializer.KeyCurrentPlayerIdx, current);
            Assert.Throws<InvalidDataException>(() => serializer.GameStateFromData(data));
        }
    }

    private string[] Scores => [.. World.FindAll<QltPlayerRow>().Select(row => row.score.Text)];
}

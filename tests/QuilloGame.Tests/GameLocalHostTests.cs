using QuilloGame.Tests.ThreeInARow;

namespace QuilloGame.Tests;

public class GameLocalHostTests : WorldTest
{
    [Fact]
    public void Plays_a_match_in_lock_step()
    {
        var (anna, ben) = (new RowPlayer(0, 0, 0, 1, 2), new RowPlayer(1, 0, 3, 4));

        Start(anna, ben);

        // Two reports make one step: after five moves and the start, each has seen six states, always the same ones.
        Assert.Equal([0, 1, 2, 3, 4, 5], anna.Shown.Select(state => state.Moves));
        Assert.Equal(anna.Shown.Select(state => state.ToString()), ben.Shown.Select(state => state.ToString()));
        Assert.True(anna.Shown[^1].IsPlayerWinner(0));
        Assert.Contains(Test.Entries, entry => entry.Text == "QuilloGameVelmar: QuilloGame.GameLocalHost: Game finished.");

        // The host has let go of its players: one more report is no error.
        anna.Report();
    }

    [Fact]
    public void Handles_no_report_before_everyone_has_the_state()
    {
        var (anna, ben) = (new RowPlayer(0, 0, 0, 1, 2), new RowPlayer(1, 0, 3, 4));
        var shownAtReport = new List<(int, int)>();
        anna.GamePlayerStateChangeEvent += (_, _) => shownAtReport.Add((anna.Shown.Count, ben.Shown.Count));
        ben.GamePlayerStateChangeEvent += (_, _) => shownAtReport.Add((anna.Shown.Count, ben.Shown.Count));

        Start(anna, ben);

        Assert.Equal([(1, 0), (1, 1), (2, 1), (2, 2)], shownAtReport[..4]);
    }

    [Fact]
    public void Ignores_a_second_report_and_a_stranger()
    {
        Test.Expect("Game player already reported state. Ignoring. gamePlayer: player 0");
        Test.Expect("Unknown game player has quit. gamePlayer: player 0");
        var (anna, ben) = (new RowPlayer(0, 1, 0), new RowPlayer(1, 1));
        Start(anna, ben);

        anna.Step();
        anna.Report();
        Assert.Single(anna.Shown);

        ben.Step();
        Assert.Equal(2, anna.Shown.Count);

        anna.Quit();
        anna.Report();
    }

    [Fact]
    public void Hands_the_final_state_to_who_stays_when_a_player_leaves()
    {
        var (anna, ben) = (new RowPlayer(0, 1), new RowPlayer(1, 1));
        Start(anna, ben);

        anna.Quit();

        Assert.Single(anna.Shown);
        Assert.True(ben.Shown[^1].Finished && ben.Shown[^1].IsPlayerWinner(1));
        ben.Step();
        Assert.EndsWith("Game finished.", Test.Entries[^1].Text);
    }

    [Fact]
    public void Refuses_an_ordinary_report_after_the_end()
    {
        var (anna, ben) = (new RowPlayer(0, 1), new RowPlayer(1, 1));
        Start(anna, ben);
        var before = (RowState)ben.Shown[0].Copy();
        anna.Quit();

        var failure = Assert.Throws<InvalidOperationException>(() => ben.Report(before));
        Assert.Equal("Player send state after game finished. gamePlayer:player 1", failure.Message);
    }

    [Fact]
    public void Expects_answers_that_cross_another_players_leaving()
    {
        var (anna, ben) = (new RowPlayer(0, 1), new RowPlayer(1, 0));
        ben.GamePlayerStateChangeEvent += (_, _) =>
        {
            if (ben.Shown.Count == 1)
                anna.Quit();
        };

        Start(anna, ben);

        Assert.True(ben.Shown[^1].IsPlayerWinner(1));
        Assert.EndsWith("Game finished.", Test.Entries[^1].Text);
    }

    [Fact]
    public void Goes_on_after_a_player_failed_in_a_hand_out()
    {
        var (anna, ben) = (new RowPlayer(0, 0, 0, 1, 2), new RowPlayer(1, 1, 3, 4));
        anna.FailsOnce = true;
        Assert.Throws<InvalidOperationException>(() => Start(ben, anna));

        anna.Report();
        ben.Step();

        Assert.Equal(2, ben.Shown.Count);
    }

    private static void Start(params RowPlayer[] players) =>
        new GameLocalHost(new RowGame([.. players.Select(player => player.Id)]), [.. players]).StartGame();
}

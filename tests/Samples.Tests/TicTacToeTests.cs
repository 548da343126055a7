using QuilloAlpha.TicTacToe;

namespace Samples.Tests;

public sealed class TicTacToeTests : SampleTest<TicTacToe>
{
    [Theory]
    [InlineData("XXX OO. ...", "Win Cross")]
    [InlineData("XOX XOO .O.", "Win Nought")]
    [InlineData("..X OX. XO.", "Win Cross")]
    // The last cell completes a line: no tie.
    [InlineData("XOX OXO OXX", "Win Cross")]
    [InlineData("XOX XOO OXX", "Tie ")]
    [InlineData("XOX XO. OXX", " ")]
    public void A_line_wins_and_a_full_board_ends_the_match(string board, string result)
    {
        var game = new TTTGame([new TTTAIGamePlayer(7), new TTTAIGamePlayer(9)]);
        var states = new[] { game.GameState.Copy(), game.GameState.Copy() };
        var mover = Array.FindIndex(((TTTGameState)game.GameState).playersStates, player => player.mark == TTTGameMark.Cross);
        var cells = board.Replace(" ", "");
        for (var i = 0; i < 9; i++)
            ((TTTGameState)states[mover]).board[i / 3, i % 3] = cells[i] switch { 'X' => TTTGameMark.Cross, 'O' => TTTGameMark.Nought, _ => null };

        var state = (TTTGameState)game.ProcessPlayersGameStates([.. states]);
        Assert.Equal(result, $"{state.result} {state.GetPlayerState(state.winnerId)?.mark}");
        Assert.Equal(result != " ", game.Finished);
        // What travels to another device is the same state.
        var serializer = new TTTGameStateSerializer();
        Assert.Equal(state.ToString(), serializer.GameStateFromData(serializer.GameStateToData(state)).ToString());
    }

    [Fact]
    public void The_computer_is_played_to_the_end_again_and_again()
    {
        Start();
        for (var match = 0; match < 5; match++)
        {
            Play("1 player");
            Test.StepUntil(() =>
            {
                if (World.FindAll<Button>().Find(it => it is { Object.Name: "Field", Interactable: true }) is { } field)
                    Test.Click(field.Object);
                return IsOver;
            });
            Assert.Matches("^(Tie|(Me|AI) \\([XO]\\) wins!)$", Message);
            // Not before the last piece is there.
            Assert.Equal(
                World.FindAll<Button>().Count(it => it.Object.Name == "Field" && it.TextLabel().Text.Length > 0),
                World.FindAll<MarkPiece>().Count(piece => piece.Lands && piece.Get<Image>()!.Color.A == 1));
            GoBackToMenu();
        }
    }

    [Fact]
    public void Two_people_take_turns_and_either_can_leave()
    {
        Start();
        Play("2 players");
        var fields = World.FindAll<Button>().FindAll(it => it.Object.Name == "Field");
        Test.Click(fields[4].Object);
        Test.Click(fields[4].Object);
        Test.Click(fields[8].Object);
        Assert.Equal("....X...O", string.Concat(fields.Select(field => field.TextLabel().Text is { Length: 1 } mark ? mark : ".")));
        Assert.Equal("", Message);
        Test.Click("Quit");
        Test.StepUntil(() => IsOver);
        // The one with the crosses was to move.
        Assert.Matches("^Player[12] \\(O\\) wins!\nPlayer[12] \\(X\\) left the game\\.$", Message);
        GoBackToMenu();
    }

    [Fact]
    public void Without_a_service_the_menu_offers_nothing_that_needs_one()
    {
        Start();
        Assert.Equal(["1 player", "2 players", "About"], World.FindAll<Button>().Select(it => it.Object.Name));
        Test.Click("About");
        Assert.Equal("QuilloSDK\nUnknown", Text("SdkVersion"));
        World.Keys.Press(Key.Escape);
        StepUntilShown("TTTMenuScene");
        StatisticsSceneController<TicTacToe>.Load();
        Test.Step();
        Assert.Equal("Error occured", Message);
    }
}

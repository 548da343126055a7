using QuilloGame.Testing;

namespace Duvanto.Tests.Menus;

public sealed class SummaryTests : MenuTest
{
    private readonly List<ZelGamePlayerInfo> players =
        [new() { ID = 0, name = "Ada", mySelf = true }, new() { ID = 1, name = "Bo", country = "Easy" }];

    private readonly ZelGameState match = new([0, 1]) { result = ZelResult.WIN, playState = ZelGameState.PlayState.STATE_OVER };

    [Theory]
    // White has 2 discs and black 1: the empty cells go to the winner.
    [InlineData(GameMode.SINGLE_PLAYER, ZelGameOverReason.GAME_FINISHED, 0, "You Won", "Easy", "63 Count", "1 Count")]
    [InlineData(GameMode.SINGLE_PLAYER, ZelGameOverReason.TIME_IS_UP, 0, "You Won", "Easy", "63 Count", "TimeIsUp")]
    [InlineData(GameMode.HOT_SEAT, ZelGameOverReason.TIME_IS_UP, 1, "Bo Won", "", "TimeIsUp", "62 Count")]
    [InlineData(GameMode.MULTI_PLAYER, ZelGameOverReason.OPPONENT_LEFT_GAME, 0, "You Won", "Easy", "63 Count", "ConnectionLost")]
    public void It_tells_who_won_and_how(
        GameMode mode, ZelGameOverReason reason, int winner, string result, string country, string white, string black)
    {
        var summary = Show(mode, reason, winner);
        Assert.Equal((result, "Ada", country), (summary.winnerText.Text, summary.firstPlayerName.Text, summary.secondCountryName.Text));
        Assert.Equal([white, black], [Seen(summary.resultsPawnPanel.whiteResultPawn!), Seen(summary.resultsPawnPanel.blackResultPawn!)]);
    }

    [Fact]
    public void The_statistics_follow_when_the_match_is_counted_and_the_back_key_leads_to_the_menu()
    {
        World.Prefs.SetInt("gameStatsSingleAllGames", 5);
        World.Prefs.SetInt("gameStatsSingleAllWon", 2);
        var summary = Show(GameMode.SINGLE_PLAYER, ZelGameOverReason.GAME_FINISHED, 0);
        World.Prefs.SetInt("gameStatsHotSeatAllGames", 3);
        World.Prefs.SetInt("gameStatsHotSeatAllWon", 1);
        Assert.Equal("40.00%", summary.offlineGamesWonPercentageValueText.Text);
        Test.Step(190);
        Label[] values =
            [summary.offlineGamesPlayedValueText, summary.offlineGamesWonValueText, summary.offlineGamesWonPercentageValueText];
        Assert.Equal(["8", "3", "37.50%"], values.Select(label => label.Text));
        // Without online matches there is no room for them.
        Assert.Null(summary.onlineGamesPlayedValueText);

        PressBackKey();
        Test.StepUntil(() => ActiveScene == "StartMenuScene");
    }

    [Fact]
    public void A_percentage_has_the_decimal_mark_of_the_players_language()
    {
        World.Device.Language = SystemLanguage.Polish;
        Assert.Equal("0,00%", Show(GameMode.SINGLE_PLAYER, ZelGameOverReason.GAME_FINISHED, 0).offlineGamesWonPercentageValueText.Text);
    }

    [Fact]
    public void Its_new_match_is_of_the_mode_played_last()
    {
        Show(GameMode.HOT_SEAT, ZelGameOverReason.GAME_FINISHED, 0);
        PrefsManager.Instance.GameMode = GameMode.HOT_SEAT;
        Click("New");
        Test.StepUntil(() => ActiveScene == ZelGameSceneController.SceneName);
        Assert.Equal(GameMode.HOT_SEAT, ZelGameSceneSettings.Find()!.GameMode);
    }

    [Fact]
    public void With_the_online_service_it_leads_to_the_leaderboard_and_the_match_history()
    {
        using var platform = new TestPlatform(new OnlineMatch().Host);
        Show(GameMode.MULTI_PLAYER, ZelGameOverReason.GAME_FINISHED, 0);
        Assert.True(IsShown("Leaderboard") && IsShown("History"));
    }

    private static string Seen(SummaryResultPawn disc)
    {
        var seen = disc.Object.GetAllBelow<Widget>().Last();
        return seen is Label count ? $"{count.Text} {count.Object.Name}" : seen.Object.Name;
    }

    private ZelSummarySceneController Show(GameMode mode, ZelGameOverReason reason, int winner)
    {
        (match.rulesSet.gameMode, match.winnerId) = (mode, winner);
        (match.playersStates[0].pawnColor, match.playersStates[1].pawnColor) = (PawnColor.WHITE_PAWN, PawnColor.BLACK_PAWN);
        match.winnerColor = match.playersStates[winner].pawnColor;
        var cells = match.currentBoardField.boardPos;
        Array.Clear(cells);
        (cells[0, 0], cells[0, 1], cells[0, 2]) = (ZelField.BoardValue.WHITE, ZelField.BoardValue.WHITE, ZelField.BoardValue.BLACK);
        StartProgram();
        World.MainThread.Post(() => Loader.LoadScenes([new SceneConfig(ZelSummarySceneController.SceneName)]));
        Test.StepUntil(() => ActiveScene == ZelSummarySceneController.SceneName);
        var summary = ZelSummarySceneController.FindInstance()!;
        summary.ShowSummary(players, match, default, reason, null);
        return summary;
    }
}

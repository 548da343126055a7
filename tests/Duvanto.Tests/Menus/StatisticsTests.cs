using QuilloGame.Testing;

namespace Duvanto.Tests.Menus;

public sealed class StatisticsTests : MenuTest
{
    [Fact]
    public void Both_records_are_shown_in_whole_percent()
    {
        var server = new OnlineMatch();
        using var platform = new TestPlatform(server.Host);
        foreach (var (key, count) in new[] { ("SingleAllGames", 6), ("HotSeatAllGames", 2), ("SingleAllWon", 5), ("SingleAllLost", 1), ("HotSeatAllTie", 2) })
            World.Prefs.SetInt("gameStats" + key, count);
        StartProgram();
        Loader.SwitchToScene(SceneNames.Statistics);
        var it = World.FindFirst<ZelStatsController>()!;
        Assert.Equal(
            ["8", "5", "62%", "1", "12%", "2", "25%"],
            Texts(it.offlineTotalGamesText, it.offlineWinGamesText, it.offlineWinPercentText, it.offlineLoseGamesText, it.offlineLosePercentText,
                it.offlineDrawGamesText, it.offlineDrawPercentText));

        // Nobody has played online yet.
        Assert.Equal(0.5f, it.onlineTransparentImages[0].Color.A);
        Test.StepUntil(() =>
        {
            server.Step();
            return it.pendingResult is null;
        });
        Assert.Equal(["0", "0%"], Texts(it.onlineTotalGamesText, it.onlineWinPercentText));
        Assert.Equal(1, it.onlineTransparentImages[0].Color.A);

        it.OnGetMyStatistics(null, new());
        Assert.Equal(["", ""], Texts(it.onlineTotalGamesText, it.onlineWinPercentText));
    }

    private static string[] Texts(params Label?[] labels) => Array.ConvertAll(labels, label => label!.Text);
}

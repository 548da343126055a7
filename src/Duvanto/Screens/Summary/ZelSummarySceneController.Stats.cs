using System.Collections;
using System.Globalization;

namespace Duvanto;

/// <summary>The statistics of this device, and the player's own online.</summary>
public sealed partial class ZelSummarySceneController
{
    private const float SecondsBeforeStats = 3;

    public Label offlineGamesPlayedValueText = null!;
    public Label offlineGamesWonValueText = null!;
    public Label offlineGamesWonPercentageValueText = null!;
    public Label? onlineGamesTitleText;
    public Label? onlineGamesPlayedValueText;
    public Label? onlineGamesWonTitleText;
    public Label? onlineGamesWonValueText;
    public Label? onlineGamesWonPercentageValueText;

    public void ShowStats()
    {
        ShowOfflineStats();
        ShowOnlineStats();
    }

    /// <summary>Pales what stands for the online matches while there is nothing to show.</summary>
    public void SetOnlineTextsTransparency(bool isTransparent)
    {
        Label?[] labels =
        [
            onlineGamesTitleText, onlineGamesPlayedValueText, onlineGamesWonTitleText, onlineGamesWonValueText,
            onlineGamesWonPercentageValueText,
        ];
        foreach (var label in labels)
        {
            if (label.Exists())
                label.Color = label.Color.WithAlpha(isTransparent ? 0.5f : 1);
        }
    }

    private IEnumerator ShowStatsLater()
    {
        yield return Wait.Seconds(SecondsBeforeStats);
        ShowStats();
    }

    private void ShowOfflineStats()
    {
        var played = Count(StatsManager.ALL_GAMES_SINGLE_GAME_STATS_KEY) + Count(StatsManager.ALL_GAMES_HOT_SEAT_GAME_STATS_KEY);
        var won = Count(StatsManager.WON_SINGLE_GAME_STATS_KEY) + Count(StatsManager.WON_HOT_SEAT_GAME_STATS_KEY);
        Write(offlineGamesPlayedValueText, played);
        Write(offlineGamesWonValueText, won);
        offlineGamesWonPercentageValueText.Text = Percentage(won, played);

        static int Count(string key) => StatsManager.instance?.GetGameStats(key) ?? 0;
    }

    private void ShowOnlineStats()
    {
        if (QuilloProvider.Instance?.Quillo is { Authenticated: true, StatisticsManager: { } statistics }
            && statistics.GetMyStatistics() is { } answer)
            answer.OnFinishDelegate = OnOnlineStats;
        else
            SetOnlineTextsTransparency(true);
    }

    private void OnOnlineStats(object? sender, PendingResultOnFinishEventArgs<UserStatistics> args)
    {
        if (args is not { Error: null, Result: { } mine })
        {
            SetOnlineTextsTransparency(true);
            return;
        }
        SetOnlineTextsTransparency(false);
        var played = mine.Wins + mine.Losses + mine.Ties;
        Write(onlineGamesPlayedValueText, played);
        Write(onlineGamesWonValueText, mine.Wins);
        if (onlineGamesWonPercentageValueText.Exists())
            onlineGamesWonPercentageValueText.Text = Percentage(mine.Wins, played);
    }

    private static void Write(Label? label, int number)
    {
        if (label.Exists())
            label.Text = number.ToString(CultureInfo.InvariantCulture);
    }

    private static string Percentage(int won, int played) =>
        (played > 0 ? won * 100f / played : 0).ToString("0.00", LanguageManager.Instance?.Numbers) + "%";
}

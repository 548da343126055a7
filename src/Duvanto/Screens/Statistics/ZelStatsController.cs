using System.Globalization;
using static StatsManager;

namespace Duvanto;

/// <summary>The record of this device, and the player's own online.</summary>
public sealed class ZelStatsController : MenuBaseScript
{
    public const string sceneName = SceneNames.Statistics;

    private static readonly Logger logger = new(typeof(ZelStatsController));

    // Each label may be missing.
    public Label? offlineTotalGamesText;
    public Label? offlineWinGamesText;
    public Label? offlineWinPercentText;
    public Label? offlineLoseGamesText;
    public Label? offlineLosePercentText;
    public Label? offlineDrawGamesText;
    public Label? offlineDrawPercentText;
    public Label? onlineTotalGamesText;
    public Label? onlineWinGamesText;
    public Label? onlineWinPercentText;
    public Label? onlineLoseGamesText;
    public Label? onlineLosePercentText;
    public Label? onlineDrawGamesText;
    public Label? onlineDrawPercentText;

    /// <summary>Pale while there are no figures.</summary>
    public List<Image> onlineTransparentImages = [];

    // The signs of the three results, and what they look like in each stone set.
    public List<Image> winImages = [];
    public List<Image> loseImages = [];
    public List<Image> tieImages = [];
    public List<Sprite> winSprites = [];
    public List<Sprite> loseSprites = [];
    public List<Sprite> tieSprites = [];

    /// <summary>The figures that were asked for.</summary>
    public IPendingResult<UserStatistics>? pendingResult;

    protected override void OnEnabled() => UpdateScene();

    public void UpdateScene()
    {
        var games = Count(ALL_GAMES_HOT_SEAT_GAME_STATS_KEY, ALL_GAMES_SINGLE_GAME_STATS_KEY);
        Write(offlineTotalGamesText, games);
        Write(offlineWinGamesText, offlineWinPercentText, Count(WON_HOT_SEAT_GAME_STATS_KEY, WON_SINGLE_GAME_STATS_KEY), games);
        Write(offlineLoseGamesText, offlineLosePercentText, Count(LOST_HOT_SEAT_GAME_STATS_KEY, LOST_SINGLE_GAME_STATS_KEY), games);
        Write(offlineDrawGamesText, offlineDrawPercentText, Count(TIE_HOT_SEAT_GAME_STATS_KEY, TIE_SINGLE_GAME_STATS_KEY), games);

        SetOnlineVisibility(false);
        if (QuilloProvider.Instance?.Quillo is { Authenticated: true, StatisticsManager: { } statistics })
        {
            pendingResult = statistics.GetMyStatistics();
            pendingResult.OnFinishDelegate = OnGetMyStatistics;
        }
        ShowSigns(winImages, winSprites);
        ShowSigns(loseImages, loseSprites);
        ShowSigns(tieImages, tieSprites);
    }

    public void OnGetMyStatistics(object? sender, PendingResultOnFinishEventArgs<UserStatistics> args)
    {
        pendingResult = null;
        if (args is not { Error: null, Result: { } mine })
        {
            logger.Warning("Error occured");
            SetOnlineVisibility(false);
            return;
        }
        var games = mine.Wins + mine.Losses + mine.Ties;
        Write(onlineTotalGamesText, games);
        Write(onlineWinGamesText, onlineWinPercentText, mine.Wins, games);
        Write(onlineLoseGamesText, onlineLosePercentText, mine.Losses, games);
        Write(onlineDrawGamesText, onlineDrawPercentText, mine.Ties, games);
        SetOnlineVisibility(true);
    }

    public void SetOnlineVisibility(bool newState)
    {
        foreach (var image in onlineTransparentImages)
            image.Color = Color.White.WithAlpha(newState ? 1 : 0.5f);
        if (newState)
            return;
        Label?[] labels =
        [
            onlineTotalGamesText, onlineWinGamesText, onlineWinPercentText, onlineLoseGamesText, onlineLosePercentText,
            onlineDrawGamesText, onlineDrawPercentText,
        ];
        foreach (var label in labels)
            Write(label, "");
    }

    /// <summary>Shows it as large as it was drawn.</summary>
    public void ApplyImage(Image targetImage, Sprite newSprite)
    {
        targetImage.Sprite = newSprite;
        targetImage.Rect.Size = targetImage.PreferredSize;
    }

    public void ToMainMenu() => ZelMenusManager.Instance.ToMainMenu();

    /// <summary>With a picture of this screen.</summary>
    public void ToInviteMenu()
    {
        PrefsManager.Instance.sharePressPlace = PrefsValues.SharePlace.STATISTICS;
        StartRoutine(ZelMenusManager.Instance.TakeScreenshotAndGoToInviteScene());
    }

    private static int Count(string hotSeatKey, string singleKey) =>
        instance is { } stats ? stats.GetGameStats(hotSeatKey) + stats.GetGameStats(singleKey) : 0;

    private static void Write(Label? count, Label? percentage, int some, int all)
    {
        Write(count, some);
        // Halves go to the even number.
        var share = some > 0 && all > 0 ? MathF.Round(some * 100f / all) : 0;
        Write(percentage, string.Create(CultureInfo.InvariantCulture, $"{share}%"));
    }

    private static void Write(Label? label, int number) => Write(label, number.ToString(CultureInfo.InvariantCulture));

    private static void Write(Label? label, string text)
    {
        if (label.Exists())
            label.Text = text;
    }

    private void ShowSigns(List<Image> images, List<Sprite> looks)
    {
        if (looks.ElementAtOrDefault((int)PrefsManager.Instance.StoneSet) is { } look)
            images.ForEach(image => ApplyImage(image, look));
    }
}

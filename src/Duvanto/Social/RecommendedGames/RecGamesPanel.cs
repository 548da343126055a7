using Versions = Duvanto.RecommendedGames.versionTypeRecGames;

namespace Duvanto;

/// <summary>Shows three of the maker's other games, or in their place the stars that the player can give this one.</summary>
public sealed partial class RecGamesPanel : Component
{
    public const string DEFAULT_REC_GAMES_FOLDER_PATH = "DefaultRecApps/";
    public const string DEFAULT_REC_GAMES_ICONS_FOLDER_PATH = DEFAULT_REC_GAMES_FOLDER_PATH + "Icons/";
    public const string DEFAULT_REC_GAMES_CONFIG_FILE_PATH = DEFAULT_REC_GAMES_FOLDER_PATH + "default_rec_apps_config";

    private const int GamesContent = 0;
    private const int StarsContent = 1;
    private const int ThanksContent = 2;

    private static readonly PerRun<bool> hasLaunched = new();

    private bool isWaiting;

    public Image? backgroundImg;
    public Label? titleText;

    // From left to right.
    public RecAppPanel? appPanel1;
    public RecAppPanel? appPanel2;
    public RecAppPanel? appPanel3;

    /// <summary>One of them is seen: the games, the stars, the thanks. A panel with the games alone offers no stars.</summary>
    public List<SceneObject> mainPanels = [];

    /// <summary>No panel has started yet in this run. The first one brings the list up to date.</summary>
    public static bool firstSessionLaunch { get => !hasLaunched.Value; set => hasLaunched.Value = !value; }

    protected override void OnEnabled()
    {
        // The download ended with the screen.
        if (isWaiting)
            ShowRecGames();
    }

    protected override void OnStart()
    {
        for (var i = 0; i < rateButtons.Count; i++)
        {
            var stars = i + 1;
            rateButtons[i].Clicked.Add(() => OnRateStarClick(stars));
        }
        acceptRateButton.OrNone()?.Clicked.Add(OnRateAcceptClick);
        if (firstSessionLaunch)
        {
            RecInfoHolderScript.Instance.launchNr++;
            CheckUpdateAndShowRecGames();
            firstSessionLaunch = false;
        }
        else
        {
            ShowRecGames();
        }
    }

    /// <summary>Nothing is seen until the server has answered or failed to.</summary>
    public void CheckUpdateAndShowRecGames()
    {
        var downloader = Object.Add<RecGamesDownloader>();
        SetInnerContentEnabled(false);
        downloader.InitConfig();
        downloader.EventFailedToDownload += OnFailed;
        downloader.EventAssetsDownloaded += OnDownloadedRecGameAssets;
        downloader.EventLoadedLocally += OnLoadedFromFiles;
        isWaiting = true;
        StartRoutine(downloader.UpdateConfigData());
    }

    public void ShowRecGames()
    {
        isWaiting = false;
        Log.Write("ShowRecGames");
        OnLoaded(GetRecGamesAssets());
    }

    /// <summary>The downloaded list if it has a game to show, or else the one that came with the game.</summary>
    public static RecommendedGames? GetRecGamesAssets()
    {
        var parser = new RecGamesParser();
        return parser.GetRecommendedGames(Versions.REMOTE_REC_GAMES) is { } remote && remote.validateRecGames() ? remote
            : parser.GetRecommendedGames(Versions.DEFAULT_REC_GAMES) is { } builtIn && builtIn.validateRecGames() ? builtIn
            : null;
    }

    public void OnLoaded(RecommendedGames? recommendations)
    {
        Log.Write("OnLoaded");
        if (recommendations is not { } games)
        {
            Log.Warning("RecGames is null");
            Object.SetActive(false);
            return;
        }
        Log.Write($"{nameof(RecGamesPanel)}:OnLoaded: withVersionType: {games.versionType} withVersion: {games.version}");
        TakeRating(games);
        SetPanelEnabled(AreStarsDue(games) ? StarsContent : GamesContent);
        if (RecInfoHolderScript.Instance.hasRatedThisLaunch)
            SetBoxStateAfterVote();
        Write(titleText, games.title);
        appPanel1.OrNone()?.OnLoaded(games.app1);
        appPanel2.OrNone()?.OnLoaded(games.app2);
        appPanel3.OrNone()?.OnLoaded(games.app3);
    }

    /// <summary>Shows one of the contents. None for a number that there isn't.</summary>
    public void SetPanelEnabled(int nr)
    {
        for (var i = 0; i < mainPanels.Count; i++)
            mainPanels[i].SetActive(i == nr);
        if (backgroundImg.Exists())
            backgroundImg.Enabled = nr >= 0 && nr < mainPanels.Count;
    }

    public void SetRecommendedPanelVisible() => SetPanelEnabled(GamesContent);

    public void SetRatePanelEnabled() => SetPanelEnabled(StarsContent);

    public void SetThankPanelEnabled() => SetPanelEnabled(ThanksContent);

    public void SetInnerContentEnabled(bool isEnabled)
    {
        if (backgroundImg.Exists())
            backgroundImg.Enabled = isEnabled;
        mainPanels.ForEach(panel => panel.SetActive(isEnabled));
    }

    public static void SetAllChildrenActive(SceneObject targetObj, bool newActive)
    {
        foreach (var child in targetObj.Children)
            child.SetActive(newActive);
    }

    public void OnDownloadedRecGameAssets(bool isSucces)
    {
        Log.Write($"OnDownloadedRecGameAssets: succesful: {isSucces}");
        ShowRecGames();
    }

    public void OnFailed(string reason)
    {
        Log.Write($"Loading failed: {reason}");
        ShowRecGames();
    }

    public void OnLoadedFromFiles()
    {
        Log.Write("OnLoadedFromFiles");
        ShowRecGames();
    }

    /// <summary>A text that the feed lacks leaves the scene's own one.</summary>
    private static void Write(Label? label, string? text)
    {
        if (label.Exists() && !string.IsNullOrEmpty(text))
            label.Text = text;
    }
}

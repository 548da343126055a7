namespace Duvanto;

/// <summary>The screen after a match: who won and how, and the statistics.</summary>
public sealed partial class ZelSummarySceneController : Component
{
    public const string SceneName = SceneNames.Summary;

    private static readonly Logger logger = new(typeof(ZelSummarySceneController));
    private static readonly PerRun<string> objectName = new();

    public GameMode gameMode;
    public List<ZelGamePlayerInfo>? gamePlayersInfos;
    public ZelGameState? gameState;
    public ZelGameOverReason gameOverReason;
    public string? gameOverReasonDesc;

    /// <summary>As shared texts name the opponent.</summary>
    public string opponentName = "";

    public Label firstPlayerName = null!;
    public Label secondPlayerName = null!;
    public Label firstCountryName = null!;
    public Label secondCountryName = null!;
    public RawImage firstPlayerAvatar = null!;
    public RawImage secondPlayerAvatar = null!;

    /// <summary>The player that the screen is about.</summary>
    public RawImage myPlayerAvatar = null!;

    public Label winnerText = null!;
    public Label descWinnerText = null!;

    // Stay hidden here.
    public SummaryPlayerPawns? whitePawnsPanel;
    public SummaryPlayerPawns? blackPawnsPanel;
    public SummaryPlayerPawns? mixWhiteBlackPanel;

    public SummaryResultsPawns resultsPawnPanel = null!;
    public ZelResultTextHelper resultTextHelper = null!;
    public ZelPlayerNamesHelper playerNamesHelper = null!;
    public TranslationApplyScript? translator;

    public static ZelSummarySceneController? FindInstance() =>
        objectName.Value is { } name ? World.Current.Find(name)?.Get<ZelSummarySceneController>() : null;

    protected override void OnCreated()
    {
        objectName.Value = Object.Name;
        resultTextHelper = new ZelResultTextHelper();
        playerNamesHelper = new ZelPlayerNamesHelper();
    }

    protected override void OnStart()
    {
        logger.Debug("start");
        ShowStats();
    }

    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Escape))
            BackToStartMenu();
    }

    public void ShowSummary(
        List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, ZelField.CounterPawns counter,
        ZelGameOverReason gameOverReason, string? gameOverReasonDesc)
    {
        this.gamePlayersInfos = gamePlayersInfos;
        this.gameState = gameState;
        this.gameOverReason = gameOverReason;
        this.gameOverReasonDesc = gameOverReasonDesc;
        gameMode = gameState.rulesSet.gameMode;
        var other = gamePlayersInfos.ElementAtOrDefault(gameState.GetPlayerIndex(gamePlayersInfos, myIndex: false));
        opponentName = other?.name ?? PrefsManager.Instance.OpponentName;

        ShowPlayer(gamePlayersInfos[0], firstPlayerName, firstCountryName, firstPlayerAvatar);
        ShowPlayer(gamePlayersInfos[1], secondPlayerName, secondCountryName, secondPlayerAvatar);
        MakeRoomForCountries();
        ShowLargeAvatar(gamePlayersInfos, gameState);
        winnerText.Text = resultTextHelper.GetGameOverSentence(gameState, gamePlayersInfos);
        ShowGameOverReason(gameOverReasonDesc);

        resultsPawnPanel.Object.SetActive(true);
        foreach (var panel in (SummaryPlayerPawns?[])[whitePawnsPanel, blackPawnsPanel, mixWhiteBlackPanel])
            panel.OrNone()?.Object.SetActive(false);
        resultsPawnPanel.SetResults(gameOverReason, gamePlayersInfos, gameState, counter);
        StartRoutine(ShowStatsLater());
        translator.OrNone()?.UpdateFieldsAndApplyTranslations();
    }

    /// <summary>The line below the result; none hides it.</summary>
    public void ShowGameOverReason(string? text)
    {
        descWinnerText.Text = text;
        descWinnerText.Object.SetActive(text is not null);
    }

    public void BackToStartMenu()
    {
        ForgetSharedImage();
        ShowPostResultInterstitial();
        ZelSceneLoadingHelper.LoadMenuScenes();
    }

    public void LoadNewGame()
    {
        ForgetSharedImage();
        AnalyticsHelper.instance?.LogNewGameRequest(PrefsManager.Instance.GameMode, AnalyticsHelper.GameStartRequest.BUTTON_SUMMARY);
        ZelSceneLoadingHelper.LoadMenuScenesAndCreateNewGame();
    }

    public void LoadInviteScene()
    {
        var settings = PrefsManager.Instance;
        settings.LastOnlineOpponent = opponentName;
        var isOnline = gameMode == GameMode.MULTI_PLAYER;
        settings.sharePressPlace = isOnline ? PrefsValues.SharePlace.SUMMUP_ONLINE : PrefsValues.SharePlace.SUMMUP_OFFLINE;
        StartRoutine(ZelMenusManager.Instance.TakeScreenshotAndGoToInviteScene());
    }

    public void LoadLeaderboards() => QuilloProvider.Instance?.ShowLeaderboard(ZelGame.LEADERBOARD_IDENTIFIER);

    public void LoadHistory() => QuilloProvider.Instance?.ShowMatchHistory();

    /// <summary>Whatever the match's timer was.</summary>
    public void ShowPostResultInterstitial()
    {
        if (BannoxManager.Instance is { } ads)
            ads.ShowMainInterstitial();
        else
            logger.Warning("Bannox is not initialized");
    }

    /// <summary>Called by its name.</summary>
    public void OnLanguageChange()
    {
        logger.Warning("OnLanguageChange");
        if (gameState is null || gamePlayersInfos is null)
            return;
        if (gameMode == GameMode.SINGLE_PLAYER)
            playerNamesHelper.SetFakeCountryNameForSinglePlayerGame(gameState, gamePlayersInfos, firstCountryName, secondCountryName);
        else
            playerNamesHelper.SetFakePlayersCountryNames(gameState, gamePlayersInfos, firstCountryName, secondCountryName);
        MakeRoomForCountries();
        winnerText.Text = resultTextHelper.GetGameOverSentence(gameState, gamePlayersInfos);
        ShowGameOverReason(resultTextHelper.GetDescriptionReason(gameOverReason, gameState, gamePlayersInfos));
        ShowStats();
        translator.OrNone()?.UpdateFieldsAndApplyTranslations();
    }

    /// <summary>The next picture to share is taken anew.</summary>
    private static void ForgetSharedImage()
    {
        var settings = PrefsManager.Instance;
        if (settings.lastGeneratedImagePlace is PrefsValues.SharePlace.SUMMUP_ONLINE or PrefsValues.SharePlace.SUMMUP_OFFLINE)
            settings.lastGeneratedImagePlace = PrefsValues.SharePlace.NULL;
    }

    /// <summary>Both players stand at the same height; if neither has a line below the name, in the middle of the panel.</summary>
    private void MakeRoomForCountries()
    {
        Label[] countries = [firstCountryName, secondCountryName];
        var areThere = countries.Any(country => country.Text.Length > 0);
        foreach (var country in countries)
            country.Object.SetActive(areThere);
    }

    private void ShowPlayer(ZelGamePlayerInfo player, Label name, Label country, RawImage avatar)
    {
        name.Text = player.name;
        country.Text = gameMode == GameMode.HOT_SEAT ? "" : player.country;
        if (player.avatar is { } picture)
            StartRoutine(picture.Load(loaded => avatar.Picture = loaded));
    }

    /// <summary>The local player's; of two people at one device, the winner's.</summary>
    private void ShowLargeAvatar(List<ZelGamePlayerInfo> players, ZelGameState state)
    {
        var isAboutMe = gameMode != GameMode.HOT_SEAT || state.WinnerIsMe(players);
        myPlayerAvatar.Object.SetActive(false);
        if (players.ElementAtOrDefault(state.GetPlayerIndex(players, isAboutMe))?.largeAvatar is { } picture)
        {
            StartRoutine(picture.Load(loaded =>
            {
                myPlayerAvatar.Picture = loaded;
                myPlayerAvatar.Object.SetActive(true);
            }));
        }
    }
}

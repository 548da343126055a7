/// <summary>
/// Counts the matches finished on this device. "Won" means won by the local player; of two people at one device, by the first.
/// The first scene must hold one: without it no match is counted.
/// </summary>
public class StatsManager : Component
{
    public const string ALL_GAMES_GAME_STATS_KEY = "gameStatsAllGames";
    public const string ALL_GAMES_SINGLE_GAME_STATS_KEY = "gameStatsSingleAllGames";
    public const string ALL_GAMES_HOT_SEAT_GAME_STATS_KEY = "gameStatsHotSeatAllGames";
    public const string ALL_GAMES_ONLINE_GAME_STATS_KEY = "gameStatsOnlineAllGames";
    public const string WON_ALL_GAME_STATS_KEY = "gameStatsAllWon";
    public const string WON_SINGLE_GAME_STATS_KEY = "gameStatsSingleAllWon";
    public const string WON_HOT_SEAT_GAME_STATS_KEY = "gameStatsHotSeatAllWon";
    public const string WON_ONLINE_GAME_STATS_KEY = "gameStatsOnlineAllWon";
    public const string LOST_ALL_GAME_STATS_KEY = "gameStatsAllLost";
    public const string LOST_SINGLE_GAME_STATS_KEY = "gameStatsSingleAllLost";
    public const string LOST_HOT_SEAT_GAME_STATS_KEY = "gameStatsHotSeatAllLost";
    public const string LOST_ONLINE_GAME_STATS_KEY = "gameStatsOnlineAllLost";
    public const string TIE_ALL_GAME_STATS_KEY = "gameStatsAllTie";
    public const string TIE_SINGLE_GAME_STATS_KEY = "gameStatsSingleAllTie";
    public const string TIE_HOT_SEAT_GAME_STATS_KEY = "gameStatsHotSeatAllTie";
    public const string TIE_ONLINE_GAME_STATS_KEY = "gameStatsOnlineAllTie";

    /// <summary>Wins since the last loss or tie.</summary>
    public const string WIN_IN_ROW_KEY = "gameStatsWinInRow";

    /// <summary>1 when the last run of wins ended after exactly nine.</summary>
    public const string FAIL_BEFORE_TEN_WIN_IN_ROW_KEY = "gameStatsFailBeforeTenWinInRow";

    public const string PREV_STATS_LOADED_KEY = "prevStatsLoaded";

    private static readonly Logger logger = new(typeof(StatsManager));
    private static readonly PerRun<StatsManager> registered = new();

    // All modes, single player, hot seat, online.
    private static readonly string[] playedKeys =
        [ALL_GAMES_GAME_STATS_KEY, ALL_GAMES_SINGLE_GAME_STATS_KEY, ALL_GAMES_HOT_SEAT_GAME_STATS_KEY, ALL_GAMES_ONLINE_GAME_STATS_KEY];

    private static readonly string[] wonKeys =
        [WON_ALL_GAME_STATS_KEY, WON_SINGLE_GAME_STATS_KEY, WON_HOT_SEAT_GAME_STATS_KEY, WON_ONLINE_GAME_STATS_KEY];

    private static readonly string[] lostKeys =
        [LOST_ALL_GAME_STATS_KEY, LOST_SINGLE_GAME_STATS_KEY, LOST_HOT_SEAT_GAME_STATS_KEY, LOST_ONLINE_GAME_STATS_KEY];

    private static readonly string[] tieKeys =
        [TIE_ALL_GAME_STATS_KEY, TIE_SINGLE_GAME_STATS_KEY, TIE_HOT_SEAT_GAME_STATS_KEY, TIE_ONLINE_GAME_STATS_KEY];

    public bool isEnabledDebugLog;

    /// <summary>Reads the numbers of an earlier version of the game.</summary>
    public PrevDataHelper? prevDataHelper;

    public static StatsManager? instance => registered.Value;

    /// <summary>Registers at the start hook, as the last of the services that the first scene holds.</summary>
    protected override void OnStart()
    {
        if (instance is null)
        {
            registered.Value = this;
            Object.SurviveSceneLoads();
        }
        else if (instance != this)
        {
            Object.Destroy();
        }

        if (isEnabledDebugLog)
            logger.Debug("{0}", GetAllStatsString());
    }

    public int GetGameStats(string key) => Prefs.GetInt(key);

    public void UpdateGameStats(string key, int newValue) => Prefs.SetInt(key, newValue);

    public void AddToStatsValue(string key, int value) => UpdateGameStats(key, GetGameStats(key) + value);

    public void IncrementStatsValue(string key) => AddToStatsValue(key, 1);

    public void IncrementStatsAfterGame(string keyAll, string keySingle, string keyHotSeat, string keyOnline, GameMode gameMode)
    {
        IncrementStatsValue(keyAll);
        switch (gameMode)
        {
            case GameMode.SINGLE_PLAYER: IncrementStatsValue(keySingle); break;
            case GameMode.HOT_SEAT: IncrementStatsValue(keyHotSeat); break;
            case GameMode.MULTI_PLAYER: IncrementStatsValue(keyOnline); break;
            default: logger.Warning("Unrecognized gameMode: {0}", gameMode); break;
        }
    }

    public void IncrementAllGames(GameMode gameMode) => Increment(playedKeys, gameMode);

    public void IncrementWonGames(GameMode gameMode) => Increment(wonKeys, gameMode);

    public void IncrementLostGames(GameMode gameMode) => Increment(lostKeys, gameMode);

    public void IncrementTieGames(GameMode gameMode) => Increment(tieKeys, gameMode);

    /// <summary>Counts the result of a match that is over.</summary>
    public void UpdateResultStats(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos)
    {
        if (!gameState.Finished || gameState.result == ZelResult.NONE)
            return;
        var gameMode = gameState.rulesSet.gameMode;
        if (gameState.result == ZelResult.WIN && gameState.WinnerIsMe(gamePlayersInfos))
        {
            IncrementWonGames(gameMode);
            IncrementStatsValue(WIN_IN_ROW_KEY);
            UpdateGameStats(FAIL_BEFORE_TEN_WIN_IN_ROW_KEY, 0);
            return;
        }

        if (gameState.result == ZelResult.TIE)
            IncrementTieGames(gameMode);
        else
            IncrementLostGames(gameMode);
        if (GetGameStats(WIN_IN_ROW_KEY) == 9)
            UpdateGameStats(FAIL_BEFORE_TEN_WIN_IN_ROW_KEY, 1);
        UpdateGameStats(WIN_IN_ROW_KEY, 0);
    }

    public void ResetGameStats()
    {
        foreach (var key in (string[])[.. playedKeys, .. wonKeys, .. lostKeys, .. tieKeys, WIN_IN_ROW_KEY])
            UpdateGameStats(key, 0);
        Prefs.Save();
    }

    public bool PrevStatsAreLoaded() => GetGameStats(PREV_STATS_LOADED_KEY) != 0;

    /// <summary>Adds the totals of an earlier version, which knew single-player matches only.</summary>
    public void LoadPrevStats()
    {
        logger.Warning("LoadPrevStats");
        UpdateGameStats(PREV_STATS_LOADED_KEY, 1);
        int won = prevDataHelper!.GetPrevWinStats(), lost = prevDataHelper.GetPrevLossStats(), ties = prevDataHelper.GetPrevDrawStats();
        Add(playedKeys, won + lost + ties);
        Add(wonKeys, won);
        Add(lostKeys, lost);
        Add(tieKeys, ties);

        void Add(string[] keys, int count)
        {
            AddToStatsValue(keys[0], count);
            AddToStatsValue(keys[1], count);
        }
    }

    public string GetAllStatsString() =>
        Describe("AllGames", playedKeys) + Describe("WonGames", wonKeys) + Describe("LostGames", lostKeys) + Describe("TieGames", tieKeys) +
        $" WinInRow: {GetGameStats(WIN_IN_ROW_KEY)};\n FailBeforeTenWIR: {GetGameStats(FAIL_BEFORE_TEN_WIN_IN_ROW_KEY)};\n";

    private void Increment(string[] keys, GameMode gameMode) => IncrementStatsAfterGame(keys[0], keys[1], keys[2], keys[3], gameMode);

    private string Describe(string group, string[] keys) =>
        $" {group}: {GetGameStats(keys[0])};\n {group}Single: {GetGameStats(keys[1])};\n" +
        $" {group}HotSeat: {GetGameStats(keys[2])};\n {group}Online: {GetGameStats(keys[3])};\n";
}

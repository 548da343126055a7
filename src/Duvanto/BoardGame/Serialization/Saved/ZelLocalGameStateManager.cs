using System.Globalization;
using System.Text.Json;

namespace QuilloZel.Serialization.Local;

/// <summary>Keeps one unfinished single-player match in a file.</summary>
public class ZelLocalGameStateManager : Component
{
    /// <summary>The saved match. The file holds the fields in this order.</summary>
    [Serializable]
    public class LocalGameStateData
    {
        public ZelGameState? gameState;
        public List<ZelGamePlayerInfo>? gamePlayerInfosList;

        /// <summary>How full the lower timer bar was, 0 to 1.</summary>
        public float playerTime1;

        /// <summary>How full the upper timer bar was.</summary>
        public float playerTime2;

        /// <summary>Seconds played until it was saved.</summary>
        public float gameTime;
    }

    public const string SAVED_JSON_GAMESTATE_FILENAME = "/gameStateInfo.json";

    /// <summary>
    /// The time of the file whose match is over and counted. It may still be there: the program was killed before the file went, or it can't be removed.
    /// </summary>
    private const string EndedMatchKey = "endedMatch";

    private static readonly Logger logger = new(typeof(ZelLocalGameStateManager));
    private static readonly PerRun<ZelLocalGameStateManager> registered = new();

    /// <summary>Whether the file that was written then holds a match that can go on.</summary>
    private static readonly PerRun<(DateTime Written, bool IsWhole)> examined = new();

    public bool isEnabledDebugLog;

    private readonly ZelLocalGamePlayerInfoSerializer localGamePlayerInfoSerializer = new();

    /// <summary>The manager; made when there is none. It goes with its scene.</summary>
    public static ZelLocalGameStateManager Instance =>
        registered.Value ??= new SceneObject("ZvLocalGameStateManager").Add<ZelLocalGameStateManager>();

    /// <summary>The current match was resumed from the file.</summary>
    public bool GameStateIsLoaded { get; set; }

    /// <summary>The record last read.</summary>
    public LocalGameStateData? LoadedGameState { get; set; }

    private static bool FileExists => File.Exists(SavePath) && Prefs.GetText(EndedMatchKey) != TimeWritten;

    private static string TimeWritten => File.GetLastWriteTimeUtc(SavePath).Ticks.ToString(CultureInfo.InvariantCulture);

    internal static string SavePath => Device.DataFolder + SAVED_JSON_GAMESTATE_FILENAME;

    protected override void OnCreated()
    {
        if (registered.Value is { } other && other != this)
            Object.Destroy();
        else
            registered.Value = this;
    }

    /// <summary>A damaged file counts as none. It is read once, until it is written anew.</summary>
    public bool SavedStateExists()
    {
        if (!FileExists)
            return false;
        var written = File.GetLastWriteTimeUtc(SavePath);
        if (examined.Value.Written != written)
            examined.Value = (written, Read() is not null);
        return examined.Value.IsWhole;
    }

    /// <summary>Writes the match to the file. False when the device doesn't take it: a full disk must not hold the person in the match.</summary>
    public bool SaveGameStateToJson(
        ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos, float playerTime1, float playerTime2, float gameTime)
    {
        var text = Json.Write(new LocalGameStateData
        {
            gameState = gameState,
            gamePlayerInfosList = GamePlayerInfosListToLocalData(gamePlayersInfos),
            playerTime1 = playerTime1,
            playerTime2 = playerTime2,
            gameTime = gameTime,
        });
        try
        {
            WholeFile.Write(SavePath, text);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            logger.Error("The match can't be saved: {0}", failure.Message);
            return false;
        }

        logger.Debug("SaveGameStateToJson path: {0}", SavePath);
        return true;
    }

    /// <summary>The saved match; none without a file or with one that holds no match that could go on.</summary>
    public LocalGameStateData? LoadGameStateFromJson()
    {
        if (!SavedStateExists())
            return null;
        return LoadedGameState = Read();
    }

    private LocalGameStateData? Read()
    {
        if (isEnabledDebugLog)
            logger.Debug("LoadGameStateFromJson succesful from path: {0}", SavePath);
        try
        {
            var loaded = Json.Read<LocalGameStateData>(File.ReadAllText(SavePath));
            Check(loaded);
            return loaded;
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or InvalidDataException
            or IOException or UnauthorizedAccessException)
        {
            logger.Warning("The saved match can't be read and counts as none: {0}", failure.Message);
            return null;
        }
    }

    /// <summary>
    /// The match is over. Its result reaches the disk first, together with the note that it is counted: a program that is killed in between
    /// must neither lose both nor offer the match again.
    /// </summary>
    public void RemoveGameState()
    {
        if (!FileExists)
            return;
        Prefs.SetText(EndedMatchKey, TimeWritten);
        Prefs.Save();
        LoadedGameState = null;
        try
        {
            File.Delete(SavePath);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            logger.Error("The saved match can't be removed and counts as none: {0}", failure.Message);
        }
    }

    public List<ZelGamePlayerInfo> GamePlayerInfosListToLocalData(List<ZelGamePlayerInfo> gamePlayersInfos) =>
        [.. gamePlayersInfos.Select(localGamePlayerInfoSerializer.GamePlayerInfoToLocalData)];

    /// <summary>The players' display records with their pictures and colours, which the file doesn't hold.</summary>
    public List<ZelGamePlayerInfo> GamePlayerInfosFromLocalData(LocalGameStateData localGameState, GameMode gameMode) =>
        [.. localGameState.gamePlayerInfosList!.Select(info => localGamePlayerInfoSerializer.GamePlayerInfoFromLocalData(info, gameMode))];

    private static void Check(LocalGameStateData loaded)
    {
        if (loaded is not { gameState: { } state, gamePlayerInfosList: [not null, not null] }
            || state is not { drawOffer: not null, logicMove: not null, rulesSet: not null })
            throw new InvalidDataException("It is incomplete.");
        // It would be lost on time before it is seen.
        if (loaded is not { playerTime1: >= 0 and <= 1, playerTime2: >= 0 and <= 1, gameTime: >= 0 })
            throw new InvalidDataException("No clock shows such a time.");
        if (state.playState is not (ZelGameState.PlayState.STATE_RUNNING or ZelGameState.PlayState.STATE_OVER))
            throw new InvalidDataException("It neither runs nor is over.");
        if (state.playersStates is not [{ id: 0 } first, { id: 1 } second]
            || !IsColor(first.pawnColor) || second.pawnColor != first.pawnColor.Opposite())
            throw new InvalidDataException("Its players are not 0 and 1 in the two colours.");
        if (!IsColor(state.turnColor))
            throw new InvalidDataException("Nobody is to move.");

        var history = state.historyFieldsManager?.historyTurnList ?? [];
        if (!IsComplete(state.currentBoardField) || !history.TrueForAll(turn => IsComplete(turn?.historyLogicField)))
            throw new InvalidDataException("A board is incomplete.");
        if (state.rulesSet.boardSize != state.currentBoardField.boardSize || !Enum.IsDefined(state.rulesSet.boardSize))
            throw new InvalidDataException("Its rules are for another board.");
        state.gameTurnHelper ??= new ZelGameTurnHelper();
        // Nobody could make the move that ends it.
        if (!state.Finished && new ZelGameOverHelper().GameIsOver(state))
            throw new InvalidDataException("It runs although it is over.");
    }

    private static bool IsColor(PawnColor color) => color is PawnColor.WHITE_PAWN or PawnColor.BLACK_PAWN;

    private static bool IsComplete(ZelField? field) =>
        field is { boardPos: { } cells } && cells.GetLength(0) == ZelField.SideOf(field.boardSize);
}

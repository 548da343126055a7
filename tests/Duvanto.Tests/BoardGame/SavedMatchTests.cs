using System.Text.RegularExpressions;
using QuilloSDK.Internal;
using static QuilloZel.ZelRulesSet;

namespace Duvanto.Tests.BoardGame;

public class SavedMatchTests : GameScene
{
    private static readonly Quillo offline = new(QuilloImplVelmar.Create());

    private static ZelLocalGameStateManager Saved => ZelLocalGameStateManager.Instance;

    private string SavedFile => World.Device.DataFolder + ZelLocalGameStateManager.SAVED_JSON_GAMESTATE_FILENAME;

    [Fact]
    public void A_saved_match_goes_on_where_it_was_left()
    {
        Start(isLocalGameToLoad: false);
        PlayOneMove(new Random(1));
        StepToNextMove();
        var left = Screen.Shown!;
        left.mustPassMove = new ZelMustPassTurn { mustPassTurn = true, mustPassColor = left.turnColor };
        Saved.SaveGameStateToJson(new ZelGameState([0, 1]), Screen.Infos, 0, 0, 0);
        left.drawOffer.draw_offered = 1;
        Saved.SaveGameStateToJson(left, Screen.Infos, 0.5f, 0.25f, 12);
        PrefsManager.Instance.Difficulty = DifficultyMode.DIFF_VERY_HARD;

        Start(isLocalGameToLoad: true);

        var resumed = Screen.Shown!;
        Assert.True(Saved.GameStateIsLoaded);
        var loaded = Saved.LoadedGameState!;
        Assert.Equal((0.5f, 0.25f, 12f), (loaded.playerTime1, loaded.playerTime2, loaded.gameTime));
        Assert.Equal(left.currentBoardField.GetFieldDescription(), resumed.currentBoardField.GetFieldDescription());
        Assert.Equal(left.rulesSet.ToString(), resumed.rulesSet.ToString());
        Assert.Equal(left.historyFieldsManager!.ToString(), resumed.historyFieldsManager!.ToString());
        Assert.Equal(ZelGameState.AnimMove.ActionType.NONE_TYPE_ACTION, resumed.aniMove.typeAction);

        Assert.Equal((0, "Even Easier"), (resumed.drawOffer.draw_offered, Screen.Infos[1].country));

        // A pass that was pending when the match was saved is no longer.
        PlayToTheEnd(new Random(2));
        Assert.Equal(1, StatsManager.instance!.GetGameStats(StatsManager.ALL_GAMES_SINGLE_GAME_STATS_KEY));

        var infos = Saved.GamePlayerInfosFromLocalData(loaded, GameMode.SINGLE_PLAYER);
        Assert.Equal(Screen.Infos.Select(Describe), infos.Select(Describe));

        static string Describe(ZelGamePlayerInfo info) => $"{info.ID} {info.name} {info.mySelf} {info.color} {info.country}";
    }

    [Fact]
    public void A_match_that_is_over_is_not_offered_again_when_the_program_was_killed_before_its_file_went()
    {
        Start(isLocalGameToLoad: false);
        Save();
        File.Copy(SavedFile, SavedFile + ".before");
        Saved.RemoveGameState();
        File.Move(SavedFile + ".before", SavedFile);
        Assert.False(Saved.SavedStateExists());
        Assert.Null(Saved.LoadGameStateFromJson());
        Thread.Sleep(20);
        Save();
        Assert.True(Saved.SavedStateExists());

        void Save() => Saved.SaveGameStateToJson(Screen.Shown!, Screen.Infos, 0, 0, 0);
    }

    [Fact]
    public void A_new_match_ends_the_saved_one_as_lost()
    {
        Start(isLocalGameToLoad: false);
        Saved.SaveGameStateToJson(Screen.Shown!, Screen.Infos, 0, 0, 0);

        Start(isLocalGameToLoad: false);

        Assert.False(Saved.SavedStateExists());
        Assert.Null(Saved.LoadGameStateFromJson());
        Assert.Equal(1, StatsManager.instance!.GetGameStats("gameStatsSingleAllGames"));
        Assert.Equal(1, StatsManager.instance.GetGameStats("gameStatsSingleAllLost"));
        Assert.Equal(0, Screen.Shown!.currentBoardField.turn);
    }

    public static TheoryData<string, Func<string, string>> Damages => new()
    {
        { "empty", _ => "" },
        { "cut short", text => text[..(text.Length / 2)] },
        { "no match", _ => "{}" },
        { "a text", _ => "\"gameState\"" },
        { "another player", text => text.Replace("\"id\":1", "\"id\":7") },
        { "one colour", text => text.Replace("\"id\":1,\"pawnColor\":1", "\"id\":1,\"pawnColor\":2") },
        { "neither running nor over", text => text.Replace("\"playState\":1", "\"playState\":0") },
        { "no second player", text => Regex.Replace(text, "\\{\"ID\":1,.*?\\}.*?\\}", "null") },
        { "nobody to move", text => text.Replace("\"turnColor\":2", "\"turnColor\":0") },
        { "huge board", text => text.Replace("\"boardSizeOneDimensionValue\":8", "\"boardSizeOneDimensionValue\":100000") },
        { "small board", text => text.Replace("\"boardSizeOneDimensionValue\":8", "\"boardSizeOneDimensionValue\":2") },
        { "no cell", text => text.Replace("[0,0,0,0,0,0,0,0,", "[9,0,0,0,0,0,0,0,") },
        { "no disc", text => Regex.Replace(text, "\\[0,0,0[0-9,]+\\]", cells => Regex.Replace(cells.Value, "[12]", "0")) },
        { "less than no time", text => text.Replace("\"playerTime1\":0", "\"playerTime1\":-1") },
        { "half a letter", text => text.Replace("\"name\":\"", "\"name\":\"\\ud800") },
        { "an agreed draw", text => text.Replace("\"draw_accepted\":0", "\"draw_accepted\":1") },
        { "another board's rules", text => text.Replace("\"rulesSet\":{\"gameMode\":0,\"boardSize\":0", "\"rulesSet\":{\"gameMode\":0,\"boardSize\":1") },
        { "no rules", text => text.Replace("\"rulesSet\"", "\"rules\"") },
    };

    [Theory, MemberData(nameof(Damages))]
    public void A_damaged_file_never_stops_a_match(string damage, Func<string, string> damaged)
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        Start(isLocalGameToLoad: false);
        Saved.SaveGameStateToJson(Screen.Shown!, Screen.Infos, 0, 0, 0);
        var text = File.ReadAllText(SavedFile);
        Assert.NotEqual(text, damaged(text));
        File.WriteAllText(SavedFile, damaged(text));

        foreach (var isLocalGameToLoad in new[] { true, false })
        {
            Start(isLocalGameToLoad);
            Assert.Equal((damage, 0, false), (damage, Screen.Shown!.currentBoardField.turn, Saved.GameStateIsLoaded));
        }

        Assert.Contains(Test.Entries, entry => entry.Level == LogLevel.Warning && entry.Text.Contains("can't be read"));
    }

    private void Start(bool isLocalGameToLoad)
    {
        new ZelGameCreatorHelper().CreateSinglePlayerGame(offline, GameMode.SINGLE_PLAYER, Screen, isLocalGameToLoad).StartGame();
        StepToNextMove();
    }
}

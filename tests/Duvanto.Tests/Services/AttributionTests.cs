using Duvanto.Tests.BoardGame;

namespace Duvanto.Tests.Services;

public sealed class AttributionTests : PhoneTest
{
    private static readonly List<ZelGamePlayerInfo> infos = [new() { ID = 0, mySelf = true }, new() { ID = 1 }];

    public AttributionTests()
    {
        _ = AppsFlyerManager.Instance;
        Test.Step();
        Phone.Take();
    }

    [Fact]
    public void Wins_are_told_at_the_first_and_the_third()
    {
        List<string> told = [];
        for (var match = 1; match <= 4; match++)
        {
            End("B..... ...... ...... ...... ...... ......", 0, ZelRulesSet.DifficultyMode.DIFF_VERY_HARD);
            told.Add(string.Join(", ", Phone.Take()));
        }
        Assert.Equal(
        [
            "attribution winOneOfflineGame_AF winOneOfflineGame_AF=1, attribution winAgainstHighestDifficulty_AF winAgainstHighestDifficulty_AF=True",
            "", "attribution winThreeOfflineGame_AF winThreeOfflineGame_AF=3", "",
        ], told);
        Assert.Equal(4, Prefs.GetInt(AppsflyerAnalyticsHelper.APPSFLYER_OFFLINE_WINS));
    }

    [Theory]
    [InlineData("B....B ...... ...... ...... ...... B....W", true, "conquerThreeFromFourCorners_AF")]
    [InlineData("B....B ...... ...... ...... ...... B....B", true, "conquerAllFourCorners_AF")]
    [InlineData("B....B ...... ...... ...... ...... W....W", true, null)]
    // Who has no colour holds the empty ones.
    [InlineData("B..... ...... ...... ...... ...... ......", false, "conquerThreeFromFourCorners_AF")]
    public void Corners_are_told_once_whoever_won(string board, bool hasColour, string? told)
    {
        End(board, 1, hasColour: hasColour);
        End(board, 1, hasColour: hasColour);
        Assert.Equal(told is null ? [] : [$"attribution {told} {told}=True"], Phone.Take());
    }

    [Fact]
    public void The_key_comes_from_the_settings_and_the_token_goes_to_the_service()
    {
        var settings = Resources.Settings<AppsFlyerSettings>(AppsFlyerSettings.ASSET_NAME)!;
        _ = new SceneObject("Another").Add<AppsFlyerManager>();
        Test.Step();
        Assert.Empty(Phone.Take());
        Phone.TellToken("t0");
        Assert.Equal(["token t0"], Phone.Take());
        Assert.NotEmpty(settings.APPS_FLYER_DEV_KEY);
        Assert.DoesNotContain(Test.Entries, entry => entry.Text.Contains(settings.APPS_FLYER_DEV_KEY) || entry.Text.Contains("t0"));
    }

    private static void End(
        string board, int winner, ZelRulesSet.DifficultyMode difficulty = ZelRulesSet.DifficultyMode.DIFF_EASY, bool hasColour = true)
    {
        var state = new ZelGameState([0, 1]) { currentBoardField = Boards.Board(board), result = ZelResult.WIN, winnerId = winner };
        (state.rulesSet.gameMode, state.rulesSet.difficultyMode) = (GameMode.SINGLE_PLAYER, difficulty);
        (state.playersStates[0].pawnColor, state.playersStates[1].pawnColor) =
            hasColour ? (PawnColor.BLACK_PAWN, PawnColor.WHITE_PAWN) : (PawnColor.UNDEFINED_PAWN, PawnColor.UNDEFINED_PAWN);
        AppsflyerAnalyticsHelper.LogGameEnd(state, infos, isEnabledDebugLog: false);
    }
}

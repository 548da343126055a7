using static Duvanto.GPGConstants;
using static QuilloZel.ZelRulesSet.DifficultyMode;

namespace Duvanto.Tests.Social;

public sealed class AchievementTests : WorldTest
{
    private const float LoadSeconds = 9;

    private readonly TestGameService service;

    public AchievementTests()
    {
        service = new TestGameService();
        World.Scenes.Define("Services", _ => AppServices.Build());
    }

    [Fact]
    public void What_is_earned_signed_out_arrives_after_the_log_in_even_in_a_later_run()
    {
        var first = Begin();
        first.OnRulesOpen();
        first.OnRulesOpen();
        for (var i = 0; i < 3; i++)
            first.UnlockAchievement(achievement_king, true, 1, 1, "");
        first.UnlockAchievement(achievement_rocket, false, 1, 1, "");
        End(first);

        var second = Begin();
        Assert.Equal(["good_to_know 100", "king 3", "rocket 100"], second.achievementsToGrant.Select(it => $"{it.id[12..]} {it.progress}"));
        service.NextPlayer = "Ada";
        second.ShowAchievementsList();
        Assert.Equal("list", service.Take());
        // Fewer than were stored, and then one more after they have been delivered.
        second.achievementsToGrant.RemoveAt(2);
        second.SavePrefsValues();
        Wait(LoadSeconds);
        Assert.Equal("good_to_know king+3", service.Take());
        second.OnRulesOpen();
        Assert.Equal("", service.Take());
        End(second);
        Assert.Empty(Begin().achievementsToGrant);
    }

    [Fact]
    public void What_is_earned_signed_out_is_on_the_disk_before_the_program_can_be_killed()
    {
        LoadServices();
        Begin().OnGameEnd(ZelResult.WIN, true, false, GameMode.SINGLE_PLAYER, undoUsed: true, 400);
        Test.Step();
        Preferences kept = null!;
        SpinWait.SpinUntil(() => (kept = new Preferences(Device.DataFolder)).Has("toGrant_6_id"), TimeSpan.FromSeconds(10));
        Assert.Equal(
            (1, "achievement_welcome", "achievement_beginners_luck"),
            (kept.GetInt(AchievementsDuvantoScript.CURRENT_WIN_STREAK_KEY), kept.GetText("toGrant_0_id"), kept.GetText("toGrant_6_id")));
    }

    [Fact]
    public void Who_signs_out_again_before_the_list_has_come_loses_no_step()
    {
        var it = Begin();
        for (var i = 0; i < 3; i++)
            it.UnlockAchievement(achievement_king, true, 1, 1, "");
        service.UserName = "Ada";
        it.LogIn();
        Test.Step(2);
        service.UserName = "";
        Wait(LoadSeconds);
        service.UserName = "Ada";
        it.LogIn();
        Wait(LoadSeconds);
        Assert.Equal("king+3", service.Take());
    }

    [Fact]
    public void Another_player_earns_them_anew()
    {
        service.UserName = "Ada";
        var it = Begin();
        Wait(LoadSeconds);
        it.OnRulesOpen();
        Test.Step(2);
        End(it);
        service.Take();

        service.UserName = "Ben";
        it = Begin();
        Wait(LoadSeconds);
        it.OnRulesOpen();
        Assert.Equal("good_to_know", service.Take());
        // A change while the game runs: nothing is told in the wrong name.
        service.UserName = "Cleo";
        it.UnlockAchievement(achievement_welcome, false, 1, 1, "");
        Assert.Equal("", service.Take());
        it.LogIn();
        Wait(LoadSeconds);
        Assert.Equal("welcome", service.Take());
    }

    [Theory]
    [InlineData(GameMode.SINGLE_PLAYER, ZelResult.WIN, true, "welcome rocket lightning on_your_own king+1 master+1 baron+1 journeyman+1 apprentice+1 beginners_luck whos_the_boss+1 like_a_rock+1 bulldog+1 persistency+1 test_yourself")]
    [InlineData(GameMode.MULTI_PLAYER, ZelResult.WIN, true, "hello_world rocket lightning endboss+1 inhuman+1 expert+1 pro+1 tactician+1 face_off sleeping_beauty")]
    [InlineData(GameMode.HOT_SEAT, ZelResult.WIN, true, "")]
    [InlineData(GameMode.SINGLE_PLAYER, ZelResult.WIN, false, "welcome")]
    [InlineData(GameMode.SINGLE_PLAYER, ZelResult.TIE, false, "welcome everybody_always_wins+1 everybody_wins_again+1 everybody_wins")]
    [InlineData(GameMode.MULTI_PLAYER, ZelResult.TIE, false, "hello_world tie_again+1 on_par+1 gentlemens_agreement")]
    [InlineData(GameMode.MULTI_PLAYER, ZelResult.NONE, false, "hello_world")]
    public void A_match_earns_what_its_end_is_worth(GameMode mode, ZelResult result, bool isMine, string expected)
    {
        var it = BeginSignedIn();
        PrefsManager.Instance.Difficulty = ZelRulesSet.DifficultyMode.DIFF_HARD;
        it.OnGameEnd(result, isMine, timeOut: isMine, mode, undoUsed: false, 180);
        Assert.Equal(expected, service.Take());
    }

    [Fact]
    public void A_row_of_wins_is_broken_only_by_a_loss()
    {
        var it = BeginSignedIn();
        List<string> earned = [];
        for (var wins = 1; wins <= 10; wins++)
        {
            End(ZelResult.WIN, true, GameMode.MULTI_PLAYER);
            earned.AddRange(service.Take().Split(' ').Intersect(["lucky_streak", "on_fire", "unbeatable"]).Select(name => $"{wins} {name}"));
            End(ZelResult.TIE, false, GameMode.SINGLE_PLAYER);
            End(ZelResult.WIN, true, GameMode.HOT_SEAT);
        }
        Assert.Equal(["3 lucky_streak", "5 on_fire", "10 unbeatable"], earned);
        End(ZelResult.WIN, false, GameMode.HOT_SEAT);
        Assert.Equal(0, it.currentWinStreak);

        void End(ZelResult result, bool isMine, GameMode mode) => it.OnGameEnd(result, isMine, false, mode, undoUsed: true, 400);
    }

    [Theory]
    [InlineData("B....B ...... ...... ...... ...... B....B", ZelField.BoardValue.BLACK, GameMode.SINGLE_PLAYER, "corner_boys")]
    [InlineData("B....B ...... ...... ...... ...... B....B", ZelField.BoardValue.BLACK, GameMode.HOT_SEAT, "")]
    [InlineData("B....W ...... ...... ...... ...... B....B", ZelField.BoardValue.BLACK, GameMode.SINGLE_PLAYER, "")]
    [InlineData("...... ...... ...... ...... ...... ......", ZelField.BoardValue.EMPTY, GameMode.SINGLE_PLAYER, "")]
    public void Four_own_corners_are_rewarded(string board, ZelField.BoardValue colour, GameMode mode, string expected)
    {
        BeginSignedIn().OnTurnEnd(mode, BoardGame.Boards.Board(board), colour);
        Assert.Equal(expected, service.Take());
    }

    [Fact]
    public void Time_is_rewarded_in_steps_of_all_runs_and_by_the_hour_in_one()
    {
        World.Prefs.SetFloat(AchievementsDuvantoScript.TIME_PLAYED_KEY, 2000);
        World.Prefs.SetFloat(AchievementsDuvantoScript.TIME_SENT_KEY, 1440);
        var it = BeginSignedIn();
        Wait(159 - Time.SinceStart);
        Assert.Equal("", service.Take());
        Wait(2);
        Assert.Equal("you_are_still_there+1 addicted+1 supporter+1 traveller+1 hooked+1", service.Take());
        Wait(3600);
        Assert.Equal(["lazy_afternoon"], service.Take().Split(' ').Where(name => !name.Contains('+')));
        it.SavePrefsValues();
        it.SavePrefsValues();
        Assert.Equal(2000 + Time.SinceStart, World.Prefs.GetFloat(AchievementsDuvantoScript.TIME_PLAYED_KEY), 0.5f);
    }

    [Fact]
    public void Each_can_be_reached_at_the_phones_service()
    {
        World.Overlay.Root.Destroy();
        Test.Step();
        PhoneForAll.Furnish();
        var it = BeginSignedIn();
        it.OnRulesOpen();
        it.OnRecGameClicked();
        it.OnCornersControl();
        it.previousPlayTime = 100 * it.progressTimeUnit;
        foreach (var strength in (ZelRulesSet.DifficultyMode[])[DIFF_EASY, DIFF_NORMAL, DIFF_HARD, DIFF_VERY_HARD])
        {
            PrefsManager.Instance.Difficulty = strength;
            End(50, ZelResult.WIN, GameMode.SINGLE_PLAYER);
        }
        End(100, ZelResult.WIN, GameMode.MULTI_PLAYER);
        End(5, ZelResult.TIE, GameMode.SINGLE_PLAYER);
        End(5, ZelResult.TIE, GameMode.MULTI_PLAYER);
        Wait(3 * 3600);
        var names = typeof(GPGConstants).GetFields().Select(field => (string)field.GetRawConstantValue()!);
        IAchievement[] reached = [];
        Platform.GameService!.LoadAchievements(all => reached = Array.FindAll(all, achievement => achievement.completed));
        Test.Step();
        Assert.Equal(names.Order(), reached.Select(achievement => achievement.id).Order());

        void End(int times, ZelResult result, GameMode mode)
        {
            for (; times > 0; times--)
                it.OnGameEnd(result, winnerIsMe: true, timeOut: true, mode, undoUsed: false, 100);
        }
    }

    private AchievementsDuvantoScript Begin()
    {
        var it = new SceneObject("Achievements").Add<AchievementsDuvantoScript>();
        Test.Step(2);
        return it;
    }

    private void LoadServices()
    {
        World.Scenes.LoadBeside("Services");
        Test.Step(2);
    }

    private AchievementsDuvantoScript BeginSignedIn()
    {
        LoadServices();
        service.UserName = "Ada";
        var it = Begin();
        Wait(LoadSeconds);
        return it;
    }

    private void End(AchievementsDuvantoScript it)
    {
        it.SavePrefsValues();
        it.Object.Destroy();
        Test.Step(2);
    }

    private void Wait(float seconds) => Test.Step((int)(seconds * 4) + 1, 0.25f);
}

using static Duvanto.PrefsValues;
using static QuilloZel.ZelRulesSet;

namespace Duvanto.Tests.App;

public sealed class PrefsManagerTests : WorldTest
{
    [Fact]
    public void A_fresh_device_gets_the_defaults()
    {
        Assert.Null(PrefsManager.instance);
        var store = PrefsManager.Instance;
        Assert.Same(store, PrefsManager.instance);
        Assert.Equal(
            (GameMode.MULTI_PLAYER, YesNoValue.YES, StartPos.STRAIGHT, YesNoValue.YES, "Player 01", "Player 02", true),
            (store.GameMode, store.StandardRules, store.StartFormation, store.Music, store.PlayerName, store.OpponentName,
                store.DontShowStartPopUp));
        Assert.Equal((1080, 1920, 2.5f), (PrefsManager.WidthPixels, PrefsManager.HeightPixels, PrefsManager.Density));
        Assert.Equal(0, World.Java.Held);

        // A fresh install has no rules of its own yet.
        store.DisableStandardRulesPrefs();
        Assert.Equal((YesNoValue.NO, StartPos.CROSS), (store.StandardRules, store.StartFormation));
    }

    [Fact]
    public void Settings_are_there_again_after_focus_loss_and_a_new_start()
    {
        var folder = World.Device.DataFolder;
        var store = PrefsManager.Instance;
        store.PlayerName = "Ägir";
        store.Difficulty = DifficultyMode.DIFF_HARD;
        store.Sound = YesNoValue.NO;
        // A later store finds the registered one and must not write its own, empty settings.
        new SceneObject("Second").Add<PrefsManager>();
        World.SetFocus(false);

        World.Dispose();
        using var second = new World(new WorldOptions { DataFolder = folder });
        var read = PrefsManager.Instance;
        Assert.NotSame(store, read);
        Assert.Equal(
            ("Ägir", DifficultyMode.DIFF_HARD, YesNoValue.NO, true),
            (read.PlayerName, read.Difficulty, read.Sound, read.DontShowStartPopUp));
    }

    [Fact]
    public void What_is_absent_or_stands_for_nothing_has_its_standard_value()
    {
        World.Prefs.SetInt("defaultMode", 1);
        World.Prefs.SetInt("stoneSet", 9);
        World.Prefs.SetInt("timer", 99);
        World.Prefs.SetInt("difficulty", 5);
        var store = PrefsManager.Instance;
        Assert.Equal(
            (StoneSet.PLASTIC, TimerValue.TIMER_OFF, DifficultyMode.DIFF_VERY_HARD, YesNoValue.YES, "Player 02"),
            (store.StoneSet, store.Timer, store.Difficulty, store.Sound, store.OpponentName));
    }

    [Fact]
    public void The_players_own_rules_come_back_after_the_standard_ones()
    {
        var store = PrefsManager.Instance;
        (store.Timer, store.TimerMode) = (TimerValue.TIMER_ONE_MIN_GAME, TimerMode.TIMER_MODE_GAME);
        (store.PlayerColor, store.FirstMove, store.StartFormation) = (PlayerColor.COLOR_BLACK, FirstMoveMode.OPPONENT, StartPos.CROSS);

        store.EnableStandardRulesPrefs();
        Assert.Equal((TimerValue.TIMER_OFF, FirstMoveMode.RANDOM, StartPos.STRAIGHT), (store.Timer, store.FirstMove, store.StartFormation));

        store.DisableStandardRulesPrefs();
        Assert.Equal(
            (TimerValue.TIMER_ONE_MIN_GAME, TimerMode.TIMER_MODE_GAME, PlayerColor.COLOR_BLACK, FirstMoveMode.OPPONENT, StartPos.CROSS),
            (store.Timer, store.TimerMode, store.PlayerColor, store.FirstMove, store.StartFormation));
        Assert.Equal(0, World.Prefs.GetInt("standard_rules"));
    }

    [Theory]
    [InlineData(0, TimerMode.TIMER_MODE_OFF)]
    [InlineData(1, TimerMode.TIMER_MODE_MOVE)]
    [InlineData(4, TimerMode.TIMER_MODE_MOVE)]
    [InlineData(5, TimerMode.TIMER_MODE_GAME)]
    [InlineData(8, TimerMode.TIMER_MODE_GAME)]
    [InlineData(9, TimerMode.TIMER_MODE_GAME)]
    public void The_time_decides_the_kind_of_timer(int timer, TimerMode expected)
    {
        var store = PrefsManager.Instance;
        store.TimerMode = TimerMode.TIMER_MODE_GAME;
        store.Timer = (TimerValue)timer;
        store.UpdateTimerMode();
        Assert.Equal(expected, store.TimerMode);
    }

    [Fact]
    public void Whether_a_player_is_new_is_decided_once_when_the_launches_are_known()
    {
        var store = PrefsManager.Instance;
        Assert.False(store.GetIsNewUser());
        var hints = new SceneObject("Hints").Add<HintsScript>();
        hints.launchesNumber = 10;
        Assert.True(store.GetIsNewUser());
        hints.launchesNumber = 11;
        Assert.True(store.GetIsNewUser());
    }

    [Theory]
    [InlineData(1080, 2340, true)]
    [InlineData(2340, 1080, true)]
    [InlineData(1080, 2280, false)]
    public void A_screen_is_tall_in_either_orientation(int width, int height, bool tall)
    {
        World.Screen.Resize(width, height);
        Assert.Equal(tall, PrefsManager.Instance.IsIphoneXRes());
    }

    [Fact]
    public void The_banner_is_converted_to_scene_units_once_there_is_a_canvas()
    {
        var store = PrefsManager.Instance;
        store.InitBannerSize(new(540, 192));
        Assert.Equal(new(540, 192), store.bannerInGameSize);

        Test.Load(_ =>
        {
            new SceneObject("Camera").Add<Camera>();
            new SceneObject("Canvas", new SceneObject("ZelSceneLoader")).Add<Canvas>();
        });
        store.InitBannerSize(new(540, 192), new(0, 960), default, default, default);
        Assert.Equal((new(5.4f, 1.9f), new(0, 9.5f)), (store.bannerInGameSize, store.bannerInGamePos));
    }
}

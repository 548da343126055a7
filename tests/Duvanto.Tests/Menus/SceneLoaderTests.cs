using Duvanto.Tests.Services;

namespace Duvanto.Tests.Menus;

public sealed class SceneLoaderTests : MenuTest
{
    private readonly List<string> log = [];

    [Fact]
    public void The_way_back_is_the_way_there_without_detours()
    {
        Build("A", "B", "C", "Game");
        Go("B", "C");
        Assert.Equal(["A", "B"], Loader.usedScenesList);
        Loader.SwitchToLastScene();
        Assert.Equal(("B", 1), (ActiveScene, Loader.usedScenesList.Count));
        Go("A");
        Assert.Empty(Loader.usedScenesList);
        Go("Game", "C");
        Assert.Empty(Loader.usedScenesList);

        // Only the two scenes concerned are told, and nobody when nothing changes.
        log.Clear();
        Go("A", "A");
        Assert.Equal(["C off", "A on"], log);
    }

    [Fact]
    public void A_scene_that_is_gone_is_no_way_back()
    {
        Build("A", "B", "Game");
        Go("B");
        Load(new SceneConfig("Game"));
        Loader.SwitchToLastScene();
        Assert.Equal("Game", ActiveScene);
        Assert.Contains(Test.Entries, entry => entry.Level == LogLevel.Warning && entry.Text.Contains("A is not loaded"));
    }

    [Fact]
    public void A_hub_that_was_made_on_demand_switches_scenes_at_once()
    {
        Build("StartMenuScene", "TutorialScene");
        ZelMenusManager.Instance.ToTutorialScene();
        Assert.Equal("TutorialScene", ActiveScene);
    }

    [Fact]
    public void An_object_is_handed_to_the_scene_that_it_is_for_and_goes_with_it()
    {
        Build("A", "B", "Game");
        var param = new SceneObject("Param");
        Load(new SceneConfig("Game", param), new SceneConfig("B"));
        Assert.Equal("Game", param.Scene.Name);
        Load(new SceneConfig("A"));
        Assert.True(param.IsGone);
        Assert.Equal([GameScenes.First, "A"], World.Scenes.Loaded.Select(scene => scene.Name));
    }

    /// <summary>An invitation can come while a match is loading.</summary>
    [Fact]
    public void A_set_that_is_asked_for_while_another_loads_comes_after_it()
    {
        Build("A", "B", "Game");
        World.MainThread.Post(() =>
        {
            Loader.LoadScenes([new("Game"), new("B")]);
            Loader.LoadScenes([new("A"), new("B")]);
        });
        Test.Step(30);
        Assert.Equal("A", ActiveScene);
        Assert.Equal([GameScenes.First, "A", "B"], World.Scenes.Loaded.Select(scene => scene.Name));
    }

    [Theory]
    // Nobody was asked for consent: time for that, and no advertisement.
    [InlineData(false, 1, 0, 5f)]
    [InlineData(true, 1, 1, 0.05f)]
    [InlineData(true, 3, 3, 2.05f)]
    [InlineData(true, int.MaxValue, 5, 4.05f)]
    public void An_advertisement_delays_the_start_but_never_stops_it(bool wasAsked, int shownAtTry, int tries, float seconds)
    {
        World.Prefs.SetInt(BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, wasAsked ? 1 : 0);
        _ = new TestPhone { TriesUntilAd = shownAtTry };
        MakerServices.BuildAds();
        Test.Step();
        var ads = BannoxManager.Instance!;
        var start = 0f;
        World.Scenes.Define("A", _ => start = World.Time.SinceStart);
        Build();
        Test.StepUntil(() => ActiveScene == "A");
        Assert.Equal((tries, tries > 0 && tries < 5), (ads.PromoCounter, ads.PromoWasShown));
        Assert.InRange(World.Time.SinceStart - start, seconds, seconds + 0.2f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void What_an_invitation_brings_before_the_first_menu_is_shown_stays(int wasAsked)
    {
        World.Prefs.SetInt(BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, wasAsked);
        _ = new TestPhone { TriesUntilAd = 3 };
        MakerServices.BuildAds();
        Test.Step();
        World.Scenes.Define("A", _ => { });
        World.Scenes.Define("Game", _ => { });
        Build();
        Test.Step(60);
        Load(new("Game"), new("A"));
        Test.Step(6 * 60);
        Assert.Equal("Game", ActiveScene);
        Assert.False(BannoxManager.Instance!.PromoWasShown);
    }

    /// <summary>As the game does it, within a frame.</summary>
    private void Load(params SceneConfig[] scenes)
    {
        World.MainThread.Post(() => Loader.LoadScenes([.. scenes]));
        Test.StepUntil(() => ActiveScene == scenes[0].Name);
    }

    private void Go(params string[] scenes) => Array.ForEach(scenes, Loader.SwitchToScene);

    /// <summary>A loader with these scenes, of which the first is active. "Game" is one that nobody goes back to.</summary>
    private void Build(params string[] scenes)
    {
        foreach (var name in scenes)
        {
            World.Scenes.Define(name, _ =>
            {
                var root = new SceneObject(SceneActivator.ObjectName);
                root.Add<SceneActivator>();
                new SceneObject("Content", root).Add<Witness>(witness => witness.Tell = what => log.Add($"{name} {what}"));
            });
        }
        Test.Load(_ =>
        {
            var it = new SceneObject(ZelSceneLoader.ObjectName);
            var root = new SceneObject("LoadingRoot", it);
            it.Add<ZelSceneLoader>(loader =>
            {
                loader.initialScenesNames = scenes.Length == 0 ? ["A"] : [.. scenes];
                loader.lastSceneIgnoreList = ["Game"];
                (loader.splashPanel, loader.loadingPanel) = (new SceneObject("Splash", root), new SceneObject("Loading", root));
                (loader.splashLoadingText, loader.loadingText) = (loader.splashPanel.Add<Label>(), loader.loadingPanel.Add<Label>());
            });
        }, GameScenes.First);
        if (scenes.Length == 0)
            return;
        Test.StepUntil(() => ActiveScene == scenes[0]);
        Assert.Equal([$"{scenes[0]} on"], log);
    }

    private sealed class Witness : Component
    {
        public Action<string>? Tell { get; set; }

        protected override void OnEnabled() => Tell!("on");

        protected override void OnDisabled() => Tell!("off");
    }
}

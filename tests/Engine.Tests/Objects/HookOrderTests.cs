namespace Engine.Tests.Objects;

public class HookOrderTests : WorldTest
{
    [Fact]
    public void A_scene_creates_all_then_enables_all_then_starts_and_updates_a_frame_later()
    {
        Test.Load(_ =>
        {
            var a = new SceneObject("a");
            a.Add<Recorder>();
            new SceneObject("b", a).Add<Recorder>();
            new SceneObject("hidden", a, active: false).Add<Recorder>();
            new SceneObject("c").Add<Recorder>().Enabled = false;
        });
        Assert.Equal("a.created b.created c.created a.enabled b.enabled a.start b.start", Recorder.TakeTold());
        Test.Step();
        Assert.Equal("a.frame b.frame", Recorder.TakeTold());

        World.Find("a")!.Destroy();
        Assert.NotNull(World.Find("a"));
        Test.Step();
        Assert.Equal("a.disabled b.disabled a.destroyed b.destroyed", Recorder.TakeTold());
        Assert.Null(World.Find("a"));
    }

    [Fact]
    public void An_object_that_moves_itself_while_it_is_created_is_enabled_in_its_turn()
    {
        Test.Load(_ =>
        {
            var lasting = new SceneObject("lasting").Add<Recorder>();
            lasting.Then = hook =>
            {
                if (hook == "created")
                    lasting.Object.SurviveSceneLoads();
            };
            new SceneObject("other").Add<Recorder>();
        });
        Assert.Equal("lasting.created other.created lasting.enabled other.enabled lasting.start other.start", Recorder.TakeTold());
    }

    [Fact]
    public void Hooks_may_hide_add_and_destroy_others()
    {
        Test.Load(_ =>
        {
            var hider = new SceneObject("hider");
            var hidden = new SceneObject("hidden", hider);
            var late = new SceneObject("late");
            hider.Add<Recorder>().Then = hook =>
            {
                if (hook != "created")
                    return;
                hidden.SetActive(false);
                late.SetActive(false);
                new SceneObject("added", hider).Add<Recorder>();
            };
            hidden.Add<Recorder>();
            late.Add<Recorder>();
        });
        Assert.Equal("hider.created added.created added.enabled hider.enabled added.start hider.start", Recorder.TakeTold());

        World.Scenes.Active.Roots[1].SetActive(true);
        Assert.Equal("late.created late.enabled", Recorder.TakeTold());
        World.Scenes.Active.Roots[1].Destroy();
        Test.Step();
        Assert.Equal("added.frame hider.frame late.disabled late.destroyed", Recorder.TakeTold());
    }

    [Fact]
    public void What_is_enabled_during_an_update_starts_before_it_is_seen_and_updates_in_the_next_frame()
    {
        var second = new SceneObject("second", active: false);
        second.Add<Recorder>();
        var first = new SceneObject("first").Add<Recorder>();
        first.Then = hook =>
        {
            if (hook == "frame")
                second.SetActive(true);
        };
        Test.Step();
        Assert.Equal("first.created first.enabled first.start first.frame second.created second.enabled second.start", Recorder.TakeTold());
        Test.Step();
        Assert.Equal("first.frame second.frame", Recorder.TakeTold());
    }

    [Fact]
    public void A_failing_hook_stops_only_itself()
    {
        Test.Expect("bad, creation hook");
        Test.Expect("bad, per-frame hook");
        new SceneObject("bad").Add<Recorder>(it => it.Then = hook =>
        {
            if (hook is "created" or "frame")
                throw new InvalidOperationException();
        });
        new SceneObject("good").Add<Recorder>();
        Test.Step();
        Assert.Equal(
            "bad.created bad.enabled good.created good.enabled bad.start good.start bad.frame good.frame", Recorder.TakeTold());
    }

    [Fact]
    public void Closing_tells_focus_pause_and_quit_before_anything_is_destroyed()
    {
        new SceneObject("it").Add<Recorder>();
        new SceneObject("hidden", active: false).Add<Recorder>();
        World.SetFocus(false);
        World.SetFocus(true);
        Recorder.TakeTold();
        World.Quit();
        Assert.Equal("it.focus(False) it.pause(True) it.quit", Recorder.TakeTold());
    }

    [Fact]
    public void A_window_that_is_minimised_has_no_focus_until_the_game_goes_on()
    {
        new SceneObject("it").Add<Recorder>();
        Recorder.TakeTold();
        World.SetPaused(true);
        World.SetFocus(false);
        // In this order on some systems.
        World.SetFocus(true);
        World.SetPaused(false);
        Assert.Equal("it.focus(False) it.pause(True) it.pause(False) it.focus(True)", Recorder.TakeTold());
    }

    [Fact]
    public void What_is_gone_counts_as_none_and_can_not_be_revived()
    {
        var it = new SceneObject("it");
        object held = it.Add<Recorder>();
        it.Destroy();
        Assert.True(held.Exists());
        Test.Step();
        Assert.False(held.Exists());
        Assert.Null(it.OrNone());
        Assert.Equal("it", it.Name);

        Test.Expect("adding Recorder");
        Test.Expect("switching it");
        Test.Expect("can't start on an inactive object");
        it.Add<Recorder>();
        it.SetActive(false);
        Assert.True(((Recorder)held).StartRoutine(Array.Empty<object>().GetEnumerator()).IsDone);
    }

    [Fact]
    public void Survivors_move_with_their_tree_and_are_found_after_a_load_in_place_of_all()
    {
        Test.Load(_ =>
        {
            var top = new SceneObject("top");
            new SceneObject("child", top).Add<Recorder>();
            new SceneObject("other").Add<Recorder>();
        });
        World.Find("child")!.SurviveSceneLoads();
        World.Scenes.Define("Second", _ => new SceneObject("new"));
        World.Scenes.LoadAlone("Second");
        Recorder.TakeTold();
        Test.Step();
        Assert.Equal("other.disabled other.destroyed child.frame", Recorder.TakeTold());
        Assert.Equal(["Second"], World.Scenes.Loaded.Select(scene => scene.Name));
        Assert.Equal(World.Scenes.Permanent, World.Find("child")!.Scene);
        Assert.Null(World.Find("other"));

        Assert.True(World.Scenes.Unload(World.Scenes.IndexOf("Second")));
        Assert.NotNull(World.Find("new"));
        Test.Step();
        Assert.Empty(World.Scenes.Loaded);
    }

    [Fact]
    public void Switching_it_before_or_while_it_is_created_only_counts_when_its_turn_comes()
    {
        new SceneObject("a").Add<Recorder>(a =>
        {
            a.Enabled = false;
            a.Then = hook =>
            {
                if (hook != "created")
                    return;
                a.Enabled = true;
                a.Object.SetActive(false);
                a.Object.SetActive(true);
                new SceneObject("b").Add<Recorder>();
            };
        });
        Assert.Equal("a.created b.created b.enabled a.enabled", Recorder.TakeTold());
    }

    [Theory]
    [InlineData("disabled", false)]
    [InlineData("destroyed", false)]
    [InlineData("disabled", true)]
    [InlineData("destroyed", true)]
    public void Last_hooks_find_their_neighbours_and_bring_nothing_to_life(string last, bool sceneGoes)
    {
        Recorder[] late = [];
        var scene = Test.Load(scene =>
        {
            var it = new SceneObject("it");
            var first = it.Add<Recorder>();
            it.Add<Recorder>().Then = hook =>
            {
                if (hook != last)
                    return;
                Assert.Same(first, it.Get<Recorder>());
                late = [it.Add<Recorder>(), new SceneObject("below", it).Add<Recorder>()];
                if (sceneGoes)
                    late = [.. late, new SceneObject("beside").Add<Recorder>()];
            };
        });
        if (sceneGoes)
            World.Scenes.Unload(scene.BuildIndex);
        else
            scene.Roots[0].Destroy();
        Test.Step();
        Assert.Equal(sceneGoes ? 3 : 2, late.Length);
        Assert.All(late, it => Assert.True(it.IsGone && it.Object.IsGone));
        Recorder.TakeTold();
        World.SetFocus(false);
        Test.Step();
        Assert.Equal("", Recorder.TakeTold());
    }

    [Fact]
    public void What_a_builder_marks_as_surviving_waits_for_its_fields_too()
    {
        Test.Load(_ =>
        {
            var it = new SceneObject("it");
            it.SurviveSceneLoads();
            it.Add<Recorder>();
            Assert.Equal("", Recorder.TakeTold());
        });
        Assert.Equal("it.created it.enabled it.start", Recorder.TakeTold());
    }
}

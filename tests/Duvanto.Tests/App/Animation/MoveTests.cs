using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto.Tests.App.Animation;

public sealed class MoveTests : MoveTest
{
    [Fact]
    public void An_object_follows_its_target_and_ends_as_its_child()
    {
        var moving = new SceneObject("Moving");
        Manager.AddGameObjToSceneParentDic(moving.Scene.Name, moving);
        var target = new SceneObject("Target") { LocalPosition = new Vector3(10, 0, 0), LocalScale = new Vector3(2) };
        var it = Mover();
        Pass(Frame);
        Start(it, At(1, new Vector3(1, 0, 0), target));
        Pass(0.5f);
        Assert.Equal((new Vector3(6, 0, 0), new Vector3(1.5f), moving), (it.Object.Position, it.Object.WorldScale, it.Object.Parent));
        target.Position = new Vector3(10, 8, 0);
        Pass(0.25f);
        Assert.Equal(new Vector3(9, 6, 0), it.Object.Position);
        target.SetActive(false);
        Pass(0.5f);
        target.SetActive(true);
        Assert.Equal(0.75f, it.timer);
        Pass(0.25f + Frame);
        Assert.Equal((target, new Vector3(1, 0, 0), Vector3.One), (it.Object.Parent, it.Object.LocalPosition, it.Object.LocalScale));
        Assert.True(it.IsAnimFinished());
        Assert.Empty(Manager.objsToMove);
    }

    [Theory]
    [InlineData(0.25f, 0.1464f, 0.25f)]
    [InlineData(0.5f, 0.5f, 0.5f)]
    [InlineData(0.75f, 0.75f, 0.8536f)]
    public void Each_half_of_a_way_is_eased_by_its_own_end(float seconds, float leavingSoftly, float arrivingSoftly)
    {
        var (leaving, arriving) = (Mover(), Mover());
        leaving.InitAnimation([At(1, Vector3.UnitX)], 0, SmoothType.SMOOTH_COSINE, null, null, true);
        Start(arriving, At(1, Vector3.UnitX) with { smoothLeft = SmoothType.SMOOTH_COSINE });
        Pass(seconds);
        Assert.Equal((leavingSoftly, arrivingSoftly), (MathF.Round(leaving.Object.Position.X, 4), MathF.Round(arriving.Object.Position.X, 4)));
    }

    [Fact]
    public void Frames_out_of_time_are_dropped_and_a_late_delay_gives_no_start_frame()
    {
        var it = Mover();
        Start(it, At(-1, Vector3.One), At(-0.5f, Vector3.One));
        Assert.Equal(AnimationType.NONE, it.animType);
        Start(it, At(0.25f, Vector3.Zero), At(0.25f, Vector3.One), At(0.125f, Vector3.One), At(0.5f, Vector3.UnitY));
        Assert.Equal([0, 0.25f, 0.5f], it.keyFrames.Select(frame => frame.time));
        it.InitAnimation([At(0.25f, Vector3.UnitX)], 0.5f, SmoothType.NONE, null, null, true);
        Pass(0.1875f);
        Assert.Equal(Vector3.Zero, it.Object.Position);
        Pass(Frame);
        Assert.Equal(Vector3.UnitX, it.Object.Position);
        Test.Expect("MoveAnimationScript.InitAnimation with no frames list!");
        Start(it);
    }

    [Fact]
    public void While_it_waits_an_object_stays_on_its_parent()
    {
        var parent = new SceneObject("Parent") { LocalScale = new Vector3(2) };
        var it = Mover(parent);
        it.Object.LocalPosition = Vector3.UnitX;
        it.InitAnimation([At(1, Vector3.Zero)], 0.5f, SmoothType.NONE, null, null, stayWithParentBeforeDelay: true);
        parent.Position = new Vector3(0, 4, 0);
        Pass(0.25f);
        Assert.Equal((null, new Vector3(2, 4, 0), new Vector3(2)), (it.Object.Parent, it.Object.Position, it.Object.WorldScale));
        Pass(0.5f);
        Assert.Equal(new Vector3(1, 2, 0), it.Object.Position);
    }

    [Fact]
    public void A_move_held_up_waits_where_it_is()
    {
        var it = Mover();
        Start(it, At(1, new Vector3(4, 0, 0)));
        Pass(0.5f);
        it.DelayAnimation(1);
        Pass(0.75f);
        Assert.Equal((2, 2), (it.Object.Position.X, it.GetLastFrame().time));
        Pass(0.5f);
        Assert.Equal(3, it.Object.Position.X);
        it.ForceStopAnimation(setLastFrameParams: false);
        Pass(1);
        Assert.Equal(3, it.Object.Position.X);
    }

    [Fact]
    public void Held_up_before_it_has_left_an_object_leaves_later()
    {
        var it = Mover();
        it.InitAnimation([At(1, new Vector3(4, 0, 0))], 0.5f, SmoothType.NONE, null, null, stayWithParentBeforeDelay: true);
        Pass(0.25f);
        it.DelayAnimation(0.125f);
        Pass(0.375f);
        Assert.Equal(0, it.Object.Position.X);
        Pass(0.25f);
        Assert.Equal(2, it.Object.Position.X);
    }

    [Fact]
    public void Held_up_before_the_middle_of_its_way_an_object_finds_it_where_it_was()
    {
        var it = Mover();
        Start(it, At(1, Vector3.Zero) with { avgXPosBetweenFrames = true }, At(2, new Vector3(8, 0, 0)));
        Pass(1 - Frame);
        it.DelayAnimation(1);
        Pass(1 + Frame);
        Assert.Equal(4, it.Object.Position.X);
    }

    [Fact]
    public void A_turn_through_the_edge_gives_no_NaN_and_no_rotation_blends_like_none()
    {
        var target = new SceneObject("Target") { LocalScale = new Vector3(0, 1, 1) };
        var it = Mover();
        Start(it, At(1, Vector3.UnitX, target), At(2, Vector3.UnitY) with { rotation = Rotation.AboutZ(90), avgXPosBetweenFrames = true }, At(3, Vector3.One));
        Pass(1.5f);
        Assert.Equal((0.5f, 45), (it.Object.LocalScale.X, MathF.Round(Rotation.AngleAboutZ(it.Object.WorldRotation), 3)));
        Assert.Equal(new Vector3(0.25f, 0.5f, 0), it.Object.Position);
    }

    [Fact]
    public void All_actions_run_once_in_order_even_if_one_fails()
    {
        List<string> called = [];
        void First() => called.Add("first");
        void Fail() => throw new InvalidOperationException("Refused.");
        void Next() => called.Add("next to last");
        void Last() => called.Add("last");
        Test.Expect("Refused.");
        var it = Mover();
        Start(
            it,
            At(0.25f, Vector3.UnitX) with { frameActions = [Fail, First] },
            At(0.5f, Vector3.UnitY) with { frameActions = [Next] },
            At(0.75f, Vector3.UnitZ) with { frameActions = [Last] });
        Pass(0.625f);
        Assert.Equal(["first"], called);
        Pass(1);
        Assert.Equal(["first", "next to last", "last"], called);
    }

    [Fact]
    public void An_action_at_the_end_can_send_the_object_on()
    {
        var (first, second) = (new SceneObject("First"), new SceneObject("Second") { LocalPosition = new Vector3(4, 0, 0) });
        var it = Mover();
        void GoOn() => Start(it, At(1, Vector3.Zero, second));
        Start(it, At(0.5f, Vector3.Zero, first) with { frameActions = [GoOn] });
        Pass(1.25f);
        Assert.InRange(it.Object.Position.X, 1, 3);
        Pass(0.5f);
        Assert.Equal((second, true), (it.Object.Parent, it.IsAnimFinished()));
        Assert.Empty(Manager.objsToMove);
    }

    [Fact]
    public void The_last_frame_takes_actions_once_and_gives_way_to_a_new_end()
    {
        var it = Mover();
        Start(it, At(1, Vector3.UnitX) with { frameActions = [it.SetDisabled], sprite = new Sprite(new Picture(1, 1)), height = 2 });
        List<FrameMethod> more = [it.SetDisabled, it.SetEnabled];
        it.AddLastFrameActions(more);
        Assert.Equal([it.SetEnabled], more);
        Assert.Equal([it.SetDisabled, it.SetEnabled], it.GetLastFrame().frameActions!);
        var merged = it.GetLastFrame().ApplyNewFrame(At(2, Vector3.UnitY) with { frameActions = [] });
        Assert.Equal((2, Vector3.UnitY, 2, 2), (merged.time, merged.targetPos, merged.height, merged.frameActions!.Count));
        Assert.NotNull(merged.sprite);
        it.RemoveLastFrameActions([it.SetDisabled]);
        Pass(1 + Frame);
        Assert.True(it.Object.Active);
    }
}

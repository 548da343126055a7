namespace Duvanto.Tests.App.Animation;

public sealed class DelayedActionTests : MoveTest
{
    private readonly List<string> called = [];

    [Fact]
    public void A_name_waits_once_and_actions_due_together_keep_their_order()
    {
        Manager.CallActionAfterTime(() => called.Add("A"), 0.5f, "A");
        Manager.CallActionAfterTime(() => called.Add("dropped"), 0, "A");
        Manager.CallActionAfterTime(() => called.Add("B"), 0.5f, "");
        Manager.CallActionAfterTime(() => called.Add("now"), 0, "");
        Assert.Empty(called);
        Pass(2 * Frame);
        Assert.Equal(["now"], called);
        Assert.True(Manager.HasActionQueuedWithName("A"));
        Pass(0.5f);
        Assert.Equal(["now", "A", "B"], called);
        Assert.False(Manager.CancelActionToCall("A"));
        Test.Expect("HasActionQueuedWithName called with empty idName!");
        Assert.False(Manager.HasActionQueuedWithName(""));
    }

    [Fact]
    public void An_action_that_cancels_itself_or_fails_harms_no_other()
    {
        Test.Expect("Refused.");
        Manager.CallActionAfterTime(() => called.Add("before"), 1, "before");
        Manager.CallActionAfterTime(
            () =>
            {
                Manager.CancelActionToCall("before");
                Manager.CancelActionToCall("self");
            },
            0, "self");
        Manager.CallActionAfterTime(() => throw new InvalidOperationException("Refused."), 0, "failing");
        Manager.CallActionAfterTime(() => called.Add("after"), 0, "after");
        Manager.CallActionAfterTime(() => called.Add("late"), 0.5f, "late");
        Pass(2);
        Assert.Equal(["after", "late"], called);
        Assert.Empty(Manager.actionsToUpdate);
    }

    [Fact]
    public void A_later_manager_only_names_its_scenes_parent()
    {
        SceneObject? parent = null;
        Test.Load(_ =>
        {
            parent = new SceneObject("Moving");
            new SceneObject("Later").Add<MoveAnimationManagerScript>().parentForMovingObjs = parent;
        });
        Assert.Same(Manager, MoveAnimationManagerScript.Instance);
        Assert.Null(World.Find("Later"));
        var it = Mover(new SceneObject("Place"));
        Assert.Same(parent, Manager.GetScriptsAnimParent(it));
    }
}

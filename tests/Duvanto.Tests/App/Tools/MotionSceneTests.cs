using System.Numerics;

namespace Duvanto.Tests.App.Tools;

/// <summary>Goes through the scene as a person would.</summary>
public sealed class MotionSceneTests : WorldTest
{
    private readonly MotionStage stage;

    public MotionSceneTests()
    {
        Test.Load(_ => AppServices.Build(), GameScenes.Services);
        Test.Load(MotionScene.Build, MotionScene.Name);
        stage = World.FindFirst<MotionStage>()!;
    }

    [Fact]
    public void All_discs_land_on_the_board_that_moved_meanwhile()
    {
        var (from, to) = (stage.Homes[0], stage.Homes[1]);
        Press("Fly");
        Test.Step(60);
        Assert.Contains(stage.Discs, disc => disc.Object.Parent == to.Cells);
        Press("Mix");
        Press("Hold");
        Press("Stop");
        var hanging = stage.Discs.Where(disc => disc.Object.Parent != to.Cells).Select(disc => disc.Object.Position).ToArray();
        Test.Step(60);
        Assert.Equal(hanging, stage.Discs.Where(disc => disc.Object.Parent != to.Cells).Select(disc => disc.Object.Position));
        Press("Fly");
        Press("Fly");
        Test.Step(180);
        Assert.All(stage.Discs, disc => Assert.Equal((to.Cells, Vector3.One, to.Face), (disc.Object.Parent, disc.Object.LocalScale, disc.Image!.Sprite)));
        Assert.Equal(DiscHome.Places.Count, stage.Discs.Select(disc => disc.Object.LocalPosition).Distinct().Count());
        Assert.Equal(("0", "52"), (from.Number.Text, to.Number.Text));
    }

    [Fact]
    public void Fifty_two_discs_fly_without_garbage()
    {
        stage.Enabled = false;
        foreach (var disc in stage.Discs)
        {
            var end = MoveAnimationScript.KeyFrame.CreateNewInstance();
            (end.time, end.targetObj, end.scale, end.height) = (1000, stage.Homes[1].Cells, Vector3.One, 1);
            disc.InitAnimation([end], 0, MoveAnimationScript.SmoothType.NONE, null, null, true);
        }
        Test.Step(300);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Test.Step(60);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void The_disc_below_the_finger_grows_unless_a_panel_lies_above_it()
    {
        var disc = stage.Discs[20].GetMyBaseItemScript()!;
        var place = Camera.ToScreen(Camera.Main, disc.Object.Position);
        World.Pointer.Press(place);
        Test.Step(12);
        Assert.Equal(1.25f, disc.Object.LocalScale.X);
        World.Pointer.Release(place);
        Press("Open");
        World.Pointer.Press(place);
        Test.Step(12);
        Assert.Equal(1, disc.Object.LocalScale.X);
    }

    private void Press(string button)
    {
        World.Find(button)!.Get<Button>()!.Clicked.Raise();
        Test.Step();
    }
}

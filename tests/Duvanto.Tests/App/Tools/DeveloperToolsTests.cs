using System.Numerics;

namespace Duvanto.Tests.App.Tools;

public sealed class DeveloperToolsTests : WorldTest
{
    public DeveloperToolsTests()
    {
        Test.Load(_ => AppServices.Build(), GameScenes.Services);
        (World.Device.Model, World.Device.Name) = ("A1", "");
        Test.Load(TestToolsScene.Build, TestSceneController.sceneName);
    }

    [Fact]
    public void A_value_has_one_row()
    {
        var values = World.FindFirst<DebugDisplayerScript>()!;
        values.DisplayValue("Type", "Console");
        values.DisplayValue("Type", "");
        values.DisplayValue("New", "1");
        Assert.Equal(
            [("Model", "A1"), ("Type", "Console"), ("New", "1")],
            values.currRowsList.Select(row => (row.GetName(), row.GetValue())));
        Assert.Null(values.AddDisplayRowToList("New", "2"));
        values.parentForRows = null;
        Assert.Equal(new Vector3(0, -3 * 84, 0), values.AddDisplayRowToList("Last", "1")!.Object.LocalPosition);
    }

    [Fact]
    public void Frame_times_settle()
    {
        Test.Step(200, 0.02f);
        Assert.Equal("20.0 ms (50 fps)", World.FindFirst<FPS>()!.Text);
    }

    [Fact]
    public void A_workers_answer_is_shown()
    {
        var test = World.FindFirst<TestThread>()!;
        test.btn!.Clicked.Raise();
        Assert.Equal("Result before thread: False", test.updatetext.Text);
        for (var tries = 0; tries < 200 && test.updatetext.Text != "Result after thread: True"; tries++)
        {
            Test.Step(6);
            Thread.Sleep(1);
        }
        Assert.Equal("Result after thread: True", test.updatetext.Text);
    }
}

using System.Numerics;

namespace Duvanto.Tests.Menus;

public sealed class RandomPlayerTests : MenuTest
{
    /// <summary>More find no more; for a long look, a hundred thousand take two minutes.</summary>
    private const int Actions = 300;

    /// <summary>No way is longer than this.</summary>
    private const int MostSteps = 8;

    [Fact]
    public void Whatever_is_pressed_nothing_fails_and_there_is_always_a_way_back()
    {
        World.Prefs.SetInt(PrefsManager.TUTORIAL_PLAYED_KEY, 1);
        World.Links.Opener = _ => true;
        StartProgram();
        var random = new Random(1);
        for (var i = 1; i <= Actions; i++)
        {
            Act(random);
            // A game's page in the store, a letter: nothing goes on below them.
            for (var tries = 0; World.Overlay.Cover != OverlayCover.Nothing && tries < 100; tries++)
            {
                World.Keys.Press(Key.Escape);
                Test.Step(5);
            }
            Test.StepUntil(() => ActiveScene != GameScenes.First);
            // Matches are other tests' matter.
            if (!SceneNames.MenuSet.Contains(ActiveScene))
            {
                World.MainThread.Post(ZelSceneLoadingHelper.LoadMenuScenes);
                Test.StepUntil(() => ActiveScene == SceneNames.Start);
            }
            if (i % 50 > 0)
                continue;
            var from = ActiveScene;
            for (var steps = 0; ActiveScene != SceneNames.Start; steps++)
            {
                Assert.True(steps < MostSteps, $"No way back from {from}.");
                PressBackKey();
            }
        }
    }

    private void Act(Random random)
    {
        var place = new Vector2(random.Next(1080), random.Next(1920));
        switch (random.Next(10))
        {
            case 0:
                World.Keys.Press(Key.Escape);
                break;
            case 1:
                World.Keys.Type("Ä日 x");
                World.Keys.Press(Enum.GetValues<Key>()[random.Next(5)]);
                break;
            case 2:
                World.Pointer.TurnWheel(place, new Vector2(0, random.Next(-5, 6)));
                break;
            case 3:
                World.Pointer.Press(place);
                World.Pointer.Move(place + new Vector2(0, random.Next(-600, 600)));
                Test.Step(random.Next(5));
                World.Pointer.Release(place);
                break;
            case 4:
                Test.Click(place);
                break;
            default:
                var buttons = World.FindAll<Button>();
                Test.Click(buttons[random.Next(buttons.Count)].Object);
                break;
        }
        Test.Step(random.Next(1, 30));
    }
}

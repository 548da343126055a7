using System.Numerics;
using QuilloAlpha.TicTacToe;
using QuilloTester;

namespace Samples.Tests;

public sealed class RandomPlayerTests : SampleTest<TicTacToe>
{
    /// <summary>For a long look, a hundred thousand take a minute.</summary>
    private const int Actions = 400;

    [Fact]
    public void Whatever_is_pressed_nothing_fails_and_there_is_always_a_way_back_to_the_choice()
    {
        World.Scenes.Define(ChoiceScene.Name, _ => ChoiceScene.Build());
        SampleScenes<TicTacToe>.Define(ChoiceScene.Name);
        SampleScenes<Tester>.Define(ChoiceScene.Name);
        World.Scenes.LoadBeside(ChoiceScene.Name);
        Test.Step(2);
        var random = new Random(1);
        for (var i = 1; i <= Actions; i++)
        {
            var buttons = World.FindAll<Button>();
            if (random.Next(8) == 0)
                World.Keys.Press(Key.Escape);
            else if (random.Next(5) == 0 || buttons.Count == 0)
                Test.Click(new Vector2(random.Next(1080), random.Next(1920)));
            else
                Test.Click(buttons[random.Next(buttons.Count)].Object);
            Test.Step(random.Next(1, 20));
            if (i % 50 > 0)
                continue;
            // Out of the match, its end, the page, the menu.
            for (var step = 0; step < 4 && World.Scenes.Active.Name != ChoiceScene.Name; step++)
            {
                World.Keys.Press(Key.Escape);
                Test.Step(60);
            }
            Assert.Equal(ChoiceScene.Name, World.Scenes.Active.Name);
        }
    }
}

using System.Numerics;
using Phone;

namespace Duvanto.Tests.Menus;

/// <summary>
/// Somebody who presses, drags, scrolls and types as it comes: in the menus, in matches, on the phone's sheets. An error that is logged
/// fails the test, too.
/// </summary>
public sealed class RandomPlayerTests : MenuTest
{
    /// <summary>More find no more; for a long look, a million take some minutes.</summary>
    private const int Frames = 3_000;

    private readonly Random random = new(1);
    private int frames;

    private bool IsCovered => World.Overlay.Cover != OverlayCover.Nothing;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whatever_is_pressed_nothing_fails_and_there_is_always_a_way_home(bool servesMaker)
    {
        World.Overlay.Root.Destroy();
        Test.Step();
        DesktopPhone.Bring(servesMaker);
        Log.Threshold = LogLevel.Error;
        StartProgram();
        while (frames < Frames)
        {
            for (var end = frames + random.Next(1_000); frames < end;)
                Act();
            GoHome();
        }
        Log.Threshold = LogLevel.Ordinary;
    }

    private void Act()
    {
        var place = Somewhere();
        switch (random.Next(20))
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
                Step(random.Next(5));
                World.Pointer.Release(Somewhere());
                break;
            case 4:
                World.SetPaused(true);
                Step(random.Next(5));
                World.SetPaused(false);
                break;
            default:
                World.Pointer.Press(place);
                World.Pointer.Release(place);
                break;
        }
        Step(random.Next(1, 30));
    }

    /// <summary>By the back key, and by any answer to a question that has to be answered.</summary>
    private void GoHome()
    {
        var from = ActiveScene;
        for (var tries = 0; ActiveScene != SceneNames.Start || PopUp.IsAnyShown || IsCovered; tries++)
        {
            Assert.True(tries < 60, $"No way home from {from}: {ActiveScene}, {PopUp.Top?.Object}, {World.Overlay.Cover}.");
            if (IsCovered && tries % 3 == 2)
                Test.Click(Somewhere());
            else
                World.Keys.Press(Key.Escape);
            Step(30);
        }
    }

    /// <summary>Mostly a button.</summary>
    private Vector2 Somewhere()
    {
        var buttons = IsCovered ? World.Overlay.Root.GetAllBelow<Button>() : World.FindAll<Button>();
        if (buttons.Count == 0 || random.Next(5) == 0)
            return new Vector2(random.Next(1080), random.Next(1920));
        World.LayOut();
        var corners = buttons[random.Next(buttons.Count)].Object.Rect!.WorldCorners();
        return Camera.ToScreen(Camera.Main, (corners[0] + corners[2]) / 2);
    }

    private void Step(int count)
    {
        Test.Step(count);
        frames += count;
        // The computer's worker needs real time, too.
        Thread.Sleep(1);
    }
}

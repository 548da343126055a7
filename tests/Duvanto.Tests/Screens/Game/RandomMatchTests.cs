using System.Numerics;
using Duvanto.Tests.Menus;

namespace Duvanto.Tests.Screens.Game;

/// <summary>Somebody who presses, drags, double-clicks and goes back as it comes. An error that is logged fails the test, too.</summary>
public sealed class RandomMatchTests : MenuTest
{
    private readonly Random random = new(7);
    private int frames;
    private int discs;

    private static ZelGameSceneController? Match => ZelGameSceneController.FindInstance();

    private static int Turn => Match?.qgmGameState?.currentBoardField.turn ?? 0;

    [Fact]
    public void Nothing_is_placed_below_a_panel_and_there_is_always_a_way_on()
    {
        Log.Threshold = LogLevel.Error;
        StartProgram(offersPopUp: true);
        var (before, since) = ("", 0);
        foreach (var mode in new[] { GameMode.HOT_SEAT, GameMode.SINGLE_PLAYER, GameMode.HOT_SEAT })
        {
            // Left to chance it would come to few matches.
            while (World.Scenes.Active == Loader.Scene)
                Act();
            ZelSceneLoadingHelper.LoadGameScenes(mode, isLocalGameToLoad: false);
            for (var end = frames + 5_000; frames < end;)
            {
                Act();
                var now = $"{ActiveScene}, panel {PopUp.Top?.Object.Name}, sheet {World.Overlay.Cover}, turn {Turn}";
                if (now != before)
                    (before, since) = (now, frames);
                Assert.True(frames - since < 4_000, $"No way on: {now}.");
            }
        }
        Assert.NotEqual(0, discs);
        Log.Threshold = LogLevel.Ordinary;
    }

    private void Act()
    {
        var place = Somewhere();
        switch (random.Next(PopUp.IsAnyShown || !World.HasFocus ? 8 : 30))
        {
            case 0:
                World.Keys.Press(Key.Escape);
                break;
            case 1 or 2:
                World.Pointer.Press(place);
                Step(random.Next(20));
                World.Pointer.Move(Somewhere());
                Step(random.Next(20));
                place = Somewhere();
                break;
            case 3 or 4:
                World.Pointer.Press(place);
                World.Pointer.Release(place);
                Step(random.Next(8, 30));
                break;
        }
        World.Pointer.Press(place);
        World.Pointer.Release(place);
        Step(random.Next(2, 40));
    }

    /// <summary>Mostly a button or a legal cell. Matches are seldom left by their menu button.</summary>
    private Vector2 Somewhere()
    {
        var moves = Match is { qgmGameState: { } state, board: var board } && random.Next(2) == 0
            ? ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(state.currentBoardField, state.rulesSet)
                .ConvertAll(cell => board.touchSpotsTab[cell.touchedX, cell.touchedY].Object)
            : [];
        var buttons = World.FindAll<Button>().ConvertAll(button => button.Object);
        if (Match.Exists() && random.Next(20) > 0)
            buttons.RemoveAll(it => it.Name == "Menu");
        var places = moves.Count > 0 ? moves : buttons;
        if (places.Count == 0 || random.Next(5) == 0)
            return new Vector2(random.Next(1080), random.Next(1920));
        World.LayOut();
        var it = places[random.Next(places.Count)];
        return Camera.ToScreen(Camera.Main, it.Rect?.WorldCorners() is { } corners ? (corners[0] + corners[2]) / 2 : it.Position);
    }

    private void Step(int count)
    {
        for (var i = 0; i < count; i++, frames++)
        {
            var (turn, isAsked, isBelowPanel) = (Turn, Match is { performingMove: true }, PopUp.IsAnyShown);
            Test.Step();
            if (Turn <= turn)
                continue;
            discs++;
            Assert.False(isAsked && isBelowPanel && PopUp.IsAnyShown, "A disc was placed below a panel.");
        }
        // The computer's worker needs real time too.
        Thread.Sleep(1);
    }
}

using QuilloZel.Serialization.Quillo;

namespace Duvanto.Tests.Screens.Game;

/// <summary>On the device that gets its states from the other one.</summary>
public sealed class OnlineGuestTests() : OnlineScreen(isHost: false)
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_waits_for_the_first_state_can_leave(bool byKey)
    {
        StartHere();
        if (byKey)
            Keys.Press(Key.Escape);
        else
            Press(Screen.menuButtons!.menuButton);
        StepOnline(() => Scenes.Active.Name == SceneNames.Start && !Device.InRoom);
    }

    [Fact]
    public void Who_waits_for_the_first_state_is_told_so()
    {
        StartHere();
        var text = Screen.waitingText!;
        Assert.Equal((true, "Loading"), (text.Active, text.Get<Label>()!.Text));
        StartThere();
        StepOnline(() => !Screen.gameIsBeforeFirstState);
        Assert.False(text.Active);
        var counters = new[] { Screen.topCounterBlackText, Screen.topCounterWhiteText, Screen.bottomCounterBlackText, Screen.bottomCounterWhiteText };
        Assert.Equal("2 2", string.Join(' ', counters.Where(it => it!.Object.Active).Select(it => it!.Text)));
    }

    [Fact]
    public void The_buttons_stay_where_they_are_when_the_opponent_is_there()
    {
        foreach (var user in new[] { Device.User, OtherDevice.User })
            user.Variables.Clear();
        StartHere();
        Test.Step();
        var menu = Screen.menuButtons!.menuButton.Object;
        var before = menu.Position;
        StartThere();
        StepOnline(() => !Screen.gameIsBeforeFirstState);
        Test.Step();
        Assert.Equal(before, menu.Position);
    }

    [Fact]
    public void An_opponent_who_leaves_before_the_first_state_is_told_of()
    {
        StartHere();
        OtherDevice.Logout();
        StepOnline(EndPanel.IsDialogOnTheScreen);
        Assert.Equal("Opponent left the game.", EndPanel.descDetailsText!.Text);
        StepOnline(() => !Device.InRoom);
        Assert.Equal(0, Device.Scores.Single().Score);
    }

    [Fact]
    public void An_opponent_who_is_gone_when_the_screen_has_loaded_leaves_nobody_in_the_room()
    {
        OtherDevice.Logout();
        ZelSceneLoadingHelper.LoadGameScenesAndStartMultiplayer();
        StepOnline(() => Scenes.ByName(ZelGameSceneController.SceneName) is not null);
        StepOnline(() => Scenes.Active.Name == SceneNames.Start && !Device.InRoom);
    }

    /// <summary>No state that a peer sends may cost the saved match, or leave the player on a screen without an exit.</summary>
    [Fact]
    public void A_strange_end_is_an_end()
    {
        var file = World.Device.DataFolder + ZelLocalGameStateManager.SAVED_JSON_GAMESTATE_FILENAME;
        File.WriteAllText(file, "a match against the computer");
        StartHere();
        StartThere();
        PlayUntilMyTurn();

        var state = (ZelGameState)State.Copy();
        state.rulesSet.gameMode = GameMode.SINGLE_PLAYER;
        state.playState = ZelGameState.PlayState.STATE_OVER;
        state.playersStates[0].id = state.playersStates[1].id = 9;
        state.aniMove.logicMove = new ZelMove(70, -5);
        var everything = DataDiff.CreateDiff(new Data(), new ZelGameStateSerializer().GameStateToData(state));
        OtherDevice.GameRoom.SendMessage(everything, OtherDevice.GameRoom.JoinedUsers.Single(user => !user.IsItMe));

        StepOnline(() => EndPanel.blackPanel!.Active && !Device.InRoom);
        Assert.True(File.Exists(file));
    }
}

using QuilloGame.Testing;
using QuilloSDK.Internal;

namespace Duvanto.Tests.BoardGame;

/// <summary>Matches over two devices, each with a screen of its own.</summary>
public class OnlineMatchTests : GameScene
{
    private readonly OnlineMatch online = new();
    private readonly HeadlessGameScreen guestScreen;

    public OnlineMatchTests()
    {
        QuilloPlatform.Current = new PlatformWithProfiles();
        guestScreen = new SceneObject("Guest").Add<HeadlessGameScreen>();
    }

    public override void Dispose()
    {
        base.Dispose();
        QuilloPlatform.Current = null;
    }

    private HeadlessGameScreen[] Screens => [Screen, guestScreen];

    [Fact]
    public void A_match_is_played_to_the_end_on_both_devices()
    {
        Start();
        ActingScreen();
        Assert.Equal(["Anna", "Ben"], Screen.Infos.Select(info => info.name));
        Assert.Equal(["Ben", "Anna"], guestScreen.Infos.Select(info => info.name));
        Assert.NotEqual(Screen.Infos[0].color, Screen.Infos[1].color);

        var random = new Random(3);
        for (var moves = 0; ActingScreen() is { } screen; moves++)
        {
            Assert.Equal(moves, screen.Shown!.currentBoardField.turn);
            PlayOneMove(screen, random);
        }

        StepUntil(() => !online.Host.InRoom && !online.Guest.InRoom);
        Assert.Equal(Screen.Shown!.currentBoardField.Text(), guestScreen.Shown!.currentBoardField.Text());
        Assert.Equal((Screen.Shown.result, Screen.Shown.winnerId), (guestScreen.Shown.result, guestScreen.Shown.winnerId));
        Assert.Null(guestScreen.Shown.historyFieldsManager);
        long[] expected = Screen.Shown.result == ZelResult.TIE ? [1, 1] : Screen.Shown.winnerId == online.Host.User.Id ? [3, 0] : [0, 3];
        Assert.Equal(expected, new[] { online.Host, online.Guest }.Select(device => device.Scores.Single().Score));
    }

    [Fact]
    public void A_country_in_letters_that_the_game_lacks_is_shown_by_its_code()
    {
        online.Guest.User.Country = "EG";
        Start();
        ActingScreen();
        Assert.Equal(["Poland", "EG"], Screen.Infos.Select(info => info.country));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_draw_can_be_declined_and_accepted(bool hostOffers)
    {
        LetBothKnowTheNewRules();
        Start();
        while (ActingScreen() == (hostOffers ? guestScreen : Screen) || ActingScreen()!.Shown!.currentBoardField.turn == 0)
            PlayOneMove(ActingScreen()!, new Random(1));

        var offerer = ActingScreen()!;
        Assert.Equal(ZelRulesSet.DrawOfferHumanMode.DRAW_OFFER_ON, offerer.Shown!.rulesSet.drawOfferHumanMode);
        offerer.Act(person => person.onOfferDraw(offerer));
        var other = ActingScreen()!;
        Assert.NotSame(offerer, other);
        Assert.Equal(1, other.Shown!.drawOffer.draw_offered);
        var turn = other.Shown.currentBoardField.turn;
        other.Act(person => person.onDrawDialogButton(other, isOkBtn: false));
        Assert.Same(offerer, ActingScreen());
        Assert.Equal((0, turn), (offerer.Shown.drawOffer.draw_offered, offerer.Shown.drawOffer.draw_declined));

        offerer.Act(person => person.onOfferDraw(offerer));
        Assert.Same(other, ActingScreen());
        other.Act(person => person.onDrawDialogButton(other, isOkBtn: true));
        Assert.Null(ActingScreen());
        StepUntil(() => !online.Host.InRoom && !online.Guest.InRoom);

        Assert.All(Screens, screen => Assert.Equal((ZelResult.TIE, -1), (screen.Shown!.result, screen.Shown.winnerId)));
        Assert.Equal([1, 1], new[] { online.Host, online.Guest }.Select(device => device.Scores.Single().Score));
    }

    [Theory]
    [InlineData(2, ZelResult.TIE, 0)]
    [InlineData(3, ZelResult.WIN, 3)]
    public void Who_leaves_early_gives_the_other_no_points(int turns, ZelResult result, long score)
    {
        LetBothKnowTheNewRules();
        Start();
        for (var turn = 0; turn < turns; turn++)
            PlayOneMove(ActingScreen()!, new Random(1));
        ActingScreen();
        guestScreen.Listener!.onQuit(guestScreen, isMenuExit: true);
        StepUntil(() => !online.Host.InRoom);

        Assert.Equal(("left", result), (Screen.Exit, Screen.Shown!.result));
        Assert.Equal(score, online.Host.Scores.Single().Score);
        Assert.Empty(online.Guest.Scores);
    }

    [Fact]
    public void There_is_no_match_without_an_opponent()
    {
        online.Guest.LoseConnection();
        StepUntil(() => !online.Guest.InRoom);
        Test.Step(5);
        online.Step();
        Assert.Null(Create(online.Host, Screen));
        Assert.Null(new ZelGameCreatorHelper().CreateMultiPlayerGame(online.Host.Quillo, null, GameMode.MULTI_PLAYER, Screen));
    }

    private void Start()
    {
        IGameHost? host = Create(online.Host, Screen), guest = Create(online.Guest, guestScreen);
        guest!.StartGame();
        host!.StartGame();
    }

    private static IGameHost? Create(TestDevice device, HeadlessGameScreen screen) =>
        new ZelGameCreatorHelper().CreateMultiPlayerGame(device.Quillo, device.GameRoom, GameMode.MULTI_PLAYER, screen);

    private void LetBothKnowTheNewRules()
    {
        foreach (var user in new[] { online.Host.User, online.Guest.User })
        {
            foreach (var rule in new[] { "supportsTieProposals", "requiredMovesNumberToRaport" })
                user.Variables[rule] = UserVariable.CreateBoolVariable(rule, true);
        }
    }

    /// <summary>Waits for the next person to act and gives its screen; none when the match is over.</summary>
    private HeadlessGameScreen? ActingScreen()
    {
        StepUntil(() => Screens.Any(screen => screen.AwaitsMove) || Screens.All(screen => screen.TimesReported > 0));
        return Array.Find(Screens, screen => screen.AwaitsMove);
    }

    private void StepUntil(Func<bool> isSo) => Test.StepUntil(
        () =>
        {
            online.Step();
            return isSo();
        },
        atMost: 60);
}

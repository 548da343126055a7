using Duvanto.Tests.BoardGame;
using QuilloGame.Testing;

namespace Duvanto.Tests.Screens.Game;

/// <summary>A test with the real screen on one device of an online match. At the other one sits somebody whose screen has no pictures.</summary>
/// <param name="isHost">The match is held on the device with the real screen.</param>
public abstract class OnlineScreen(bool isHost, WorldOptions? options = null) : MatchOnScreen(options)
{
    // There before the program starts its SDK.
    private readonly Connection connection = new(isHost);

    protected OnlineMatch Online => connection.Online;

    protected TestDevice Device => isHost ? Online.Host : Online.Guest;

    protected TestDevice OtherDevice => isHost ? Online.Guest : Online.Host;

    protected HeadlessGameScreen Other { get; private set; } = null!;

    protected ZelTimerDialogManager EndPanel => Screen.gameOverDialog.dialogGameManager;

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            connection.Platform.Dispose();
        }
    }

    protected void StartHere()
    {
        Other = new SceneObject("Other").Add<HeadlessGameScreen>();
        Other.Object.SurviveSceneLoads();
        ZelSceneLoadingHelper.LoadGameScenesAndStartMultiplayer();
        StepOnline(() => ZelGameSceneController.FindInstance() is { gameHost: not null });
    }

    protected void StartThere() => new ZelGameCreatorHelper()
        .CreateMultiPlayerGame(OtherDevice.Quillo, OtherDevice.GameRoom, GameMode.MULTI_PLAYER, Other)!.StartGame();

    /// <summary>Both place discs until so many have been placed and the person here is to move.</summary>
    protected void PlayUntilMyTurn(int turns = 3)
    {
        while (true)
        {
            StepOnline(() => BoardIsOpen || Other.AwaitsMove);
            if (Other.AwaitsMove)
                Other.Act(person => person.onMove(Other, LegalMoves()[0].touchedX, LegalMoves()[0].touchedY));
            else if (State.currentBoardField.turn < turns)
                PlaceDisc();
            else
                return;
        }
    }

    protected void StepOnline(Func<bool> isSo) => StepUntil(() =>
    {
        Online.Step();
        return isSo();
    });

    protected void WaitOnline(float seconds)
    {
        var end = Time.SinceStart + seconds;
        StepOnline(() => Time.SinceStart > end);
    }

    private sealed class Connection
    {
        public Connection(bool isHost)
        {
            foreach (var user in new[] { Online.Host.User, Online.Guest.User })
            {
                foreach (var rule in new[] { "supportsTieProposals", "requiredMovesNumberToRaport" })
                    user.Variables[rule] = UserVariable.CreateBoolVariable(rule, true);
            }
            Platform = new TestPlatform(isHost ? Online.Host : Online.Guest);
        }

        public OnlineMatch Online { get; } = new();

        public TestPlatform Platform { get; }
    }
}

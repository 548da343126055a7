using System.Collections;

namespace Duvanto.Tests.BoardGame;

/// <summary>
/// A game screen without pictures. It does for the players what the real one does: keeps a copy of what is shown, lets the person act,
/// and ends a finished match. The test is the person.
/// </summary>
public sealed class HeadlessGameScreen : ZelGameSceneController
{
    public IEventListener? Listener { get; private set; }

    /// <summary>The screen's own copy of the last state shown.</summary>
    public ZelGameState? Shown { get; private set; }

    public List<ZelGamePlayerInfo> Infos { get; private set; } = [];

    /// <summary>The person is asked to act.</summary>
    public bool AwaitsMove { get; private set; }

    /// <summary>How the match was left: "left" by the opponent, for the "menu" or for a "new" match.</summary>
    public string Exit { get; private set; } = "";

    public int TimesReported { get; private set; }

    protected override void OnCreated()
    {
        Object.Tag = Tag;
        debuggerEnabled = false;
        pawnManager = new SceneObject("Pawns", Object).Add<HeadlessPawnManager>();
    }

    // None of the parts that the real screen sets up and listens to.
    protected override void OnEnabled() { }

    protected override void OnStart() { }

    /// <summary>Lets the person act: the screen stops waiting first, as the real one does.</summary>
    public void Act(Action<IEventListener> action)
    {
        Assert.True(AwaitsMove, "The person is not asked to act.");
        AwaitsMove = false;
        action(Listener!);
    }

    public override void ShowGameState(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState)
    {
        Infos = gamePlayersInfos;
        Shown = (ZelGameState)gameState.Copy();
        if (gameState.Finished)
            FinishGame(gamePlayersInfos, gameState);
    }

    public override void FinishGame(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) => StartRoutine(EndMatch());

    public override void FinishAtOppLeft(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, bool isMenuExit)
    {
        Exit = "left";
        Report((ZelGameState)gameState.Copy());
    }

    public override void Quit(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState, bool isMenuExit)
    {
        Exit = isMenuExit ? "menu" : "new";
        if (gameState is not null)
            Report((ZelGameState)gameState.Copy());
    }

    public override void PerformMove() => AwaitsMove = true;

    public override void OnNotifyStateWithDelay() => StartRoutine(NotifyState());

    public override void SetEventListener(IEventListener? listener) => Listener = listener;

    private IEnumerator EndMatch()
    {
        yield return Wait.Seconds(0.3f);
        Report(Shown!);
        // In hot seat nobody may be listening: the real screen tells nobody either.
        Listener?.onGameFinished(this);
    }

    private IEnumerator NotifyState()
    {
        yield return Wait.Seconds(Dice.Range(1f, 2f));
        Listener?.onNotifyState(this);
    }

    private void Report(ZelGameState gameState)
    {
        Shown = gameState;
        AwaitsMove = false;
        TimesReported++;
        new ZelRaportGameHelper().RaportGameOverStats(gameState, Infos, pawnManager, totalSecondsPerGame: 60, UndoWasUsed);
    }

    public sealed class HeadlessPawnManager : ZelPawnManager
    {
        protected override void OnCreated()
        {
            foreach (var pawns in new[] { whitePawnList, blackPawnList })
            {
                for (var i = 0; i < 32; i++)
                    pawns.Add(new SceneObject($"Pawn {i}", Object).Add<ZelPawn>());
            }
        }

        public override PawnColor GetMyPawnColor() => PawnColor.UNDEFINED_PAWN;
    }
}

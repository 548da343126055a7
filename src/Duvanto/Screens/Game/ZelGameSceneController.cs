using QuilloZel.Pawns;

namespace QuilloZel;

/// <summary>What the players of a match need of the game screen.</summary>
public abstract class ZelGameSceneController : Component, ZelGameUI
{
    /// <summary>The tag by which the players and the discs find the screen.</summary>
    public const string Tag = "GameSceneControllerTag";

    public ZelPawnManager pawnManager = null!;
    public ZelHintManager? hintManager;

    /// <summary>An undo took effect in this match.</summary>
    public bool UndoWasUsed { get; set; }

    public abstract void ShowGameState(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    public abstract void FinishGame(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    public abstract void FinishAtOppLeft(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, bool isMenuExit);

    public abstract void Quit(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState, bool isMenuExit);

    public abstract void PerformMove();

    public abstract void OnNotifyStateWithDelay();

    public abstract void SetEventListener(IEventListener? listener);
}

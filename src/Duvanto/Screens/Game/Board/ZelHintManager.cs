namespace QuilloZel;

/// <summary>Shows where the side to move may place a disc.</summary>
public class ZelHintManager : Component
{
    public ZelGameSceneController gameSceneController = null!;

    public virtual void Init(ZelGameState gameState) { }

    public virtual void ShowPossibleMoves() { }

    public virtual void HideActivePossibleTargetMoves() { }

    public virtual void CheckPossibleTargetHints(ZelGameState gameState) { }

    /// <summary>Decides anew whether the hints are shown.</summary>
    public virtual void CheckPossibleHints() { }
}

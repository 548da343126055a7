using QuilloZel.Logic;

namespace QuilloZel;

/// <summary>The screen after a match.</summary>
public class ZelSummarySceneController : Component
{
    public const string sceneName = "SummaryScene";

    public static ZelSummarySceneController? FindInstance() => World.Current.FindFirst<ZelSummarySceneController>();

    public virtual void ShowSummary(
        List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, ZelField.CounterPawns counter,
        ZelGameOverReason gameOverReason, string? gameOverReasonDesc)
    { }
}

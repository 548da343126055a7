namespace QuilloZel;

/// <summary>Shows where the side to move may place a disc.</summary>
public abstract class ZelHintManager : Component
{
    /// <summary>Decides anew whether the hints are shown.</summary>
    public abstract void CheckPossibleHints();
}

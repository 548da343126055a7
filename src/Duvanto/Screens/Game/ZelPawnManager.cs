namespace QuilloZel.Pawns;

/// <summary>Owns the discs of the game screen. A disc stays in its list for the whole match, whatever colour it shows.</summary>
public abstract class ZelPawnManager : Component
{
    public List<ZelPawn> whitePawnList = [];
    public List<ZelPawn> blackPawnList = [];

    /// <summary>The local player's colour.</summary>
    public abstract PawnColor GetMyPawnColor();
}

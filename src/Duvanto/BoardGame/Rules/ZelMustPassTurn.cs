namespace QuilloZel.Logic;

/// <summary>Says that a side has no legal placement and must pass.</summary>
[Serializable]
public class ZelMustPassTurn
{
    public bool mustPassTurn;
    public PawnColor mustPassColor;

    public ZelMustPassTurn Copy() => (ZelMustPassTurn)MemberwiseClone();

    public override string ToString() => $"mustPassTurn: {mustPassTurn}, mustPassColor: {mustPassColor}";
}

namespace CardEngine;

/// <summary>A card.</summary>
public class CardScript : BaseItemScript
{
    /// <summary>It shows its face.</summary>
    public bool front;
}

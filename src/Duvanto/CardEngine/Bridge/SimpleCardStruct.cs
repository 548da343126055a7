namespace CardEngine;

/// <summary>A card as a game describes it.</summary>
public struct SimpleCardStruct
{
    /// <summary>Its id, which is its place among the table's cards.</summary>
    public int index;

    /// <summary>The id of its pile; negative for none.</summary>
    public int containerIndex;

    public bool wildCard;

    // Places in a set of pictures.
    public int frontSpriteIndex;
    public int backSpriteIndex;

    public int sortValue;
    public int cardValue;
    public int points;

    /// <summary>For its scene object; empty for that of the template.</summary>
    public string? name;
}

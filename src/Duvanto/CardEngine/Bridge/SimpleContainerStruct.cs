namespace CardEngine;

/// <summary>A pile as a game describes it.</summary>
public struct SimpleContainerStruct
{
    public int index;
    public int points;
    public string? name;
}

namespace QuilloZel;

/// <summary>A player's name, the line below it and the player's colour.</summary>
public sealed class ZelSingleMultiPlayerPanel : Component
{
    public Label playerNameText = null!;
    public Label countryNameText = null!;
    public ZelPawnIcon pawnIcon = null!;
}

namespace Duvanto;

/// <summary>The sorting layers of the game screen, lowest first. Canvases without a layer lie above them all.</summary>
public static class GameLayers
{
    public const int Table = 0;

    /// <summary>The players' bars: the trays stand on them, so that discs fly over everything.</summary>
    public const int PlayerBars = 1;

    public const int Trays = 2;

    public const int Pawns = 3;

    public const int FlyingPawns = 4;
}

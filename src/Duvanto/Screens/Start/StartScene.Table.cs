using System.Numerics;

namespace Duvanto;

/// <summary>The board on the table.</summary>
public static partial class StartScene
{
    private const float BoardScale = 1.32f;
    private const float Pitch = 119.15f * BoardScale;
    private const float DiscSize = 128 * BoardScale;

    private const float TiltDegrees = -11;

    /// <summary>So far to the left that the frame runs from edge to edge of the screen.</summary>
    private static readonly Vector2 boardCentre = new(-70, -806);

    /// <summary>One string for each row of cells, from above. Capitals turn over and back again.</summary>
    private static readonly string[] position = ["........", "bWWWWWb.", "...b.w..", ".b.wwb..", "..b.w...", "...b...."];

    /// <summary>Gives the picture of the whole board, most of which lies beyond the screen.</summary>
    private static Image BuildTable(SceneObject body)
    {
        var whole = Make.Skinned("WholeBoard", body, "wholeStartBoard");
        whole.Rect.Place(Theme.Centre, boardCentre, new Vector2(1900));
        whole.Object.Add<SeenBesideScreen>(it => it.Choose());
        var part = Make.Skinned("Board", body, "startBoard");
        part.Rect.Place(Theme.Centre, new Vector2(0, -630), new Vector2(1080, 1340));

        var discs = Make.Box("Discs", body);
        discs.Rect!.Place(Theme.Centre, boardCentre, Vector2.Zero);
        var wave = discs.Add<DiscWave>();
        for (var y = 0; y < position.Length; y++)
        {
            for (var x = 0; x < 8; x++)
            {
                var cell = position[y][x];
                if (cell == '.')
                    continue;
                var it = Make.Box("Disc", discs);
                it.Rect!.Place(Theme.Centre, Tilted(new Vector2(2 + (x - 3.5f) * Pitch, -1 + (3.5f - y) * Pitch)), new Vector2(DiscSize));
                var disc = it.Add<TurningDisc>();
                (disc.IsWhite, disc.Reach) = (cell != 'b', Reach.Window);
                if (char.IsUpper(cell))
                    wave.Discs.Add(disc);
            }
        }
        return whole;
    }

    private static Vector2 Tilted(Vector2 place) => Vector2.Transform(place, Matrix3x2.CreateRotation(TiltDegrees * MathF.PI / 180));
}

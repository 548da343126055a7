using System.Numerics;

namespace Duvanto;

/// <summary>The board on the table.</summary>
public static partial class StartScene
{
    private const float DiscScale = 1.32f;
    private const float Pitch = 119.15f * DiscScale;

    private const float TiltDegrees = -11;

    /// <summary>So far to the left that the frame runs from edge to edge of the screen.</summary>
    private static readonly Vector2 boardCentre = new(-70, -806);

    /// <summary>One string for each row of cells, from above. Capitals turn over and back again.</summary>
    private static readonly string[] position = ["........", "bWWWWWb.", "...b.w..", ".b.wwb..", "..b.w...", "...b...."];

    private static void BuildTable(SceneObject body)
    {
        var board = Make.Skinned("Board", body, "startBoard");
        board.Rect.Place(Theme.Centre, boardCentre, new Vector2(1900));
        var prefix = $"piece_duvanto{(int)PrefsManager.Instance.StoneSet + 1}_";
        var clips = Resources.Clips("Pictures/Discs/clips", prefix);
        var wave = board.Object.Add<DiscWave>();
        (wave.ToBlack, wave.ToWhite) = (prefix + "A-to-B", prefix + "B-to-A");
        Clip[] turns = [clips[wave.ToBlack], clips[wave.ToWhite]];
        for (var y = 0; y < position.Length; y++)
        {
            for (var x = 0; x < 8; x++)
            {
                var cell = position[y][x];
                if (cell == '.')
                    continue;
                var disc = Make.Box("Disc", board.Object);
                disc.Rect!.Place(Theme.Centre, Tilted(new Vector2(2 + (x - 3.5f) * Pitch, -1 + (3.5f - y) * Pitch)), Vector2.Zero);
                if (char.IsUpper(cell))
                    wave.Discs.Add(disc);
                var start = cell == 'b' ? 0 : 1;
                Part("Shadow", disc, Array.ConvertAll(turns, clip => new Clip(clip.Name, clip.Shadows, clip.FrameSeconds)), start);
                Part("Top", disc, turns, start);
            }
        }

        // A disc at rest looks like one that has just been turned to white.
        static void Part(string name, SceneObject disc, Clip[] turns, int start)
        {
            var image = Make.Box(name, disc).Add<Image>();
            image.IsTouchTarget = false;
            image.Sprite = turns[start].Frames[^1];
            image.Rect.Place(Theme.Centre, Vector2.Zero, image.PreferredSize * DiscScale);
            image.Object.Add<SpriteClips>().Clips = [new Clip("rest", [image.Sprite]), .. turns];
        }
    }

    private static Vector2 Tilted(Vector2 place) => Vector2.Transform(place, Matrix3x2.CreateRotation(TiltDegrees * MathF.PI / 180));
}

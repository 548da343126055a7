using System.Numerics;

namespace Look;

/// <summary>Small discs and sparks that burst out from behind the winner, and turn over and over as they float down.</summary>
public sealed class Confetti : Component
{
    private const int Pieces = 56;
    private const float Gravity = 950;

    /// <summary>The share of its speed that a piece loses in a second.</summary>
    private const float Drag = 1.5f;

    private const float Floor = -1100;

    /// <summary>Front and back.</summary>
    private static readonly (string, string)[] kinds = [("disc-white", "disc-dark"), ("disc-gold", "disc-gold"), ("disc-dark", "disc-white"), ("spark", "spark")];

    private readonly List<Piece> pieces = [];
    private float wait;

    public float Delay { get; set; }

    /// <summary>The place that they come from.</summary>
    public Vector2 Source { get; set; }

    /// <summary>For the scene's builder: made when first seen, the pieces would hold up the winner's panel.</summary>
    public void MakePieces()
    {
        for (var i = 0; i < Pieces; i++)
        {
            var (front, back) = kinds[i % kinds.Length];
            var image = Make.Picture($"Piece {i}", Object, $"Pictures/Interface/particles/{front}");
            image.Rect.Place(Theme.Centre, Vector2.Zero, image.PreferredSize);
            image.Reach = Reach.Window;
            pieces.Add(new Piece(image, Resources.Sprite($"Pictures/Interface/particles/{back}")!));
        }
    }

    protected override void OnEnabled()
    {
        wait = Delay;
        foreach (var piece in pieces)
            piece.Load(Source);
    }

    protected override void OnFrame()
    {
        wait -= Time.Delta;
        if (wait > 0)
            return;
        foreach (var piece in pieces)
            piece.Move(Time.Delta);
    }

    private sealed class Piece(Image image, Sprite back)
    {
        private readonly Sprite front = image.Sprite!;
        private Vector2 speed;
        private float turn;
        private float turnsPerSecond;

        public void Load(Vector2 place)
        {
            image.Rect.AnchoredPosition = place;
            image.Color = Color.White.WithAlpha(0);
            // Most fly upwards.
            var (sin, cos) = MathF.SinCos(Dice.Range(-1f, 1f) * Dice.Range(0.2f, 2.2f));
            speed = new Vector2(sin, cos) * Dice.Range(900f, 2300f);
            turn = Dice.Range(0f, 1f);
            turnsPerSecond = Dice.Range(0.5f, 1.6f);
            image.Object.LocalRotation = Rotation.AboutZ(Dice.Range(0f, 360f));
        }

        public void Move(float seconds)
        {
            if (image.Rect.AnchoredPosition.Y < Floor)
                return;
            image.Color = Color.White;
            speed -= (speed * Drag + new Vector2(0, Gravity)) * seconds;
            image.Rect.AnchoredPosition += speed * seconds;
            turn += turnsPerSecond * seconds;
            var width = MathF.Cos(turn * MathF.Tau);
            image.Sprite = width > 0 ? front : back;
            image.Object.LocalScale = new Vector3(Math.Max(Math.Abs(width), 0.15f), 1, 1);
        }
    }
}

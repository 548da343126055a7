using System.Numerics;

namespace Look;

/// <summary>Small discs and sparks that fly up behind the winner and rain down.</summary>
public sealed class Confetti : Component
{
    private const int Pieces = 36;
    private const float Gravity = 900;
    private const float Floor = -1100;

    private static readonly string[] kinds = ["disc-gold", "disc-white", "disc-dark", "spark"];

    private readonly List<Piece> pieces = [];
    private float wait;

    /// <summary>For the scene's builder: made when first seen, the pieces would hold up the winner's panel.</summary>
    public void MakePieces()
    {
        for (var i = 0; i < Pieces; i++)
        {
            var image = Make.Picture($"Piece {i}", Object, $"Pictures/Interface/particles/{kinds[i % kinds.Length]}");
            image.Rect.Place(Theme.Centre, Vector2.Zero, image.PreferredSize);
            pieces.Add(new Piece(image));
        }
    }

    protected override void OnEnabled()
    {
        wait = 1.05f;
        foreach (var piece in pieces)
            piece.Launch();
    }

    protected override void OnFrame()
    {
        wait -= Time.Delta;
        foreach (var piece in pieces)
            piece.Move(wait > 0 ? 0 : Time.Delta);
    }

    private sealed class Piece(Image image)
    {
        private Vector2 speed;
        private float spin;
        private float angle;

        public void Launch()
        {
            image.Rect.AnchoredPosition = new Vector2(Dice.Range(-80f, 80f), 180 + Dice.Range(-80f, 80f));
            image.Color = Color.White.WithAlpha(0);
            speed = new Vector2(Dice.Range(-420f, 420f), Dice.Range(300f, 1250f));
            spin = Dice.Range(-240f, 240f);
        }

        public void Move(float seconds)
        {
            if (image.Rect.AnchoredPosition.Y < Floor)
                return;
            if (seconds > 0)
                image.Color = Color.White;
            speed.Y -= Gravity * seconds;
            image.Rect.AnchoredPosition += speed * seconds;
            angle += spin * seconds;
            image.Object.LocalRotation = Rotation.AboutZ(angle);
        }
    }
}

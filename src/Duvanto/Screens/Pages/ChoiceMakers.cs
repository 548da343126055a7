using System.Numerics;
using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>Makers for what is chosen by its looks: pieces of the board with discs on them.</summary>
public static class ChoiceMakers
{
    private const float ChoiceNameHeight = 96;

    /// <summary>How far a piece of the board stands inside its picture.</summary>
    private const float PieceMargin = 20;

    /// <summary>How much larger than its field a disc's picture is.</summary>
    private const float DiscPerField = 1.07f;

    /// <summary>The part of a choice that discs are put on.</summary>
    public static SceneObject Piece(this Button choice) => choice.Object.Child("Piece")!;

    extension(Make)
    {
        /// <summary>
        /// What is chosen by its looks: a piece of the board to put discs on, with its name below. The check mark is a frame around the piece.
        /// Below the button stands no other text.
        /// </summary>
        /// <param name="piece">A piece of the current skin's board, or the path of a picture.</param>
        public static Button Choice(string name, SceneObject parent, string piece, string text = "", int size = Theme.ButtonSize)
        {
            var button = Make.PictureButton(name, parent);
            var picture = piece.Contains('/') ? Make.Picture("Piece", button.Object, piece) : Make.Skinned("Piece", button.Object, piece);
            var area = (picture.Sprite ?? SkinsManager.instance!.GetSprite(piece)!).Size * 100;
            button.Object.Rect!.Place(Theme.Centre, Vector2.Zero, area + new Vector2(0, ChoiceNameHeight));
            picture.Rect.Place(Theme.Top, new Vector2(0, -area.Y / 2), area);

            var label = Make.Label("Text", button.Object, text, size);
            label.Alignment = label.Rect.Pivot = Theme.Top;
            label.BalancesLines = true;
            label.Rect.Place(Theme.Bottom, new Vector2(0, ChoiceNameHeight - 18), new Vector2(area.X, 100));

            var chosen = Make.Picture("Chosen", picture.Object, "Pictures/Interface/chosen");
            const float outside = PieceMargin - 28;
            chosen.Rect.Fill(outside, outside, outside, outside);
            chosen.Object.Add<Appear>().From = 0.97f;
            Make.Picture("Check", chosen.Object, "Pictures/Interface/check").Rect.Place(Vector2.One, new Vector2(-26, -26), new Vector2(Theme.IconSize));
            chosen.Object.SetActive(false);
            button.Get<ButtonScript>()!.checkObj = chosen.Object;
            return button;
        }

        /// <summary>A disc with its shadow, as the player has chosen them unless something else is given.</summary>
        /// <param name="look">As in <see cref="OwnDisc.Look"/>.</param>
        public static Image Disc(SceneObject parent, string look, Vector2 place, float size, StoneSet? stones = null, StoneColors? colours = null)
        {
            Make.Picture("Shadow", parent, "Pictures/Discs/shadow/rest").Rect.Place(Theme.Centre, place, new Vector2(size));
            var disc = Make.Box("Disc", parent).Add<Image>();
            disc.IsTouchTarget = false;
            disc.Rect.Place(Theme.Centre, place, new Vector2(size));
            disc.Object.Add<OwnDisc>(own => (own.Look, own.Stones, own.Colours) = (look, stones, colours)).Show();
            return disc;
        }

        /// <summary>Discs on a piece of the board.</summary>
        /// <param name="lines">w and b for white and black ones, or those that stand for them; any other letter for an empty field.</param>
        public static void Discs(SceneObject piece, float field, string[] lines, StoneSet? stones = null, StoneColors? colours = null)
        {
            for (var y = 0; y < lines.Length; y++)
            {
                for (var x = 0; x < lines[y].Length; x++)
                {
                    if (lines[y][x] is not ('w' or 'b'))
                        continue;
                    var place = new Vector2(x - (lines[y].Length - 1) / 2f, (lines.Length - 1) / 2f - y) * field;
                    Disc(piece, lines[y][x] == 'w' ? "white" : "black", place, field * DiscPerField, stones, colours);
                }
            }
        }

        /// <summary>A disc that carries an icon. Gives the icon.</summary>
        public static Image SignedDisc(SceneObject parent, string icon, Vector2 place, float size, bool isWhite = true)
        {
            Disc(parent, isWhite ? "plain-white" : "plain-black", place, size, colours: StoneColors.BLACK_WHITE);
            var sign = Make.Icon("Sign", parent, icon, size * 0.43f);
            sign.Color = isWhite ? Theme.OnAccent : Theme.Text;
            sign.Rect.AnchoredPosition = place;
            return sign;
        }
    }
}

using System.Numerics;

namespace Phone;

/// <summary>Shows the companion games: on banners, over the whole screen, in the store.</summary>
internal static class GamePictures
{
    /// <param name="isTall">For a place that is nearly square.</param>
    public static SceneObject Banner(SceneObject parent, CompanionGame game, bool isTall)
    {
        var face = SheetParts.Box(game.Key, parent);
        var picture = SheetParts.Show(face, $"Games/{game.Key}-{(isTall ? "box" : "banner")}");
        picture.IsTouchTarget = true;
        var name = SheetParts.Write("Name", face, game.Name, isTall ? 84 : 56, SheetParts.Text, FontStyle.Bold);
        name.Alignment = new Vector2(isTall ? 0.5f : 0, 0.5f);
        // The pictures keep this part free.
        (name.Rect.AnchorMin, name.Rect.AnchorMax) = isTall ? (new Vector2(0.16f, 0.74f), new Vector2(0.84f, 0.94f)) : (new Vector2(0.05f, 0.1f), new Vector2(0.5f, 0.9f));
        name.Rect.OffsetMin = name.Rect.OffsetMax = Vector2.Zero;
        return face;
    }
}

using System.Numerics;

namespace Duvanto;

/// <summary>What lies in the dark below the board: other games or the stars, and room for the banner.</summary>
public static partial class StartScene
{
    private const float DuskHeight = 250;

    private static void BuildFoot(SceneObject body, ZelStartMenuController menu)
    {
        var foot = BannerRoom(body);
        var top = Theme.Gap + GamesShelf.Height + GamesShelf.TitleHeight;
        var dark = Make.Cover("Dark", foot, Theme.Foot);
        dark.IsTouchTarget = false;
        dark.Rect.OffsetMax = dark.Rect.OffsetMax with { Y = top };
        Dusk("Dusk", 0, 0, Reach.Screen);
        Dusk("DuskLeft", -Make.WidestMargin, 0, Reach.Margins).AnchorMax = new Vector2(0, 1);
        Dusk("DuskRight", 0, Make.WidestMargin, Reach.Margins).AnchorMin = Vector2.One;

        var games = GamesShelf.Build(foot, offersStars: MakerServices.AreThere);
        games.Object.Rect!.Place(Theme.Top, new Vector2(0, Theme.Gap), games.Object.Rect.SizeDelta);
        (menu.recGamesScript, menu.rtgBoxScript) = (games, games);
        var opinion = menu.Object.Add<ZelRTGPanelScript>();
        opinion.recGamesPanel = games;
        foreach (var game in (RecAppPanel[])[games.appPanel1!, games.appPanel2!, games.appPanel3!])
        {
            game.additionalOnClick.Bind(opinion.AdditionalClickPanel, game);
            game.additionalOnClick.Bind(menu.OnRecGameClicked);
        }

        // The board fades into the dark, beside the screen too.
        RectArea Dusk(string name, float left, float right, Reach reach)
        {
            var dusk = Make.Picture(name, foot, "Pictures/Interface/foot");
            dusk.Reach = reach;
            dusk.Rect.AnchorMin = new Vector2(0, 1);
            // It reaches into the dark: in windows of some sizes a line of the board would show between them.
            (dusk.Rect.OffsetMin, dusk.Rect.OffsetMax) = (new Vector2(left, top - 4), new Vector2(right, top + DuskHeight));
            return dusk.Rect;
        }
    }

    /// <summary>Where no banner comes, what lies in the dark stands lower, and more of the board is seen.</summary>
    private static SceneObject BannerRoom(SceneObject parent)
    {
        if (MakerServices.AreThere)
            return Make.Foot(parent);
        var rim = Make.Box("Foot", parent);
        (rim.Rect!.AnchorMax, rim.Rect.Pivot, rim.Rect.SizeDelta) = (new Vector2(1, 0), Theme.Bottom, new Vector2(0, Theme.Gap));
        return rim;
    }
}

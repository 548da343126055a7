using System.Numerics;

namespace Duvanto;

/// <summary>Builds the panel with the maker's other games, side by side, or in their place five discs to rate this one.</summary>
public static class GamesShelf
{
    public const float Width = 940;
    public const float Height = 184;

    /// <summary>What the games' title takes above the shelf.</summary>
    public const float TitleHeight = 64;

    private const float IconSize = 124;
    private const float StarSize = 116;
    private const int Stars = 5;

    /// <param name="offersStars">Whether it may ask for a rating.</param>
    public static RecGamesPanel Build(SceneObject parent, bool offersStars)
    {
        var it = Make.Box("Shelf", parent);
        it.Rect!.Pivot = Theme.Bottom;
        it.Rect.Place(Theme.Bottom, Vector2.Zero, new Vector2(Width, Height));
        var panel = it.Add<RecGamesPanel>();
        var content = Content("Games", it);
        panel.titleText = Make.Label("Title", content, "", Theme.SmallestSize);
        panel.titleText.Color = Theme.QuietText;
        panel.titleText.Rect.Place(Theme.Top, new Vector2(0, TitleHeight - 24), new Vector2(Width, 48));
        var games = Make.Box("Row", content);
        games.Add<RowLayout>(row => (row.Lengths, row.StretchAcross) = (ChildLength.Shared, true));
        (panel.appPanel1, panel.appPanel2, panel.appPanel3) = (BuildGame("Game 1", games), BuildGame("Game 2", games), BuildGame("Game 3", games));
        games.Add<BestFitLabelAdjuster>(names =>
        {
            (names.canvas, names.minTextSize, names.maxTextSize) = (parent.GetAbove<Canvas>(), 24, Theme.SmallestSize);
            names.labelList = [panel.appPanel1.appNameLabel!, panel.appPanel2.appNameLabel!, panel.appPanel3.appNameLabel!];
        });
        panel.mainPanels = [content];
        if (offersStars)
        {
            panel.mainPanels.Add(Content("Rating", it));
            BuildStars(panel, panel.mainPanels[^1]);
        }
        return panel;
    }

    private static SceneObject Content(string name, SceneObject shelf)
    {
        var content = Make.Box(name, shelf);
        content.Add<Appear>().From = 1;
        // Until there is something to show.
        content.SetActive(false);
        return content;
    }

    /// <summary>The whole tile can be pressed, the name too.</summary>
    private static RecAppPanel BuildGame(string name, SceneObject games)
    {
        var tile = Make.Box(name, games).Add<RecAppPanel>();
        var button = Make.PictureButton("Open", tile.Object);
        var icon = Make.Box("Icon", button.Object).Add<RawImage>();
        icon.IsTouchTarget = false;
        icon.Rect.Place(Theme.Top, new Vector2(0, -IconSize / 2), new Vector2(IconSize));
        tile.appIconBtn = button.Object.Add<AppIconBtn>();
        tile.appIconBtn.rawImg = icon;
        tile.appNameLabel = Make.Label("Name", button.Object, "", Theme.SmallestSize);
        tile.appNameLabel.Color = Theme.QuietText;
        tile.appNameLabel.Rect.Place(Theme.Bottom, new Vector2(0, 24), new Vector2(290, 48));
        return tile;
    }

    private static void BuildStars(RecGamesPanel panel, SceneObject it)
    {
        panel.rateTopText = Make.Label("Title", it, "", Theme.SmallestSize);
        panel.rateTopText.Color = Theme.QuietText;
        panel.rateTopText.Rect.Place(Theme.Top, Vector2.Zero, new Vector2(Width, 48));
        var row = Make.Box("Row", it);
        row.Rect!.Place(Theme.Bottom, new Vector2(0, 86), new Vector2(Width, Theme.ButtonHeight));
        row.Add<RowLayout>().Spacing = 4;
        for (var i = 1; i <= Stars; i++)
        {
            var star = Make.PictureButton($"Star {i}", row);
            star.Object.Rect!.Size = new Vector2(StarSize);
            star.Object.Add<RawImage>().Picture = OwnStar("empty");
            var chosen = Make.Box("Chosen", star.Object);
            chosen.Add<RawImage>(image => (image.Picture, image.IsTouchTarget) = (OwnStar("full"), false));
            chosen.Add<Appear>().From = 0.8f;
            chosen.SetActive(false);
            panel.rateButtons.Add(star);
        }
        Make.Box("Space", row).Rect!.Size = new Vector2(20, 1);
        panel.acceptRateButton = Make.Button("Rate", row, "");
        panel.acceptRateButton.Object.Rect!.Size = new Vector2(300, Theme.ButtonHeight);
        panel.acceptRateButton.Get<ButtonScript>()!.SetInteractibility(false);
        panel.rateButtonText = panel.acceptRateButton.TextLabel();

        // For a feed whose own ones have got lost.
        static Picture? OwnStar(string name) => Resources.Picture($"{RecGamesPanel.DEFAULT_REC_GAMES_FOLDER_PATH}star-{name}");
    }
}

namespace Duvanto;

/// <summary>Shows the pictures that go with what is shared, as they are composed, in all languages.</summary>
public static class SharePicturesScene
{
    public const string Name = "SharePictures";

    private const float ButtonsTop = 440;

    public static void Build(Scene scene)
    {
        new SceneObject(nameof(ZelQuilloManager)).Add<ZelQuilloManager>();
        new SceneObject(nameof(TexturesScript)).Add<TexturesScript>(ShareArt.Fill);
        var page = new ToolPage("Pictures to share", hasLog: false);
        var show = new SceneObject(nameof(SharePictureShow)).Add<SharePictureShow>();
        show.Page = page.Canvas;
        var frame = Make.Box("Frame", page.Canvas);
        frame.Rect!.Fill(Theme.Edge, ButtonsTop + 160 + Theme.Gap, Theme.Edge, 160);
        show.View = Make.Box("Picture", frame).Add<RawImage>();
        var buttons = Make.Box("Buttons", Make.Foot(page.Canvas));
        buttons.Rect!.Place(Theme.Top, new(0, ButtonsTop / 2), new(ToolPage.Width, ButtonsTop));
        ToolPage.AddButtons(
            buttons, 0, ("Twitter", show.ShowTwitter), ("Instagram", show.ShowInstagram), ("Statistics", show.ShowStatistics),
            ("Result", show.ShowResult), ("Number", show.ShowNumber), ("Next language", show.NextLanguage));
    }
}

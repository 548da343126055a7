using System.Numerics;

namespace Duvanto;

/// <summary>What the shared pictures are put together from.</summary>
internal static class ShareArt
{
    private const string Folder = "Pictures/Share/";
    private const int LeftMargin = 56;

    public static void Fill(TexturesScript pictures)
    {
        pictures.commonLogo = Find("plate");
        pictures.fontTexture = Find("digits");
        pictures.tweetBaseTex = Find("twitter");
        pictures.instaBaseTex = Find("instagram");
        // The game's name looks the same in every script.
        pictures.tweetDuvantoTex = new PicturesByCode(_ => Find("twitter-name"));
        pictures.instaDuvantoTex = new PicturesByCode(_ => Find("instagram-name"));
        // Words need fonts, and few players ever see them: they are written when they are asked for.
        var words = new Lazy<Dictionary<string, string>>(() => StringTable.Load("Share/playing").ToDictionary());
        pictures.tweetImPlayingTex = new PicturesByCode(code =>
            Write(code, 40, new Vector2(700, 56), Theme.Left)?.BlendOnto(new Picture(LeftMargin + 700, 56), LeftMargin, 0));
        pictures.instaImPlayingTex = new PicturesByCode(code => Write(code, 60, new Vector2(1080, 84), Theme.Centre));

        Picture? Write(string code, int size, Vector2 room, Vector2 alignment) => words.Value.TryGetValue(code, out var text)
            ? Picture.OfText(text, new TextSettings { Font = Fonts.Default, Size = size, Extent = room, Alignment = alignment }, Theme.Text)
            : null;
    }

    private static Picture Find(string name) => Resources.Picture(Folder + name) ?? throw new FileNotFoundException($"There is no picture {Folder}{name}.");
}

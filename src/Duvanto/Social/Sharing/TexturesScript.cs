using System.Collections;
using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>Composes the pictures that go with what is shared: the screen as it was, or a banner in the game's language.</summary>
public sealed partial class TexturesScript : Component
{
    public enum TargetSocialService { TWITTER = 0, INSTAGRAM = 1 }

    /// <summary>Of the picture's height.</summary>
    private const float StampHeight = 0.07f;

    private static readonly SingleInstance<TexturesScript> registered = new();

    /// <summary>The last screen that was kept.</summary>
    public Picture? screenshotTexture;

    public string screenshotTempFilename = "tempScreenshot.png";
    public string screenshotTempFullFilename = "";

    /// <summary>The game's name, for a corner of the screen.</summary>
    public Picture commonLogo = null!;

    // Each banner is a picture, the words "I'm playing" and the game's name.
    public Picture tweetBaseTex = null!;
    public Picture instaBaseTex = null!;
    public PicturesByCode tweetImPlayingTex = null!;
    public PicturesByCode instaImPlayingTex = null!;
    public PicturesByCode tweetDuvantoTex = null!;
    public PicturesByCode instaDuvantoTex = null!;

    public static TexturesScript? Instance => registered.Value;

    protected override void OnStart()
    {
        if (!registered.Take(this))
            return;
        PrefsManager.Instance.lastGeneratedImagePlace = SharePlace.NULL;
        screenshotTempFullFilename = $"{Device.DataFolder}/{screenshotTempFilename}";
    }

    /// <summary>The picture for the screen from which the player shares. Only that of the start menu depends on the service.</summary>
    public Picture GenerateShareImage(TargetSocialService service)
    {
        var place = PrefsManager.Instance.sharePressPlace;
        Picture picture;
        if (place is SharePlace.STATISTICS or SharePlace.SUMMUP_ONLINE or SharePlace.SUMMUP_OFFLINE && screenshotTexture is { } screen)
        {
            picture = screen.Copy();
            AddLogoToImage(picture, place == SharePlace.STATISTICS ? 0.5f : 0.35f);
        }
        else if (service == TargetSocialService.TWITTER)
        {
            Log.Write($"TextureScript.GenerateShare: Looking for variable tweetImPlayingTex_{GetCurrentCountryCode()}.");
            picture = tweetBaseTex.Copy();
            Hang(GetImPlayingTexTwitter(""), picture, 22, isCentred: false);
            Hang(GetLogoTexTwitter(""), picture, 75, isCentred: false);
        }
        else
        {
            picture = instaBaseTex.Copy();
            Hang(GetImPlayingTexInsta(""), picture, 40, isCentred: true);
            Hang(GetLogoTexInsta(""), picture, 120, isCentred: true);
        }
        Log.Write("Generated Twitter texture.");
        return picture;
    }

    // With an empty code in the game's language. Each gives a copy.
    public Picture GetImPlayingTexTwitter(string countryCode) => Of(tweetImPlayingTex, countryCode);

    public Picture GetLogoTexTwitter(string countryCode) => Of(tweetDuvantoTex, countryCode);

    public Picture GetImPlayingTexInsta(string countryCode) => Of(instaImPlayingTex, countryCode);

    public Picture GetLogoTexInsta(string countryCode) => Of(instaDuvantoTex, countryCode);

    public Picture GetCommonLogoTex() => commonLogo.Copy();

    /// <summary>The two letters of the game's language.</summary>
    public string GetCurrentCountryCode() => LanguageManager.Instance!.GetCountryCode(SystemLanguage.Unknown)[..2];

    /// <param name="horizontalPivot">Where its middle stands, as a share of the picture's width.</param>
    public void AddLogoToImage(Picture image, float horizontalPivot)
    {
        var logo = ResizeTexture(commonLogo, ImageFilterMode.Average, StampHeight / ((float)commonLogo.Height / image.Height));
        var x = (int)(image.Width * horizontalPivot - logo.Width * 0.5f);
        var y = image.Height - (int)(image.Height * 0.02f) - logo.Height;
        logo.BlendOnto(image, x, y);
    }

    /// <summary>A routine that keeps the screen as it is seen in this frame, unless it was kept since the player came there.</summary>
    public IEnumerator SaveScreenshot()
    {
        yield return Wait.EndOfFrame;
        var settings = PrefsManager.Instance;
        Log.Write($"TexturesScript.SaveScreenshot: Comparing lastGeneratedImage spot = {settings.lastGeneratedImagePlace}"
            + $" and sharePressSpace = {settings.sharePressPlace}");
        if (settings.sharePressPlace == settings.lastGeneratedImagePlace)
            yield break;
        screenshotTexture = World.Current.Capture();
        settings.lastGeneratedImagePlace = settings.sharePressPlace;
    }

    public IEnumerator LoadTempScreenshot() => ScreenshotFile.Load(screenshotTempFullFilename, picture => screenshotTexture = picture);

    public IEnumerator GetTexture()
    {
        using var request = Web.Get(new Uri(screenshotTempFullFilename).AbsoluteUri);
        yield return request;
        if (request.Result == WebResult.Success)
            screenshotTexture = request.Picture;
        else
            Log.Write(request.Error);
    }

    private Picture Of(PicturesByCode pictures, string countryCode) =>
        pictures[countryCode.Length > 0 ? countryCode : GetCurrentCountryCode()].Copy();

    private static void Hang(Picture image, Picture below, int fromTop, bool isCentred) =>
        image.BlendOnto(below, isCentred ? below.Width / 2 - image.Width / 2 : 0, below.Height - image.Height - fromTop);
}

using System.Collections;

namespace Duvanto;

/// <summary>A picture of the screen that was left in the data folder.</summary>
internal static class ScreenshotFile
{
    /// <summary>A routine that hands the picture over; when there is none, nothing.</summary>
    public static IEnumerator Load(string path, Action<Picture?> take)
    {
        if (!File.Exists(path))
        {
            Log.Write($"TextureScript.LoadTempScreenshot: Could not find file under: {path}");
            yield break;
        }
        Log.Write($"TextureScript.LoadTempScreenshot: Found file under: {path}");
        using var request = Web.Get(new Uri(path).AbsoluteUri);
        yield return request;
        take(request.Picture);
    }
}

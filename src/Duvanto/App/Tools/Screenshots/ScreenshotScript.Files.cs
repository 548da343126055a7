using System.Collections;

namespace Duvanto;

/// <summary>Takes the pictures and finds names for them.</summary>
public sealed partial class ScreenshotScript
{
    private const int LastNumber = 400000;

    /// <summary>The folder for pictures of a device in the current language.</summary>
    /// <param name="noPersistentData">Leaves out where the game's data folder is.</param>
    public string GetCurrentSaveFolder(string deviceName, bool noPersistentData)
    {
        if (screenshotSaveFolder.Length > 0 && saveRelativePath && !screenshotSaveFolder.StartsWith('/'))
            screenshotSaveFolder = "/" + screenshotSaveFolder;
        var path = screenshotSaveFolder;
        if (saveRelativePath)
            path = noPersistentData ? path.TrimStart('/') : Device.DataFolder + path;
        if (languageNames.Length > 1)
            path += "/" + LanguageFolder();
        if (saveDeviceFolders && screenSizes.Length > 1 && deviceName.Length > 0)
            path += "/" + deviceName;
        return path;
    }

    public bool DoesFileExist(string file) => File.Exists(file);

    /// <summary>Photographs this frame. False when there is no place for the picture; that ends a run.</summary>
    public bool MakeScreenshot()
    {
        SetControlPanelDisplay(false);
        var device = GetCurrentDeviceName();
        string[] parts = [Device.Product, Scenes.Active.Name, GetCurrentLanguageName(), device];
        var folder = GetCurrentSaveFolder(device, noPersistentData: false);
        try
        {
            Directory.CreateDirectory(folder);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            GiveUp(failure);
            return false;
        }
        var path = folder + "/" + string.Join('_', parts.Where((part, i) => i < 2 || part.Length > 0));
        var free = path;
        for (var number = 2; number <= LastNumber && DoesFileExist(free + screenshotFormatName); number++)
            free = $"{path}_{number}";
        Log.Write($"ScreenshotManager: Saving screenshot to location: {free}{screenshotFormatName}");
        BeBusy(timeToMakeScreenshot);
        StartRoutine(Capture(free + screenshotFormatName));
        return true;
    }

    /// <summary>Draws a picture into another one; what has no room there is left out.</summary>
    public void ApplyImageToTexture(Picture image, Picture texture, int x, int y)
    {
        for (var row = Math.Max(0, -y); row < image.Height && row + y < texture.Height; row++)
        {
            for (var column = Math.Max(0, -x); column < image.Width && column + x < texture.Width; column++)
                texture[column + x, row + y] = image[column, row];
        }
    }

    private IEnumerator Capture(string file)
    {
        Report(1);
        yield return Wait.EndOfFrame;
        Report(2);
        var picture = World.Current.Capture();
        Report(3);
        busyTimer += timeToMakeSmallScreenshot;
        Report(4);
        // While time stands still nothing would end the wait, and the pictures of a whole run would fill the memory.
        for (var left = timeToMakeSmallScreenshot; left > 0 && Time.Scale > 0; left -= Time.Delta)
            yield return null;
        try
        {
            Report(5);
            var png = picture.ToPng();
            Report(6);
            File.WriteAllBytes(file, png);
            Report(7);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            GiveUp(failure);
        }

        static void Report(int part) => Log.Write($"ScreenshotScript: taking a picture, part {part}");
    }

    private void GiveUp(Exception failure)
    {
        Log.Failure(failure, "ScreenshotScript, saving a picture");
        EndRun();
    }

    private string LanguageFolder() =>
        currentLanguageNr < 0 ? defaultLanguageName
        : languageFolderNames.ElementAtOrDefault(currentLanguageNr) is { Length: > 0 } folder ? folder
        : languageNames[currentLanguageNr];
}

using System.Numerics;

namespace Duvanto;

/// <summary>The tool that takes the store's screenshots. So far it only holds what others ask for.</summary>
public sealed class ScreenshotScript : Component
{
    private static readonly SingleInstance<ScreenshotScript> registered = new();

    public static ScreenshotScript? Instance => registered.Value;

    /// <summary>The languages to photograph, and the folder of each; its name begins with the language's code.</summary>
    public string[] languageNames = [];
    public string[] languageFolderNames = [];

    public Vector2[] screenSizes = [];

    /// <summary>Index of the simulated size; -1 while the real one counts.</summary>
    public int currentScreenSize = -1;

    protected override void OnStart() => registered.Take(this);
}

namespace Duvanto;

/// <summary>What the program was asked for when it was started.</summary>
/// <param name="Scene">The scene to begin with.</param>
/// <param name="DataFolder">Where settings and matches are kept, in place of the user's own folder.</param>
/// <param name="ScreenshotFolder">Brings the tool that takes the store's screenshots, which it puts there.</param>
public sealed record StartOptions(string Scene = SceneNames.Start, string? DataFolder = null, string? ScreenshotFolder = null)
{
    /// <summary>Throws an <see cref="ArgumentException"/> for what it doesn't know.</summary>
    public static StartOptions Read(string[] arguments)
    {
        var options = new StartOptions();
        for (var i = 0; i < arguments.Length; i += 2)
        {
            var value = i + 1 < arguments.Length ? arguments[i + 1] : throw new ArgumentException($"{arguments[i]} needs a value.");
            options = arguments[i] switch
            {
                "--scene" => options with { Scene = value },
                "--screenshots" => options with { ScreenshotFolder = Path.GetFullPath(value) },
                "--data" => options with { DataFolder = Path.GetFullPath(value) },
                _ => throw new ArgumentException($"Unknown option {arguments[i]}."),
            };
        }
        return options;
    }
}

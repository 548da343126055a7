namespace Duvanto;

/// <summary>What the program was asked for when it was started.</summary>
/// <param name="Scene">The scene to begin with.</param>
/// <param name="DataFolder">Where settings and matches are kept, in place of the user's own folder.</param>
/// <param name="ScreenshotFolder">Brings the tool that takes the store's screenshots, which it puts there.</param>
/// <param name="HasPhone">Plays the whole phone, also what serves only the game's maker: advertisements, analytics, notifications.</param>
/// <param name="LogLevel">The lowest level that the log shows. The game warns of much that a player need not know.</param>
/// <param name="Sdk">Which implementation of the multiplayer SDK to run on, in place of the project's choice.</param>
public sealed record StartOptions(
    string Scene = SceneNames.Start, string? DataFolder = null, string? ScreenshotFolder = null, bool HasPhone = false, LogLevel LogLevel = LogLevel.Error,
    string? Sdk = null)
{
    /// <summary>Throws an <see cref="ArgumentException"/> for what it doesn't know.</summary>
    public static StartOptions Read(string[] arguments)
    {
        var options = new StartOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            options = name switch
            {
                "--phone" => options with { HasPhone = true },
                "--scene" => options with { Scene = Value() },
                "--screenshots" => options with { ScreenshotFolder = Path.GetFullPath(Value()) },
                "--data" => options with { DataFolder = Path.GetFullPath(Value()) },
                "--sdk" => options with { Sdk = Value() },
                "--log" => options with { LogLevel = Level(Value()) },
                _ => throw new ArgumentException($"There is no option {name}."),
            };

            string Value() =>
                ++i < arguments.Length && !arguments[i].StartsWith("--") ? arguments[i] : throw new ArgumentException($"{name} needs a value.");
        }
        return options;
    }

    private static LogLevel Level(string name) =>
        Enum.TryParse<LogLevel>(name, ignoreCase: true, out var level)
            ? level
            : throw new ArgumentException($"The log has the levels {string.Join(", ", Enum.GetNames<LogLevel>()).ToLowerInvariant()}.");
}

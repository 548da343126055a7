namespace Utils;

/// <summary>The game's logger. A class keeps one in a static field, with its own type as context.</summary>
public class Logger(object? context) : QuilloSDK.Internal.Logger.Logger(Tag, context)
{
    public const string Tag = "Ombrelt";
}

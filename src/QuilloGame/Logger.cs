namespace QuilloGame;

/// <summary>The framework's logger: one for each class that logs, with the class's type as context.</summary>
public class Logger(object context) : QuilloSDK.Internal.Logger.Logger(Tag, context)
{
    public const string Tag = "QuilloGameVelmar";
}

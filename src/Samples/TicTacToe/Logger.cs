namespace QuilloAlpha.TicTacToe;

/// <summary>This game's logger: one for each class that logs, with the class's type as context.</summary>
public sealed class Logger(object context) : QuilloSDK.Internal.Logger.Logger(Tag, context)
{
    public const string Tag = "QuilloAlphaVelmar";
}

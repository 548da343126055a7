namespace QuilloSDK.Internal.Utils;

/// <summary>The logger of the SDK's own classes.</summary>
public class Logger(object? context) : Internal.Logger.Logger(Tag, context)
{
    public const string Tag = "QuilloSDKVelmar";
}

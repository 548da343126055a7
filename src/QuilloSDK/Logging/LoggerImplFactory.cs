namespace QuilloSDK.Internal.Logger;

public static class LoggerImplFactory
{
    public static ILoggerImpl Create(string tag) => QuilloPlatform.Current.CreateLogger(tag);
}

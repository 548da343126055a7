namespace QuilloSDK.Internal;

/// <summary>What the platform says about the native SDK as a whole.</summary>
public static class QuilloImpl
{
    public static string Version => QuilloPlatform.Current.Version;
}

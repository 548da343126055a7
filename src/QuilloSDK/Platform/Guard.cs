namespace QuilloSDK.Internal.PlatformBridge;

/// <summary>Stands around everything that native code calls here.</summary>
internal static class Guard
{
    /// <summary>No failure may reach native code: it would end the process.</summary>
    public static void Do(string what, Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, what);
        }
    }
}

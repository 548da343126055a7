namespace QuilloSDK.Internal;

/// <summary>Starts the platform's SDK, once.</summary>
public static class QuilloProviderImpl
{
    private static readonly Utils.Logger logger = new(typeof(QuilloProviderImpl));
    private static readonly PerRun<IQuilloProviderImpl> instance = new();

    /// <summary>The platform's provider, none before <see cref="Initialize"/>.</summary>
    public static IQuilloProviderImpl? Instance => instance.Value;

    public static void Initialize(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName)
    {
        if (Instance is not null)
        {
            logger.Error("QuilloVelmarProvider is already initialized");
            return;
        }
        instance.Value = QuilloPlatform.Current.Start(
            serverAddress, serverPort, zoneName, gameProtocolVersion, notificationIconName);
    }
}

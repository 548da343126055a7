namespace QuilloSDK.Internal;

/// <summary>The platform where no native SDK exists: a session that never connects.</summary>
public sealed class OfflinePlatform : QuilloPlatform
{
    public override string Version => QuilloImplVelmar.Version;

    public override bool IsOnline => false;

    public override IQuilloProviderImpl Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName) =>
        new QuilloProviderImplVelmar();
}

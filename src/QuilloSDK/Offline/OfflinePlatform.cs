namespace QuilloSDK.Internal;

/// <summary>The platform where no native SDK exists: a session that never connects.</summary>
public sealed class OfflinePlatform : QuilloPlatform
{
    public override string Version => QuilloImplVelmar.Version;
}

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Writes to the device's log.</summary>
public sealed class NSLogWrapper : NSObject
{
    public NSLogWrapper() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

    public override string ClassName => "NSLogWrapper";

    public void Log(NSString? format, NSString? message) => InstanceHandle.CallRetVoid("logMessageFormat:arg:", ToInstanceHandle(format), ToInstanceHandle(message));
}

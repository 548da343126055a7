using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSString : NSObject
{
    public NSString(string text) => InstanceHandle = InstanceHandle.CallRetHandle("initWithUTF8String:", text ?? throw new ArgumentNullException(null, "str is null."))!;

    public NSString(InstanceHandle? handle) : base(handle)
    {
    }

    public override string ClassName => "NSString";

    public override NSString Description => this;

    public static new NSString? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static NSString? CreateFromString(string? text) => text is null ? null : new(text);

    /// <summary>The text of a string object, none for nil.</summary>
    public static string? TextOf(InstanceHandle? text) => text?.CallRetHandle("UTF8String")!.UnmarshalToString();

    public override string? ToString() => TextOf(InstanceHandle);
}

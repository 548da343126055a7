using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>What the Objective-C library asks of the program.</summary>
internal static unsafe class PlayerCalls
{
    private static World? world;

    public static void Register()
    {
        world = World.Current;
        ((delegate* unmanaged<nint, nint, nint, nint, void>)Bridge.Function("QlPlayerUse"))(
            (nint)(delegate* unmanaged<nint, int, nint>)&Picture,
            (nint)(delegate* unmanaged<nint, nint, nint, void>)&SendMessage,
            (nint)(delegate* unmanaged<nint, nint, nint, nint, void>)&OpenScreen,
            (nint)(delegate* unmanaged<void>)&CloseScreen);
    }

    [UnmanagedCallersOnly]
    private static nint Picture(nint path, int size)
    {
        nint made = 0;
        Guard.Do("A picture for Objective-C", () =>
        {
            if (NativePictures.Png(Marshal.PtrToStringUTF8(path)!, size) is not { } png)
                return;
            using var data = new NSData(png);
            // Not owned, as everything that a message answers.
            made = data.InstanceHandle.CallRetHandle("retain")!.CallRetHandle("autorelease")!.Ptr;
        });
        return made;
    }

    [UnmanagedCallersOnly]
    private static void SendMessage(nint target, nint operation, nint text) => Guard.Do("A message of Objective-C", () =>
        world!.MainThread.Post(Marshal.PtrToStringUTF8(target)!, Marshal.PtrToStringUTF8(operation)!, Marshal.PtrToStringUTF8(text)!));

    [UnmanagedCallersOnly]
    private static void OpenScreen(nint title, nint lines, nint buttons, nint receiver) => Guard.Do("A screen for Objective-C", () =>
    {
        var asker = new NSObject(InstanceHandle.FromPtr(receiver));
        world!.Platform.ServiceScreen?.Open(new ServiceScreenContent(
            NSString.TextOf(InstanceHandle.FromPtr(title))!, Texts(lines), Texts(buttons), button =>
            {
                using var number = new NSNumber(button);
                asker.InstanceHandle.CallRetVoid("pressed:", number.InstanceHandle);
            }));
    });

    [UnmanagedCallersOnly]
    private static void CloseScreen() => Guard.Do("A screen for Objective-C", () => world!.Platform.ServiceScreen?.Close());

    private static List<string> Texts(nint array) => NSArray<string>.CreateFromHandle(InstanceHandle.FromPtr(array), static it => NSString.TextOf(it)!)!.ToList();
}

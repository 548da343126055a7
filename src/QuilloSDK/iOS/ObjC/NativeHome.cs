using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

/// <summary>Where the SDK's Objective-C library is on this machine.</summary>
internal static class NativeHome
{
    /// <summary>Built along with the program where GCC knows Objective-C.</summary>
    public static string Library => Path.Combine(AppContext.BaseDirectory, "libquillo-sdk.so");

    /// <summary>Says what to install when something is missing.</summary>
    public static void Require()
    {
        if (!NativeLibrary.TryLoad(Library, out _))
            throw new PlatformNotSupportedException("The multiplayer SDK's Objective-C library isn't here: on Linux, install gobjc and libgnustep-base-dev (Debian) and build again.");
    }
}

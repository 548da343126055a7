using System.Runtime.CompilerServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

internal static class HandlerHash
{
    /// <summary>
    /// Alike for two handlers of the same operation on the same object, by which Java finds the one that is to go. A delegate's own
    /// hash code leaves out the operation: all handlers of one object would be the same.
    /// </summary>
    public static int Of(Delegate handler) =>
        HashCode.Combine(handler.Target is null ? 0 : RuntimeHelpers.GetHashCode(handler.Target), handler.Method.MethodHandle);
}

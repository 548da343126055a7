using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>The native methods of the Java library: they call an address with what Java hands them.</summary>
internal static unsafe class NativeCalls
{
    public static void Register()
    {
        const string start = "(JJ", it = "Ljava/lang/Object;";
        JavaMachine.Register(ClassHandle.FindClass(DelegateCallbacks.Package + "Native").InstanceHandle,
            ("silence", "(J)V", (nint)(delegate* unmanaged<nint, nint, long, void>)&Silence),
            ("notifyEntry", "()J", (nint)(delegate* unmanaged<nint, nint, long>)&NotifyEntry),
            ("freeEntry", "()J", (nint)(delegate* unmanaged<nint, nint, long>)&FreeEntry),
            ("call", "(J)V", (nint)(delegate* unmanaged<nint, nint, long, void>)&Run),
            ("call", $"{start})V", (nint)(delegate* unmanaged<nint, nint, long, long, void>)&Call),
            ("call", $"{start}{it})V", (nint)(delegate* unmanaged<nint, nint, long, long, nint, void>)&CallO),
            ("call", $"{start}{it}{it})V", (nint)(delegate* unmanaged<nint, nint, long, long, nint, nint, void>)&CallOO),
            ("call", $"{start}{it}{it}{it})V", (nint)(delegate* unmanaged<nint, nint, long, long, nint, nint, nint, void>)&CallOOO),
            ("call", $"{start}{it}I{it})V", (nint)(delegate* unmanaged<nint, nint, long, long, nint, int, nint, void>)&CallOIO));
    }

    [UnmanagedCallersOnly] private static void Silence(nint env, nint type, long data) => DelegateCallbackMemory.Silence((nint)data);
    [UnmanagedCallersOnly] private static long NotifyEntry(nint env, nint type) => DelegateCallback.NotifyEntry;
    [UnmanagedCallersOnly] private static long FreeEntry(nint env, nint type) => DelegateCallbackMemory.FreeEntry;
    [UnmanagedCallersOnly] private static void Run(nint env, nint type, long function) => ((delegate* unmanaged<void>)function)();
    [UnmanagedCallersOnly] private static void Call(nint env, nint type, long function, long data) => ((delegate* unmanaged<nint, void>)function)((nint)data);
    [UnmanagedCallersOnly] private static void CallO(nint env, nint type, long function, long data, nint a) => ((delegate* unmanaged<nint, nint, void>)function)((nint)data, a);
    [UnmanagedCallersOnly] private static void CallOO(nint env, nint type, long function, long data, nint a, nint b) => ((delegate* unmanaged<nint, nint, nint, void>)function)((nint)data, a, b);
    [UnmanagedCallersOnly] private static void CallOOO(nint env, nint type, long function, long data, nint a, nint b, nint c) => ((delegate* unmanaged<nint, nint, nint, nint, void>)function)((nint)data, a, b, c);
    [UnmanagedCallersOnly] private static void CallOIO(nint env, nint type, long function, long data, nint a, int b, nint c) => ((delegate* unmanaged<nint, nint, int, nint, void>)function)((nint)data, a, b, c);
}

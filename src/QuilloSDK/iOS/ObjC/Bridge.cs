using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

/// <summary>
/// The functions of the Objective-C runtime and of the SDK's library. The library is linked against the runtime and Foundation,
/// so all are found through its own handle: no version and no path has to be named.
/// </summary>
internal static unsafe class Bridge
{
    private static readonly nint library = NativeLibrary.Load(NativeHome.Library);
    private static readonly nint selGetUid = Function("sel_getUid"), selGetName = Function("sel_getName"), getClass = Function("objc_getClass");
    private static readonly nint allocateClassPair = Function("objc_allocateClassPair"), addMethod = Function("class_addMethod");
    private static readonly nint registerClassPair = Function("objc_registerClassPair"), className = Function("object_getClassName");
    private static readonly nint lookUp = Function("objc_msg_lookup");
    private static readonly ConcurrentDictionary<string, nint> selectors = new();

    public static nint Function(string name) => NativeLibrary.GetExport(library, name);

    public static nint GetSelector(string name) => selectors.GetOrAdd(name, static name => With(name, text => ((delegate* unmanaged<nint, nint>)selGetUid)(text)));

    public static nint GetSelectorSafely(string name) => GetSelector(name) is var found and not 0 ? found : throw new NullReferenceException($"Unknown selector: {name}");

    public static string GetSelectorName(nint selector) => Marshal.PtrToStringUTF8(((delegate* unmanaged<nint, nint>)selGetName)(selector))!;

    /// <summary>Zero when no class has that name.</summary>
    public static nint GetClass(string name) => With(name, text => ((delegate* unmanaged<nint, nint>)getClass)(text));

    public static nint GetClassSafely(string name) => GetClass(name) is var found and not 0 ? found : throw new NullReferenceException($"Unknown class: {name}");

    /// <summary>Zero when the name is taken.</summary>
    public static nint AllocateClassPair(nint superclass, string name) =>
        With(name, text => ((delegate* unmanaged<nint, nint, nint, nint>)allocateClassPair)(superclass, text, 0));

    public static bool AddMethod(nint type, string selector, Delegate implementation, string types) => With(types, text =>
        ((delegate* unmanaged<nint, nint, nint, nint, byte>)addMethod)(type, GetSelectorSafely(selector), Marshal.GetFunctionPointerForDelegate(implementation), text)) != 0;

    public static void RegisterClassPair(nint type) => ((delegate* unmanaged<nint, void>)registerClassPair)(type);

    /// <summary>An object begins with its class.</summary>
    public static nint GetObjectClass(nint instance) => *(nint*)instance;

    public static string GetObjectClassName(nint instance) => Marshal.PtrToStringUTF8(((delegate* unmanaged<nint, nint>)className)(instance))!;

    /// <summary>The function that answers a message: this runtime has none that sends it.</summary>
    public static nint LookUp(nint receiver, nint selector) => ((delegate* unmanaged<nint, nint, nint>)lookUp)(receiver, selector);

    public static nint With(string? text, Func<nint, nint> use)
    {
        var utf8 = Marshal.StringToCoTaskMemUTF8(text);
        try
        {
            return use(utf8);
        }
        finally
        {
            Marshal.FreeCoTaskMem(utf8);
        }
    }
}

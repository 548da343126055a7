using System.Runtime.InteropServices;
using System.Text;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>The process's one Java machine, and each thread's way into it. It can't be stopped and started again.</summary>
internal static unsafe class JavaMachine
{
    private const int Version = 0x00010008;
    private static readonly nint** machine = Start();
    [ThreadStatic] private static nint** environment;

    /// <summary>The calling thread's environment. A thread that Java doesn't know, the finaliser's for one, joins it as a daemon.</summary>
    public static nint** Environment => environment != null ? environment : environment = Attach();

    /// <summary>The function at a place of the environment's table.</summary>
    public static nint Function(int place) => (*Environment)[place];

    [ThreadStatic] private static bool hasFrame;

    /// <summary>
    /// Between two frames of the game nobody uses a local reference: those of the last one are given back. Java would do it when
    /// a call returns to it, but the main thread never does.
    /// </summary>
    public static void BeginFrame()
    {
        if (hasFrame)
            ((delegate* unmanaged<nint**, nint, nint>)Function(20))(Environment, 0);
        hasFrame = ((delegate* unmanaged<nint**, int, int>)Function(19))(Environment, 64) == 0;
        GlobalRefs.DeleteReleased();
    }

    /// <summary>Gives the native methods of a Java class their functions.</summary>
    public static void Register(InstanceHandle type, params ReadOnlySpan<(string Name, string Signature, nint Function)> methods)
    {
        var table = stackalloc nint[methods.Length * 3];
        for (var i = 0; i < methods.Length; i++)
        {
            table[i * 3] = Marshal.StringToCoTaskMemUTF8(methods[i].Name);
            table[i * 3 + 1] = Marshal.StringToCoTaskMemUTF8(methods[i].Signature);
            table[i * 3 + 2] = methods[i].Function;
        }
        var result = ((delegate* unmanaged<nint**, nint, nint*, int, int>)Function(215))(Environment, type.Ptr, table, methods.Length);
        for (var i = 0; i < methods.Length; i++)
        {
            Marshal.FreeCoTaskMem(table[i * 3]);
            Marshal.FreeCoTaskMem(table[i * 3 + 1]);
        }
        if (result != 0)
            Utils.CheckException();
    }

    private static nint** Attach()
    {
        nint** found;
        if (((delegate* unmanaged<nint**, nint***, int, int>)(*machine)[6])(machine, &found, Version) == 0)
            return found;
        var result = ((delegate* unmanaged<nint**, nint***, nint, int>)(*machine)[7])(machine, &found, 0);
        return result == 0 ? found : throw new InvalidOperationException($"Java refuses this thread: {result}.");
    }

    private static nint** Start()
    {
        string[] options =
        [
            $"-Djava.class.path={JavaHome.Library}",
            "-Xrs", // or Java would end the process on SIGTERM before the game has saved
            "-Xmx64m",
            "-Xshare:auto",
            "-XX:TieredStopAtLevel=1",
            .. (System.Environment.GetEnvironmentVariable("QUILLO_JAVA_OPTIONS") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries),
        ];
        var create = (delegate* unmanaged<nint***, nint***, void*, int>)NativeLibrary.GetExport(
            NativeLibrary.Load(JavaHome.Machine!), "JNI_CreateJavaVM");
        var table = stackalloc nint[options.Length * 2];
        for (var i = 0; i < options.Length; i++)
            table[i * 2] = Marshal.StringToCoTaskMemUTF8(options[i]);
        var arguments = stackalloc nint[3];
        ((int*)arguments)[0] = Version;
        ((int*)arguments)[1] = options.Length;
        arguments[1] = (nint)table;
        nint** made, first;
        var result = create(&made, &first, arguments);
        return result == 0 ? made : throw new InvalidOperationException($"Java doesn't start: {result}.");
    }

    public static byte[] Name(string name) => [.. Encoding.ASCII.GetBytes(name), 0];
}

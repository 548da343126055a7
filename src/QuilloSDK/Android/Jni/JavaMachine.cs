using System.Runtime.InteropServices;
using System.Text;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>The process's one Java machine, and each thread's way into it. It can't be stopped and started again.</summary>
internal static unsafe class JavaMachine
{
    private const int Version = 0x00010008;

    private static readonly Lazy<nint> machine = new(Start);
    private static readonly Lazy<nuint> threadEnd = new(CreateThreadEnd);
    [ThreadStatic] private static nint** env;
    [ThreadStatic] private static bool hasFrame;

    /// <summary>The calling thread's environment. A thread that Java doesn't know, the finaliser's for one, joins it.</summary>
    public static nint** Env => env != null ? env : env = Join();

    public static nint Function(JniFunction function) => (*Env)[(int)function];

    /// <summary>
    /// Between two frames of the game nobody uses a local reference: those of the last one are given back. Java would do it when
    /// a call returns to it, but the main thread never does.
    /// </summary>
    public static void BeginFrame()
    {
        if (hasFrame)
            ((delegate* unmanaged<nint**, nint, nint>)Function(JniFunction.PopLocalFrame))(Env, 0);
        hasFrame = ((delegate* unmanaged<nint**, int, int>)Function(JniFunction.PushLocalFrame))(Env, 64) == 0;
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
        var result = ((delegate* unmanaged<nint**, nint, nint*, int, int>)Function(JniFunction.RegisterNatives))(Env, type.Ptr, table, methods.Length);
        for (var i = 0; i < methods.Length; i++)
        {
            Marshal.FreeCoTaskMem(table[i * 3]);
            Marshal.FreeCoTaskMem(table[i * 3 + 1]);
        }
        if (result != 0)
            Utils.CheckException();
    }

    public static byte[] Ascii(string name) => [.. Encoding.ASCII.GetBytes(name), 0];

    private static nint** Join()
    {
        const int getEnv = 6, attachCurrentThreadAsDaemon = 7;
        var java = (nint**)machine.Value;
        nint** found;
        if (((delegate* unmanaged<nint**, nint***, int, int>)(*java)[getEnv])(java, &found, Version) == 0)
            return found;
        var result = ((delegate* unmanaged<nint**, nint***, nint, int>)(*java)[attachCurrentThreadAsDaemon])(java, &found, 0);
        if (result != 0)
            throw new InvalidOperationException($"Java refuses this thread: {result}.");
        if (!OperatingSystem.IsWindows())
            pthread_setspecific(threadEnd.Value, machine.Value);
        return found;
    }

    /// <summary>Has threads that joined leave when they end: Java would keep what it knows of them for ever.</summary>
    private static nuint CreateThreadEnd()
    {
        const int detachCurrentThread = 5;
        pthread_key_create(out var key, (*(nint**)machine.Value)[detachCurrentThread]);
        return key;
    }

    [DllImport("libc")] private static extern int pthread_key_create(out nuint key, nint atThreadEnd);
    [DllImport("libc")] private static extern int pthread_setspecific(nuint key, nint value);

    private static nint Start()
    {
        string[] options =
        [
            $"-Xbootclasspath/a:{JavaHome.Library}", // java.class.path finds no folder whose letters the locale lacks
            "-Xrs", // or Java would end the process on SIGTERM before the game has saved
            "-Xmx64m",
            "-XX:TieredStopAtLevel=1",
        ];
        var library = JavaHome.LoadMachine();
        if (library == 0)
            throw new InvalidOperationException("There is no Java here.");
        var table = stackalloc nint[options.Length * 2];
        for (var i = 0; i < options.Length; i++)
            table[i * 2] = Marshal.StringToCoTaskMemAnsi(options[i]); // Windows has another encoding for these than for all else
        var arguments = stackalloc nint[3];
        ((int*)arguments)[0] = Version;
        ((int*)arguments)[1] = options.Length;
        arguments[1] = (nint)table;
        nint made, first;
        var create = (delegate* unmanaged<nint*, nint*, void*, int>)NativeLibrary.GetExport(library, "JNI_CreateJavaVM");
        var result = create(&made, &first, arguments);
        return result == 0 ? made : throw new InvalidOperationException($"Java doesn't start: {result}.");
    }
}

using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.Android.Player;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>What the Java library asks of the program.</summary>
internal static unsafe class PlayerCalls
{
    private const int CloseOnExec = 4;

    private static readonly GlobalRef<ClassHandle> player = VelmarPlayer.ClassHandle;
    private static readonly StaticMethodHandle run = player.Handle.GetStaticMethodHandle("run", "()V");
    private static readonly GlobalRef<ClassHandle> consumer = JavaClass.Load("java/util/function/IntConsumer");
    private static readonly MethodHandle accept = consumer.Handle.GetMethodHandle("accept", "(I)V");
    private static World? world;

    public static void Register()
    {
        world = World.Current;
        JavaMachine.Register(player.Handle.InstanceHandle,
            ("picture", "(Ljava/lang/String;I)[B", (nint)(delegate* unmanaged<nint, nint, nint, int, nint>)&Picture),
            ("sendMessage", "(Ljava/lang/String;Ljava/lang/String;Ljava/lang/String;)V", (nint)(delegate* unmanaged<nint, nint, nint, nint, nint, void>)&SendMessage),
            ("openScreen", "(Ljava/lang/String;[Ljava/lang/String;[Ljava/lang/String;Ljava/util/function/IntConsumer;)V",
                (nint)(delegate* unmanaged<nint, nint, nint, nint, nint, nint, void>)&OpenScreen),
            ("closeScreen", "()V", (nint)(delegate* unmanaged<nint, nint, void>)&CloseScreen),
            ("keepFiles", "()V", (nint)(delegate* unmanaged<nint, nint, void>)&KeepFiles));
    }

    /// <summary>Tells Java that the program steps its frames.</summary>
    public static void Run() => player.Handle.CallStaticRetVoid(run, Args.Empty);

    [UnmanagedCallersOnly]
    private static nint Picture(nint environment, nint type, nint path, int size)
    {
        var png = default(InstanceHandle);
        Guard.Do("A picture for Java", () => png = InstanceHandle.FromByteArray(NativePictures.Png(Text(path), size)));
        return png.Ptr;
    }

    [UnmanagedCallersOnly]
    private static void SendMessage(nint environment, nint type, nint target, nint operation, nint text) =>
        Guard.Do("A message of Java", () => world!.MainThread.Post(Text(target), Text(operation), Text(text)));

    [UnmanagedCallersOnly]
    private static void OpenScreen(nint environment, nint type, nint title, nint lines, nint buttons, nint pressed) => Guard.Do("A screen for Java", () =>
    {
        var handler = new InstanceHandle(pressed).CreateGlobalRef();
        world!.Platform.ServiceScreen?.Open(new ServiceScreenContent(
            Text(title), Texts(lines), Texts(buttons), button => handler.Handle.CallRetVoid(accept, Args.Builder.New(1).addInt(button).build())));
    });

    [UnmanagedCallersOnly]
    private static void CloseScreen(nint environment, nint type) => Guard.Do("A screen for Java", () => world!.Platform.ServiceScreen?.Close());

    [UnmanagedCallersOnly]
    private static void KeepFiles(nint environment, nint type) => Guard.Do("The files of Java", () =>
    {
        if (OperatingSystem.IsLinux())
            _ = CloseRange(3, uint.MaxValue, CloseOnExec);
    });

    [DllImport("libc", EntryPoint = "close_range")]
    private static extern int CloseRange(uint first, uint last, int flags);

    private static string Text(nint text) => new InstanceHandle(text).TakeText()!;

    private static string[] Texts(nint texts) => new InstanceHandle(texts).ToInstanceHandleArray(static it => it.TakeText()!);
}

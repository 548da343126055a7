using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.Android.Player;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>What the Java library asks of the program.</summary>
internal static unsafe class PlayerCalls
{
    private static readonly GlobalRef<ClassHandle> player = JavaClass.Load(VelmarPlayer.Signature);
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
            ("closeScreen", "()V", (nint)(delegate* unmanaged<nint, nint, void>)&CloseScreen));
    }

    /// <summary>Tells Java that the program steps its frames.</summary>
    public static void Run() => player.Handle.CallStaticRetVoid(run, Args.Empty);

    [UnmanagedCallersOnly]
    private static nint Picture(nint environment, nint type, nint path, int size)
    {
        try
        {
            return InstanceHandle.FromByteArray(NativePictures.Png(new InstanceHandle(path).TakeText()!, size)).Ptr;
        }
        catch (Exception failure)
        {
            // No failure may reach Java.
            Log.Failure(failure, "A picture for Java");
            return 0;
        }
    }

    [UnmanagedCallersOnly]
    private static void SendMessage(nint environment, nint type, nint target, nint operation, nint text) =>
        world!.MainThread.Post(new InstanceHandle(target).TakeText()!, new InstanceHandle(operation).TakeText()!, new InstanceHandle(text).TakeText()!);

    [UnmanagedCallersOnly]
    private static void OpenScreen(nint environment, nint type, nint title, nint lines, nint buttons, nint pressed)
    {
        try
        {
            var handler = new InstanceHandle(pressed).CreateGlobalRef();
            world!.Platform.ServiceScreen?.Open(new ServiceScreenContent(
                new InstanceHandle(title).TakeText()!, Texts(lines), Texts(buttons),
                button => handler.Handle.CallRetVoid(accept, Args.Builder.New(1).addInt(button).build())));
        }
        catch (Exception failure)
        {
            Log.Failure(failure, "A screen for Java");
        }
    }

    [UnmanagedCallersOnly]
    private static void CloseScreen(nint environment, nint type) => world!.Platform.ServiceScreen?.Close();

    private static string[] Texts(nint texts) => new InstanceHandle(texts).ToInstanceHandleArray(static it => it.TakeText()!);
}

// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameSettings(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameSettings";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(I)V");
    private static readonly MethodHandle methodGetNumOfPlayers = ClassHandle.Handle.GetMethodHandle("getNumOfPlayers", "()I");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static GameSettings CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<GameSettings> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameSettings> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static GameSettings Create(int numOfPlayers) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInt(numOfPlayers).build()));
    public int GetNumOfPlayers() => InstanceHandle.CallRetInt(methodGetNumOfPlayers, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}

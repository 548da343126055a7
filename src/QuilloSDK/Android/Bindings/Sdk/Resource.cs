// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Resource(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/Resource";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodGetResId = ClassHandle.Handle.GetMethodHandle("getResId", "()I");
    private static readonly MethodHandle methodGetSize = ClassHandle.Handle.GetMethodHandle("getSize", "()Lcom/corvane/quillo/sdk/ResourceSize;");
    private static readonly MethodHandle methodGetUrl = ClassHandle.Handle.GetMethodHandle("getUrl", "()Ljava/lang/String;");
    private static readonly MethodHandle methodIsLocal = ClassHandle.Handle.GetMethodHandle("isLocal", "()Z");
    private static readonly MethodHandle methodLoad = ClassHandle.Handle.GetMethodHandle("load", "(Landroid/content/Context;)Lcom/squareup/picasso/RequestCreator;");
    private static readonly StaticMethodHandle methodStaticLocalResource = ClassHandle.Handle.GetStaticMethodHandle("localResource", "(Lcom/corvane/quillo/sdk/ResourceSize;I)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly StaticMethodHandle methodStaticRemoteResource = ClassHandle.Handle.GetStaticMethodHandle("remoteResource", "(Lcom/corvane/quillo/sdk/ResourceSize;Ljava/lang/String;I)Lcom/corvane/quillo/sdk/Resource;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Resource CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Resource> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Resource> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public int GetResId() => InstanceHandle.CallRetInt(methodGetResId, Args.Empty);
    public ResourceSize GetSize() => ResourceSize.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSize, Args.Empty));
    public string? GetUrl() => InstanceHandle.CallRetString(methodGetUrl, Args.Empty);
    public bool IsLocal() => InstanceHandle.CallRetBoolean(methodIsLocal, Args.Empty);
    public InstanceHandle Load(Android.Content.Context context) =>
        InstanceHandle.CallRetInstanceHandle(methodLoad, Args.Builder.New(1).addInstanceHandle(context.InstanceHandle).build());
    public static Resource LocalResource(ResourceSize size, int resId) =>
        Resource.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticLocalResource, Args.Builder.New(2).addInstanceHandle(size.InstanceHandle).addInt(resId).build()));
    public static Resource RemoteResource(ResourceSize size, string? url, int resId) =>
        Resource.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticRemoteResource, Args.Builder.New(3).addInstanceHandle(size.InstanceHandle).addString(url).addInt(resId).build()));
    public override readonly string ToString() => nameof(Resource);
}

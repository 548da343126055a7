namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>One Java class: looks up its members, makes its objects and calls what is static.</summary>
public readonly unsafe record struct ClassHandle(InstanceHandle InstanceHandle)
{
    private static readonly Lazy<MethodHandle> getName = new(() => FindClass("java/lang/Class").GetMethodHandle("getName", "()Ljava/lang/String;"));

    public static InstanceDispatchTable<ClassHandle> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);

    internal string? Name => InstanceHandle.CallRetString(getName.Value, Args.Empty);

    public static ClassHandle CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static ClassHandle CreateFromClassPtr(nint ptr) => new(new InstanceHandle(ptr));

    public GlobalRef<ClassHandle> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static ClassHandle FindClass(string classSignature)
    {
        fixed (byte* name = JavaMachine.Name(classSignature))
        {
            var found = ((delegate* unmanaged<nint**, byte*, nint>)JavaMachine.Function(6))(JavaMachine.Environment, name);
            if (found != 0)
                return CreateFromClassPtr(found);
        }
        Utils.ClearException();
        throw new ArgumentException($"Failed to find class. classSignature: {classSignature}");
    }

    public MethodHandle GetMethodHandle(string methodName, string methodSignature) => new(Find(33, "method", methodName, methodSignature));
    public StaticMethodHandle GetStaticMethodHandle(string methodName, string methodSignature) => new(Find(113, "static method", methodName, methodSignature));
    public FieldHandle GetFieldHandle(string fieldName, string fieldSignature) => new(Find(94, "field", fieldName, fieldSignature));
    public StaticFieldHandle GetStaticFieldHandle(string fieldName, string fieldSignature) => new(Find(144, "static field", fieldName, fieldSignature));

    public InstanceHandle Create(MethodHandle method, Args args)
    {
        fixed (long* slots = args.JArgs)
        {
            var made = ((delegate* unmanaged<nint**, nint, nint, long*, nint>)JavaMachine.Function(30))(
                JavaMachine.Environment, InstanceHandle.Ptr, method.Id, slots);
            Utils.CheckException();
            return new(made);
        }
    }

    public void CallStaticRetVoid(StaticMethodHandle method, Args args)
    {
        fixed (long* slots = args.JArgs)
            ((delegate* unmanaged<nint**, nint, nint, long*, void>)JavaMachine.Function(143))(JavaMachine.Environment, InstanceHandle.Ptr, method.Id, slots);
        Utils.CheckException();
    }

    public bool CallStaticRetBoolean(StaticMethodHandle method, Args args) => Call<byte>(119, method, args) != 0;
    public byte CallStaticRetByte(StaticMethodHandle method, Args args) => Call<byte>(122, method, args);
    public short CallStaticRetShort(StaticMethodHandle method, Args args) => Call<short>(128, method, args);
    public int CallStaticRetInt(StaticMethodHandle method, Args args) => Call<int>(131, method, args);
    public long CallStaticRetLong(StaticMethodHandle method, Args args) => Call<long>(134, method, args);
    public float CallStaticRetFloat(StaticMethodHandle method, Args args) => Call<float>(137, method, args);
    public double CallStaticRetDouble(StaticMethodHandle method, Args args) => Call<double>(140, method, args);
    public string? CallStaticRetString(StaticMethodHandle method, Args args) => CallStaticRetInstanceHandle(method, args).TakeText();

    public InstanceHandle CallStaticRetInstanceHandle(StaticMethodHandle method, Args args)
    {
        fixed (long* slots = args.JArgs)
        {
            return InstanceHandle.Checked(((delegate* unmanaged<nint**, nint, nint, long*, nint>)JavaMachine.Function(116))(
                JavaMachine.Environment, InstanceHandle.Ptr, method.Id, slots));
        }
    }

    public T CallStaticRetInstanceHandle<T>(StaticMethodHandle method, Args args, Func<InstanceHandle, T> map) => map(CallStaticRetInstanceHandle(method, args));

    public byte GetStaticFieldRetByte(StaticFieldHandle field) => Read<byte>(147, field);
    public short GetStaticFieldRetShort(StaticFieldHandle field) => Read<short>(149, field);
    public int GetStaticFieldRetInt(StaticFieldHandle field) => Read<int>(150, field);
    public long GetStaticFieldRetLong(StaticFieldHandle field) => Read<long>(151, field);
    public float GetStaticFieldRetFloat(StaticFieldHandle field) => Read<float>(152, field);
    public double GetStaticFieldRetDouble(StaticFieldHandle field) => Read<double>(153, field);
    public string? GetStaticFieldRetString(StaticFieldHandle field) => GetStaticFieldRetInstanceHandle(field).TakeText();

    public InstanceHandle GetStaticFieldRetInstanceHandle(StaticFieldHandle field) => InstanceHandle.Checked(
        ((delegate* unmanaged<nint**, nint, nint, nint>)JavaMachine.Function(145))(JavaMachine.Environment, InstanceHandle.Ptr, field.Id));

    public T GetStaticFieldRetInstanceHandle<T>(StaticFieldHandle field, Func<InstanceHandle, T> map) => map(GetStaticFieldRetInstanceHandle(field));

    public override string ToString() => $"[ClassHandle: class={Name}, ptr=0x{InstanceHandle.Ptr:x}]";

    private nint Find(int place, string kind, string name, string signature)
    {
        fixed (byte* first = JavaMachine.Name(name), second = JavaMachine.Name(signature))
        {
            var id = ((delegate* unmanaged<nint**, nint, byte*, byte*, nint>)JavaMachine.Function(place))(
                JavaMachine.Environment, InstanceHandle.Ptr, first, second);
            if (id != 0)
                return id;
        }
        Utils.ClearException();
        var member = kind.EndsWith("method") ? "method" : "field";
        throw new ArgumentException($"Failed to get {kind} id. className: {Name}, {member}Name: {name}, {member}Signature: {signature}");
    }

    private T Call<T>(int place, StaticMethodHandle method, Args args) where T : unmanaged
    {
        T result;
        fixed (long* slots = args.JArgs)
        {
            result = ((delegate* unmanaged<nint**, nint, nint, long*, T>)JavaMachine.Function(place))(
                JavaMachine.Environment, InstanceHandle.Ptr, method.Id, slots);
        }
        Utils.CheckException();
        return result;
    }

    private T Read<T>(int place, StaticFieldHandle field) where T : unmanaged
    {
        var value = ((delegate* unmanaged<nint**, nint, nint, T>)JavaMachine.Function(place))(JavaMachine.Environment, InstanceHandle.Ptr, field.Id);
        Utils.CheckException();
        return value;
    }
}

internal static class JavaClass
{
    /// <summary>The class, kept for as long as the process lives.</summary>
    public static GlobalRef<ClassHandle> Load(string signature) => ClassHandle.FindClass(signature).CreateGlobalRef();
}

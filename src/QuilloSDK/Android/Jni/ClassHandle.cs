using static QuilloSDK.Internal.PlatformBridge.Android.JavaMachine;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>One Java class: looks up its members, makes its objects and calls what is static.</summary>
public readonly unsafe record struct ClassHandle(InstanceHandle InstanceHandle)
{
    public static InstanceDispatchTable<ClassHandle> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);

    private string? Name => Java.Lang.Class.CreateFromClassHandle(this).Name;

    private nint Ptr => InstanceHandle.Ptr;

    public static ClassHandle CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static ClassHandle CreateFromClassPtr(nint ptr) => new(new InstanceHandle(ptr));

    public GlobalRef<ClassHandle> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static ClassHandle FindClass(string classSignature)
    {
        fixed (byte* name = Ascii(classSignature))
        {
            var found = ((delegate* unmanaged<nint**, byte*, nint>)Function(JniFunction.FindClass))(Env, name);
            if (found != 0)
                return CreateFromClassPtr(found);
        }
        Utils.ClearException();
        throw new ArgumentException($"Failed to find class. classSignature: {classSignature}");
    }

    public MethodHandle GetMethodHandle(string methodName, string methodSignature) =>
        new(Find(JniFunction.GetMethodID, "method", methodName, methodSignature));

    public StaticMethodHandle GetStaticMethodHandle(string methodName, string methodSignature) =>
        new(Find(JniFunction.GetStaticMethodID, "static method", methodName, methodSignature));

    public FieldHandle GetFieldHandle(string fieldName, string fieldSignature) =>
        new(Find(JniFunction.GetFieldID, "field", fieldName, fieldSignature));

    public StaticFieldHandle GetStaticFieldHandle(string fieldName, string fieldSignature) =>
        new(Find(JniFunction.GetStaticFieldID, "static field", fieldName, fieldSignature));

    public InstanceHandle Create(MethodHandle method, Args args) => new(JavaCalls.Call<nint>(JniFunction.NewObjectA, Ptr, method.Id, args));

    public void CallStaticRetVoid(StaticMethodHandle method, Args args) => JavaCalls.Call(JniFunction.CallStaticVoidMethodA, Ptr, method.Id, args);
    public bool CallStaticRetBoolean(StaticMethodHandle method, Args args) => JavaCalls.Call<byte>(JniFunction.CallStaticBooleanMethodA, Ptr, method.Id, args) != 0;
    public byte CallStaticRetByte(StaticMethodHandle method, Args args) => JavaCalls.Call<byte>(JniFunction.CallStaticByteMethodA, Ptr, method.Id, args);
    public short CallStaticRetShort(StaticMethodHandle method, Args args) => JavaCalls.Call<short>(JniFunction.CallStaticShortMethodA, Ptr, method.Id, args);
    public int CallStaticRetInt(StaticMethodHandle method, Args args) => JavaCalls.Call<int>(JniFunction.CallStaticIntMethodA, Ptr, method.Id, args);
    public long CallStaticRetLong(StaticMethodHandle method, Args args) => JavaCalls.Call<long>(JniFunction.CallStaticLongMethodA, Ptr, method.Id, args);
    public float CallStaticRetFloat(StaticMethodHandle method, Args args) => JavaCalls.Call<float>(JniFunction.CallStaticFloatMethodA, Ptr, method.Id, args);
    public double CallStaticRetDouble(StaticMethodHandle method, Args args) => JavaCalls.Call<double>(JniFunction.CallStaticDoubleMethodA, Ptr, method.Id, args);
    public string? CallStaticRetString(StaticMethodHandle method, Args args) => CallStaticRetInstanceHandle(method, args).TakeText();
    public InstanceHandle CallStaticRetInstanceHandle(StaticMethodHandle method, Args args) => JavaCalls.CallForObject(JniFunction.CallStaticObjectMethodA, Ptr, method.Id, args);
    public T CallStaticRetInstanceHandle<T>(StaticMethodHandle method, Args args, Func<InstanceHandle, T> map) => map(CallStaticRetInstanceHandle(method, args));

    public byte GetStaticFieldRetByte(StaticFieldHandle field) => JavaCalls.Read<byte>(JniFunction.GetStaticByteField, Ptr, field.Id);
    public short GetStaticFieldRetShort(StaticFieldHandle field) => JavaCalls.Read<short>(JniFunction.GetStaticShortField, Ptr, field.Id);
    public int GetStaticFieldRetInt(StaticFieldHandle field) => JavaCalls.Read<int>(JniFunction.GetStaticIntField, Ptr, field.Id);
    public long GetStaticFieldRetLong(StaticFieldHandle field) => JavaCalls.Read<long>(JniFunction.GetStaticLongField, Ptr, field.Id);
    public float GetStaticFieldRetFloat(StaticFieldHandle field) => JavaCalls.Read<float>(JniFunction.GetStaticFloatField, Ptr, field.Id);
    public double GetStaticFieldRetDouble(StaticFieldHandle field) => JavaCalls.Read<double>(JniFunction.GetStaticDoubleField, Ptr, field.Id);
    public string? GetStaticFieldRetString(StaticFieldHandle field) => GetStaticFieldRetInstanceHandle(field).TakeText();
    public InstanceHandle GetStaticFieldRetInstanceHandle(StaticFieldHandle field) => JavaCalls.ReadObject(JniFunction.GetStaticObjectField, Ptr, field.Id);
    public T GetStaticFieldRetInstanceHandle<T>(StaticFieldHandle field, Func<InstanceHandle, T> map) => map(GetStaticFieldRetInstanceHandle(field));

    public override string ToString() => $"[ClassHandle: class={Name}, ptr=0x{Ptr:x}]";

    private nint Find(JniFunction function, string kind, string name, string signature)
    {
        fixed (byte* first = Ascii(name), second = Ascii(signature))
        {
            var id = ((delegate* unmanaged<nint**, nint, byte*, byte*, nint>)Function(function))(Env, Ptr, first, second);
            if (id != 0)
                return id;
        }
        Utils.ClearException();
        var member = kind.Split(' ')[^1];
        throw new ArgumentException($"Failed to get {kind} id. className: {Name}, {member}Name: {name}, {member}Signature: {signature}");
    }
}

internal static class JavaClass
{
    /// <summary>The class, kept for as long as the process lives.</summary>
    public static GlobalRef<ClassHandle> Load(string signature) => ClassHandle.FindClass(signature).CreateGlobalRef();
}

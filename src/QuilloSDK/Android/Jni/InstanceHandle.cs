using static QuilloSDK.Internal.PlatformBridge.Android.JavaMachine;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>One Java reference, exactly as Java gave it. Owns nothing: what must outlive the call is kept in a <see cref="GlobalRef{T}"/>.</summary>
public readonly unsafe partial record struct InstanceHandle(nint Ptr)
{
    public bool Null => Ptr == 0;

    /// <summary>Whose method is called or field read. Java doesn't promise to test it: reading a field of nothing ends the process.</summary>
    private nint Target => Null ? throw new NullReferenceException("handle is null.") : Ptr;

    public static InstanceHandle CreateNull() => default;
    public static InstanceHandle CreateFromInstancePtr(nint ptr) => new(ptr);

    public void CallRetVoid(MethodHandle method, Args args) => JavaCalls.Call(JniFunction.CallVoidMethodA, Target, method.Id, args);
    public bool CallRetBoolean(MethodHandle method, Args args) => JavaCalls.Call<byte>(JniFunction.CallBooleanMethodA, Target, method.Id, args) != 0;
    public byte CallRetByte(MethodHandle method, Args args) => JavaCalls.Call<byte>(JniFunction.CallByteMethodA, Target, method.Id, args);
    public short CallRetShort(MethodHandle method, Args args) => JavaCalls.Call<short>(JniFunction.CallShortMethodA, Target, method.Id, args);
    public int CallRetInt(MethodHandle method, Args args) => JavaCalls.Call<int>(JniFunction.CallIntMethodA, Target, method.Id, args);
    public long CallRetLong(MethodHandle method, Args args) => JavaCalls.Call<long>(JniFunction.CallLongMethodA, Target, method.Id, args);
    public float CallRetFloat(MethodHandle method, Args args) => JavaCalls.Call<float>(JniFunction.CallFloatMethodA, Target, method.Id, args);
    public double CallRetDouble(MethodHandle method, Args args) => JavaCalls.Call<double>(JniFunction.CallDoubleMethodA, Target, method.Id, args);
    public string? CallRetString(MethodHandle method, Args args) => CallRetInstanceHandle(method, args).TakeText();
    public InstanceHandle CallRetInstanceHandle(MethodHandle method, Args args) => JavaCalls.CallForObject(JniFunction.CallObjectMethodA, Target, method.Id, args);
    public T CallRetInstanceHandle<T>(MethodHandle method, Args args, Func<InstanceHandle, T> map) => map(CallRetInstanceHandle(method, args));

    public int GetFieldRetInt(FieldHandle field) => JavaCalls.Read<int>(JniFunction.GetIntField, Target, field.Id);
    public InstanceHandle GetFieldRetInstanceHandle(FieldHandle field) => JavaCalls.ReadObject(JniFunction.GetObjectField, Target, field.Id);

    public bool IsInstanceOf(ClassHandle classHandle) =>
        ((delegate* unmanaged<nint**, nint, nint, byte>)Function(JniFunction.IsInstanceOf))(Env, Ptr, classHandle.InstanceHandle.Ptr) != 0;

    public GlobalRef<InstanceHandle> CreateGlobalRef() => new(this, new(static it => it, static it => it));

    public void Delete() => ((delegate* unmanaged<nint**, nint, void>)Function(JniFunction.DeleteLocalRef))(Env, Ptr);

    internal InstanceHandle NewGlobalRefInternal() => new(((delegate* unmanaged<nint**, nint, nint>)Function(JniFunction.NewGlobalRef))(Env, Ptr));
    internal void DeleteGlobalRefInternal() => ((delegate* unmanaged<nint**, nint, void>)Function(JniFunction.DeleteGlobalRef))(Env, Ptr);

    /// <summary>A weak reference is the very one that its owner keeps: none is made, and none deleted.</summary>
    internal InstanceHandle NewWeakGlobalRefInternal() => this;

    internal void DeleteWeakGlobalRefInternal()
    {
    }
}

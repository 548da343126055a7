namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>One Java reference, exactly as Java gave it. Owns nothing: what must outlive the call is kept in a <see cref="GlobalRef{T}"/>.</summary>
public readonly unsafe partial record struct InstanceHandle(nint Ptr)
{
    public bool Null => Ptr == 0;

    /// <summary>Whose method is called or field read. Java doesn't promise to test it: reading a field of nothing ends the process.</summary>
    private nint Target => Null ? throw new NullReferenceException("handle is null.") : Ptr;

    public static InstanceHandle CreateNull() => default;
    public static InstanceHandle CreateFromInstancePtr(nint ptr) => new(ptr);

    public void CallRetVoid(MethodHandle method, Args args)
    {
        fixed (long* slots = args.JArgs)
            ((delegate* unmanaged<nint**, nint, nint, long*, void>)JavaMachine.Function(63))(JavaMachine.Environment, Target, method.Id, slots);
        Utils.CheckException();
    }

    public bool CallRetBoolean(MethodHandle method, Args args) => Call<byte>(39, method, args) != 0;
    public byte CallRetByte(MethodHandle method, Args args) => Call<byte>(42, method, args);
    public short CallRetShort(MethodHandle method, Args args) => Call<short>(48, method, args);
    public int CallRetInt(MethodHandle method, Args args) => Call<int>(51, method, args);
    public long CallRetLong(MethodHandle method, Args args) => Call<long>(54, method, args);
    public float CallRetFloat(MethodHandle method, Args args) => Call<float>(57, method, args);
    public double CallRetDouble(MethodHandle method, Args args) => Call<double>(60, method, args);
    public string? CallRetString(MethodHandle method, Args args) => CallRetInstanceHandle(method, args).TakeText();

    public InstanceHandle CallRetInstanceHandle(MethodHandle method, Args args)
    {
        fixed (long* slots = args.JArgs)
        {
            return Checked(((delegate* unmanaged<nint**, nint, nint, long*, nint>)JavaMachine.Function(36))(
                JavaMachine.Environment, Target, method.Id, slots));
        }
    }

    public T CallRetInstanceHandle<T>(MethodHandle method, Args args, Func<InstanceHandle, T> map) => map(CallRetInstanceHandle(method, args));

    public int GetFieldRetInt(FieldHandle field)
    {
        var value = ((delegate* unmanaged<nint**, nint, nint, int>)JavaMachine.Function(100))(JavaMachine.Environment, Target, field.Id);
        Utils.CheckException();
        return value;
    }

    public InstanceHandle GetFieldRetInstanceHandle(FieldHandle field) =>
        Checked(((delegate* unmanaged<nint**, nint, nint, nint>)JavaMachine.Function(95))(JavaMachine.Environment, Target, field.Id));

    public bool IsInstanceOf(ClassHandle classHandle) =>
        ((delegate* unmanaged<nint**, nint, nint, byte>)JavaMachine.Function(32))(JavaMachine.Environment, Ptr, classHandle.InstanceHandle.Ptr) != 0;

    public GlobalRef<InstanceHandle> CreateGlobalRef() => new(this, new(static it => it, static it => it));

    internal InstanceHandle NewGlobalRefInternal() =>
        new(((delegate* unmanaged<nint**, nint, nint>)JavaMachine.Function(21))(JavaMachine.Environment, Ptr));

    internal void DeleteGlobalRefInternal() =>
        ((delegate* unmanaged<nint**, nint, void>)JavaMachine.Function(22))(JavaMachine.Environment, Ptr);

    /// <summary>A weak reference is the very one that its owner keeps: none is made, and none deleted.</summary>
    internal InstanceHandle NewWeakGlobalRefInternal() => this;

    internal void DeleteWeakGlobalRefInternal()
    {
    }

    public void Delete() => ((delegate* unmanaged<nint**, nint, void>)JavaMachine.Function(23))(JavaMachine.Environment, Ptr);

    /// <summary>An object result: Java gives none when it throws, so only then there is something to check.</summary>
    internal static InstanceHandle Checked(nint result)
    {
        if (result == 0)
            Utils.CheckException();
        return new(result);
    }

    private T Call<T>(int place, MethodHandle method, Args args) where T : unmanaged
    {
        T result;
        fixed (long* slots = args.JArgs)
        {
            result = ((delegate* unmanaged<nint**, nint, nint, long*, T>)JavaMachine.Function(place))(
                JavaMachine.Environment, Target, method.Id, slots);
        }
        Utils.CheckException();
        return result;
    }
}

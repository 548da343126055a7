using System.Reflection;
using System.Runtime.CompilerServices;
using QuilloSDK;
using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Sfs;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;
using JavaSfs = QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;
using Lang = QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;
using Util = QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

namespace QuilloSDK.Tests.Android;

public class JavaBridgeTests
{
    [JavaFact]
    public void Every_bound_member_exists_in_the_library()
    {
        var bindings = typeof(GlobalRef<>).Assembly.GetTypes()
            .Select(type => type == typeof(DelegateCallbackBase<>) ? typeof(DelegateCallbackBase<Action>) : type)
            .Where(type => type.GetField("ClassHandle", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic) is not null).ToArray();
        Assert.Equal(140, bindings.Length);
        foreach (var binding in bindings)
            RuntimeHelpers.RunClassConstructor(binding.TypeHandle);
    }

    [JavaFact]
    public void Constants_mean_the_same_on_both_sides()
    {
        foreach (var (ours, javas) in new[] { (typeof(Error), typeof(Sdk.Error)), (typeof(Data), typeof(Sdk.Data)), (typeof(UserProfile), typeof(Sdk.UserProfile)) })
            Assert.All(ours.GetFields().Where(it => it.IsLiteral), it => Assert.Equal(it.GetRawConstantValue(), javas.GetProperty(it.Name)!.GetValue(null)));

        // These cross by their order.
        Same<GameRoomState>(Sdk.GameRoom_State.Values().Select(it => it.EnumInterface));
        Same<BuddyManagerState>(Sdk.BuddyManager_State.Values().Select(it => it.EnumInterface));
        Same<UserState>(Sdk.UserState.Values().Select(it => it.EnumInterface));
        Same<ResourceSize>(Sdk.ResourceSize.Values().Select(it => it.EnumInterface));

        static void Same<T>(IEnumerable<Lang.Enum> javas) where T : struct, Enum =>
            Assert.Equal(Enum.GetNames<T>().Select(it => it.ToUpperInvariant()), javas.Select(it => it.ToString()!.Replace("_", "")));
    }

    [JavaFact]
    public void Trees_of_every_type_cross_and_come_back()
    {
        var dice = new Random(7);
        for (var round = 0; round < 2000; round++)
        {
            var tree = Tree(dice, 3);
            var bytes = tree.ToBinary();
            var java = Sdk.Data.Create(JavaSfs.SFSObject.NewFromBinaryData(bytes).ISFSObjectInterface);
            var back = java.GetSfsObject().ToBinary();
            Assert.Equal(bytes, back);
        }
    }

    [JavaFact]
    public void Trees_can_be_put_together_and_read_in_Java()
    {
        var (tree, inner, list) = (Sdk.Data.Create(), Sdk.Data.Create(), Sdk.DataArray.Create());
        inner.PutByteArray("bytes", [1, 200]);
        list.AddString("ß");
        list.AddData(inner);
        tree.PutInt("number", Lang.Integer.Create(7));
        tree.PutIntArray("numbers", Util.ArrayList.Create([1, 2], it => new Lang.Object(Lang.Integer.Create(it).InstanceHandle)).ListInterface.CollectionInterface);
        tree.PutDataArray("list", list);
        Assert.Equal("{number: Int 7, numbers: IntArray [1, 2], list: Array [String ß, Object {bytes: ByteArray [1, 200]}]}", DataImplAndroid.FromDataJavaObj(tree)!.GetDump(false));
        Assert.Equal((7, null, Data.ElementTypeDataArray), (tree.GetInt("number").Value, tree.GetString("none"), tree.GetElementType("list")));
        Assert.Equal([1, 200], tree.GetDataArray("list").GetData(1).GetByteArray("bytes")!);
    }

    [JavaFact]
    public void Java_failures_become_ours()
    {
        var parse = ClassHandle.FindClass("java/lang/Integer");
        var method = parse.GetStaticMethodHandle("parseInt", "(Ljava/lang/String;)I");
        var failure = Assert.Throws<Exception>(() => parse.CallStaticRetInt(method, Args.Builder.New(1).addString("x").build()));
        Assert.Equal("JNI Exception. exception: java.lang.NumberFormatException: For input string: \"x\"", failure.Message);
        Assert.Equal(41, parse.CallStaticRetInt(method, Args.Builder.New(1).addString("41").build()));
        Assert.Equal((byte?)255, Lang.Byte.Create(255).Value);
        Assert.Equal("-1", Lang.Byte.Create(255).ToString());
        int?[] numbers = [3, null, 5];
        var list = Util.ArrayList.Create(numbers, it => new Lang.Object(Lang.Integer.Create(it).InstanceHandle));
        Assert.Equal("[3, null, 5]", list.ToString());
        Assert.Equal(numbers, list.ListInterface.CollectionInterface.ToCollection(it => Lang.Integer.CreateFromInstanceHandle(it).Value)!);
        Assert.Equal("Zoë 🙂\0x", InstanceHandle.FromText("Zoë 🙂\0x").TakeText());
    }

    [JavaFact]
    public void Listeners_hear_their_own_method_and_are_released()
    {
        var heard = 0;
        var before = DelegateCallbackMemory.Count;
        Subscribe(() => heard++);
        Assert.Equal(1, heard);
        WaitForRelease(before);
    }

    /// <summary>Java lets go of callbacks until no more than this many are left.</summary>
    internal static void WaitForRelease(int left)
    {
        using var system = JavaClass.Load("java/lang/System");
        var collect = system.Handle.GetStaticMethodHandle("gc", "()V");
        for (var i = 0; i < 100 && DelegateCallbackMemory.Count > left; i++)
        {
            GC.Collect();
            JavaMachine.BeginFrame();
            system.Handle.CallStaticRetVoid(collect, Args.Empty);
            Thread.Sleep(10);
        }
        Assert.InRange(DelegateCallbackMemory.Count, 0, left);
    }

    private static void Subscribe(Action handler)
    {
        var callback = DelegateCallbackO.Create(new DelegateCallbackData<Action<InstanceHandle>>(_ => handler(), handler));
        Assert.Same(handler, callback.DelegateCallbackBaseInterface.DelegateData!.UserData);
        var adapter = Sdk.ConnectionListenerOnConnectionLostVelmar.Create(5, callback);
        adapter.ConnectionListenerInterface.OnConnection(default);
        adapter.ConnectionListenerInterface.OnConnectionLost(default);
        callback.ObjectInterface.InstanceHandle.Delete();
        adapter.InstanceHandle.Delete();
    }

    internal static SFSObject Tree(Random dice, int depth)
    {
        var tree = new SFSObject();
        for (var i = dice.Next(6); i >= 0; i--)
            tree.Put($"ключ{i}", Element(dice, depth));
        return tree;
    }

    private static SFSDataWrapper Element(Random dice, int depth)
    {
        var type = (SFSDataType)dice.Next(depth > 0 ? 19 : 17);
        T[] Many<T>(Func<T> one) => [.. Enumerable.Range(0, dice.Next(4)).Select(_ => one())];
        string Text() => string.Concat(Many(() => dice.Next(4) switch { 0 => "🙂", 1 => "\0", 2 => "ß", _ => "x" }));
        return SFSDataWrapper.Of(type, type switch
        {
            SFSDataType.Null => null,
            SFSDataType.Bool => dice.Next(2) == 0,
            SFSDataType.Byte => (byte)dice.Next(256),
            SFSDataType.Short => (short)dice.Next(),
            SFSDataType.Int => dice.Next() * 2,
            SFSDataType.Long => dice.NextInt64(),
            SFSDataType.Float => BitConverter.Int32BitsToSingle(dice.Next() * 2),
            SFSDataType.Double => BitConverter.Int64BitsToDouble(dice.NextInt64()),
            SFSDataType.String => Text(),
            SFSDataType.BoolArray => Many(() => dice.Next(2) == 0),
            SFSDataType.ByteArray => Many(() => (byte)dice.Next(256)),
            SFSDataType.ShortArray => Many(() => (short)dice.Next()),
            SFSDataType.IntArray => Many(() => dice.Next()),
            SFSDataType.LongArray => Many(() => dice.NextInt64()),
            SFSDataType.FloatArray => Many(() => BitConverter.Int32BitsToSingle(dice.Next() * 2)),
            SFSDataType.DoubleArray => Many(() => BitConverter.Int64BitsToDouble(dice.NextInt64())),
            SFSDataType.StringArray => Many(Text),
            SFSDataType.Array => Array(dice, depth - 1),
            _ => Tree(dice, depth - 1),
        });
    }

    private static SFSArray Array(Random dice, int depth)
    {
        var array = new SFSArray();
        for (var i = dice.Next(4); i > 0; i--)
            array.Add(Element(dice, depth));
        return array;
    }
}

/// <summary>Needs a JDK: without one the test is skipped, which fails in the build of every commit.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class JavaFactAttribute : FactAttribute
{
    public JavaFactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = 0) : base(file, line) =>
        Skip = JavaHome.IsComplete ? null : JavaHome.WhatIsMissing;
}

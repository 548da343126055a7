using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using QuilloSDK.Internal.Logger;
using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Internal.PlatformBridge.Android.Android.Os;
using QuilloSDK.Internal.PlatformBridge.Android.Player;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;
using Lang = QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

namespace QuilloSDK.Tests.Android;

public unsafe class JavaCallTests
{
    private static readonly List<string> heard = [];

    [JavaFact]
    public void Every_kind_of_number_and_array_crosses()
    {
        (string Class, string Type, object Largest, object Parsed)[] numbers =
        [
            ("Byte", "B", (byte)127, (byte)251), ("Short", "S", short.MaxValue, (short)-5), ("Integer", "I", int.MaxValue, -5),
            ("Long", "J", long.MaxValue, -5L), ("Float", "F", float.MaxValue, -5f), ("Double", "D", double.MaxValue, -5d),
        ];
        foreach (var (name, type, largest, parsed) in numbers)
        {
            var box = ClassHandle.FindClass($"java/lang/{name}");
            var field = box.GetStaticFieldHandle("MAX_VALUE", type);
            var parse = box.GetStaticMethodHandle($"parse{(type == "I" ? "Int" : name)}", $"(Ljava/lang/String;){type}");
            var text = Args.Builder.New(1).addString("-5").build();
            Assert.Equal((largest, parsed), type switch
            {
                "B" => ((object)box.GetStaticFieldRetByte(field), (object)box.CallStaticRetByte(parse, text)),
                "S" => (box.GetStaticFieldRetShort(field), box.CallStaticRetShort(parse, text)),
                "I" => (box.GetStaticFieldRetInt(field), box.CallStaticRetInt(parse, text)),
                "J" => (box.GetStaticFieldRetLong(field), box.CallStaticRetLong(parse, text)),
                "F" => (box.GetStaticFieldRetFloat(field), box.CallStaticRetFloat(parse, text)),
                _ => (box.GetStaticFieldRetDouble(field), box.CallStaticRetDouble(parse, text)),
            });
        }

        Assert.Equal("ß🙂\0", new string(InstanceHandle.FromCharArray("ß🙂\0".ToCharArray()).ToCharArray()));
        Assert.Equal([0, 128, 255], InstanceHandle.FromByteArray([0, 128, 255]).ToByteArray()!);
        var character = InstanceHandle.FromText("ab");
        var codes = character.CallRetInstanceHandle(ClassHandle.FindClass("java/lang/String").GetMethodHandle("codePoints", "()Ljava/util/stream/IntStream;"), Args.Empty);
        Assert.Equal([97, 98], codes.CallRetInstanceHandle(ClassHandle.FindClass("java/util/stream/IntStream").GetMethodHandle("toArray", "()[I"), Args.Empty).ToIntArray()!);
        var objects = InstanceHandle.FromInstanceHandleArray([character, default]).ToInstanceHandleArray();
        Assert.Equal(("ab", true), (objects[0].TakeText(), objects[1].Null));
    }

    [JavaFact]
    public void Calls_and_fields_of_nothing_are_refused()
    {
        Assert.Throws<NullReferenceException>(() => default(Sdk.Room).Quillo); // would end the process
        Assert.Throws<NullReferenceException>(() => default(Lang.Enum).Ordinal());
        Assert.Throws<NullReferenceException>(() => default(Sdk.GameRoom).SendReady());
        Assert.Equal("State is null", Assert.Throws<ArgumentNullException>(() => GameRoomStateAndroidExt.from(default)).Message[..13]);
        Assert.Null(default(Sdk.BuddyManager_State).FromJavaObject());
        Assert.Equal(BuddyManagerState.Ready, ((BuddyManagerState?)BuddyManagerState.Ready).ToJavaObject().FromJavaObject());
        Assert.Equal(ResourceSize.LARGE, ResourceSize.LARGE.ToJavaObject().FromJavaObject());
    }

    [JavaFact]
    public void The_log_tells_each_call_with_its_result_or_its_time_alone()
    {
        var written = new List<string>();
        Action<LogEntry> note = entry => written.Add(entry.Text);
        Log.Written += note;
        Sdk.QuilloSync.GetVersion();
        Sdk.QuilloVelmarProviderSync.GetInstance();
        Log.Written -= note;
        Assert.Matches(@"\.QuilloSync: QuilloSync\.GetVersion: result: 1\.0, report: \{.*""duration"".*\}$", written[0]);
        Assert.Matches(@"\.QuilloVelmarProvider: QuilloVelmarProviderSync\.GetInstance report: \{.*\}$", written[1]);
    }

    [JavaFact]
    public void The_log_shows_notices_where_the_program_shows_its_own()
    {
        Action<LogEntry> reader = static _ => { };
        Log.Written += reader;
        var log = new LoggerImplAndroid("Test");
        var shown = (log.LogTypeEnabled(LogType.Debug), log.LogTypeEnabled(LogType.Verbose));
        Log.Written -= reader;
        Assert.Equal((true, false), shown);
    }

    [JavaFact]
    public void A_weak_reference_shows_its_owners_object_and_releases_nothing()
    {
        var owner = Lang.Integer.Create(7).CreateGlobalRef();
        var weak = owner.CreateWeakGlobalRef(static it => it.NumberInterface, Lang.Number.InstanceDispatchTable);
        Assert.Equal(owner.Handle.InstanceHandle, weak.Handle.InstanceHandle);
        weak.Dispose();
        Assert.Equal((7, 7), (owner.Handle.Value, weak.Handle.IntValue()));
    }

    [JavaFact]
    public void An_owner_may_be_collected_during_the_call_that_it_was_read_for()
    {
        var number = NumberWithoutOwner();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Assert.Equal(7, number.Value);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static Lang.Integer NumberWithoutOwner()
        {
            Assert.Throws<NullReferenceException>(() => default(Lang.Integer).CreateGlobalRef()); // is collected all the same
            return Lang.Integer.Create(7).CreateGlobalRef().Handle;
        }
    }

    [JavaFact]
    public void Threads_that_end_leave_Java()
    {
        var before = ThreadCount();
        for (var i = 0; i < 20; i++)
        {
            var thread = new Thread(() => ThreadName());
            thread.Start();
            thread.Join();
        }
        Assert.True(SpinWait.SpinUntil(() => ThreadCount() < before + 20, 10_000));

        static int ThreadCount()
        {
            var thread = ClassHandle.FindClass("java/lang/Thread");
            return thread.CallStaticRetInt(thread.GetStaticMethodHandle("activeCount", "()I"), Args.Empty);
        }
    }

    [JavaFact]
    public void Work_runs_on_the_devices_main_thread_in_order_and_is_released()
    {
        heard.Clear();
        var before = DelegateCallbackMemory.Count;
        Post();
        DelegateRunner.RunOnUIThread(&Entry);
        DelegateRunner.RunOnUIThread(&EntryWithObjects, InstanceHandle.FromText("a"), InstanceHandle.FromText("b"));
        SpinWait.SpinUntil(() => Heard().Length == 4, 10_000);
        DelegateRunner.Run(&Entry);
        Assert.Equal(["work on main looper", "work on main looper", "entry on main looper", "0 a b", $"entry on {ThreadName()}"], Heard());

        var system = ClassHandle.FindClass("java/lang/System");
        Assert.True(SpinWait.SpinUntil(() =>
        {
            system.CallStaticRetVoid(system.GetStaticMethodHandle("gc", "()V"), Args.Empty);
            return DelegateCallbackMemory.Count <= before;
        }, 10_000));
    }

    /// <summary>The same piece of work twice.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Post()
    {
        var looper = VelmarPlayer.CurrentActivity.ContextInterface.MainLooper;
        Assert.Equal(Looper.MainLooper.ObjectInterface.ToString(), looper.ObjectInterface.ToString());
        var handler = Handler.Create(looper);
        var work = RunnableDelegate.Create(DelegateCallbackMemory.AllocDelegateDataGCHandle(new DelegateCallbackData<Action>(() => Hear($"work on {ThreadName()}"), null)));
        Assert.True(handler.Post(work) && handler.Post(work));
        work.InstanceHandle.Delete();
    }

    [UnmanagedCallersOnly] private static void Entry() => Hear($"entry on {ThreadName()}");
    [UnmanagedCallersOnly] private static void EntryWithObjects(int number, nint a, nint b) => Hear($"{number} {new Lang.String(new(new(a)))} {new Lang.String(new(new(b)))}");

    private static string? ThreadName()
    {
        var thread = ClassHandle.FindClass("java/lang/Thread");
        return thread.CallStaticRetInstanceHandle(thread.GetStaticMethodHandle("currentThread", "()Ljava/lang/Thread;"), Args.Empty)
            .CallRetString(thread.GetMethodHandle("getName", "()Ljava/lang/String;"), Args.Empty);
    }

    private static void Hear(string what)
    {
        lock (heard)
            heard.Add(what);
    }

    private static string[] Heard()
    {
        lock (heard)
            return [.. heard];
    }
}

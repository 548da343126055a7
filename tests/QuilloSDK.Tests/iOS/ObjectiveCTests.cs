using System.Runtime.CompilerServices;
using QuilloSDK.Internal.Logger;
using QuilloSDK.Internal.PlatformBridge.iOS;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;
using QuilloSDK.Sfs;
using QuilloSDK.Tests.Android;

namespace QuilloSDK.Tests.iOS;

/// <summary>The bridge, on the real runtime.</summary>
public class ObjectiveCTests : WorldTest
{
    private readonly List<string> heard = [];

    public ObjectiveCTests()
    {
        try
        {
            _ = new iOSPlatform();
        }
        catch (PlatformNotSupportedException missing)
        {
            Assert.Skip(missing.Message);
        }
    }

    [Fact]
    public void Handles_are_equal_by_kind_and_pointer_and_nil_is_none()
    {
        var type = ClassHandle.ForClass("NSString");
        Assert.Equal(SelectorHandle.ForMethod("count"), SelectorHandle.ForMethod("count"));
        Assert.Equal(SelectorHandle.ForMethod("count").GetHashCode(), SelectorHandle.ForMethod("count").GetHashCode());
        Assert.False(new InstanceHandle(type.Ptr).Equals(type));
        Assert.Equal((null, 0), (InstanceHandle.FromPtr(0), InstanceHandle.ToPtr(null)));
        Assert.Equal("ptr is null.", Assert.Throws<NullReferenceException>(() => new Handle(0)).Message);
        Assert.Equal("Unknown class: QlNone", Assert.Throws<NullReferenceException>(() => ClassHandle.ForClass("QlNone")).Message);
        Assert.Null(ClassHandle.AllocateClassPair(ClassHandle.ForClass("NSObject"), "QlRoom"));
        Assert.Equal("QlRoom", Internal.PlatformBridge.iOS.Foundation.Global.NSStringFromClass(ClassHandle.ForClass("QlRoom"))!.ToString());
    }

    [Fact]
    public void Values_cross_and_come_back()
    {
        Assert.Equal("Zoë 🙂 100%d", new NSString("Zoë 🙂 100%d").Description.ToString());
        Assert.Equal((-5, true), (new NSNumber(-5).IntegerValue, new NSNumber(true).BoolValue));
        Assert.Equal((null, null), (NSNumber.CreateFromInteger(null), NSNumber.CreateFromBool(null)));
        Assert.Equal([], new NSData([]).Bytes);
        Assert.Equal([0, 255], new NSData([0, 255]).Bytes);
        var numbers = NSMutableArray<NSNumber>.Create([new(12), new(40)], it => new(it), it => it.InstanceHandle);
        Assert.Equal([12, 40], numbers.ToList().Select(it => it.IntegerValue));
        Assert.Equal([12, 40], new NSArray(numbers.InstanceHandle).ToList(it => new NSNumber(it).IntegerValue));
        Assert.True(numbers.IsKindOfClass(ClassHandle.ForClass("NSArray")));
        var half = ClassHandle.ForClass("UIColor").CallRetHandle("colorWithNumber:", 0x80ff00);
        Assert.Equal((128, 255, 0, 255), new UIColor(half).ToColor32());
        Assert.Equal(
            [LogType.Warning, LogType.Info, LogType.Error, LogType.Info],
            new[] { "WARN", "warn", "ASSERT", null }.Select(name => LoggerImpliOS.GetLogTypeFromName(name, LogType.Info)));
    }

    [Fact]
    public void Trees_and_lists_of_every_type_cross_and_come_back()
    {
        var dice = new Random(5);
        for (var round = 0; round < 500; round++)
        {
            var tree = JavaBridgeTests.Tree(dice, 3);
            var list = new SFSArray();
            list.Add(new(SFSDataType.Object, tree));
            Assert.Equal(tree.ToBinary(), DataImpliOS.FromDataInstanceHandle(new DataImpliOS(new Data(tree)).InstanceHandle)!.ToBinary());
            Assert.Equal(list.ToBinary(), DataArrayImpliOS.FromDataInstanceHandle(new DataArrayImpliOS(new DataArray(list)).InstanceHandle)!.ToBinary());
        }
        Assert.Equal((null, null), (DataImpliOS.FromDataInstanceHandle(null), DataArrayImpliOS.FromDataInstanceHandle(null)));
    }

    [Fact]
    public void A_wrapper_gives_back_what_it_has_retained_once()
    {
        var native = ClassHandle.ForClass("QlError").CallRetHandle("new")!;
        var wrapper = new NSObject(native);
        Assert.Equal(2, native.CallRetInt("retainCount"));
        wrapper.Dispose();
        wrapper.Dispose();
        Assert.Equal(1, native.CallRetInt("retainCount"));

        var unpaired = new NSObject(native);
        unpaired.Retain();
        Assert.EndsWith("retainCount: 2, autoreleaseCount: 1", Assert.Throws<InvalidOperationException>(unpaired.Dispose).Message);
        Assert.Equal(3, native.CallRetInt("retainCount"));
        unpaired.Autorelease();
        unpaired.Dispose();
        Assert.Equal(1, native.CallRetInt("retainCount"));
    }

    [Fact]
    public void A_handler_hears_its_own_event_until_it_is_removed_through_any_wrapper()
    {
        var native = New("QlBuddyManager", "initWithQuillo:");
        BuddyManager first = BuddyManager.Create(BuddyManagerImpliOS.Create(native)!), second = BuddyManager.Create(BuddyManagerImpliOS.Create(native)!);
        first.StateEnterEvent += Hear;
        first.StateExitEvent += Hear;
        native.CallRetVoid("enter:", 3);
        Assert.Equal(["NotConnected", "Ready"], heard);

        second.StateExitEvent -= Hear;
        native.CallRetVoid("enter:", 1);
        Assert.Equal(["NotConnected", "Ready", "NotAuthenticated"], heard);

        Test.Expect("Delegate already added. delegate: ");
        second.StateEnterEvent += Hear;
        Test.Expect("Delegate already removed. delegate: ");
        second.StateExitEvent -= Hear;

        first.StateEnterEvent -= Hear;
    }

    [Fact]
    public void The_native_buddy_is_asked_twice_to_forget_who_watched_its_presence()
    {
        QuilloSDK.Internal.PlatformBridge.iOS.Method.Handle.CallbackInternal note = (_, _, listener) => heard.Add($"{listener}");
        var type = ClassHandle.AllocateClassPair(ClassHandle.ForClass("QlBuddy"), "BuddyThatNotes")!;
        Assert.True(type.AddMethod("removeOnlineStateListener:", note, "v@:@"));
        type.RegisterClassPair();
        var buddy = Buddy.Create(BuddyImpliOS.Create(New("BuddyThatNotes", "initWithQuillo:"))!);
        buddy.OnlineStateChangeEvent += Ignore;
        buddy.OnlineStateChangeEvent -= Ignore;
        GC.KeepAlive(note);
        Assert.Equal(2, heard.Count);
        Assert.Single(heard.Distinct());

        static void Ignore(object? sender, EventArgs args)
        {
        }
    }

    [Fact]
    public void A_failing_handler_and_an_unknown_listener_are_logged()
    {
        var native = New("QlBuddyManager", "initWithQuillo:");
        var manager = BuddyManager.Create(BuddyManagerImpliOS.Create(native)!);
        manager.StateEnterEvent += (_, _) => throw new InvalidOperationException("Handler failed.");
        Test.Expect("Handler failed.");
        native.CallRetVoid("enter:", 3);
        Test.Expect("Unknown delegate proxy ptr.");
        ClassHandle.ForClass("QlBuddyManagerStateEnterEventDelegateProxy").CallRetHandle("new")!.CallRetVoid("buddyManager:didEnterState:", null, null);
    }

    [Fact]
    public void A_request_tells_its_end_and_lets_its_handlers_go()
    {
        var (finished, cancelled) = (New("QlPendingResult", "initWithReader:"), New("QlPendingResult", "initWithReader:"));
        var ended = Follow(finished);
        finished.CallRetVoid("finish:", new SFSObjectiOS(new NSData(new SFSObject().ToBinary())).InstanceHandle);
        var given = Follow(cancelled);
        cancelled.CallRetVoid("cancel");
        Assert.Equal(["finished, no error: True", "cancelled"], heard);
        heard.Clear();
        GC.Collect();
        Assert.Equal((false, false), (ended.IsAlive, given.IsAlive));

        var request = PendingResultiOS<object>.Create(finished, _ => null)!;
        request.OnFinishDelegate = HearEnd;
        request.OnCancelDelegate = (_, _) => { };
        Assert.Equal(HearEnd, request.OnFinishDelegate);
        request.OnFinishDelegate = null;
        Assert.Null(request.OnFinishDelegate);
        Assert.NotNull(request.OnCancelDelegate);
        Assert.Null(PendingResultiOS<object>.Create(null, _ => null));

        void HearEnd(object? sender, PendingResultOnFinishEventArgs<object> args) => heard.Add("replaced");
    }

    [Fact]
    public void The_services_screens_ask_for_a_match()
    {
        var provider = QuilloProviderImpliOS.Initialize("127.0.0.1", 1, "Test", 1)!;
        provider.GameCreateEvent += (_, args) => heard.Add($"create {(args.InviteesIds is null ? "without list" : string.Join(" ", args.InviteesIds))}");
        provider.GameJoinEvent += (_, args) => heard.Add($"join {args.LobbyRoomId} {args.LobbyRoomPassword ?? "without password"}");
        var native = provider.InstanceHandle;
        native.CallRetVoid("tellCreate:", (InstanceHandle?)null);
        native.CallRetVoid("tellCreate:", NSMutableArray.Create([12, 40], it => new NSNumber(it).InstanceHandle).InstanceHandle);
        native.CallRetVoid("tellJoin:password:", 5, null);
        native.CallRetVoid("tellJoin:password:", 6, new NSString("open").InstanceHandle);
        Assert.Equal(["create without list", "create 12 40", "join 5 without password", "join 6 open"], heard);
    }

    private static InstanceHandle New(string type, string initializer) => ClassHandle.ForClass(type).CallRetHandle("alloc")!.CallRetHandle(initializer, (InstanceHandle?)null)!;

    /// <summary>Tells whether what the handlers hold is still there.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference Follow(InstanceHandle native)
    {
        var match = new object();
        var request = PendingResultiOS<object>.Create(native, _ => null)!;
        request.OnFinishDelegate = (_, args) => Tell(match, $"finished, no error: {args.Error is null}");
        request.OnCancelDelegate = (_, _) => Tell(match, "cancelled");
        return new WeakReference(match);
    }

    private void Tell(object match, string text)
    {
        GC.KeepAlive(match);
        heard.Add(text);
    }

    private void Hear(object? sender, BuddyManagerStateEventArgs args) => heard.Add($"{args.State}");
}

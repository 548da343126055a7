using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Internal.PlatformBridge.iOS;
using QuilloSDK.Sfs;
using QuilloSDK.Tests.Android;
using JavaSfs = QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;

namespace QuilloSDK.Tests.Native;

/// <summary>Trees come from other players: what is damaged is refused, and nothing ends the process.</summary>
public class DamagedTreeTests
{
    [Theory, InlineData("Android"), InlineData("iOS")]
    public void A_native_library_takes_what_we_take_and_survives_the_rest(string platform)
    {
        var through = Library(platform);
        var dice = new Random(3);
        var taken = 0;
        for (var round = 0; round < 4000; round++)
        {
            var bytes = JavaBridgeTests.Tree(dice, 3).ToBinary();
            for (var i = dice.Next(3); i > 0; i--)
                bytes[dice.Next(bytes.Length)] = (byte)dice.Next(256);
            if (dice.Next(5) == 0)
                bytes = bytes[..dice.Next(bytes.Length)];
            var (ours, theirs) = (Ours(bytes), through(bytes));
            // Objective-C keeps the bytes that came: a yes may be any but 0.
            if (platform == "Android")
                Assert.Equal(ours, theirs);
            Assert.Equal(ours?.Length, theirs?.Length);
            taken += ours is null ? 0 : 1;
        }
        Assert.InRange(taken, 1000, 3500);
    }

    [Theory, InlineData("Android"), InlineData("iOS")]
    public void A_native_library_refuses_what_we_refuse(string platform)
    {
        var through = Library(platform);
        byte[] deepest = [.. Enumerable.Repeat<byte[]>([0x12, 0, 1, 0, 0], 63).SelectMany(it => it), 0x12, 0, 0];
        Assert.Equal(deepest, through(deepest));
        byte[][] damaged =
        [
            [0x12, 0, 1, 0, 0, .. deepest], // too deep
            Convert.FromHexString("12000200016100" + "00016100"), // a key twice
            Convert.FromHexString("12000100016108" + "0003EDA080"), // half a pair
            Convert.FromHexString("1200010001610A7FFFFFFF"), // a byte array of 2 GB
            Convert.FromHexString("12000100016113"), // an object of a class
        ];
        Assert.All(damaged, it => Assert.Equal((null, null), (Ours(it), through(it))));
    }

    /// <summary>What the platform's library makes of bytes.</summary>
    private static Func<byte[], byte[]?> Library(string platform)
    {
        try
        {
            _ = platform == "Android" ? (object)new AndroidPlatform() : new iOSPlatform();
        }
        catch (PlatformNotSupportedException missing)
        {
            Assert.Skip(missing.Message);
        }
        return platform == "Android" ? ThroughJava : ThroughObjectiveC;
    }

    /// <summary>What we make of the bytes: the same again, or nothing.</summary>
    private static byte[]? Ours(byte[] bytes)
    {
        try
        {
            return SFSObject.NewFromBinaryData(bytes).ToBinary();
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    private static byte[]? ThroughJava(byte[] bytes)
    {
        try
        {
            return JavaSfs.SFSObject.NewFromBinaryData(bytes).ToBinary();
        }
        catch (Exception failure) when (failure.Message.StartsWith("JNI Exception"))
        {
            return null;
        }
    }

    private static byte[]? ThroughObjectiveC(byte[] bytes)
    {
        using var data = new NSData(bytes);
        var tree = QuilloSDK.Internal.PlatformBridge.iOS.ObjC.ClassHandle.ForClass("SFSObject").CallRetHandle("newFromBinaryData:", data.InstanceHandle);
        foreach (var key in NSArray.CreateFromHandle(tree?.CallRetHandle("keys"))?.ToList(it => it) ?? [])
        {
            tree!.CallRetHandle("treeForKey:", key);
            tree.CallRetHandle("textsForKey:", key);
            tree.CallRetHandle("numbersForKey:", key);
        }
        return NSData.CreateFromHandle(tree?.CallRetHandle("toBinary"))?.Bytes;
    }
}

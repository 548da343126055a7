using System.Buffers.Binary;
using System.Net.Sockets;
using QuilloSDK.Sfs;

namespace QuilloSDK.Tests.Native;

/// <summary>One end of the connection between a session and the match server, led by the test.</summary>
internal abstract class WireEnd : IDisposable
{
    protected TcpClient? Client { get; set; }

    public void Tell(string what, params (string Key, SFSDataType Type, object? Value)[] values)
    {
        var notice = new SFSObject();
        notice.Put("do", new(SFSDataType.String, what));
        foreach (var (key, type, value) in values)
            notice.Put(key, SFSDataWrapper.Of(type, value));
        var bytes = notice.ToBinary();
        var length = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(length, bytes.Length);
        Client!.GetStream().Write([.. length, .. bytes]);
    }

    /// <summary>Waits for what the other end says next, as a text.</summary>
    public string Hear()
    {
        var stream = Client!.GetStream();
        stream.ReadTimeout = 10_000;
        var length = new byte[4];
        stream.ReadExactly(length);
        var frame = new byte[BinaryPrimitives.ReadInt32BigEndian(length)];
        stream.ReadExactly(frame);
        return SFSObject.NewFromBinaryData(frame).GetDump(false);
    }

    public void Leave() => Client?.Dispose();

    public virtual void Dispose() => Leave();
}

using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using QuilloSDK.Sfs;

namespace QuilloSDK.Tests.Native;

/// <summary>The match server's end of one connection, led by the test.</summary>
internal sealed class ServerSide : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private TcpClient? client;

    public ServerSide() => listener.Start();

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>Somebody wants to connect.</summary>
    public bool IsAsked => listener.Pending();

    public void Accept() => client = listener.AcceptTcpClient();

    public void Tell(string what, params (string Key, SFSDataType Type, object? Value)[] values)
    {
        var notice = new SFSObject();
        notice.Put("do", new(SFSDataType.String, what));
        foreach (var (key, type, value) in values)
            notice.Put(key, SFSDataWrapper.Of(type, value));
        var bytes = notice.ToBinary();
        var length = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(length, bytes.Length);
        client!.GetStream().Write([.. length, .. bytes]);
    }

    public void TellUser(int id, string name, int avatar = 0) => Tell("user",
        ("id", SFSDataType.Int, id), ("name", SFSDataType.String, name), ("avatar", SFSDataType.Int, avatar), ("variables", SFSDataType.Object, new SFSObject()));

    /// <summary>Waits for what the session asks next, as a text.</summary>
    public string Hear()
    {
        var stream = client!.GetStream();
        stream.ReadTimeout = 10_000;
        var length = new byte[4];
        stream.ReadExactly(length);
        var frame = new byte[BinaryPrimitives.ReadInt32BigEndian(length)];
        stream.ReadExactly(frame);
        return SFSObject.NewFromBinaryData(frame).GetDump(false);
    }

    public void Leave() => client?.Dispose();

    public void Dispose()
    {
        Leave();
        listener.Dispose();
    }
}

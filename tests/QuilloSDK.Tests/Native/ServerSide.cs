using System.Net;
using System.Net.Sockets;
using QuilloSDK.Sfs;

namespace QuilloSDK.Tests.Native;

/// <summary>The match server's end of one connection.</summary>
internal sealed class ServerSide : WireEnd
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public ServerSide() => listener.Start();

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>Somebody wants to connect.</summary>
    public bool IsAsked => listener.Pending();

    public void Accept() => Client = listener.AcceptTcpClient();

    public void TellUser(int id, string name, int avatar = 0, string? country = null) => Tell("user",
        ("id", SFSDataType.Int, id), ("name", SFSDataType.String, name), ("avatar", SFSDataType.Int, avatar),
        ("country", SFSDataType.String, country), ("variables", SFSDataType.Object, new SFSObject()));

    public override void Dispose()
    {
        base.Dispose();
        listener.Dispose();
    }
}

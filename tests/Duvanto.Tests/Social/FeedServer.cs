using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Duvanto.Tests.Social;

/// <summary>A real web server on this machine. It gives each page that it has, and notes what it was asked for.</summary>
internal sealed class FeedServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly List<string> asked = [];

    public FeedServer()
    {
        listener.Start();
        Address = $"http://{listener.LocalEndpoint}/";
        _ = Task.Run(Serve);
    }

    public string Address { get; }

    public Dictionary<string, byte[]> Pages { get; } = [];

    /// <summary>Gives this to everybody, whatever the address.</summary>
    public string? OnlyPage { get; set; }

    public string this[string name] { set => Pages[name] = Encoding.UTF8.GetBytes(value); }

    /// <summary>What was asked for since the last time.</summary>
    public string[] Take()
    {
        lock (asked)
        {
            string[] taken = [.. asked];
            asked.Clear();
            return taken;
        }
    }

    public void Dispose() => listener.Dispose();

    private async Task Serve()
    {
        while (true)
        {
            using var caller = await listener.AcceptTcpClientAsync();
            try
            {
                await Answer(caller.GetStream());
            }
            catch (IOException)
            {
                // The game no longer wants to know. The next caller does.
            }
        }
    }

    private async Task Answer(NetworkStream caller)
    {
        using var reader = new StreamReader(caller, leaveOpen: true);
        var name = ((await reader.ReadLineAsync()) ?? "").Split(' ').ElementAtOrDefault(1)?[1..] ?? "";
        while (await reader.ReadLineAsync() is { Length: > 0 }) { }
        lock (asked)
            asked.Add(name);
        var page = OnlyPage is { } only ? Encoding.UTF8.GetBytes(only) : Pages.GetValueOrDefault(name);
        var head = $"HTTP/1.1 {(page is null ? "404 Not Found" : "200 OK")}\r\nContent-Length: {page?.Length ?? 0}\r\nConnection: close\r\n\r\n";
        await caller.WriteAsync(Encoding.ASCII.GetBytes(head));
        await caller.WriteAsync(page ?? []);
    }
}

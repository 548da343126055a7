using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Engine.Tests.Platform;

public class WebTests : WorldTest
{
    [Theory]
    [InlineData("200 OK", WebResult.Success, 200, "")]
    [InlineData("404 Not Found", WebResult.HttpError, 404, "HTTP 404 Not Found")]
    public void An_answer_is_success_or_http_error(string status, WebResult result, int code, string error)
    {
        using var server = new Server($"HTTP/1.1 {status}\r\nContent-Length: 5\r\nConnection: close\r\n\r\nhéy!");
        using var request = Web.Get(server.Address);
        Assert.True(SpinWait.SpinUntil(() => request.IsDone, 10_000));
        Assert.Equal((result, code, error, "héy!"), (request.Result, request.Status, request.Error, request.Text));
    }

    [Fact]
    public void No_answer_is_a_network_error()
    {
        using var server = new Server(null);
        using var cut = Web.Get(server.Address);
        using var malformed = Web.Get("nowhere");
        Assert.True(SpinWait.SpinUntil(() => cut.IsDone && malformed.IsDone, 10_000));
        Assert.All([cut, malformed], request => Assert.Equal((WebResult.NetworkError, 0, true), (request.Result, request.Status, request.Error != "")));
    }

    [Fact]
    public void An_answer_that_grows_too_large_fails()
    {
        using var server = new Server($"HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n{new string('a', 2000)}");
        Web.LargestBody = 1000;
        using var request = Web.Get(server.Address);
        Assert.True(SpinWait.SpinUntil(() => request.IsDone, 10_000));
        Assert.Equal((WebResult.NetworkError, ""), (request.Result, request.Text));
    }

    [Fact]
    public void A_file_is_read_like_a_page_and_a_given_up_request_ends()
    {
        var path = Path.Combine(Device.DataFolder, "a b.txt");
        File.WriteAllText(path, "text");
        using var request = Web.Get("file://" + path);
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        var waiting = Web.Get($"http://{silent.LocalEndpoint}/");
        waiting.Dispose();
        Assert.True(SpinWait.SpinUntil(() => request.IsDone && waiting.IsDone, 10_000));
        Assert.Equal((WebResult.Success, "text"), (request.Result, request.Text));
        Assert.Equal(WebResult.NetworkError, waiting.Result);
    }

    /// <summary>Gives every caller one answer, or hangs up on him.</summary>
    private sealed class Server : IDisposable
    {
        private readonly TcpListener listener = new(IPAddress.Loopback, 0);

        public Server(string? answer)
        {
            listener.Start();
            Address = $"http://{listener.LocalEndpoint}/";
            _ = Task.Run(async () =>
            {
                while (true)
                {
                    using var caller = await listener.AcceptTcpClientAsync();
                    await caller.GetStream().ReadAtLeastAsync(new byte[4096], 1);
                    if (answer is not null)
                        await caller.GetStream().WriteAsync(Encoding.UTF8.GetBytes(answer));
                }
            });
        }

        public string Address { get; }

        public void Dispose() => listener.Dispose();
    }
}

namespace Engine;

/// <summary>Downloads in the background. Addresses of local files ("file://…") work too.</summary>
public sealed class WebClient : IDisposable
{
    private HttpClient? client;

    /// <summary>Is asked first, on a worker, with each address: what it answers in place of a server, or none to go outside.</summary>
    public Func<Uri, WebAnswer?>? Answerer { get; set; }

    /// <summary>In bytes. Whatever is larger fails: an endless answer would fill the memory.</summary>
    public int LargestBody { get; set; } = 64 << 20;

    public WebRequest Get(string url) => new(url, client ??= new HttpClient(), LargestBody, Answerer);

    /// <summary>Gives up what is still on its way.</summary>
    public void Dispose() => client?.Dispose();
}

namespace Engine;

/// <summary>Downloads in the background. Addresses of local files ("file://…") work too.</summary>
public sealed class WebClient : IDisposable
{
    private HttpClient? client;

    public WebRequest Get(string url) => new(url, client ??= new HttpClient());

    /// <summary>Gives up what is still on its way.</summary>
    public void Dispose() => client?.Dispose();
}

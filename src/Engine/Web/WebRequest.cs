using System.Net;
using System.Text;

namespace Engine;

public enum WebResult { Pending, Success, HttpError, NetworkError }

/// <summary>One download. A routine waits for it by yielding it; disposing it gives it up.</summary>
public sealed class WebRequest : AsyncOperation, IDisposable
{
    private readonly CancellationTokenSource givenUp = new();
    private readonly Task<Answer> answer;
    private readonly int largestBody;
    private Picture? picture;
    private long received;
    private long expected;

    internal WebRequest(string url, HttpClient client, int largestBody, Func<Uri, WebAnswer?>? answerer)
    {
        this.largestBody = largestBody;
        answer = Task.Run(() => Load(url, client, answerer));
    }

    public override bool IsDone => answer.IsCompleted;

    public override float Progress => IsDone ? 1 : expected > 0 ? Math.Min(1, received / (float)expected) : 0;

    public WebResult Result => IsDone ? answer.Result.Result : WebResult.Pending;

    /// <summary>The server's answer code; 0 when it did not answer.</summary>
    public int Status => IsDone ? answer.Result.Status : 0;

    /// <summary>What went wrong, "" when nothing did.</summary>
    public string Error => IsDone ? answer.Result.Error : "";

    /// <summary>The body, empty until it is complete.</summary>
    public byte[] Bytes => IsDone ? answer.Result.Body : [];

    /// <summary>The body as UTF-8 text.</summary>
    public string Text
    {
        get
        {
            ReadOnlySpan<byte> bytes = Bytes;
            return Encoding.UTF8.GetString(bytes.StartsWith(Encoding.UTF8.Preamble) ? bytes[Encoding.UTF8.Preamble.Length..] : bytes);
        }
    }

    /// <summary>The body as a picture, none when it is no PNG or JPEG.</summary>
    public Picture? Picture => picture ??= Bytes is { Length: > 0 } bytes ? Engine.Picture.FromBytes(bytes) : null;

    public void Dispose() => givenUp.Cancel();

    private async Task<Answer> Load(string url, HttpClient client, Func<Uri, WebAnswer?>? answerer)
    {
        try
        {
            if (Uri.TryCreate(url, UriKind.Absolute, out var address) && answerer?.Invoke(address) is { } local)
                return local.Body is { } page ? Found(page) : new Answer(WebResult.HttpError, (int)HttpStatusCode.NotFound, "HTTP 404 Not Found", []);
            if (address is { IsFile: true })
                return Found(await File.ReadAllBytesAsync(address.LocalPath, givenUp.Token));
            using var response = await client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, givenUp.Token);
            expected = response.Content.Headers.ContentLength ?? 0;
            var body = await ReadBody(response, client.Timeout);
            var status = (int)response.StatusCode;
            return response.IsSuccessStatusCode
                ? new Answer(WebResult.Success, status, "", body)
                : new Answer(WebResult.HttpError, status, $"HTTP {status} {response.ReasonPhrase}", body);
        }
        catch (Exception failure)
        {
            // Whatever it is, the game hears of it as a failed download: there is nobody else to tell on this thread.
            return new Answer(WebResult.NetworkError, 0, failure.Message, []);
        }
    }

    private Answer Found(byte[] content)
    {
        received = content.Length;
        return new Answer(WebResult.Success, (int)HttpStatusCode.OK, "", content);
    }

    private async Task<byte[]> ReadBody(HttpResponseMessage response, TimeSpan longestSilence)
    {
        await using var source = await response.Content.ReadAsStreamAsync(givenUp.Token);
        using var body = new MemoryStream();
        var part = new byte[16 * 1024];
        while (true)
        {
            // The client's own patience ends with the headers.
            givenUp.CancelAfter(longestSilence);
            var count = await source.ReadAsync(part, givenUp.Token);
            if (count == 0)
                return body.ToArray();
            if (body.Length + count > largestBody)
                throw new InvalidDataException($"It is larger than {largestBody} bytes.");
            body.Write(part, 0, count);
            Interlocked.Add(ref received, count);
        }
    }

    private readonly record struct Answer(WebResult Result, int Status, string Error, byte[] Body);
}

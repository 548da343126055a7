namespace Duvanto.Tests.Social;

/// <summary>A social network that answers each question with what the test has laid ready, and notes what it is told.</summary>
internal sealed class TestSocialNetwork : ISocialNetwork
{
    public const string Secret = "s3cr3t";

    public TestSocialNetwork() => Platform.SocialNetwork = this;

    public List<string> Told { get; } = [];

    public Answer? Next { get; set; } = new();

    public bool IsInitialized { get; set; }

    public bool IsLoggedIn => Token is not null;

    public string GraphApiVersion => "v1";

    public AccessToken? Token { get; private set; }

    public Profile? CurrentProfile => null;

    public void Init(Action? done)
    {
        IsInitialized = true;
        done?.Invoke();
    }

    public void ActivateApp() => Told.Add("activate");

    public void LogAppEvent(string name) => Told.Add(name);

    public void LogIn(IEnumerable<string> permissions, Action<IResult> done)
    {
        if (Next is { Error.Length: 0, Cancelled: false })
            Token = new AccessToken(Secret, default, [.. permissions], "7", null, "people");
        done(Next!);
    }

    public void Get(string query, Action<IGraphResult> done)
    {
        Told.Add(query);
        done(Next!);
    }

    public void ShareLink(Uri link, string title, string text, Uri? photo, Action<IResult> done)
    {
        Told.Add($"{link} {title} {text} {photo}");
        done(Next!);
    }

    public void FeedShare(string to, Uri? link, string name, string caption, string text, Uri? picture, string media, Action<IResult>? done) =>
        Told.Add($"{link} {name} {caption} {text} {picture}");

    public void AppRequest(string message, string title, Action<IResult>? done) { }

    public void FindFriends(bool mobileDialog, Action<IResult> done) => done(Next!);

    public sealed record Answer : IGraphResult
    {
        public string Error { get; init; } = "";

        public bool Cancelled { get; init; }

        public string RawResult { get; init; } = "";

        public Picture? Texture { get; init; }

        public JsonTree? ResultDictionary => RawResult.Length > 0 ? JsonTree.Parse(RawResult) : null;
    }
}

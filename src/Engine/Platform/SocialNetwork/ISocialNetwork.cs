namespace Engine;

/// <summary>A social network as an app uses it. All answers come in a later frame, on the main thread.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    string GraphApiVersion { get; }

    /// <summary>None while nobody is logged in.</summary>
    AccessToken? Token { get; }

    /// <summary>None while nobody is logged in.</summary>
    Profile? CurrentProfile { get; }

    void Init(Action? done);

    void ActivateApp();

    void LogAppEvent(string name);

    void LogIn(IEnumerable<string> permissions, Action<IResult> done);

    /// <summary>Asks the graph, for example "/me/friends".</summary>
    void Get(string query, Action<IGraphResult> done);

    void ShareLink(Uri link, string title, string text, Uri? photo, Action<IResult> done);

    void FeedShare(string to, Uri? link, string name, string caption, string text, Uri? picture, string media, Action<IResult>? done);

    void AppRequest(string message, string title, Action<IResult>? done);

    void FindFriends(bool mobileDialog, Action<IResult> done);
}

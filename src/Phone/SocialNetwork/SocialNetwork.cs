using System.Security.Cryptography;
using System.Text.Json;

namespace Phone;

/// <summary>The social network. A small account file answers for the player, the friends and their pictures; nothing is posted anywhere.</summary>
internal sealed class SocialNetwork(DesktopPhone phone, EventFile? events) : ISocialNetwork
{
    /// <summary>Below it lie the account and, by their ids, the pictures; the feed server shows them to everybody who asks.</summary>
    private const string Folder = "Feeds/people/";

    private const int TokenDays = 60;

    private static JsonTree Account => JsonTree.Parse(Resources.Text(Folder + "account") ?? "{}");

    public bool IsInitialized { get; private set; }

    public bool IsLoggedIn => Token is not null;

    public string GraphApiVersion => "v1.0";

    /// <summary>Made anew at every log-in, and kept nowhere.</summary>
    public AccessToken? Token { get; private set; }

    public Profile? CurrentProfile => IsLoggedIn ? Read(Account) : null;

    public void Init(Action? done)
    {
        IsInitialized = true;
        if (done is not null)
            MainThread.Post(done);
    }

    public void ActivateApp() => events?.Write("social network", "activate");

    public void LogAppEvent(string name) => events?.Write("social network", name);

    public void LogIn(IEnumerable<string> permissions, Action<IResult> done)
    {
        string[] asked = [.. permissions];
        Ask("LogIn", "person", PhoneTexts.Of("social_login"), PhoneTexts.Of("social_login_meaning", "@Gametitle", Device.Product), "log_in", done, () =>
        {
            var id = Account["me"]["id"].Text;
            Token = new AccessToken(RandomNumberGenerator.GetHexString(64), DateTime.UtcNow.AddDays(TokenDays), asked, id, DateTime.UtcNow, "people");
            return $$"""{"user_id":"{{id}}"}""";
        });
    }

    public void Get(string query, Action<IGraphResult> done)
    {
        var answer = Answer(query);
        MainThread.Post(() => done(answer));
    }

    public void ShareLink(Uri link, string title, string text, Uri? photo, Action<IResult> done) => Share(title, text, link, done);

    public void FeedShare(string to, Uri? link, string name, string caption, string text, Uri? picture, string media, Action<IResult>? done) =>
        Share(name, caption.Length > 0 ? $"{text}\n{caption}" : text, link, done);

    public void AppRequest(string message, string title, Action<IResult>? done) => Share(title, message, null, done);

    public void FindFriends(bool mobileDialog, Action<IResult> done) =>
        Ask("Friends", "people", PhoneTexts.Of("social_friends"), string.Join(", ", Account["friends"].Children.Select(it => it["name"].Text)), "ok", done, () => "{}");

    /// <summary>A post as it would stand there.</summary>
    private void Share(string title, string text, Uri? link, Action<IResult>? done) => Ask(
        "Share", "share", title.Length > 0 ? title : PhoneTexts.Of("social_share"), string.Join("\n\n", new[] { text, link?.AbsoluteUri ?? "" }.Where(it => it.Length > 0)), "post", done,
        () => """{"post_id":"1"}""");

    /// <summary>A second question of the same kind is cancelled at once.</summary>
    private void Ask(string name, string icon, string question, string meaning, string yes, Action<IResult>? done, Func<string> accept)
    {
        var isOpened = phone.Sheets.Open(name, OverlayCover.Everything, sheet =>
        {
            sheet.Column()
                .Ask(icon, question, meaning)
                .Answer((PhoneTexts.Of("cancel"), Cancel), (PhoneTexts.Of(yes), () =>
                {
                    var answer = new GraphResult { RawResult = accept() };
                    sheet.Close(() => done?.Invoke(answer));
                }
            ));
            sheet.Escaped = Cancel;

            void Cancel() => sheet.Close(() => done?.Invoke(new GraphResult { Cancelled = true }));
        });
        if (!isOpened)
            MainThread.Post(() => done?.Invoke(new GraphResult { Cancelled = true }));
    }

    private GraphResult Answer(string query)
    {
        var parts = query.Split('?', 2);
        var path = parts[0].Trim('/').Split('/');
        if (!IsLoggedIn)
            return new GraphResult { Error = "Nobody is logged in." };
        var account = Account;
        var id = path[0] == "me" ? account["me"]["id"].Text : path[0];
        return path switch
        {
            ["me"] => new GraphResult { RawResult = account["me"].ToString() },
            ["me", "friends"] => new GraphResult { RawResult = $$"""{"data":{{account["friends"]}}}""" },
            [_, "picture"] => Picture(id, parts.Length > 1 ? parts[1] : ""),
            _ => new GraphResult { Error = $"There is no {parts[0]}." },
        };
    }

    private static GraphResult Picture(string id, string query)
    {
        // By the name of a picture that is there: an id can't lead anywhere else.
        if (Resources.Picture($"{Folder}{id}/picture") is not { } picture)
            return new GraphResult { Error = $"{id} has no picture." };
        var fields = query.Split('&').Select(it => it.Split('=')).Where(it => it.Length == 2).ToDictionary(it => it[0], it => it[1]);
        var width = Size("width", picture.Width);
        return new GraphResult { Texture = picture.Resized(width, Size("height", width)) };

        int Size(string name, int otherwise) => int.TryParse(fields.GetValueOrDefault(name), out var size) ? Math.Clamp(size, 1, 1024) : otherwise;
    }

    private static Profile Read(JsonTree account)
    {
        var me = account["me"];
        return new Profile
        {
            UserID = me["id"].Text,
            Name = me["name"].Text,
            FirstName = me["first_name"].Text,
            LastName = me["last_name"].Text,
            Email = me["email"].Text,
            ImageURL = $"feed://people/{me["id"].Text}/picture",
            FriendIDs = [.. account["friends"].Children.Select(it => it["id"].Text)],
            Hometown = new ProfilePlace("1", me["hometown"].Text),
        };
    }

    private sealed class GraphResult : IGraphResult
    {
        public string Error { get; init; } = "";

        public bool Cancelled { get; init; }

        public string RawResult { get; init; } = "";

        public Picture? Texture { get; init; }

        public JsonTree? ResultDictionary
        {
            get
            {
                try
                {
                    return RawResult.Length > 0 ? JsonTree.Parse(RawResult) : null;
                }
                catch (JsonException)
                {
                    return null;
                }
            }
        }
    }
}

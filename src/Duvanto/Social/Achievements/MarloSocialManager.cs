using System.Text.Json;

namespace MarloSocial;

/// <summary>
/// The partner studio's plugin for achievements. Its native side hands over a list of them as JSON; its other operations exist on Apple's
/// devices only.
/// </summary>
public sealed class MarloSocialManager
{
    private const string NotHere = "Not working on platform different than iOS";

    private static readonly PerRun<MarloSocialManager> instance = new(static () => new MarloSocialManager());
    private static readonly PerRun<Action<List<MarloAchievement>>> handler = new();

    // Two of the game's own.
    private const string TestList = $$"""
        [{"identifier":"{{GPGConstantsIOS.achievement_welcome}}","percentComplete":100,"completed":true,"hidden":false},
        {"identifier":"{{GPGConstantsIOS.achievement_hooked}}","percentComplete":71,"completed":false,"hidden":true}]
        """;

    /// <summary>Gets the list whenever the native side hands it over.</summary>
    public static event Action<List<MarloAchievement>>? EventAchievementCallback
    {
        add => handler.Value += value;
        remove => handler.Value -= value;
    }

    public static MarloSocialManager GetInstance() => instance.Value!;

    /// <summary>Called by the native side.</summary>
    public static void PrintAchievements(string message) => PassOn(nameof(PrintAchievements), message);

    /// <summary>None when the text is no list.</summary>
    public static List<MarloAchievement>? ParseJsonWithAchievements(string jsonMessage)
    {
        if (Parse(jsonMessage) is not { IsArray: true } array)
        {
            Log.Warning("MarloSocialManager: ParseAchievementJson: jsonArray is null!!!");
            return null;
        }
        Log.Write($"MarloSocialManager: jsonArray: {array.Count}");
        return [.. array.Children.Select(it => new MarloAchievement(it))];
    }

    /// <summary>Hands a list of two achievements over, to this one handler from now on.</summary>
    public void PrintTestAchievements(Action<List<MarloAchievement>>? callback)
    {
        handler.Value = callback;
        PassOn(nameof(PrintTestAchievements), TestList);
    }

    public void LoadAchievementsWithCallback(Action<List<MarloAchievement>>? callback) => Log.Warning(NotHere);

    public void ShowAchievementsUI() => Log.Warning(NotHere);

    public void LogIn()
    {
        Log.Write("LogIn called in AchievementManager");
        Platform.GameService?.Authenticate(isSignedIn => Log.Write(isSignedIn
            ? "AchievementsScript Inside callback in AchievementsManager says, login was successful."
            : "AchievementsScript Could not authenticate user."));
    }

    private static void PassOn(string operation, string message)
    {
        Log.Write($"MarloSocialManager:{operation}: {message}");
        if (ParseJsonWithAchievements(message) is { } achievements)
            handler.Value?.Invoke(achievements);
    }

    private static JsonTree? Parse(string text)
    {
        try
        {
            return JsonTree.Parse(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>An achievement as the plugin tells it. It can't be reported back.</summary>
    public sealed class MarloAchievement(JsonTree json) : IAchievement
    {
        public const string ID_JSON_KEY = "identifier";
        public const string PERCENT_COMPLETED_JSON_KEY = "percentComplete";
        public const string COMPLETED_JSON_KEY = "completed";
        public const string HIDDEN_JSON_KEY = "hidden";

        public string marloIdentifier = json[ID_JSON_KEY].Text;
        public double marloPercentCompleted = json[PERCENT_COMPLETED_JSON_KEY].Double;
        public bool marloCompleted = json[COMPLETED_JSON_KEY].Bool;
        public bool marloHidden = json[HIDDEN_JSON_KEY].Bool;

        public string id { get => marloIdentifier; set => marloIdentifier = value; }

        public double percentCompleted { get => marloPercentCompleted; set => marloPercentCompleted = value; }

        public bool completed => marloCompleted;

        public bool hidden => marloHidden;

        public DateTime lastReportedDate
        {
            get
            {
                Log.Write("lastReportedDate is not supported by social marlo plugin!");
                return default;
            }
        }

        public void ReportProgress(Action<bool> callback) => Log.Warning("ReportProgress is not supported by social marlo plugin!");
    }
}

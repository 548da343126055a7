namespace Duvanto.Tests.Social;

/// <summary>A game service that answers in the next frame and notes what is reported to it: "welcome", or "king+2" for two steps.</summary>
internal sealed class TestGameService : IGameService
{
    private readonly Dictionary<string, HashSet<string>> completed = [];

    public TestGameService() => Platform.GameService = this;

    public bool Authenticated => UserName.Length > 0;

    /// <summary>Signs a player in, or out when it is empty.</summary>
    public string UserName { get; set; } = "";

    /// <summary>Signs in on the list.</summary>
    public string NextPlayer { get; set; } = "";

    public List<string> Reports { get; } = [];

    /// <summary>What was reported since the last time.</summary>
    public string Take()
    {
        var taken = string.Join(' ', Reports);
        Reports.Clear();
        return taken;
    }

    public void Authenticate(Action<bool> done) => Later(() => done(Authenticated));

    public void LoadAchievements(Action<IAchievement[]> done) => Later(() => done([.. new[] { "welcome", "good_to_know" }.Select(it => new Progress("achievement_" + it, Own.Contains(it)))]));

    public void LoadDescriptions(Action<IAchievementDescription[]> done) => done([]);

    public void ReportProgress(string id, double percent, Action<bool> done)
    {
        Reports.Add(Short(id));
        Own.Add(Short(id));
        Later(() => done(true));
    }

    public void Increment(string id, int steps, Action<bool> done) => Reports.Add($"{Short(id)}+{steps}");

    public void ShowAchievements()
    {
        Reports.Add("list");
        if (NextPlayer.Length > 0)
            UserName = NextPlayer;
    }

    private HashSet<string> Own => completed.TryGetValue(UserName, out var own) ? own : completed[UserName] = [];

    private static string Short(string id) => id["achievement_".Length..];

    private static void Later(Action action) => World.Current.MainThread.Post(action);

    private sealed record Progress(string id, bool completed) : IAchievement
    {
        public string id { get; set; } = id;

        public double percentCompleted { get; set; } = completed ? 100 : 0;

        public bool hidden => false;

        public DateTime lastReportedDate => default;

        public void ReportProgress(Action<bool> callback) { }
    }
}

namespace Phone;

/// <summary>The game service: it keeps how far the player is with each achievement, as long as somebody is signed in.</summary>
internal sealed class GameService : IGameService
{
    private readonly DesktopPhone phone;
    private readonly KeptFile<Record> kept = new("achievements.json");
    private readonly NoticeLayer notices;
    private readonly List<Action<bool>> logIns = [];

    public GameService(DesktopPhone phone)
    {
        this.phone = phone;
        notices = new SceneObject("Notices", phone.Object.Parent).Add<NoticeLayer>();
        notices.Sheets = phone.Sheets;
        phone.BeforeEnd(kept.Finish);
    }

    public bool Authenticated => kept.Value.IsSignedIn;

    public string UserName => Authenticated ? Environment.UserName : "";

    /// <summary>Does what takes long the first time. For a worker.</summary>
    public void Prepare() => kept.Prepare();

    public int StepsOf(Achievement achievement) => Authenticated ? kept.Value.Steps.GetValueOrDefault(achievement.Id) : 0;

    /// <summary>Who has signed out can only come back on the service's own screen: if that opens now, it answers when it closes.</summary>
    public void Authenticate(Action<bool> done)
    {
        logIns.Add(done);
        phone.After(0, () =>
        {
            if (!phone.Sheets.Has(AchievementList.Name))
                AnswerLogIns();
        });
    }

    public void LoadAchievements(Action<IAchievement[]> done) =>
        MainThread.Post(() => done(Authenticated ? [.. Achievement.All.Select(it => new Progress(this, it))] : []));

    public void LoadDescriptions(Action<IAchievementDescription[]> done) =>
        MainThread.Post(() => done([.. Achievement.All.Select(it => new Description(it))]));

    public void ReportProgress(string id, double percent, Action<bool> done) =>
        Report(id, it => (int)Math.Floor(it.Steps * Math.Clamp(percent, 0, 100) / 100), done);

    public void Increment(string id, int steps, Action<bool> done) => Report(id, it => StepsOf(it) + Math.Max(0, steps), done);

    public void ShowAchievements() => AchievementList.Open(phone.Sheets, this, closed: AnswerLogIns);

    public void SetSignedIn(bool isSignedIn)
    {
        kept.Value.IsSignedIn = isSignedIn;
        kept.Save();
    }

    private void AnswerLogIns()
    {
        Action<bool>[] asked = [.. logIns];
        logIns.Clear();
        foreach (var done in asked)
            MainThread.Post(() => done(Authenticated));
    }

    private void Report(string id, Func<Achievement, int> reached, Action<bool> done)
    {
        var achievement = Array.Find(Achievement.All, it => it.Id == id);
        if (Authenticated && achievement is not null)
            Keep(achievement, Math.Min(reached(achievement), achievement.Steps));
        MainThread.Post(() => done(Authenticated && achievement is not null));
    }

    private void Keep(Achievement achievement, int steps)
    {
        var before = StepsOf(achievement);
        if (steps <= before)
            return;
        kept.Value.Steps[achievement.Id] = steps;
        kept.Value.Reported[achievement.Id] = DateTime.UtcNow;
        kept.Save();
        if (steps == achievement.Steps)
            notices.Show(achievement);
    }

    private sealed class Record
    {
        public bool IsSignedIn { get; set; } = true;

        public Dictionary<string, int> Steps { get; set; } = [];

        public Dictionary<string, DateTime> Reported { get; set; } = [];
    }

    private sealed class Progress(GameService service, Achievement achievement) : IAchievement
    {
        public string id { get; set; } = achievement.Id;

        public double percentCompleted { get; set; } = 100.0 * service.StepsOf(achievement) / achievement.Steps;

        public bool completed { get; } = service.StepsOf(achievement) == achievement.Steps;

        public bool hidden => false;

        public DateTime lastReportedDate { get; } = service.kept.Value.Reported.GetValueOrDefault(achievement.Id);

        public void ReportProgress(Action<bool> callback) => service.ReportProgress(id, percentCompleted, callback);
    }

    private sealed class Description(Achievement achievement) : IAchievementDescription
    {
        public string id => achievement.Id;

        public string title { get; } = achievement.Title;

        public string description { get; } = achievement.Description;
    }
}

namespace Phone;

/// <summary>
/// Plays the phone that the game expects around it and a desktop lacks: the game reaches it by Java class names, through the engine's
/// interfaces for a phone's services, and by opening addresses. It sends nothing to anybody.
/// </summary>
public sealed class DesktopPhone : Component
{
    private const double PrepareSeconds = 1.5;

    private static readonly PerRun<DesktopPhone> current = new();

    private readonly List<(double Due, Action Action)> delayed = [];
    private readonly List<Action> finishers = [];

    internal static DesktopPhone Current => current.Value ?? throw new InvalidOperationException("There is no phone.");

    /// <summary>Seconds that the phone has run; they pass while the game stands still, too.</summary>
    internal double Clock { get; private set; }

    internal SheetQueue Sheets { get; private set; } = null!;

    internal DesktopPrograms Programs { get; } = new();

    /// <summary>Puts a phone around the world that runs.</summary>
    /// <param name="servesMaker">
    /// Whether it also has what serves only the game's maker: advertisements and their consent, analytics, attribution, notifications.
    /// </param>
    public static void Bring(bool servesMaker)
    {
        var it = new SceneObject("Phone", Overlay.Root);
        var phone = it.Add<DesktopPhone>();
        current.Value = phone;
        phone.Sheets = it.Add<SheetQueue>();
        phone.ServePlayer(servesMaker ? phone.ServeMaker() : null);
    }

    /// <summary>Does something later, in a later frame at the earliest.</summary>
    internal void After(double seconds, Action action) => delayed.Add((Clock + seconds, action));

    /// <summary>Is called before the program ends, to bring to the disk what is not there yet.</summary>
    internal void BeforeEnd(Action finish) => finishers.Add(finish);

    protected override void OnFrame()
    {
        Clock += Time.RealDelta;
        // Only what is there now: what these actions put off waits for the next frame.
        for (var (i, count) = (0, delayed.Count); count > 0; count--)
        {
            if (delayed[i].Due > Clock)
            {
                i++;
                continue;
            }
            var action = delayed[i].Action;
            delayed.RemoveAt(i);
            action();
        }
    }

    protected override void OnDestroyed() => finishers.ForEach(finish => finish());

    private void ServePlayer(EventFile? events)
    {
        var resources = Resources;
        Web.Answerer = address => FeedServer.Answer(resources, address);
        Java.Register(PlatformHelper.JavaClass, typeof(PlatformHelper));
        Java.Register(ShareMailManager.JavaClass, typeof(ShareMailManager));
        Java.HasPackage = name => PhoneSettings.Current.installedApps.Contains(name);
        _ = new PhoneLinks(this);
        var game = new GameService(this);
        Platform.GameService = game;
        Platform.SocialNetwork = new SocialNetwork(this, events);
        Platform.ServiceScreen = Object.Add<ServiceScreen>(it => it.Sheets = Sheets);
        // Once the program has started, and before a match could have to wait for it.
        After(PrepareSeconds, () => Task.Run(() =>
        {
            FirstCalls.Prepare(typeof(DesktopPhone).Assembly);
            PhoneTexts.Prepare();
            _ = CompanionGames.Listed;
            game.Prepare();
            DesktopPrograms.Prepare();
        }));
    }

    private EventFile ServeMaker()
    {
        var events = new EventFile();
        var crashes = new CrashLog();
        var attribution = new Attribution(events);
        BeforeEnd(events.Finish);
        BeforeEnd(crashes.Stop);
        Platform.Analytics = new PhoneAnalytics(this, events);
        Platform.EngineAnalytics = new EngineAnalytics(events);
        Platform.Attribution = attribution;
        Platform.AdRevenue = attribution;
        Platform.Permissions = new PhonePermissions(this);
        BannoxActivity.Bring(this);
        return events;
    }
}

namespace Duvanto;

/// <summary>
/// The game's way to the social network: log-in, the player, friends and pictures, posts. What becomes of it is told to the caller, on the
/// <see cref="EventsBus"/> and in the log.
/// </summary>
public sealed partial class FacebookHelper : Component
{
    public static readonly string LOG_TAG = nameof(FacebookHelper);

    public static readonly List<FacebookTimeEvent> fbTimeEventsList =
    [
        FacebookTimeEvent.THIRTY_MINUTES_EVENT, FacebookTimeEvent.ONE_HOUR_EVENT, FacebookTimeEvent.THREE_HOURS_EVENT,
        FacebookTimeEvent.FIVE_HOURS_EVENT, FacebookTimeEvent.TEN_HOURS_EVENT, FacebookTimeEvent.FIFTY_HOURS_EVENT,
        FacebookTimeEvent.ONE_HUNDRED_HOURS_EVENT,
    ];

    private static readonly SingleInstance<FacebookHelper> registered = new();
    private static readonly Logger logger = new(typeof(FacebookHelper));

    /// <summary>Writes more after a log-in.</summary>
    public bool enabledDebugLogs;

    public List<string> readPermissions =
        ["name", "id", "email", "first_name", "middle_name", "last_name", "pic_url", "user_friends", "public_profile"];

    // As the network answered last.
    public CustomAccessToken? currentAccessToken;
    public CustomCurrentProfile? customCurrentProfileMobile;
    public bool isInitialized;
    public bool isLoggedIn;
    public string graphAPIVersion = "";

    /// <summary>Made when there is none.</summary>
    public static FacebookHelper Instance => registered.Demand(LOG_TAG);

    public List<string> ReadPermissions => readPermissions;

    public CustomCurrentProfile? CustomCurrentProfileMobile => customCurrentProfileMobile;

    private static ISocialNetwork? Network => Platform.SocialNetwork;

    private static bool IsOnPhone => Device.Platform is DevicePlatform.Android or DevicePlatform.Apple;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            InitOnMobileDevicesOnly(null);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            InitOnMobileDevicesOnly(null);
    }

    public void InitOnMobileDevicesOnly(Action<bool>? callback)
    {
        if (!IsOnPhone)
            return;
        Write("InitOnMobileDevicesOnlyImpl");
        Init(callback);
    }

    /// <param name="callback">Gets whether the network can be used.</param>
    public void Init(Action<bool>? callback)
    {
        graphAPIVersion = Network?.GraphApiVersion ?? "";
        Write($"Init: graphAPIVersion: {graphAPIVersion}");
        if (Network is { IsInitialized: false } network)
            network.Init(() => OnStarted(callback));
        else
            OnStarted(callback);
    }

    public bool IsInitialized() => isInitialized = Network is { IsInitialized: true };

    public bool IsLoggedIn() => isLoggedIn = Network is { IsLoggedIn: true };

    public void LogInWithReadPermissions(Action? callbackSucceed, Action<string>? callbackError)
    {
        if (IsLoggedIn())
            callbackSucceed?.Invoke();
        else if (Network is { } network)
            network.LogIn(readPermissions, result => OnFacebookLoggedIn(result, callbackSucceed, callbackError));
        else
            OnFacebookLoggedIn(null, callbackSucceed, callbackError);
    }

    /// <summary>The network's own record of the player.</summary>
    public Profile? GetFacebookProfileByMobileAPI()
    {
        var profile = Network?.CurrentProfile;
        customCurrentProfileMobile = profile is null ? null : new CustomCurrentProfile(profile);
        return profile;
    }

    public AccessToken? GetCurrentAccessToken()
    {
        var token = Network?.Token;
        currentAccessToken = token is null ? null : new CustomAccessToken(token);
        return token;
    }

    public void DisplayGrantedPermissions()
    {
        Write("DisplayGrantedPermissions: ");
        foreach (var permission in GetCurrentAccessToken()?.Permissions ?? [])
            Write($"Permission: {permission}");
    }

    /// <summary>Tells the network how long the game has been played, as far as it wasn't told.</summary>
    public void TryToLogMinutesPlay(int playTimeAll) => fbTimeEventsList.ForEach(it => TryToLogMinutesPlay(playTimeAll, it));

    public void TryToLogMinutesPlay(int playTimeAll, FacebookTimeEvent fbTimeEvent)
    {
        var name = fbTimeEvent.fbEventName;
        if (playTimeAll < fbTimeEvent.fbGameTime || Network is not { IsInitialized: true } network || Prefs.GetInt(name) != 0)
            return;
        logger.Debug("{0}: LogMinutesPlay: {1}", LOG_TAG, name);
        network.LogAppEvent(name);
        Prefs.SetInt(name, 1);
        Prefs.SaveSoon();
    }

    /// <summary>No line of the log may hold the player's token, and some answers do.</summary>
    private static void Write(string text, LogLevel level = LogLevel.Ordinary)
    {
        var line = $"{LOG_TAG}: {text}";
        Log.Write(level, Network?.Token is { TokenString: { Length: > 0 } secret } ? line.Replace(secret, "…") : line);
    }

    private static void Tell(AppEvent appEvent, object? parameter = null) => EventsBus.instance?.SendEvent(appEvent, parameter);

    private static void TellService(bool isOnline) =>
        Tell(AppEvent.ServiceEvent, new ServiceUpdate { service = Service.ServiceFacebook, online = isOnline });

    private void OnStarted(Action<bool>? callback)
    {
        if (IsInitialized())
        {
            Write("Init succeed!");
            Network!.ActivateApp();
        }
        else
        {
            Write("Init failed!", LogLevel.Warning);
        }
        // Online is only who has logged in.
        TellService(isOnline: false);
        callback?.Invoke(isInitialized);
    }

    private void OnFacebookLoggedIn(IResult? result, Action? callbackSucceed, Action<string>? callbackError)
    {
        if (result is not { Error.Length: 0, Cancelled: false })
        {
            var failure = $"Facebook Auth Failed: {result?.Error}";
            Write($"OnFacebookLoggedIn: {failure}\n{result?.RawResult}", LogLevel.Warning);
            TellService(isOnline: false);
            callbackError?.Invoke(failure);
            return;
        }
        GetCurrentAccessToken();
        if (enabledDebugLogs)
        {
            Write($"OnFacebookLoggedIn: Authentication complete: {currentAccessToken?.UserId}");
            DisplayGrantedPermissions();
        }
        TellService(isOnline: true);
        callbackSucceed?.Invoke();
    }
}

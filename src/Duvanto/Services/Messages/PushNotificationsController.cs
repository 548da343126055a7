using static Duvanto.Delayed;

namespace Duvanto;

/// <summary>
/// Registers the device for messages from the maker: asks for the permission where the phone wants one, keeps the address to send to,
/// and announces each step on the <see cref="EventsBus"/>.
/// </summary>
public sealed partial class PushNotificationsController : Singleton<PushNotificationsController>, EventsReceiverInterface
{
    public const string LOG_TAG = nameof(PushNotificationsController);
    public const float WAITING_TIME_BEFORE_PUSH_REGISTRATION = 4;
    public const string POST_NOTIFICATIONS_ANDROID_PERMISSION = "android.permission.POST_NOTIFICATIONS";

    /// <summary>The first Android that asks for the permission.</summary>
    public const int POST_NOTIFICATIONS_REQUIRED_ANDROID_API = 33;

    private static readonly AppEvent[] heard = [AppEvent.RegisterPush, AppEvent.RegisterPushSucceed, AppEvent.RegisterPushFailed];

    public bool notificationsRegisteredSuccesfully;

    private string Registered => $"notificationsRegisteredSuccesfully: {notificationsRegisteredSuccesfully}";

    protected override void OnStart()
    {
        foreach (var appEvent in heard)
            EventsBus.instance?.RegisterReceiver(appEvent, this);
        Platform.Analytics?.TokenReceived += OnTokenReceivedAndroid;
    }

    protected override void OnDestroyed()
    {
        EventsBus.instance?.UnregisterReceiver(this);
        Platform.Analytics?.TokenReceived -= OnTokenReceivedAndroid;
    }

    /// <summary>Every call starts a wait of its own; the first that ends registers.</summary>
    public void WaitAndRegisterPushNotificationIfNeeded()
    {
        Write($"OnLoginEvent: WaitAndRegisterPushNotificationIfNeeded: {Registered}");
        if (!notificationsRegisteredSuccesfully)
            StartRoutine(WaitAndDoAction(WAITING_TIME_BEFORE_PUSH_REGISTRATION, SendRegisterPushIfNeeded));
    }

    public void EventTriggered(AppEvent appEvent, object? parameter)
    {
        switch (appEvent)
        {
            case AppEvent.RegisterPush when parameter is bool pushPermissionGiven:
                Write($"EventTriggered: RegisterPush: {Registered}, pushPermissionGiven: {pushPermissionGiven}");
                RegisterForPush(pushPermissionGiven);
                break;
            case AppEvent.RegisterPushSucceed or AppEvent.RegisterPushFailed:
                Write($"EventTriggered: {appEvent}: {Registered}");
                break;
        }
    }

    public void RegisterForPush(bool always)
    {
        var settings = PrefsManager.Instance;
        Write($"RegisterForPush: LocalPermissionForPushGiven: {settings.LocalPermissionForPushGiven}, always {always}");
        if (GetAndroidSDKInt() >= POST_NOTIFICATIONS_REQUIRED_ANDROID_API && !HasUserAuthorizedPostNotificationsPermissionAndroid())
        {
            if (settings.LocalPermissionForPushShown)
                OnRegisterPushFailed();
            else
                RequestUserPostNotificationsPermissionAndroid();
            return;
        }
        NoteAnswer(given: true, shown: true);
        Write($"RegisterForPush2: LocalPermissionForPushGiven: {settings.LocalPermissionForPushGiven}, always {always}");
        OnRegisterPushSuceed();
    }

    public void OnRegisterPushSuceed() => TellResult(true, AppEvent.RegisterPushSucceed);

    public void OnRegisterPushFailed() => TellResult(false, AppEvent.RegisterPushFailed);

    /// <summary>-1 where there is no Android.</summary>
    public int GetAndroidSDKInt()
    {
        if (Device.Platform != DevicePlatform.Android)
            return -1;
        using var version = Java.Class("android.os.Build$VERSION");
        return version.Get<int>("SDK_INT");
    }

    public bool HasUserAuthorizedPostNotificationsPermissionAndroid() =>
        Platform.Permissions?.HasUserAuthorized(POST_NOTIFICATIONS_ANDROID_PERMISSION) ?? false;

    /// <summary>A plain denial counts as no answer: the next registration asks again.</summary>
    public void RequestUserPostNotificationsPermissionAndroid()
    {
        Platform.Permissions?.Request(POST_NOTIFICATIONS_ANDROID_PERMISSION, new PermissionCallbacks(
            Granted: permission => TakeAnswer($"{permission} PermissionCallbacks_PermissionGranted", given: true, shown: true),
            Denied: permission => TakeAnswer($"{permission} PermissionCallbacks_PermissionDenied", given: false, shown: false),
            DeniedAndDontAskAgain: permission => TakeAnswer($"{permission} PermissionDeniedAndDontAskAgain", given: false, shown: true)));

        void TakeAnswer(string line, bool given, bool shown)
        {
            Write(line);
            NoteAnswer(given, shown);
            if (given)
                RegisterForPush(given);
            ShowConsentIfNeeded();
        }
    }

    /// <summary>The question for advertising consent waited for this one.</summary>
    public void ShowConsentIfNeeded() => BannoxManager.Instance?.ShowConsentDialogIfNeeded();

    private static void Write(string text) => Log.Write($"{LOG_TAG}: {text}");

    private static void NoteAnswer(bool given, bool shown)
    {
        var settings = PrefsManager.Instance;
        (settings.LocalPermissionForPushGiven, settings.LocalPermissionForPushShown) = (given, shown);
        settings.SaveSettings();
    }

    private void SendRegisterPushIfNeeded()
    {
        if (!notificationsRegisteredSuccesfully)
            EventsBus.instance?.SendEvent(AppEvent.RegisterPush, true);
    }

    private void TellResult(bool isRegistered, AppEvent appEvent)
    {
        notificationsRegisteredSuccesfully = isRegistered;
        EventsBus.instance?.SendEvent(appEvent);
    }
}

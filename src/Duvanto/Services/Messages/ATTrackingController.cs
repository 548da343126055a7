using System.Collections;

namespace Duvanto;

/// <summary>Remembers whether an Apple device has asked its user to be tracked, and passes the answer on. Other devices don't ask.</summary>
public sealed class ATTrackingController : Component
{
    public const string LOG_TAG = nameof(ATTrackingController);
    public const string PREF_IDFA_FIRST_CONSENT_POPUP_SHOWN_KEY = "IDFAFirstConsentPopUpShown";

    private static readonly SingleInstance<ATTrackingController> registered = new();
    private static readonly PerRun<ListenerHolder> listeners = new(() => new ListenerHolder());

    public delegate void requestTrackingCallback(int result, string message);

    /// <summary>Raised on the thread on which the device answers.</summary>
    public static event requestTrackingCallback? EventRequestTrackingCallback
    {
        add => listeners.Value!.Answered += value;
        remove => listeners.Value!.Answered -= value;
    }

    /// <summary>Makes one when there is none.</summary>
    public static ATTrackingController Instance => registered.Demand(nameof(ATTrackingController));

    public bool IsDisplayed { get; set; }

    /// <summary>The last answer.</summary>
    public int ConsentResult { get; set; }

    protected override void OnStart() => registered.Take(this);

    /// <summary>Called by the device.</summary>
    public static void RequestTrackingCallback(int result, string message)
    {
        Log.Write($"{LOG_TAG}: ATTrackingController:RequestTrackingCallback: result: {result}, message: {message}");
        listeners.Value!.Raise(result, message);
    }

    public static bool GetFirstIDFAConsentPopUpShown() => Prefs.GetInt(PREF_IDFA_FIRST_CONSENT_POPUP_SHOWN_KEY) != 0;

    public static void SetFirstIDFAConsentPopUpShown(bool newValue)
    {
        Prefs.SetInt(PREF_IDFA_FIRST_CONSENT_POPUP_SHOWN_KEY, newValue ? 1 : 0);
        Prefs.Save();
    }

    /// <summary>For a request that is not to come at once.</summary>
    public static IEnumerator WaitAndDoAction(float waitTime, Action? action) => Delayed.WaitAndDoAction(waitTime, action);

    private sealed class ListenerHolder
    {
        public event requestTrackingCallback? Answered;

        public void Raise(int result, string message) => Answered?.Invoke(result, message);
    }
}

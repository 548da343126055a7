/*
 * Routes calls to the ad SDK's Java object on Android and holds the state that these calls share.
 * The first component to be created registers itself and fetches the Java instance into Wiring;
 * after that, Tell sends commands and Ask fetches values through the Plugin property. While Plugin
 * is null, Tell only logs and Ask returns the fallback it was given. Pause, resume and quit travel
 * the same way.
 */
namespace Duvanto;

/// <summary>
/// The one way to the phone's ad SDK. Its operations are called by name and need no instance; it answers with messages to the object
/// that carries this component. Without the SDK, every operation gives its default.
/// </summary>
public sealed partial class BannoxBinding : Component
{
    /// <summary>The SDK's Java class.</summary>
    public const string PluginClass = "com.morrowell.pennock.BannoxActivity";

    public const string Version = "3.3.2";
    public const string LogPrefix = "[BannoxBinding] ";

    private static readonly SingleInstance<BannoxBinding> registered = new();
    private static readonly PerRun<Wiring> wiring = new(() => new Wiring());

    public static BannoxBinding? Instance => registered.Value;

    public static bool ScriptLogEnabled { get => Wires.IsLogging; set => Wires.IsLogging = value; }

    private static Wiring Wires => wiring.Value!;

    private static JavaHandle? Plugin => Device.Platform == DevicePlatform.Android ? Wires.Plugin : null;

    protected override void OnCreated()
    {
        // Logging is on from here until someone sets it otherwise; BannoxManager.InitBannox
        // replaces it with its own debuggerEnabled.
        ScriptLogEnabled = true;
        Log("OnCreated");
        // A second component stops here, and so does one that finds a Java instance fetched
        // earlier, which then stays in use.
        if (!registered.Take(this) || Device.Platform != DevicePlatform.Android || Wires.Plugin is not null)
            return;
        // Only the class handle is disposed at the end of the method; the instance handle must
        // outlive it, because Tell and Ask use it later.
        using var plugin = Java.Class(PluginClass);
        Wires.Plugin = plugin.Call<JavaHandle>("instance");
    }

    protected override void OnPause(bool paused) => Tell($"OnPause paused: {paused}", paused ? "bannoxOnPause" : "bannoxOnResume");

    protected override void OnQuit() => Tell("OnQuit", "bannoxOnDestroy");

    private static void Log(string message)
    {
        if (ScriptLogEnabled)
            Engine.Log.Write(LogPrefix + message);
    }

    private static void Tell(string line, string method, params object?[] arguments)
    {
        Log(line);
        Plugin?.Call(method, arguments);
    }

    /// <summary>
    /// The fallback stands in for a missing plugin only; an exception from the Java call goes on to
    /// the caller.
    /// </summary>
    private static T Ask<T>(string line, T otherwise, string method, params object?[] arguments)
    {
        Log(line);
        return Plugin is { } plugin ? plugin.Call<T>(method, arguments) : otherwise;
    }

    /// <summary>Who is told what. It only grows, as long as the program runs.</summary>
    private sealed class Wiring
    {
        public readonly Dictionary<string, Action<BannoxImpression>> ImpressionActions = [];
        public readonly Dictionary<string, IBannoxStatisticsListener> StatisticsListeners = [];
        public bool IsLogging;
        public JavaHandle? Plugin;
        public Action<string>? HaveAd;
        public Action<string>? HaveAdOnMultiSizeBanner;
        public Action<string>? NoAd;
        public Action<string>? PauseForAd;
        public Action<string>? ResumeAfterAd;
        public Action<string>? ShowingEmpty;
        public Action<BannoxIncentiveData>? UserEarnedIncentive;
        public Action<bool>? ObtainedAdRules;
        public Action? ConsentNeedsUserInterface;
        public Action<ManagedConsentState>? ConsentFinished;
        public Action<string>? ConsentFailedToLoad;
        public Action<string>? ConsentFailedToShow;
        public Action<string>? ReportsSent;
    }
}

namespace Corvane.Utils;

/// <summary>Notices for the whole user interface. Listeners run at once, the oldest first.</summary>
public sealed class KzEventManager : Component
{
    private static readonly SingleInstance<KzEventManager> registered = new();

    private readonly Dictionary<GameEvents, List<Action>> eventDictionary = [];

    public enum GameEvents
    {
        TEST_EVENT = 0,
        CLICKABLE_GAME_BUTTONS = 1,
        UNCLICKABLE_GAME_BUTTONS = 2,
        ENABLE_DIALOG_TOUCH_MODE = 3,
        DISABLE_DIALOG_TOUCH_MODE = 4,
        DESTROY_THREAD_ADAPTER = 5,
        STOP_THREAD_ADAPTER = 6,
        APPLY_TRANSLATIONS = 7,
        UPDATE_FIELDS_AND_APPLY_TRANSLATIONS = 8,
        APPLY_CUSTOM_TRANSLATIONS = 9,
    }

    /// <summary>Logs every trigger.</summary>
    public static bool debugIsEnabled { get; set; }

    /// <summary>Made when there is none.</summary>
    public static KzEventManager Instance => registered.Demand("Corvane.Utils.KzEventManager");

    protected override void OnCreated() => registered.Take(this);

    public static void StartListening(GameEvents eventName, Action? listener)
    {
        if (listener is null)
            return;
        var events = Instance.eventDictionary;
        if (events.TryGetValue(eventName, out var listeners))
            listeners.Add(listener);
        else
            events[eventName] = [listener];
    }

    /// <summary>Removes the listener as often as it was added.</summary>
    public static void StopListening(GameEvents eventName, Action? listener)
    {
        if (registered.Value?.eventDictionary.GetValueOrDefault(eventName) is { } listeners)
            listeners.RemoveAll(added => added == listener);
    }

    public static void StopListeningAll(GameEvents eventName) =>
        registered.Value?.eventDictionary.GetValueOrDefault(eventName)?.Clear();

    public static void TriggerEvent(GameEvents eventName)
    {
        if (debugIsEnabled)
            Log.Write($"TriggerEvent: {eventName}");
        if (!Instance.eventDictionary.TryGetValue(eventName, out var listeners))
            return;
        // A copy: listeners may leave while they are called.
        foreach (var listener in listeners.ToArray())
            listener();
    }
}

namespace QuilloZel.Utils;

/// <summary>
/// The board game's events, by which the parts of the game screen and the computer player speak to each other.
/// Main thread only. The game scene must hold one; its listeners end with it.
/// </summary>
public class ZelEventManager : Component
{
    public enum GameEvents
    {
        TEST_EVENT = 0,

        /// <summary>A move or its flips have been shown: the next action may be.</summary>
        SHOW_ANIMATION_MOVE_WITH_FINISH = 1,

        /// <summary>The computer's search has a result.</summary>
        CPU_FOUND_BEST_MOVE = 2,

        TIME_IS_UP_AI = 3,

        /// <summary>The match is over: the computer's search ends for good.</summary>
        DESTROY_AI_THREAD_ADAPTER = 4,

        /// <summary>An undo is coming: the running search ends.</summary>
        STOP_AI_THREAD_ADAPTER = 5,

        REPLY_TO_DRAW_OFFER = 6,
        PAUSE_TIMER_PROGRESS_BARS = 7,
        SET_HIGHLIGHTED_PORTRAIT = 8,
        REACTIVATE_TIMER_BAR = 9,
        CHECK_POSSIBLE_HINTS = 10,
        REFRESH_LIVE_SCORE = 11,
        CLICKABLE_GAME_BUTTONS = 12,
        UNCLICKABLE_GAME_BUTTONS = 13,
        ENABLE_DIALOG_TOUCH_MODE = 14,
        DISABLE_DIALOG_TOUCH_MODE = 15,
    }

    /// <summary>Logs every trigger.</summary>
    public static bool debugIsEnabled = true;

    private static readonly Logger logger = new(typeof(ZelEventManager));
    private static readonly PerRun<ZelEventManager> eventManager = new();

    private Dictionary<GameEvents, BoundEvent>? eventDictionary;

    public static ZelEventManager? instance
    {
        get
        {
            if (eventManager.Value is { } known)
                return known;
            if (World.Current.FindFirst<ZelEventManager>() is not { } found)
            {
                logger.Error("There must be one active ZelEventManager in the scene.");
                return null;
            }

            found.Init();
            return eventManager.Value = found;
        }
    }

    public void Init() => eventDictionary ??= [];

    public static void StartListening(GameEvents eventName, Action? listener)
    {
        if (listener is null || instance?.eventDictionary is not { } events)
            return;
        if (!events.TryGetValue(eventName, out var listeners))
            events[eventName] = listeners = new BoundEvent();
        listeners.Add(listener);
    }

    /// <summary>Without a known manager there is nothing to remove, and none is looked for: the scene may be closing.</summary>
    public static void StopListening(GameEvents eventName, Action? listener)
    {
        if (listener is not null)
            Known(eventName)?.Remove(listener);
    }

    /// <summary>Runs the event's listeners before it returns. They may remove themselves meanwhile.</summary>
    public static void TriggerEvent(GameEvents eventName)
    {
        if (debugIsEnabled)
            logger.Debug("TriggerEvent: {0}", eventName);
        instance?.eventDictionary?.GetValueOrDefault(eventName)?.Raise();
    }

    /// <summary>Removes every listener of one event.</summary>
    public static void StopTrackingAIEvent(GameEvents eventName) => Known(eventName)?.RemoveAdded();

    /// <summary>Cuts the computer off, when the person leaves the match.</summary>
    public static void StopTrackingAIEvents()
    {
        StopTrackingAIEvent(GameEvents.CPU_FOUND_BEST_MOVE);
        StopTrackingAIEvent(GameEvents.TIME_IS_UP_AI);
        StopTrackingAIEvent(GameEvents.DESTROY_AI_THREAD_ADAPTER);
        StopTrackingAIEvent(GameEvents.STOP_AI_THREAD_ADAPTER);
    }

    private static BoundEvent? Known(GameEvents eventName) => eventManager.Value?.eventDictionary?.GetValueOrDefault(eventName);
}

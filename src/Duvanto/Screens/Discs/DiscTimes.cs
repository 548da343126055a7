namespace Duvanto;

/// <summary>How long the discs of a match take, in seconds. How fast they fly is the player's choice: see <see cref="ZelPawnManager"/>.</summary>
public static class DiscTimes
{
    public const float Turn = 0.36f;

    /// <summary>From one disc of a move that turns to the next.</summary>
    public const float BetweenTurns = 0.1f;

    /// <summary>Until a disc flies.</summary>
    public const float LeaveTray = 0.5f;

    public const float Rise = 0.4f;
    public const float ReturnToTray = 0.3f;

    /// <summary>Of a clip, by the end of its name. That of a flight is played as fast as the disc flies.</summary>
    public static float OfClip(string name) => name switch
    {
        "A-to-B" or "B-to-A" => Turn,
        "tray-to-A" or "tray-to-B" => Rise,
        "A-to-tray" or "B-to-tray" => ReturnToTray,
        _ => 1,
    };
}

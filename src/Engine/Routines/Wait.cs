namespace Engine;

/// <summary>What a routine yields to wait. Yielding null waits for the next frame, yielding an <see cref="AsyncOperation"/> for its end.</summary>
public abstract class Wait
{
    /// <summary>After drawing, before anything is destroyed: the place for a screen capture.</summary>
    public static Wait EndOfFrame { get; } = new ForEndOfFrame();

    /// <summary>Seconds of game time; 0 or less is the next frame.</summary>
    public static Wait Seconds(float seconds) => new ForSeconds(seconds);

    internal sealed class ForEndOfFrame : Wait;

    internal sealed class ForSeconds(float seconds) : Wait
    {
        public float Length { get; } = seconds;
    }
}

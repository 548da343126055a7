using System.Numerics;

namespace Engine;

public enum TouchPhase { Began, Moved, Still, Ended }

/// <summary>A finger on the screen. The held left mouse button is one.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

/// <summary>
/// The pointer's primary button and place, in logical pixels from the lower left. Whoever feeds it may be faster than the frames:
/// each press and each release gets a frame of its own, so that no short click is lost.
/// </summary>
public sealed class PointerInput
{
    private readonly Queue<(Change Kind, Vector2 Position)> fed = new();
    private readonly List<Touch> touches = [];

    private enum Change { Move, Press, Release }

    public Vector2 Position { get; private set; }

    public bool WentDown { get; private set; }

    public bool IsHeld { get; private set; }

    public bool WentUp { get; private set; }

    public IReadOnlyList<Touch> Touches => touches;

    public void Move(Vector2 position) => fed.Enqueue((Change.Move, position));

    public void Press(Vector2 position) => fed.Enqueue((Change.Press, position));

    public void Release(Vector2 position) => fed.Enqueue((Change.Release, position));

    internal void Advance()
    {
        var before = Position;
        WentDown = WentUp = false;
        while (!WentDown && !WentUp && fed.TryDequeue(out var next))
        {
            Position = next.Position;
            WentDown = next.Kind == Change.Press && !IsHeld;
            WentUp = next.Kind == Change.Release && IsHeld;
        }
        IsHeld = WentDown || IsHeld && !WentUp;
        touches.Clear();
        if (WentDown || WentUp || IsHeld)
            touches.Add(new Touch(0, Position, WentDown ? TouchPhase.Began : WentUp ? TouchPhase.Ended
                : Position != before ? TouchPhase.Moved : TouchPhase.Still));
    }
}

using System.Numerics;

namespace Engine;

public enum TouchPhase { Began, Moved, Still, Ended }

internal enum PointerChangeKind { Move, Press, Release, Wheel }

internal readonly record struct PointerChange(PointerChangeKind Kind, Vector2 Position, Vector2 Notches = default);

/// <summary>A finger on the screen. The held left mouse button is one.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

/// <summary>
/// The pointer's primary button and place, in logical pixels from the lower left. Whoever feeds it may be faster than the frames:
/// each press and each release gets a frame of its own, so that no short click is lost.
/// </summary>
public sealed class PointerInput
{
    /// <summary>A place where nothing is.</summary>
    private static readonly Vector2 outside = new(-10_000);

    private readonly Queue<PointerChange> fed = new();
    private readonly List<Touch> touches = [];
    private Vector2 before;
    private bool isLeaving;

    public Vector2 Position { get; private set; }

    public bool WentDown { get; private set; }

    public bool IsHeld { get; private set; }

    public bool WentUp { get; private set; }

    /// <summary>The widget that stopped the last press, whether it listens or not. None: the press went to the world behind all widgets.</summary>
    public SceneObject? PressedWidget { get; internal set; }

    /// <summary>How far the wheel was turned in this frame, in notches: away from the player and to the right.</summary>
    public Vector2 Wheel { get; private set; }

    public IReadOnlyList<Touch> Touches => touches;

    public void Move(Vector2 position) => fed.Enqueue(new PointerChange(PointerChangeKind.Move, position));

    public void Press(Vector2 position) => fed.Enqueue(new PointerChange(PointerChangeKind.Press, position));

    public void Release(Vector2 position) => fed.Enqueue(new PointerChange(PointerChangeKind.Release, position));

    public void TurnWheel(Vector2 position, Vector2 notches) =>
        fed.Enqueue(new PointerChange(PointerChangeKind.Wheel, position, notches));

    /// <summary>Somebody else has the pointer from now on: a press ends where nothing is, and nothing lies below it any more.</summary>
    internal void Leave() => isLeaving = true;

    internal bool TryTakeFed(out PointerChange change) => fed.TryDequeue(out change);

    /// <summary>Begins a frame in which nothing has happened yet.</summary>
    internal void Begin()
    {
        before = Position;
        WentDown = WentUp = false;
        Wheel = Vector2.Zero;
        TakeLeave();
    }

    internal void Apply(PointerChange change)
    {
        Position = change.Position;
        WentDown = change.Kind == PointerChangeKind.Press && !IsHeld;
        WentUp = change.Kind == PointerChangeKind.Release && IsHeld;
        IsHeld = WentDown || IsHeld && !WentUp;
        Wheel += change.Notches;
    }

    internal void End()
    {
        TakeLeave();
        touches.Clear();
        if (WentDown || WentUp || IsHeld)
            touches.Add(new Touch(0, Position, WentDown ? TouchPhase.Began : WentUp ? TouchPhase.Ended
                : Position != before ? TouchPhase.Moved : TouchPhase.Still));
    }

    private void TakeLeave()
    {
        if (isLeaving)
            Apply(new PointerChange(PointerChangeKind.Release, outside));
        isLeaving = false;
    }
}

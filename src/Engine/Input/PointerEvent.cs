using System.Numerics;

namespace Engine;

/// <summary>What the pointer did to an object.</summary>
/// <param name="Position">Logical pixels from the lower left.</param>
/// <param name="Target">The topmost touch target there; the receiver is it or an ancestor.</param>
public readonly record struct PointerEvent(Vector2 Position, SceneObject? Target);

using System.Numerics;

namespace Duvanto;

/// <summary>Keeps a widget upright where a point of the table is seen.</summary>
public sealed class StandsOver : Component
{
    public SceneObject? Pile { get; set; }

    /// <summary>As seen from the pile.</summary>
    public Vector3 Point { get; set; }

    protected override void OnStart() => OnFrame();

    protected override void OnFrame()
    {
        var seen = Camera.Main!.WorldToScreen(Pile!.ToWorld(Point));
        Object.Position = Object.GetAbove<Canvas>()!.ToWorld(new Vector2(seen.X, seen.Y));
    }
}

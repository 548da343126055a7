namespace Engine;

/// <summary>Fades and blocks everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Nothing shines through what lies above it while the group is faded. It costs time: for what fades for a moment.</summary>
    public bool FadesAsOne { get; set; }

    /// <summary>Off: no button below can be pressed.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>The pointer is still stopped by what is on and below it, but nobody there hears of it.</summary>
    public bool IsDeaf { get; set; }

    internal static bool Allows(SceneObject it)
    {
        for (var above = it; above is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is { Interactable: false, Enabled: true })
                return false;
        }
        return true;
    }
}

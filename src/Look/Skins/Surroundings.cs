namespace Look;

/// <summary>Carries the background's colour on beside the picture, in windows of another shape.</summary>
public sealed class Surroundings : Component
{
    /// <summary>By skin: the backgrounds' edges, for what is wider than they are.</summary>
    private static readonly Color[] colours = [Color.Hex(0x07271b), Color.Hex(0x2b170c)];

    protected override void OnFrame() => Screen.Surroundings = colours[SkinsManager.Instance?.GetCurrentSkinId() == 1 ? 1 : 0];
}

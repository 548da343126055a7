namespace Duvanto;

/// <summary>Carries the background's colour on beside the picture, in windows of another shape.</summary>
public sealed class Surroundings : Component
{
    /// <summary>By skin: the backgrounds' edges.</summary>
    private static readonly Color[] colours = [Color.Hex(0x062017), Color.Hex(0x22120a)];

    protected override void OnFrame() => Screen.Surroundings = colours[SkinsManager.Instance?.GetCurrentSkinId() == 1 ? 1 : 0];
}

using System.Numerics;

namespace Duvanto;

/// <summary>A disc of the player's own that can be turned over. It fills its object, together with its shadow.</summary>
public sealed class TurningDisc : Component
{
    /// <summary>Of a disc's picture; that of its shadow grows while it turns.</summary>
    private const float PictureSize = 128;

    private (Image Image, SpriteClips Clips)[] parts = [];
    private string prefix = "";

    /// <summary>The side that is up, or will be. A scene sets the one that it begins with.</summary>
    public bool IsWhite { get; set; } = true;

    /// <summary>Always these, if they are given.</summary>
    public PrefsValues.StoneColors? Colours { get; set; }

    public Reach Reach { get; set; }

    protected override void OnCreated() => parts = [Part("Shadow"), Part("Face")];

    protected override void OnEnabled()
    {
        var set = DiscSet.Own with { Colours = Colours ?? DiscSet.Own.Colours };
        prefix = set.Prefix;
        parts[0].Clips.Clips = [.. set.Clips.Select(clip => new Clip(clip.Name, clip.Shadows, clip.FrameSeconds))];
        parts[1].Clips.Clips = set.Clips;
        Turn(IsWhite, seconds: 0);
    }

    protected override void OnFrame()
    {
        foreach (var (image, _) in parts)
            image.Rect.SizeDelta = Object.Rect!.Size * image.PreferredSize / PictureSize;
    }

    /// <summary>In no time it simply lies there.</summary>
    public void Turn(bool toWhite, float seconds)
    {
        IsWhite = toWhite;
        foreach (var (_, clips) in parts)
        {
            clips.Play(prefix + (seconds > 0 ? toWhite ? "B-to-A" : "A-to-B" : toWhite ? "idle-A" : "idle-B"));
            clips.Speed = seconds > 0 ? clips.Clips.First(clip => clip.Name == clips.Current).Seconds / seconds : 1;
        }
        OnFrame();
    }

    private (Image, SpriteClips) Part(string name)
    {
        var image = Make.Box(name, Object).Add<Image>();
        (image.IsTouchTarget, image.Reach) = (false, Reach);
        image.Rect.Place(Theme.Centre, Vector2.Zero, Vector2.Zero);
        return (image, image.Object.Add<SpriteClips>());
    }
}

namespace Engine;

/// <summary>A state of a <see cref="SpriteClips"/>: sprites that follow each other.</summary>
public sealed class Clip(string name, IReadOnlyList<Sprite> frames, float frameSeconds = 0.1f)
{
    public string Name { get; } = name;

    public IReadOnlyList<Sprite> Frames { get; } = frames;

    public float FrameSeconds { get; } = frameSeconds;

    /// <summary>Begins again at its end instead of holding its last frame.</summary>
    public bool Loops { get; init; }

    /// <summary>What the shadow of each frame looks like, for <see cref="SpriteClips.Shadow"/>.</summary>
    public IReadOnlyList<Sprite> Shadows { get; init; } = [];

    /// <summary>How opaque the picture is at the clip's beginning and at its end; none leaves that to others.</summary>
    public (float From, float To)? Fade { get; init; }

    public float Seconds => Frames.Count * FrameSeconds;
}

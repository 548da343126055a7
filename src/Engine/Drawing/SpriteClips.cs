namespace Engine;

/// <summary>
/// Plays clips on the sprite renderer or the image of its object. Switched off, it leaves the sprite to others.
/// </summary>
public sealed class SpriteClips : Component
{
    private readonly Dictionary<string, int> parameters = [];
    private Clip? clip;
    private double time;

    /// <summary>The first one plays from the start.</summary>
    public IReadOnlyList<Clip> Clips { get; set; } = [];

    public IReadOnlyList<ClipTransition> Transitions { get; set; } = [];

    public float Speed { get; set; } = 1;

    /// <summary>Shows the clips' shadows.</summary>
    public SpriteRenderer? Shadow { get; set; }

    /// <summary>The name of the clip that plays or has played.</summary>
    public string? Current => clip?.Name;

    /// <summary>The clip is at its end; a looping one never is.</summary>
    public bool IsFinished => clip is { Loops: false } && time >= clip.Seconds;

    /// <summary>Starts a clip from its beginning. It is the current one, and seen, at once.</summary>
    public void Play(string name)
    {
        for (var i = 0; i < Clips.Count; i++)
        {
            if (Clips[i].Name != name)
                continue;
            clip = Clips[i];
            time = 0;
            Show();
            return;
        }
        Log.Warning($"{this} has no clip {name}.");
    }

    public int GetParameter(string name) => parameters.GetValueOrDefault(name);

    /// <summary>Sets what transitions wait for. They are taken in the next frame.</summary>
    public void SetParameter(string name, int value) => parameters[name] = value;

    protected internal override void OnEnabled()
    {
        if (clip is null && Clips.Count > 0)
            Play(Clips[0].Name);
        else
            Show();
    }

    protected internal override void OnFrame()
    {
        if (clip is null)
            return;
        time += World.Current.Time.Delta * Speed;
        for (var i = 0; i < Transitions.Count; i++)
        {
            if (!Applies(Transitions[i]))
                continue;
            Play(Transitions[i].To);
            return;
        }
        Show();
    }

    private bool Applies(ClipTransition transition)
    {
        if (transition.From is { } from ? from != Current : transition.To == Current)
            return false;
        return transition.Parameter is { } parameter ? GetParameter(parameter) == transition.Value : IsFinished;
    }

    private void Show()
    {
        if (!Enabled || clip is not { Frames.Count: > 0 } shown)
            return;
        var index = shown.FrameSeconds <= 0 ? 0 : (int)Math.Min(time / shown.FrameSeconds, int.MaxValue);
        index = shown.Loops ? index % shown.Frames.Count : Math.Min(index, shown.Frames.Count - 1);
        if (Object.Get<SpriteRenderer>() is { } renderer)
        {
            renderer.Sprite = shown.Frames[index];
            renderer.Color = Faded(renderer.Color, shown);
        }
        else if (Object.Get<Image>() is { } image)
        {
            image.Sprite = shown.Frames[index];
            image.Color = Faded(image.Color, shown);
        }
        if (Shadow.Exists() && index < shown.Shadows.Count)
            Shadow.Sprite = shown.Shadows[index];
    }

    private Color Faded(Color colour, Clip shown) => shown.Fade is { } fade
        ? colour.WithAlpha(fade.From + (fade.To - fade.From) * (float)Math.Clamp(time / shown.Seconds, 0, 1))
        : colour;
}

namespace Engine;

/// <summary>
/// Plays sounds: its own clip, and any others once beside it. Without a clip, on an inactive object or without a sound card it is silent.
/// </summary>
public class SoundSource : Component
{
    public SoundClip? Clip { get; set; }

    /// <summary>Whether its own clip begins again at its end.</summary>
    public bool Loop { get; set; }

    /// <summary>Whether its own clip plays as soon as it is in a scene.</summary>
    public bool PlayAtStart { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>How many times as fast and as high as recorded.</summary>
    public float Pitch { get; set; } = 1;

    public bool IsPlaying => World.Current.Audio.IsPlaying(this);

    /// <summary>Plays its clip from the beginning.</summary>
    public void Play()
    {
        Stop();
        Start(Clip, 1, isOneShot: false);
    }

    /// <summary>Plays a clip over whatever sounds already.</summary>
    public void PlayOnce(SoundClip? clip, float volume = 1) => Start(clip, volume, isOneShot: true);

    /// <summary>Ends all that it plays.</summary>
    public void Stop() => World.Current.Audio.Stop(this);

    protected internal override void OnStart()
    {
        if (PlayAtStart)
            Play();
    }

    protected internal override void OnDisabled() => Stop();

    private void Start(SoundClip? clip, float volume, bool isOneShot)
    {
        if (clip is { Frames: > 0 } && Enabled && Object is null or { Active: true })
            World.Current.Audio.Start(this, clip, volume, isOneShot);
    }
}

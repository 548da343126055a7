namespace Look;

/// <summary>Plays the music and the effects, as far as the settings allow it.</summary>
public sealed class AudioManager : Component
{
    private static readonly SingleInstance<AudioManager> registered = new();

    public static AudioManager? instance => registered.Value;

    public static AudioManager? Instance => registered.Value;

    public SoundSource? backgroundAudioSource;
    public SoundSource? sfxAudioSource;
    public SoundClip? moveAudioClip;
    public SoundClip? setPawnAudioClip;
    public SoundClip? errorAudioClip;
    public SoundClip? bigPressClip;
    public SoundClip? pressClip;
    public SoundClip? releaseClip;
    public SoundClip? dotPlace1;
    public SoundClip? dotPlace2;

    /// <summary>Whether the settings allow music; a scene says where they are.</summary>
    public Func<bool> MusicIsOn { get; set; } = () => true;

    /// <summary>The same for the effects.</summary>
    public Func<bool> SoundIsOn { get; set; } = () => true;

    protected override void OnCreated() => registered.Take(this);

    /// <summary>Takes its effects from the assets.</summary>
    public void LoadClips()
    {
        sfxAudioSource = Object.Add<SoundSource>();
        moveAudioClip = Resources.Sound("Sounds/move");
        setPawnAudioClip = Resources.Sound("Sounds/setPawn");
        errorAudioClip = Resources.Sound("Sounds/error");
        bigPressClip = Resources.Sound("Sounds/bigPress");
        pressClip = Resources.Sound("Sounds/press");
        releaseClip = Resources.Sound("Sounds/release");
        dotPlace1 = Resources.Sound("Sounds/dotPlace1");
        dotPlace2 = Resources.Sound("Sounds/dotPlace2");
    }

    public void PlayBackgroundMusic()
    {
        if (MusicIsOn() && backgroundAudioSource.OrNone() is { IsPlaying: false } music)
            music.Play();
    }

    public void StopBackgroundMusic()
    {
        if (backgroundAudioSource.OrNone() is { IsPlaying: true } music)
            music.Stop();
    }

    public void PlayCustomSound(SoundClip? clip)
    {
        if (SoundIsOn())
            sfxAudioSource.OrNone()?.PlayOnce(clip);
    }

    public void PlayMoveSound() => PlayCustomSound(moveAudioClip);

    public void PlaySetPawnSound() => PlayCustomSound(setPawnAudioClip);

    /// <summary>A legal cell was touched.</summary>
    public void PlayDotFelt1() => PlayCustomSound(dotPlace1);

    /// <summary>A disc has landed.</summary>
    public void PlayDotFelt2() => PlayCustomSound(dotPlace2);

    public void PlayErrorSound() => PlayCustomSound(errorAudioClip);

    public void PlayReleaseSound() => PlayCustomSound(releaseClip);

    public void PlayBigPressSound() => PlayCustomSound(bigPressClip);

    public void PlayPressSound() => PlayCustomSound(pressClip);
}

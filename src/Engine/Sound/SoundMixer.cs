namespace Engine;

/// <summary>
/// Adds up all that sounds. Whoever listens pulls the samples, from any thread: the window's host for the sound card, a test to look at
/// them. While nobody does, sounds end by the clock.
/// </summary>
public sealed class SoundMixer
{
    /// <summary>Samples a second of each of the two channels.</summary>
    public const int Rate = 48000;

    private readonly Lock gate = new();
    private readonly List<Voice> voices = [];
    private readonly TimeProvider clock;
    private bool isHeard;

    internal SoundMixer(TimeProvider clock) => this.clock = clock;

    /// <summary>Somebody has begun to pull the samples.</summary>
    public bool IsHeard
    {
        get
        {
            lock (gate)
                return isHeard;
        }
    }

    /// <summary>Fills the buffer with the next samples, left and right by turns, each -1 to 1.</summary>
    public void Mix(Span<float> buffer)
    {
        buffer.Clear();
        lock (gate)
        {
            isHeard = true;
            foreach (var voice in voices)
                voice.AddTo(buffer);
            voices.RemoveAll(static voice => voice.HasEnded);
        }
        foreach (ref var sample in buffer)
            sample = Math.Clamp(sample, -1, 1);
    }

    internal void Start(SoundSource source, SoundClip clip, float volume, bool isOneShot)
    {
        lock (gate)
        {
            if (!isHeard)
                voices.RemoveAll(IsOver);
            voices.Add(new Voice(source, clip, volume, isOneShot, clock.GetTimestamp()));
        }
    }

    internal void Stop(SoundSource source)
    {
        lock (gate)
        {
            foreach (var voice in voices)
                if (voice.Source == source)
                    voice.IsStopped = true;
        }
    }

    internal bool IsPlaying(SoundSource source)
    {
        lock (gate)
            return voices.Exists(voice => voice.Source == source && !voice.IsStopped && (isHeard || !IsOver(voice)));
    }

    private bool IsOver(Voice voice) =>
        voice.IsStopped || !voice.Loops && clock.GetElapsedTime(voice.Started).TotalSeconds >= voice.Clip.Seconds;
}

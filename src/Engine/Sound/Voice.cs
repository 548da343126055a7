namespace Engine;

/// <summary>One clip on its way through the mixer. It follows its source's volume and pitch while it sounds.</summary>
internal sealed class Voice(SoundSource source, SoundClip clip, float volume, bool isOneShot, long started)
{
    private double position;
    private float? gain;

    public SoundSource Source => source;

    public SoundClip Clip => clip;

    public long Started => started;

    public bool Loops => source.Loop && !isOneShot;

    public bool IsStopped { get; set; }

    public bool HasEnded { get; private set; }

    public void AddTo(Span<float> buffer)
    {
        var wanted = IsStopped ? 0 : source.Volume * volume;
        // A jump of the volume would click, so it glides over this buffer; only the beginning keeps its full attack.
        var now = gain ?? wanted;
        var change = (wanted - now) / Math.Max(1, buffer.Length / 2);
        var step = Math.Max(0, source.Pitch) * clip.Rate / SoundMixer.Rate;
        var loops = Loops;
        for (var i = 0; i + 1 < buffer.Length && !HasEnded; i += 2)
        {
            now += change;
            buffer[i] += now * At(0, loops);
            buffer[i + 1] += now * At(clip.Channels - 1, loops);
            position += step;
            if (position >= clip.Frames)
            {
                if (loops && clip.Frames > 0)
                    position %= clip.Frames;
                else
                    HasEnded = true;
            }
        }
        gain = wanted;
        HasEnded |= IsStopped;
    }

    /// <summary>The curve through the four samples around the position: straight lines would add a hiss of their own.</summary>
    private float At(int channel, bool loops)
    {
        var index = (int)position;
        var share = (float)(position - index);
        var b = Sample(index, channel, loops);
        if (share == 0)
            return b;
        var a = Sample(index - 1, channel, loops);
        var c = Sample(index + 1, channel, loops);
        var d = Sample(index + 2, channel, loops);
        return b + share / 2 * (c - a + share * (2 * a - 5 * b + 4 * c - d + share * (3 * (b - c) + d - a)));
    }

    private float Sample(int index, int channel, bool loops)
    {
        if (index < 0 || index >= clip.Frames)
        {
            if (!loops)
                return 0;
            index = (index + clip.Frames) % clip.Frames;
        }
        return clip.Samples[index * clip.Channels + channel] / 32768f;
    }
}

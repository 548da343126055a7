using System.Text;

namespace Engine.Tests.Platform;

public class SoundTests : WorldTest
{
    private readonly SoundSource source;

    public SoundTests() => source = new SceneObject("Speaker").Add<SoundSource>();

    [Fact]
    public void One_shots_overlap_and_end()
    {
        var clip = Steady(100, 0.25f);
        source.PlayOnce(clip);
        Assert.Equal(0.25f, Listen(50)[^1], 3);
        source.PlayOnce(clip, 0.5f);
        Assert.Equal(0.375f, Listen(25)[^1], 3);
        Assert.Equal(0.125f, Listen(50)[^1], 3);
        Listen(50);
        Assert.False(source.IsPlaying);
        Assert.All(Listen(10), sample => Assert.Equal(0f, sample));
    }

    [Fact]
    public void A_loop_has_no_seam_and_follows_pitch_and_volume()
    {
        source.Clip = new SoundClip([.. Enumerable.Range(0, 240).Select(i => (short)(16384 * Math.Sin(i * Math.Tau / 240)))], SoundMixer.Rate / 2);
        source.Loop = true;
        source.Play();
        var heard = Listen(4800);
        for (var i = 0; i < 4800; i++)
            Assert.Equal(0.5f * MathF.Sin(i * MathF.Tau / 480), heard[i], 2);
        Assert.InRange(Crossings(heard), 19, 21);
        source.Pitch = 2;
        heard = Listen(4800);
        Assert.InRange(Crossings(heard), 39, 41);
        source.Volume = 0.5f;
        Listen(480);
        Assert.Equal(0.25f, Listen(480).Max(), 2);
    }

    [Fact]
    public void Stopping_glides_to_silence()
    {
        source.PlayOnce(Steady(10_000, 0.5f));
        Listen(100);
        source.Object.SetActive(false);
        Assert.False(source.IsPlaying);
        var heard = Listen(100);
        Assert.True(heard.Zip(heard.Skip(1)).All(pair => MathF.Abs(pair.First - pair.Second) < 0.01f));
        Assert.Equal(0, heard[^1], 2);
        source.PlayOnce(Steady(100, 0.5f));
        source.Play();
        Assert.Equal(0, Listen(100).Max());
    }

    [Fact]
    public void Reads_wav_files()
    {
        byte[] format = [1, 0, 2, 0, 0x22, 0x56, 0, 0, 0, 0, 0, 0, 4, 0, 16, 0];
        byte[] wav = [.. "RIFF    WAVE"u8, .. "LIST"u8, 3, 0, 0, 0, 1, 2, 3, 0, .. "fmt "u8, 16, 0, 0, 0, .. format, .. "data"u8, 4, 0, 0, 0, 0, 64, 0, 192];
        var clip = new SoundClip(wav);
        Assert.Equal((22050, 2, 1 / 22050f), (clip.Rate, clip.Channels, clip.Seconds));
        Assert.Throws<InvalidDataException>(() => new SoundClip(Encoding.ASCII.GetBytes("OggS and so on")));
    }

    private static SoundClip Steady(int samples, float level) => new([.. Enumerable.Repeat((short)(level * 32768), samples)], SoundMixer.Rate);

    private static int Crossings(float[] heard) => heard.Zip(heard.Skip(1)).Count(pair => pair.First < 0 != pair.Second < 0);

    /// <summary>The left channel of that many samples.</summary>
    private float[] Listen(int samples)
    {
        var buffer = new float[samples * 2];
        Audio.Mix(buffer);
        return [.. buffer.Where((_, i) => i % 2 == 0)];
    }
}

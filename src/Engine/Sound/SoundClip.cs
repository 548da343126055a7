using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A recorded sound, mono or stereo, as 16-bit samples.</summary>
public sealed class SoundClip
{
    /// <summary>Reads a WAV file of 16-bit samples; anything else is an <see cref="InvalidDataException"/>.</summary>
    public SoundClip(ReadOnlySpan<byte> wav)
    {
        if (wav.Length < 12 || !wav.StartsWith("RIFF"u8) || !wav[8..].StartsWith("WAVE"u8))
            throw new InvalidDataException("Not a WAV file.");
        var rest = wav[12..];
        while (rest.Length >= 8)
        {
            var size = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]), (uint)rest.Length - 8);
            var content = rest.Slice(8, size);
            if (rest.StartsWith("fmt "u8) && size >= 16)
            {
                Channels = BinaryPrimitives.ReadUInt16LittleEndian(content[2..]);
                Rate = (int)BinaryPrimitives.ReadUInt32LittleEndian(content[4..]);
                if (BinaryPrimitives.ReadUInt16LittleEndian(content) != 1 || BinaryPrimitives.ReadUInt16LittleEndian(content[14..]) != 16)
                    throw new InvalidDataException("Only 16-bit samples are read.");
            }
            else if (rest.StartsWith("data"u8))
            {
                Samples = MemoryMarshal.Cast<byte, short>(content).ToArray();
            }
            // Chunks begin at even places.
            rest = rest[Math.Min(rest.Length, 8 + size + (size & 1))..];
        }
        if (Channels is not (1 or 2) || Rate <= 0)
            throw new InvalidDataException("Neither mono nor stereo.");
    }

    public SoundClip(short[] samples, int rate, int channels = 1) => (Samples, Rate, Channels) = (samples, rate, channels);

    public int Channels { get; }

    /// <summary>Samples a second, of each channel.</summary>
    public int Rate { get; }

    public float Seconds => Frames / (float)Rate;

    /// <summary>Samples of each channel.</summary>
    internal int Frames => Samples.Length / Channels;

    internal short[] Samples { get; } = [];
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Brings what the mixer makes to the sound card. Without one the game is silent and goes on.</summary>
internal sealed unsafe class SoundOutput(SoundMixer mixer) : IDisposable
{
    private readonly SoundMixer mixer = mixer;
    private readonly float[] buffer = new float[4096];
    private GCHandle self;
    private SDL_AudioStream* stream;
    private bool isPaused;

    public void Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            Log.Warning($"No sound: {SDL_GetError()}");
            return;
        }
        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundMixer.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self));
        if (stream == null)
            Log.Warning($"No sound: {SDL_GetError()}");
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    public void SetPaused(bool paused)
    {
        if (isPaused == paused || stream == null)
            return;
        isPaused = paused;
        if (paused)
            SDL_PauseAudioStreamDevice(stream);
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        if (self.IsAllocated)
            self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint owner, SDL_AudioStream* stream, int wanted, int total)
    {
        var output = (SoundOutput)GCHandle.FromIntPtr(owner).Target!;
        for (var floats = wanted / sizeof(float); floats > 0; floats -= output.buffer.Length)
        {
            var part = output.buffer.AsSpan(0, Math.Min(floats, output.buffer.Length));
            output.mixer.Mix(part);
            fixed (float* samples = part)
                SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }
}

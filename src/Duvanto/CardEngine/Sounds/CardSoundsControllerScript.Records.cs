namespace CardEngine;

public partial class CardSoundsControllerScript
{
    /// <summary>How a sound is played. What varies, varies by chance and up to its delta.</summary>
    public struct AudioSettings(
        float volume, bool randomizeVolume, float randomVolumeDelta, float pitch, bool randomizePitch, float randomPitchDelta,
        List<SoundClip?> additionalClips)
    {
        /// <summary>One of them may play instead, each as likely as the usual one.</summary>
        public List<SoundClip?>? additionalClips = additionalClips;

        public float volume = volume;
        public bool randomizeVolume = randomizeVolume;
        public float randomVolumeDelta = randomVolumeDelta;

        /// <summary>1 is unchanged.</summary>
        public float pitch = pitch;

        public bool randomizePitch = randomizePitch;
        public float randomPitchDelta = randomPitchDelta;

        public AudioSettings(float volume, bool randomizeVolume, float randomVolumeDelta, float pitch, bool randomizePitch, float randomPitchDelta)
            : this(volume, randomizeVolume, randomVolumeDelta, pitch, randomizePitch, randomPitchDelta, []) { }
    }

    /// <summary>A sound of its own for certain cards or piles: those in a range of ids, and single ones.</summary>
    public struct SpecificSoundSetting
    {
        public int containerMinIndex;
        public int containerMaxIndex;
        public List<int>? containerExtraIndexes;
        public SoundClip? clip;
        public AudioSettings settings;

        public readonly bool HasAudioClip => clip is not null || settings.additionalClips?.Exists(static it => it is not null) == true;
    }
}

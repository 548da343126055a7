using System.Collections;

namespace CardEngine;

/// <summary>Lets cards and piles be heard. They are named by their ids, -1 for none.</summary>
public partial class CardSoundsControllerScript : Component
{
    private static readonly SingleInstance<CardSoundsControllerScript> registered = new(survives: false);

    public SoundProcessorBaseScript? mySoundProcessor;

    /// <summary>They play in turn: the next one stops what it still plays.</summary>
    public List<SoundSource> audioSources = [];

    public int currAudioSourceIndex;
    public bool soundsEnabled = true;

    /// <summary>For sounds whose own volume is none from 0 to 1.</summary>
    public float soundVolume = 1;

    public float masterVolumeMultiplier = 1;

    /// <summary>Also that it ends.</summary>
    public bool canMakeDragStartSound = true;

    public bool canMakeActionCalledSound = true;
    public bool canMakeMoveStartSound = true;
    public bool canMakeMoveEndSound = true;
    public bool showBaseDebugLogs = true;
    public bool showExtraDebugLogs;
    public bool showErrorLogs = true;

    public static CardSoundsControllerScript? Instance => registered.Value;

    public static AudioSettings GetDefAudioSetting() => new(1, false, 0.2f, 1, false, 0.2f);

    /// <summary>One that serves nothing yet.</summary>
    public static SpecificSoundSetting NewSpecificSoundSetting() => new()
    {
        containerMinIndex = -1,
        containerMaxIndex = -1,
        containerExtraIndexes = [],
        settings = new AudioSettings(1, false, 0, 1, false, 0),
    };

    /// <summary>Asks the game whether it wants sounds.</summary>
    public void UpdateAudioSettings() => soundsEnabled = CardsVarInterfaceScript.Instance?.GetAudioEnabled() ?? soundsEnabled;

    public bool CheckSpecificSetting(SpecificSoundSetting setting, int itemId) =>
        itemId >= setting.containerMinIndex && itemId <= setting.containerMaxIndex || setting.containerExtraIndexes?.Contains(itemId) == true;

    /// <summary>Plays the first sound that serves the item, or all of them. Answers whether there was one.</summary>
    public bool TryPlaySpecificSound(List<SpecificSoundSetting>? settings, int itemId, float delay, bool applyMultiple)
    {
        if (settings is null)
        {
            if (showErrorLogs)
                Log.Error("CardSoundsControllerScript.TryPlaySpecificSound: Method called with null as sound settings list!");
            return false;
        }
        var hasPlayed = false;
        foreach (var setting in settings)
        {
            if (!CheckSpecificSetting(setting, itemId))
                continue;
            PlaySingle(setting.clip, setting.settings, delay);
            hasPlayed = true;
            if (!applyMultiple)
                break;
        }
        return hasPlayed;
    }

    public void PlaySingle(SoundClip? clip, float delay) => PlaySingle(clip, GetDefAudioSetting(), delay);

    public void PlaySingle(SoundClip? clip, AudioSettings settings, float delay)
    {
        if (!soundsEnabled)
            return;
        if (settings.additionalClips is { Count: > 0 } others && Dice.Range(0, others.Count + 1) is var chosen and > 0)
            clip = others[chosen - 1];
        if (delay > 0)
            StartRoutine(PlayAfter(delay, clip, settings));
        else
            Play(clip, settings);
    }

    protected override void OnCreated() => registered.Take(this);

    protected override void OnEnabled() => UpdateAudioSettings();

    protected override void OnStart() => UpdateAudioSettings();

    protected override void OnFrame()
    {
        if (moveEndDelayTimer > 0)
            moveEndDelayTimer -= Time.Delta;
    }

    private void PlayFor(
        int itemId, List<SpecificSoundSetting> specific, SoundClip? clip, AudioSettings settings, bool isAllowed = true, float delay = 0)
    {
        if (itemId >= 0 && TryPlaySpecificSound(specific, itemId, delay, applyMultiple: false) || !isAllowed || clip is null)
            return;
        PlaySingle(clip, settings, delay);
    }

    private IEnumerator PlayAfter(float delay, SoundClip? clip, AudioSettings settings)
    {
        yield return Wait.Seconds(delay);
        Play(clip, settings);
    }

    private void Play(SoundClip? clip, AudioSettings settings)
    {
        if (audioSources.Count == 0)
            return;
        var source = audioSources[currAudioSourceIndex];
        currAudioSourceIndex = (currAudioSourceIndex + 1) % audioSources.Count;
        source.Stop();
        var volume = settings.volume is >= 0 and <= 1 ? settings.volume : soundVolume;
        if (settings.randomizeVolume)
            volume = Math.Clamp(volume + Dice.Range(-settings.randomVolumeDelta, settings.randomVolumeDelta), 0, 1);
        source.Clip = clip;
        source.Volume = volume * masterVolumeMultiplier;
        source.Pitch = settings.pitch + (settings.randomizePitch ? Dice.Range(-settings.randomPitchDelta, settings.randomPitchDelta) : 0);
        source.Play();
    }

    private void Note(string what)
    {
        if (showExtraDebugLogs)
            Log.Write($"CardSoundsControllerScript.{what}");
    }
}

namespace Duvanto.Tests.App;

public sealed class AudioManagerTests : WorldTest
{
    [Fact]
    public void Music_and_effects_follow_their_settings()
    {
        var player = new SceneObject("Audio").Add<AudioManager>();
        var clip = new SoundClip(new short[48000], 48000);
        player.pressClip = clip;
        player.backgroundAudioSource = player.Object.Add<SoundSource>(source => (source.Clip, source.Loop) = (clip, true));
        player.sfxAudioSource = player.Object.Add<SoundSource>();

        player.PlayPressSound();
        Assert.True(player.sfxAudioSource.IsPlaying);
        player.sfxAudioSource.Stop();

        var settings = PrefsManager.Instance;
        (settings.Music, settings.Sound) = (PrefsValues.YesNoValue.NO, PrefsValues.YesNoValue.NO);
        player.PlayPressSound();
        player.PlayBackgroundMusic();
        Assert.False(player.sfxAudioSource.IsPlaying || player.backgroundAudioSource.IsPlaying);

        settings.Music = PrefsValues.YesNoValue.YES;
        player.PlayBackgroundMusic();
        Assert.True(player.backgroundAudioSource.IsPlaying);
        settings.Music = PrefsValues.YesNoValue.NO;
        player.StopBackgroundMusic();
        Assert.False(player.backgroundAudioSource.IsPlaying);
    }
}

namespace Duvanto.Tests.App;

public sealed class AudioManagerTests : WorldTest
{
    [Fact]
    public void Music_and_effects_follow_their_settings()
    {
        Test.Load(_ => AppServices.Build(), "Services");
        var player = AudioManager.instance!;
        player.StopBackgroundMusic();

        player.PlayPressSound();
        Assert.True(player.sfxAudioSource!.IsPlaying);
        player.sfxAudioSource.Stop();

        var settings = PrefsManager.Instance;
        (settings.Music, settings.Sound) = (PrefsValues.YesNoValue.NO, PrefsValues.YesNoValue.NO);
        player.PlayPressSound();
        player.PlayBackgroundMusic();
        Assert.False(player.sfxAudioSource.IsPlaying || player.backgroundAudioSource!.IsPlaying);

        settings.Music = PrefsValues.YesNoValue.YES;
        player.PlayBackgroundMusic();
        Assert.True(player.backgroundAudioSource!.IsPlaying);
        settings.Music = PrefsValues.YesNoValue.NO;
        player.StopBackgroundMusic();
        Assert.False(player.backgroundAudioSource!.IsPlaying);
    }

    [Fact]
    public void A_text_input_sounds_like_a_button()
    {
        Test.Load(_ => AppServices.Build(), "Services");
        Test.Load(_ =>
        {
            new SceneObject("Camera").Add<Camera>();
            Make.Input("Input", Make.Canvas("Canvas")).Rect.Size = new(500, 100);
        });
        var effects = AudioManager.instance!.sfxAudioSource!;
        World.Pointer.Press(new(540, 960));
        Test.Step();
        Assert.True(effects.IsPlaying);

        effects.Stop();
        World.Pointer.Release(new(540, 960));
        Test.Step();
        Assert.True(effects.IsPlaying);
    }
}

namespace Duvanto.Tests.Cards;

public sealed class CardSoundTests : WorldTest
{
    private readonly CardSoundsControllerScript sounds;
    private readonly SoundClip[] clips;

    public CardSoundTests()
    {
        sounds = new SceneObject("Sounds").Add<CardSoundsControllerScript>();
        clips = [.. new[] { "press", "release", "move" }.Select(static name => Resources.Sound("Sounds/" + name)!)];
        sounds.audioSources = [.. Enumerable.Range(0, 3).Select(_ => sounds.Object.Add<SoundSource>())];
        Test.Step();
    }

    [Fact]
    public void A_pile_can_have_a_sound_of_its_own()
    {
        sounds.containerClickClip = clips[0];
        var own = CardSoundsControllerScript.NewSpecificSoundSetting();
        (own.clip, own.containerExtraIndexes) = (clips[1], [2, 5]);
        sounds.containerClickSpecificSettings.Add(own);
        foreach (var pile in new[] { 5, -1, 3 })
            sounds.OnContainerPress(pile);
        Assert.Equal([clips[1], clips[0], clips[0]], sounds.audioSources.Select(static it => it.Clip));
    }

    [Fact]
    public void Cards_that_land_together_are_heard_once_as_a_group()
    {
        sounds.audioSources.AddRange(Enumerable.Range(0, 20).Select(_ => sounds.Object.Add<SoundSource>()));
        sounds.cardMoveEndClip = clips[0];
        for (var i = 0; i < 5; i++)
            sounds.OnSingleCardMoveEnd(0, 0, 1);
        Assert.Equal(6, sounds.currAudioSourceIndex);
        Test.Step(10);
        sounds.OnSingleCardMoveEnd(0, 0, 1);
        Assert.Equal(8, sounds.currAudioSourceIndex);
    }

    [Theory]
    [InlineData(0.5f, false, 0.5f, 0.5f)]
    [InlineData(1.5f, false, 0.8f, 0.8f)]
    [InlineData(0.9f, true, 0.7f, 1)]
    public void Volume_stays_in_its_bounds(float asked, bool varies, float least, float most)
    {
        sounds.soundVolume = 0.8f;
        var settings = CardSoundsControllerScript.GetDefAudioSetting();
        (settings.volume, settings.randomizeVolume) = (asked, varies);
        for (var i = 0; i < 30; i++)
            sounds.PlaySingle(clips[0], settings, 0);
        Assert.All(sounds.audioSources, source => Assert.InRange(source.Volume, least, most));
    }

    [Fact]
    public void A_sound_can_wait_and_a_processor_can_take_it_over()
    {
        sounds.cardMoveStartClip = clips[0];
        sounds.OnCardMoveStart(0.5f, 0, 1);
        Assert.Equal(0, sounds.currAudioSourceIndex);
        Test.Step(31);
        Assert.Equal(1, sounds.currAudioSourceIndex);

        var own = CardSoundsControllerScript.NewSpecificSoundSetting();
        (own.clip, own.containerMaxIndex) = (clips[2], 3);
        sounds.mySoundProcessor = sounds.Object.Add<SampleSoundProcessScript>(it => it.animFromDeckSpecificSettings = [own]);
        sounds.OnCardMoveStart(0, 2, 1);
        sounds.OnCardMoveStart(0, 0, 1);
        Assert.Equal([clips[0], clips[2], clips[0]], sounds.audioSources.Select(static it => it.Clip));
    }
}

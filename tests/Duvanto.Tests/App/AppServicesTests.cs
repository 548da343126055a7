namespace Duvanto.Tests.App;

public sealed class AppServicesTests : WorldTest
{
    [Fact]
    public void Services_survive_every_scene_and_a_second_first_scene()
    {
        Test.Load(_ => AppServices.Build(), "First");
        Test.Step();
        Component?[] services =
        [
            PrefsManager.instance, LanguageManager.instance, LanguageKeyConstants.Instance, SkinsManager.instance, AudioManager.instance,
            EventsBus.instance, ServicesController.instance, QuilloStatusController.Instance, PlatformHelper.instance,
            PrevDataHelper.instance, ScalerObjectManager.instance,
        ];
        Assert.All(services, service => Assert.Same(World.Scenes.Permanent, service?.Object.Scene));
        Assert.NotNull(AndroidPlatformHelper.Instance);

        World.Scenes.Define("Other", _ => { });
        World.Scenes.LoadAlone("Other");
        Test.Step(2);
        World.Scenes.LoadAlone("First");
        Test.Step(3);
        Assert.All(services, service => Assert.True(service.Exists()));
        Assert.Empty(World.Scenes.Active.Roots);
        Assert.Single(World.FindAll<PrefsManager>());
    }

    [Fact]
    public void Skin_and_settings_are_there_again_after_the_next_start()
    {
        Test.Load(_ => AppServices.Build());
        SkinsManager.instance!.SwitchSkin(1);
        PrefsManager.instance!.Music = PrefsValues.YesNoValue.NO;
        World.Quit();
        World.Dispose();

        using var next = new World(new WorldOptions { DataFolder = World.Device.DataFolder });
        PhoneForAll.Furnish();
        next.Scenes.Define("First", _ => AppServices.Build());
        next.Scenes.LoadAlone("First");
        next.Step();
        next.Step();
        Assert.Equal(1, SkinsManager.instance!.GetCurrentSkinId());
        Assert.False(AudioManager.instance!.backgroundAudioSource!.IsPlaying);
    }
}

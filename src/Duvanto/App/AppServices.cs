using QuilloSDK.Internal;

namespace Duvanto;

/// <summary>Builds the objects of the services that every screen stands on. The first scene calls it; they survive all others.</summary>
public static class AppServices
{
    private const string Skins = "Pictures/skins";
    private const string Music = "Sounds/music";
    private const float MusicVolume = 0.35f;

    /// <summary>In the order in which they need each other.</summary>
    public static void Build()
    {
        Add<PrefsManager>();
        Add<LanguageManager>();
        Add<LanguageKeyConstants>();
        Add<SkinsManager>().skinInfoHolder = SkinsInfoHolder.Load(Skins);
        BuildSound(Add<AudioManager>());
        Add<EventsBus>().isPersistant = true;
        Add<ServicesController>().isPersistant = true;
        Add<QuilloStatusController>();
        BuildPlatformHelper(Add<PlatformHelper>());
        Add<StatsManager>().prevDataHelper = Add<PrevDataHelper>();
        Add<ScalerObjectManager>();
        Add<MoveAnimationManagerScript>();
    }

    /// <summary>Lets a worker compile the game while it starts, so that no screen stands still when it first opens.</summary>
    public static void PrepareFirstCalls() => FirstCalls.Prepare(
        QuilloPlatform.Current.Uses,
        typeof(World).Assembly, typeof(Theme).Assembly, typeof(AppServices).Assembly, typeof(QuilloGame.IGame).Assembly, typeof(QuilloSDK.Quillo).Assembly);

    /// <summary>Lets a worker read what <see cref="Build"/> needs, while the window opens. What it reads is shared.</summary>
    public static void ReadAhead() => Task.Run(() =>
    {
        SkinsInfoHolder.Load(Skins);
        Resources.Sound(Music);
        // The language is not known yet, but the first reading of any table takes the longest.
        StringTable.Load($"{LanguageManager.DEFAULT_LANG_FOLDER_NAME}/en_strings", anyDepth: false);
    });

    private static T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();

    private static void BuildSound(AudioManager player)
    {
        player.LoadClips();
        player.MusicIsOn = () => PrefsManager.Instance.Music == PrefsValues.YesNoValue.YES;
        player.SoundIsOn = () => PrefsManager.Instance.Sound == PrefsValues.YesNoValue.YES;
        player.backgroundAudioSource = player.Object.Add<SoundSource>();
        player.backgroundAudioSource.Clip = Resources.Sound(Music);
        player.backgroundAudioSource.Loop = true;
        player.backgroundAudioSource.Volume = MusicVolume;
        // The player itself starts no music: it knows the settings only when it is asked.
        player.Object.Add<StartEvent>().Started.Bind(player.PlayBackgroundMusic);
    }

    private static void BuildPlatformHelper(PlatformHelper helper)
    {
        var templates = new SceneObject("Templates", helper.Object, active: false);
        helper.AndroidPlatformHelper = new SceneObject(nameof(AndroidPlatformHelper), templates).Add<AndroidPlatformHelper>();
    }
}

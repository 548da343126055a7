namespace Engine;

/// <summary>
/// The running world's modules under short names, for <c>global using static Engine.Runtime</c>:
/// game code writes <c>Prefs.GetInt("level")</c>.
/// </summary>
public static class Runtime
{
    public static Chance Dice => World.Current.Dice;

    public static FontStore Fonts => World.Current.Fonts;

    public static FrameTime Time => World.Current.Time;

    public static ScreenInfo Screen => World.Current.Screen;

    public static SceneList Scenes => World.Current.Scenes;

    public static PostedActions MainThread => World.Current.MainThread;

    public static PointerInput Pointer => World.Current.Pointer;

    public static KeyInput Keys => World.Current.Keys;

    public static ScreenOverlay Overlay => World.Current.Overlay;

    public static DeviceInfo Device => World.Current.Device;

    public static Preferences Prefs => World.Current.Prefs;

    public static ResourceStore Resources => World.Current.Resources;

    public static LinkOpener Links => World.Current.Links;

    public static TextClipboard Clipboard => World.Current.Clipboard;

    public static JavaClasses Java => World.Current.Java;

    public static WebClient Web => World.Current.Web;

    public static SoundMixer Audio => World.Current.Audio;

    public static PlatformServices Platform => World.Current.Platform;
}

namespace Duvanto;

/// <summary>Statistics and settings that an earlier edition of the game left on the device.</summary>
public sealed class PrevDataHelper : Component
{
    private static readonly SingleInstance<PrevDataHelper> registered = new();
    private static readonly Logger logger = new(typeof(PrevDataHelper));

    public static PrevDataHelper? instance => registered.Value;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            Object.Name = nameof(PrevDataHelper);
    }

    public int GetPrevWinStats() => Ask("won_games");

    public int GetPrevLossStats() => Ask("lost_games");

    public int GetPrevDrawStats() => Ask("draw_games");

    public int GetPrevDiffPref() => Ask("difficulty");

    public int GetPrevNoSoundPref() => Ask("nosound");

    public int GetPrevCrossPref() => Ask("cross");

    public int GetPrevColorPref() => Ask("color");

    private static int Ask(string key)
    {
        if (PlatformHelper.instance is { } platform)
            return platform.GetPreviousStats(key);
        logger.Debug("PlatformHelper is not initiliazed");
        return 0;
    }
}

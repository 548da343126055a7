namespace Duvanto;

/// <summary>Shows one tip at a time, by chance another one whenever it is shown, and the first one as soon as there are any.</summary>
public abstract class HintsDisplay : Component
{
    /// <summary>It has all that it needs.</summary>
    public bool isWorking;

    // Places in the list of viable tips.
    public int currentHintNr;
    public int lastHintId = -1;

    private static HintsScript? Source => HintsScript.instance is { settingsSetInited: true, viableHints.Count: > 0 } source ? source : null;

    protected override void OnEnabled() => RandomHint();

    protected override void OnDestroyed()
    {
        isWorking = false;
        if (HintsScript.instance is { } source)
            source.onJsonLoaded -= NextHint;
    }

    /// <summary>Never the same one twice in a row, as long as there is another.</summary>
    public void RandomHint()
    {
        if (!isWorking || Source is not { } source)
            return;
        var nr = Dice.Range(0, source.viableHints!.Count);
        Show(source, nr == lastHintId ? nr + 1 : nr);
    }

    public void NextHint()
    {
        if (isWorking && Source is { } source)
            Show(source, currentHintNr + 1);
    }

    protected abstract void ShowHint(string text);

    /// <summary>In the language of that name.</summary>
    protected string CurrentHint(string languageName) =>
        HintsScript.instance?.GetHintsTranslatedText(currentHintNr, HintsScript.GetLangCode(languageName)) ?? "";

    protected void ShowFirstHint()
    {
        if (HintsScript.instance is { settingsSetInited: false } source)
            source.onJsonLoaded += NextHint;
        RandomHint();
    }

    /// <summary>What the scene has set, or else what there is; then the log says so.</summary>
    protected T? Given<T>(T? it, string name, T? fallback) where T : class
    {
        if (it.Exists())
            return it;
        Log.Warning($"{GetType().Name}: {name} is not assigned");
        return fallback;
    }

    private void Show(HintsScript source, int nr)
    {
        nr = nr < source.viableHints!.Count ? nr : 0;
        ShowHint(source.GetHintsTranslatedText(nr, ""));
        currentHintNr = lastHintId = nr;
    }
}

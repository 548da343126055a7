/*
 * Puts the tip that HintsDisplay chooses into a label and turns its panel on. OnStart must find
 * the label before a tip can be shown, because the base class calls ShowHint only while isWorking
 * is set.
 */
namespace Duvanto;

/// <summary>Writes a tip on a panel. Without one there is no panel.</summary>
public sealed class HintsPanelScript : HintsDisplay
{
    public Label? hintText;
    public SceneObject? hintPanelObj;

    protected override void OnStart()
    {
        hintText = Given(hintText, nameof(hintText), Object.GetBelow<Label>(inactiveToo: true));
        hintPanelObj = Given(hintPanelObj, nameof(hintPanelObj), Object);
        isWorking = hintText.Exists();
        if (!isWorking)
            Log.Error($"{nameof(HintsPanelScript)}: no text was found to display tips");
        // Hidden before the first tip is asked for, since ShowHint turns the panel on again; the
        // other way round would hide that tip.
        hintPanelObj!.SetActive(false);
        ShowFirstHint();
    }

    /// <summary>Called by its name.</summary>
    public void OnLanguageChange(string newLangName)
    {
        if (hintText.Exists())
            hintText.Text = CurrentHint(newLangName);
        Log.Write($"HintsPanelScript: OnLangChange called with newLang = {newLangName}");
    }

    protected override void ShowHint(string text)
    {
        hintText!.Text = text;
        hintPanelObj!.SetActive(true);
    }
}

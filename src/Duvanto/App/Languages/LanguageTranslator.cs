namespace Duvanto;

/// <summary>Finds what is to be translated.</summary>
public sealed class LanguageTranslator : Component
{
    private static readonly Logger logger = new(typeof(LanguageTranslator));

    /// <summary>The text of the button on the active object of that name.</summary>
    public static Label? FindBtnTextOnScene(string buttonName)
    {
        if (World.Current.Find(buttonName)?.Get<Button>() is not { } button)
        {
            logger.Warning("Can't find {0} button on the scene", buttonName);
            return null;
        }
        var label = button.Object.GetBelow<Label>();
        if (label is null)
            logger.Warning("Can't find text component in the {0} button", buttonName);
        return label;
    }
}

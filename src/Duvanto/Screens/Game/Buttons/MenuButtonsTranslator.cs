/*
 * Looks up each button's caption by its key in the language manager and hands over an English
 * default with it, first from the start hook and again whenever TranslateTexts is called.
 */
namespace QuilloZel;

/// <summary>Names the buttons above the board, for a screen without a <see cref="TranslationApplyScript"/>.</summary>
public sealed class MenuButtonsTranslator : Component
{
    public Label? menuBtnLabel;
    public Label? newGameBtnLabel;
    public Label? undoBtnLabel;
    public Label? drawBtnLabel;

    protected override void OnStart() => TranslateTexts();

    public void TranslateTexts()
    {
        // Without a language manager the labels keep the text they have.
        if (LanguageManager.Instance is not { } texts)
            return;
        texts.TranslateTextWithDefault(menuBtnLabel, "game_menu_btn", "Menu");
        texts.TranslateTextWithDefault(newGameBtnLabel, "game_new_game_btn", "New");
        texts.TranslateTextWithDefault(undoBtnLabel, "game_undo_btn", "Undo");
        texts.TranslateTextWithDefault(drawBtnLabel, "tie_sentence", "Tie");
    }
}

using System.Numerics;
using Corvane.Utils.Translator;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The settings of the next match.</summary>
public static partial class StartScene
{
    private const float PopUpWidth = 1000;
    private const float PopUpHeight = 1320;
    private const float ShadowWidth = 32;
    private const float Inset = 52;
    private const float ValueWidth = 430;

    /// <summary>How far a button's picture reaches beyond the button that is seen.</summary>
    private const float ButtonMargin = 8;

    private const int Captions = 3;
    private const int Values = 4;

    private static void BuildStartPopUp(SceneObject it, ZelStartMenuController menu)
    {
        var root = Make.Box("StartPopUp", it);
        root.SetActive(false);
        menu.startGamePopUp = root;
        var dim = Make.Box("Dim", root).Add<Image>();
        dim.Color = Theme.Dim;
        dim.Object.Add<Appear>().From = 1;
        var panel = Make.Skinned("Panel", root, "dialog", isTouchTarget: true).Object;
        panel.Rect!.Place(Theme.Centre, new Vector2(0, 60), new Vector2(PopUpWidth, PopUpHeight) + new Vector2(2 * ShadowWidth));
        panel.Add<Appear>();
        // All that follows is placed from the visible panel's upper edge.
        var content = Make.Box("Content", panel);
        content.Rect!.Fill(ShadowWidth + Inset, ShadowWidth, ShadowWidth + Inset, ShadowWidth);

        var texts = panel.Add<TranslationApplyScript>();
        var popUp = root.Add<ZelStartPopUpScript>();
        popUp.translatorScript = texts;
        popUp.mainPopUpObj = root;
        popUp.sceneController = menu;

        var title = Make.Label("Title", content, "", Theme.DialogTitleSize, bold: true).Translated(texts, GAME_SETTINGS_KEY);
        title.Rect.Place(Theme.Top, new Vector2(0, -88), new Vector2(640, 80));
        var close = Make.IconButton("Close", content, "close");
        close.Object.Rect!.Place(Vector2.One, new Vector2(-52, -88), new Vector2(112));
        close.Clicked.Bind(popUp.ClosePopUp);

        popUp.vsCpuButton = BuildOpponent(content, "Computer", "computer", texts, PLAY_VS_CPU_KEY, 0);
        popUp.vsCpuButton.Get<Button>()!.Clicked.Bind(popUp.SetHumanOpponent, false);
        popUp.hotSeatButton = BuildOpponent(content, "Person", "people", texts, PLAY_VS_HUMAN_KEY, 1);
        popUp.hotSeatButton.Get<Button>()!.Clicked.Bind(popUp.SetHumanOpponent, true);

        popUp.difficultyButton = BuildValue(content, texts, 0, DIFFICULTY_DESC_KEY, popUp.IncreaseDifficulty);
        popUp.buttonsToInteractiveOnVsCpu = [popUp.difficultyButton];
        popUp.timeLimitButton = BuildValue(content, texts, 1, TIMER_DESC_KEY, popUp.IncreaseTime);
        popUp.firstMoveButton = BuildValue(content, texts, 2, FIRST_MOVE_DESC_KEY, popUp.IncreaseFirstMove);
        BuildCaption(content, texts, 3, OPPONENT_NAMES_TITLE_KEY);
        popUp.oppNameInputField = Make.Input("Name", content);
        popUp.oppNameInputField.CharacterLimit = 16;
        PlaceInRow(popUp.oppNameInputField.Rect, 3, Theme.FieldHeight);

        popUp.defaultButton = BuildEnd(content, texts, "Default", DEFAULT_KEY, "normalButton", 0, popUp.SetDefaultRules);
        BuildEnd(content, texts, "Play", PLAY_KEY, "primaryButton", 1, menu.PlayDefaultOfflineBtnClickWithSureDialog);
    }

    /// <summary>A tile that carries a golden frame while it is chosen.</summary>
    private static ButtonScript BuildOpponent(
        SceneObject content, string name, string icon, TranslationApplyScript texts, LanguageKeyConstants.KeyName key, int column)
    {
        var tile = Make.Button(name, content, "", "rowButton").Translated(texts, key, Buttons);
        HalfRow(tile.Object.Rect!, column, -290, 220);
        var frame = Make.Picture("Chosen", tile.Object, "Pictures/Interface/field-active");
        frame.Object.SetFirstSibling();
        Make.Icon("Icon", tile.Object, icon).Rect.AnchoredPosition = new Vector2(0, 32);
        tile.Object.Child("Text")!.Rect!.Fill(20, 16, 20, 130);
        var script = tile.Get<ButtonScript>()!;
        script.checkObj = frame.Object;
        return script;
    }

    private static ButtonScript BuildValue(
        SceneObject content, TranslationApplyScript texts, int row, LanguageKeyConstants.KeyName caption, Action operation)
    {
        BuildCaption(content, texts, row, caption);
        var button = Make.Button(caption.ToString(), content, "");
        PlaceInRow(button.Object.Rect!, row, Theme.ButtonHeight);
        button.Object.Rect!.AnchoredPosition += new Vector2(ButtonMargin, 0);
        button.Object.Rect.SizeDelta += new Vector2(2 * ButtonMargin, 0);
        button.Clicked.Bind(operation);
        var label = button.Object.Child("Text")!.Get<Label>()!;
        texts.AddLabelToTranslationTargets(label, Values, default, sizeIgnore: false, dontCutTooLong: true, dontApplyTranslation: true);
        return button.Get<ButtonScript>()!;
    }

    private static void BuildCaption(SceneObject content, TranslationApplyScript texts, int row, LanguageKeyConstants.KeyName key)
    {
        var caption = Make.Label(key.ToString(), content, "").Translated(texts, key, Captions);
        caption.Alignment = Theme.Left;
        caption.Rect.Place(new Vector2(0, 1), new Vector2(0, RowY(row)), new Vector2(PopUpWidth - 2 * Inset - ValueWidth - Theme.Gap, 100));
        caption.Rect.Pivot = Theme.Left;
    }

    private static ButtonScript BuildEnd(
        SceneObject content, TranslationApplyScript texts, string name, LanguageKeyConstants.KeyName key, string look, int column, Action operation)
    {
        var button = Make.Button(name, content, "", look).Translated(texts, key, Buttons + 1);
        HalfRow(button.Object.Rect!, column, -PopUpHeight + 44 + Theme.ButtonHeight / 2, Theme.ButtonHeight);
        button.Object.Rect!.SizeDelta += new Vector2(2 * ButtonMargin, 0);
        button.Clicked.Bind(operation);
        return button.Get<ButtonScript>()!;
    }

    private static float RowY(int row) => -500 - row * (Theme.ButtonHeight + Theme.Gap);

    private static void PlaceInRow(RectArea area, int row, float height)
    {
        area.Pivot = Theme.Right;
        area.Place(Vector2.One, new Vector2(0, RowY(row)), new Vector2(ValueWidth, height));
    }

    private static void HalfRow(RectArea area, int column, float y, float height)
    {
        area.AnchorMin = new Vector2(column * 0.5f, 1);
        area.AnchorMax = new Vector2(column * 0.5f + 0.5f, 1);
        area.SizeDelta = new Vector2(-Theme.Gap / 2, height);
        area.AnchoredPosition = new Vector2(column == 0 ? -Theme.Gap / 4 : Theme.Gap / 4, y);
    }
}

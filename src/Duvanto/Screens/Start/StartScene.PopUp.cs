using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The settings of the next match.</summary>
public static partial class StartScene
{
    private const float PopUpHeight = 1380;
    private const float Inset = 52;
    private const float ValueWidth = 440;
    private const float RowPitch = 134;

    /// <summary>How far a button's picture reaches beyond the button that is seen.</summary>
    private const float ButtonMargin = 8;

    private const int Captions = 3;
    private const int Opponents = 4;

    private static void BuildStartPopUp(SceneObject it, ZelStartMenuController menu)
    {
        var root = Make.Box("StartPopUp", it);
        // It hides the buttons and the shelf completely, and leaves the game's name and the banner as they are.
        var frame = new DialogFrame(root, PopUpHeight);
        frame.Panel.SetParent(BannerRoom(root), keepWorldPose: false);
        frame.Panel.Rect!.Place(Theme.Top, new Vector2(0, 18 + PopUpHeight / 2), frame.Panel.Rect.SizeDelta);
        var texts = frame.Panel.Add<TranslationApplyScript>();
        var popUp = root.Add<ZelStartPopUpScript>();
        (popUp.translatorScript, popUp.mainPopUpObj, popUp.sceneController) = (texts, root, menu);
        menu.startGamePopUp = root;
        frame.PopUp.GoBack = popUp.ClosePopUp;

        frame.Title.Translated(texts, GAME_SETTINGS_KEY);
        var content = Make.Box("Content", frame.Panel);
        const float shadow = DialogFrame.ShadowWidth;
        content.Rect!.Fill(shadow + Inset, shadow, shadow + Inset, shadow);
        var close = Make.IconButton("Close", content, "close");
        close.Object.Rect!.Place(Vector2.One, new Vector2(-48, -84), new Vector2(112));
        close.Clicked.Bind(popUp.ClosePopUp);

        popUp.vsCpuButton = BuildOpponent(content, "Computer", "computer", texts, PLAY_VS_CPU_KEY, column: 0);
        popUp.vsCpuButton.Get<Button>()!.Clicked.Bind(popUp.SetHumanOpponent, false);
        popUp.hotSeatButton = BuildOpponent(content, "Person", "people", texts, PLAY_VS_HUMAN_KEY, column: 1);
        popUp.hotSeatButton.Get<Button>()!.Clicked.Bind(popUp.SetHumanOpponent, true);

        popUp.difficultyButton = BuildValue(content, texts, 0, DIFFICULTY_DESC_KEY, popUp.IncreaseDifficulty);
        popUp.buttonsToInteractiveOnVsCpu = [popUp.difficultyButton];
        BuildCaption(content, texts, 1, OPPONENT_NAMES_TITLE_KEY);
        popUp.oppNameInputField = Make.Input("Name", content);
        popUp.oppNameInputField.CharacterLimit = OpponentNameScene.LongestName;
        PlaceInRow(popUp.oppNameInputField.Rect, 1, Theme.FieldHeight);
        popUp.timeLimitButton = BuildValue(content, texts, 2, TIMER_DESC_KEY, popUp.IncreaseTime);
        popUp.firstMoveButton = BuildValue(content, texts, 3, FIRST_MOVE_DESC_KEY, popUp.IncreaseFirstMove);
        popUp.standardRulesButton = BuildStandardRules(content, texts, popUp.SetStandardRules);
        BuildCaption(content, texts, 5, DONT_SHOW_THIS_AGAIN_KEY, DiscSwitch.Width);
        var dontShow = Make.PictureButton("DontShow", content);
        PlaceInRow(dontShow.Object.Rect!, 5, Theme.FieldHeight, DiscSwitch.Width);
        dontShow.Clicked.Bind(popUp.SwitchDontShowValue);
        DiscSwitch.AddTo(dontShow, 0);
        popUp.dontShowButton = dontShow.Get<ButtonScript>();

        var reset = frame.AddButton("Default", "").Translated(texts, DEFAULT_KEY, Buttons);
        reset.Clicked.Bind(popUp.SetDefaultRules);
        popUp.defaultButton = reset.Get<ButtonScript>();
        frame.AddButton("Play", "", primary: true).Translated(texts, PLAY_KEY, Buttons)
            .Clicked.Bind(menu.PlayDefaultOfflineBtnClickWithSureDialog);
    }

    /// <summary>A tile that carries a golden frame while it is chosen.</summary>
    private static ButtonScript BuildOpponent(
        SceneObject content, string name, string icon, TranslationApplyScript texts, LanguageKeyConstants.KeyName key, int column)
    {
        var tile = Make.Button(name, content, "", "rowButton").Translated(texts, key, Opponents);
        tile.Object.Rect!.AnchorMin = new Vector2(column * 0.5f, 1);
        tile.Object.Rect.AnchorMax = new Vector2(column * 0.5f + 0.5f, 1);
        tile.Object.Rect.SizeDelta = new Vector2(-Theme.Gap / 2, 196);
        tile.Object.Rect.AnchoredPosition = new Vector2((column - 0.5f) * Theme.Gap / 2, -270);
        var frame = Make.Picture("Chosen", tile.Object, "Pictures/Interface/field-active");
        frame.Object.SetFirstSibling();
        Make.Icon("Icon", tile.Object, icon).Rect.AnchoredPosition = new Vector2(0, 28);
        tile.TextLabel().Rect.Fill(16, 14, 16, 116);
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
        button.Object.Rect!.OffsetMin -= new Vector2(ButtonMargin, 0);
        button.Object.Rect.OffsetMax += new Vector2(ButtonMargin, 0);
        button.Clicked.Bind(operation);
        return button.Get<ButtonScript>()!;
    }

    /// <summary>Stands right below the two rows that it resets, and is quieter than the button that resets all of them.</summary>
    private static ButtonScript BuildStandardRules(SceneObject content, TranslationApplyScript texts, Action operation)
    {
        var button = Make.Button("StandardRules", content, "", "rowButton").Translated(texts, RESET_RULESET_KEY);
        PlaceInRow(button.Object.Rect!, 4, Theme.FieldHeight);
        var text = button.TextLabel();
        text.FontSize = text.BestFitMax = Theme.SmallestSize;
        text.Style = FontStyle.Normal;
        text.Rect.Fill(16, 4, 16, 4);
        button.Clicked.Bind(operation);
        return button.Get<ButtonScript>()!;
    }

    private static void BuildCaption(
        SceneObject content, TranslationApplyScript texts, int row, LanguageKeyConstants.KeyName key, float valueWidth = ValueWidth)
    {
        var caption = Make.Label(key.ToString(), content, "").Translated(texts, key, Captions);
        caption.Alignment = Theme.Left;
        PlaceInRow(caption.Rect, row, 100);
        caption.Rect.AnchorMin = new Vector2(0, 1);
        caption.Rect.OffsetMin = caption.Rect.OffsetMin with { X = 0 };
        caption.Rect.OffsetMax = caption.Rect.OffsetMax with { X = -valueWidth - Theme.Gap };
    }

    private static void PlaceInRow(RectArea area, int row, float height, float width = ValueWidth)
    {
        area.Pivot = Theme.Right;
        area.Place(Vector2.One, new Vector2(0, -466 - row * RowPitch), new Vector2(width, height));
    }
}

using System.Numerics;

namespace Duvanto;

/// <summary>Builds the tool that takes the store's screenshots: this game's sizes, languages and keys, and the panel.</summary>
public static class ScreenshotTool
{
    private const int AboveEverything = 1000;
    private const float Margin = 64;
    private const float Width = 1080 - 2 * Margin;
    private const float SmallButton = 112;

    /// <summary>The sheet goes on below the screen, so that its lower corners are never seen.</summary>
    private const float Hidden = 80;

    private static readonly (string Device, Vector2 Size)[] screens =
    [
        ("phone", new(1080, 1920)), ("phone-5.5", new(1242, 2208)), ("phone-6.5", new(1242, 2688)), ("phone-6.7", new(1290, 2796)),
        ("tablet-12.9", new(2048, 2732)),
    ];

    /// <param name="folder">Where the pictures go.</param>
    public static void Build(string folder)
    {
        var tool = new SceneObject(nameof(ScreenshotTool)).Add<ScreenshotScript>();
        (tool.screenshotSaveFolder, tool.saveRelativePath) = (folder, false);
        tool.screenSizes = [.. screens.Select(screen => screen.Size)];
        tool.screenNames = [.. screens.Select(screen => screen.Device)];

        var codes = new LanguageManager();
        SystemLanguage[] languages =
            [.. Enum.GetValues<LanguageManager.GameLanguages>().Where(it => it != LanguageManager.GameLanguages.AUTO).Select(codes.GetGameLanguage)];
        // One Chinese is as good as another here, and the game calls its own just so.
        tool.languageNames = [.. languages.Select(it => it == SystemLanguage.ChineseSimplified ? nameof(SystemLanguage.Chinese) : it.ToString())];
        tool.languageFolderNames = [.. languages.Select(codes.GetCountryCode)];
        // A screen's controller stands beside its translator.
        tool.objAdressType = ScreenshotScript.ObjAdressType.compName;
        tool.onLangChangeObjects =
            [nameof(TranslationApplyScript), nameof(ZelStartPopUpScript), nameof(LogoLocalizer), nameof(ApplyLangSkinImage), nameof(BannerBorderScript),
             nameof(ScrollingTextScript), nameof(HintsPanelScript)];

        tool.controlPanelVisible = true;
        tool.controlPanelTemplate = BuildPanel(new SceneObject("Templates", tool.Object, active: false));
    }

    private static SceneObject BuildPanel(SceneObject holder)
    {
        var it = Make.Canvas("ScreenshotPanel", holder, AboveEverything);
        var panel = it.Add<ScreenshotControlPanelScript>();
        var open = panel.maximalizedPanel = Make.Box("Open", it);
        var sheet = Make.Picture("Sheet", open, "Pictures/Interface/sheet", isTouchTarget: true);
        sheet.Rect.AnchorMax = new Vector2(1, 0);
        sheet.Rect.OffsetMin = new Vector2(0, -Hidden);
        sheet.Rect.OffsetMax = new Vector2(0, 1120);

        var y = -100f;
        Place(Make.Label("Title", sheet.Object, "Screenshots", Theme.DialogTitleSize, bold: true), 90);
        Small("Fold", "close", 0).Clicked.Bind(() => Fold(true));
        y -= 140;
        panel.resNameText = Choice("Resolution", "back", panel.ResMinus, "next", panel.ResPlus);
        panel.lanNameText = Choice("Language", "back", panel.LanMinus, "next", panel.LanPlus);
        panel.activeIntervalText = Choice("Interval", "minus", panel.AutoInterMinus, "plus", panel.AutoInterPlus);
        panel.devNameText = Note("Device");
        panel.savLocationText = Note("Folder");
        y -= 50;
        Order("This screen", 0, panel.SingleScreenshot);
        Order("All sizes", 1, panel.AllResScreenshots);
        y -= Theme.ButtonHeight + Theme.RowGap;
        Order("All languages", 0, panel.AllLangScreenshots);
        Order("Everything", 1, panel.UltimateScreenshots);

        var folded = panel.minimalizedPanel = Make.Box("Folded", it);
        var unfold = Make.Picture("Unfold", folded, "Pictures/Interface/sheet-round", isTouchTarget: true);
        unfold.Rect.Place(Theme.Left, new Vector2(SmallButton / 2 + 8, 0), new Vector2(SmallButton));
        unfold.Object.Add<Button>().Clicked.Bind(() => Fold(false));
        panel.maximalizeButtonImage = unfold;
        panel.maximalizeButtonParts = [Make.Icon("Icon", unfold.Object, "edit", 56).Object];
        return it;

        Label Choice(string name, string less, Action lessOperation, string more, Action moreOperation)
        {
            var label = Place(Make.Label(name, sheet.Object, ""), 90, 2 * (SmallButton + Theme.RowGap));
            Small($"{name} -", less, 1).Clicked.Bind(lessOperation);
            Small($"{name} +", more, 0).Clicked.Bind(moreOperation);
            y -= SmallButton + Theme.RowGap;
            return label;
        }

        Label Note(string name)
        {
            var label = Place(Make.Label(name, sheet.Object, "", Theme.SmallestSize), 80);
            label.Color = Theme.QuietText;
            y -= 80;
            return label;
        }

        void Order(string text, int column, Action operation)
        {
            var button = Make.Button(text, sheet.Object, text);
            // The picture reaches a little beyond what is seen of it.
            button.Object.Rect!.Place(Theme.Top, new Vector2((column - 0.5f) * (Width + 16) / 2, y), new Vector2((Width + 16) / 2, Theme.ButtonHeight));
            button.Clicked.Bind(operation);
        }

        Button Small(string name, string icon, int fromRight)
        {
            var button = Make.IconButton(name, sheet.Object, icon);
            button.Object.Rect!.Place(
                Vector2.One, new Vector2(-Margin - SmallButton / 2 - fromRight * (SmallButton + Theme.RowGap), y), new Vector2(SmallButton));
            return button;
        }

        Label Place(Label label, float height, float less = 0)
        {
            label.Alignment = label.Rect.Pivot = Theme.Left;
            label.Rect.Place(new Vector2(0, 1), new Vector2(Margin, y), new Vector2(Width - less, height));
            return label;
        }
    }

    private static void Fold(bool isFolded)
    {
        ScreenshotControlPanelScript.Instance?.SetMaximalized(!isFolded);
        ScreenshotScript.Instance?.SetControlPanelMinimalized(isFolded);
    }
}

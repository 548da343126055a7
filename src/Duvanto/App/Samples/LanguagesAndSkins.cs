using System.Numerics;
using Corvane.Utils.Translator;
using static Duvanto.LanguageKeyConstants;
using static Duvanto.LanguageManager;

namespace Duvanto;

/// <summary>A sample screen whose language and skin change while it is shown.</summary>
public static class LanguagesAndSkins
{
    private const float Width = 1080 - 2 * Theme.Edge;

    // Labels of one group have one size.
    private enum Group { Titles, Rows, Text, Buttons }

    public static void Build()
    {
        AppServices.Build();
        new SceneObject("Camera").Add<Camera>();
        var canvas = Make.Canvas("Screen");
        var screen = canvas.Add<TranslationApplyScript>();
        Make.Skinned("Background", canvas, "background").Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(1080, 2600));
        Make.Picture("Logo", canvas, "Pictures/Logo/duvanto").Rect.Place(Theme.Top, new Vector2(0, -170), new Vector2(734, 141));

        BuildLanguageChoice(canvas, screen);
        BuildPanel(canvas, screen);
        BuildSkinChoice(canvas, screen);
        var play = Make.Button("Play", canvas, "", "primaryButton");
        Place(play.Object, bottom: 60, Theme.ButtonHeight);
        Translate(screen, play.Object, KeyName.PLAY_KEY, Group.Buttons);
    }

    private static void BuildLanguageChoice(SceneObject canvas, TranslationApplyScript screen)
    {
        var line = Make.Box("Language", canvas);
        line.Rect!.Place(Theme.Top, new Vector2(0, -340), new Vector2(Width, Theme.ButtonHeight));
        var name = Make.Label("Name", line, "", Theme.DialogTitleSize, bold: true);
        name.Rect.Fill(160, 0, 160, 0);
        screen.AddLabelToTranslationTargets(name, (int)Group.Titles, KeyName.LANG_ABBR_KEY, false, false, dontApplyTranslation: true);
        line.Add<StartEvent>().Started.Bind(() => Switch(0));

        foreach (var (icon, anchor, step) in new[] { ("back", Theme.Left, -1), ("next", Theme.Right, 1) })
        {
            var button = Make.IconButton(icon, line, icon);
            button.Object.Rect!.Place(anchor, new Vector2(-step * Theme.ButtonHeight / 2, 0), new Vector2(Theme.ButtonHeight));
            button.Clicked.Bind(Switch, step);
        }

        void Switch(int step)
        {
            var texts = LanguageManager.Instance!;
            var count = Enum.GetValues<GameLanguages>().Length;
            screen.OnLanguageChange(((GameLanguages)(((int)texts.gameLanguage + step + count) % count)).ToString());
            name.Text = texts.GetCountryName();
            screen.UpdateFieldsAndApplyTranslations();
        }
    }

    private static void BuildPanel(SceneObject canvas, TranslationApplyScript screen)
    {
        var panel = Make.Panel("Panel", canvas).Object;
        panel.Rect!.Fill(Theme.Edge, 376, Theme.Edge, 440);
        var title = Make.Label("Title", panel, "", Theme.DialogTitleSize, bold: true);
        title.Rect.Place(Theme.Top, new Vector2(0, -80), new Vector2(Width - 100, 90));
        screen.AddLabelToTranslationTargets(title, (int)Group.Titles, KeyName.GAME_SETTINGS_KEY, false, false, false);

        (KeyName Name, KeyName Value)[] rows =
        [
            (KeyName.SHOW_MOVES_DESC_KEY, KeyName.ON_KEY), (KeyName.NO_MOVE_WARNING_DESC_KEY, KeyName.OFF_KEY),
            (KeyName.ANIMATION_SPEED_DESC_KEY, KeyName.ANIMATION_SPEED_NORMAL_KEY),
            (KeyName.DIFFICULTY_DESC_KEY, KeyName.DIFFICULTY_VERY_HARD_BTN_KEY),
        ];
        for (var i = 0; i < rows.Length; i++)
        {
            var row = Make.Row(rows[i].Name.ToString(), panel, "", " ").Object;
            var top = -210 - i * (Theme.RowHeight + Theme.RowGap);
            row.Rect!.Place(Theme.Top, new Vector2(0, top), new Vector2(Width - 60, Theme.RowHeight));
            Translate(screen, row, rows[i].Name, Group.Rows);
            screen.AddLabelToTranslationTargets(row.Child("Value")!.Get<Label>()!, (int)Group.Rows, rows[i].Value, false, false, false);
        }

        Make.Picture("Turn", panel, "Pictures/Tutorial/turn").Rect.Place(Theme.Bottom, new Vector2(0, 320), new Vector2(200));
        var text = Make.Label("Text", panel, "");
        text.Rect.Place(Theme.Bottom, new Vector2(0, 120), new Vector2(Width - 100, 180));
        screen.AddLabelToTranslationTargets(text, (int)Group.Text, KeyName.TUTORIAL_2_KEY, false, false, false);
    }

    private static void BuildSkinChoice(SceneObject canvas, TranslationApplyScript screen)
    {
        var line = Make.Box("Skins", canvas);
        Place(line, bottom: 212, Theme.ButtonHeight);
        var row = line.Add<RowLayout>();
        (row.Lengths, row.StretchAcross, row.Spacing) = (ChildLength.Shared, true, Theme.Gap);
        KeyName[] skins = [KeyName.SKINS_GREEN_KEY, KeyName.SKINS_WOOD_KEY];
        for (var i = 0; i < skins.Length; i++)
        {
            var button = Make.Button(skins[i].ToString(), line, "");
            button.Clicked.Bind(skin => SkinsManager.instance!.SwitchSkin(skin), i);
            Translate(screen, button.Object, skins[i], Group.Buttons);
        }
    }

    private static void Translate(TranslationApplyScript screen, SceneObject button, KeyName key, Group group) =>
        screen.AddLabelToTranslationTargets(button.Child("Text")!.Get<Label>()!, (int)group, key, false, false, false);

    private static void Place(SceneObject it, float bottom, float height) =>
        it.Rect!.Place(Theme.Bottom, new Vector2(0, bottom + height / 2), new Vector2(Width, height));
}

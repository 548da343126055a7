using System.Numerics;

namespace Duvanto;

/// <summary>Makers of the game's own screens, beside the common ones: <c>Make.Content()</c>, <c>label.Translated(…)</c>.</summary>
public static class ScreenMakers
{
    extension(Make)
    {
        /// <summary>A scene's root and its content, which the scene loader shows and hides.</summary>
        public static SceneObject Content() => SceneActivator.BuildContent();

        /// <summary>The game's name, at the same place on the loading screen and in the menu that follows it.</summary>
        public static Image Logo(SceneObject canvas)
        {
            var logo = Make.Picture("Logo", canvas, "Pictures/Logo/duvanto");
            logo.Rect.Place(Theme.Centre, new Vector2(0, 700), new Vector2(900, 173));
            return logo;
        }

        /// <summary>A page's title with the way back beside it. Gives the back button.</summary>
        public static Button ScreenHead(SceneObject canvas, TranslationApplyScript texts, LanguageKeyConstants.KeyName title, Action? back = null)
        {
            var (label, button) = Make.PageHead(canvas, "", back);
            label.Translated(texts, title);
            return button;
        }
    }

    /// <summary>Lets a screen's translator write the label. Labels of one group end with one size; without a group it has its own.</summary>
    public static Label Translated(this Label label, TranslationApplyScript texts, LanguageKeyConstants.KeyName key, int? sizeGroup = null)
    {
        var group = sizeGroup ?? -1 - texts.translationTargets.Count;
        texts.AddLabelToTranslationTargets(label, group, key, sizeIgnore: false, dontCutTooLong: true, dontApplyTranslation: false);
        return label;
    }

    /// <summary>The same for the text of a button or a row.</summary>
    public static Button Translated(this Button button, TranslationApplyScript texts, LanguageKeyConstants.KeyName key, int? sizeGroup = null)
    {
        button.TextLabel().Translated(texts, key, sizeGroup);
        return button;
    }
}

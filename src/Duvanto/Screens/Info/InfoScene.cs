using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The lid of the game's box: its sign, its name and who made it.</summary>
public static class InfoScene
{
    public static void Build(Scene scene)
    {
        var page = new PageFrame("Info", INFO_KEY);
        page.Column.Add<StandsInMiddle>();
        page.LedBy<ZelInfoController>(it => it.ToAboutMenu);
        Make.Picture("Sign", page.Column, "Pictures/Logo/emblem").Rect.Size = new Vector2(512);
        Make.Picture("Logo", page.Column, "Pictures/Logo/duvanto").Rect.Size = new Vector2(760, 146);
        Text(Theme.BodySize).Translated(page.Texts, SLOGAN_KEY);
        Text(Theme.SmallestSize).Text = Device.Version;
        Text(Theme.SmallestSize).Translated(page.Texts, COPYRIGHT_KEY);

        Label Text(int size)
        {
            var label = Make.Label("Text", page.Column, "", size);
            label.Color = Theme.QuietText;
            label.Rect.Size = new Vector2(PageFrame.Width - 40, size * 1.4f);
            return label;
        }
    }
}

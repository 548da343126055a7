using System.Numerics;

namespace Look;

/// <summary>
/// Colours and sizes of every screen, in canvas units. Pictures take colours from here, too: after a change <c>tools/art/draw.py</c> draws them anew.
/// </summary>
public static class Theme
{
    /// <summary>For what can be done now, and for nothing else.</summary>
    public static readonly Color Accent = Color.Hex(0xf6b73c);

    public static readonly Color OnAccent = Color.Hex(0x2b1b06);
    public static readonly Color Text = Color.White;
    public static readonly Color QuietText = Color.Hex(0xd3d8d4);

    /// <summary>Letters on the board's frame.</summary>
    public static readonly Color OnWood = Color.Hex(0xe9cfa6).WithAlpha(0.85f);

    /// <summary>Below the table, where what is not this game lies.</summary>
    public static readonly Color Foot = Color.Hex(0x0d0d0c);

    public static readonly Color Good = Color.Hex(0x62cf8c);
    public static readonly Color Bad = Color.Hex(0xf2614e);

    /// <summary>Tints the light on a cell where no disc can go.</summary>
    public static readonly Color Refusal = new(1, 0.45f, 0.5f);

    /// <summary>Over the screen behind a dialog.</summary>
    public static readonly Color Dim = Color.Black.WithAlpha(0.55f);

    public const int TitleSize = 72;
    public const int DialogTitleSize = 52;
    public const int ButtonSize = 44;
    public const int BodySize = 40;
    public const int SmallestSize = 36;

    public const float ButtonHeight = 128;
    public const float RowHeight = 112;
    public const float FieldHeight = 112;
    public const float IconSize = 96;

    /// <summary>Nothing stands closer to the screen's edge.</summary>
    public const float Edge = 40;

    /// <summary>Between neighbours.</summary>
    public const float Gap = 24;

    public const float RowGap = 12;

    /// <summary>Between groups of rows.</summary>
    public const float GroupGap = 36;

    public static readonly Vector2 Centre = new(0.5f);
    public static readonly Vector2 Top = new(0.5f, 1);
    public static readonly Vector2 Bottom = new(0.5f, 0);
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 Right = new(1, 0.5f);
}

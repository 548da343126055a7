using System.Globalization;

namespace Look;

/// <summary>The skins and the one that is shown: an asset.</summary>
public sealed class SkinsInfoHolder
{
    /// <summary>A skin's number is its place here.</summary>
    public SkinsManager.SkinSprites[] spriteDatabase = [];

    public int currentSkinId;

    /// <summary>Reads the list of skins, whose pictures are named by their resource paths.</summary>
    public static SkinsInfoHolder Load(string path)
    {
        var text = Resources.Text(path) ?? throw new FileNotFoundException($"There is no list of skins {path}.");
        return new SkinsInfoHolder { spriteDatabase = [.. JsonTree.Parse(text).Children.Select(Read)] };
    }

    private static SkinsManager.SkinSprites Read(JsonTree skin) => new()
    {
        fontColors = [.. skin["fontColors"].Children.Select(colour => Color.Hex(int.Parse(colour.Text.AsSpan(1), NumberStyles.HexNumber)))],
        spriteSetsList = [.. skin["spriteSets"].Children.Select(looks => new SkinsManager.SpriteSetWithName(
            looks.Name, new(Sprite(looks["default"]), Sprite(looks["pressed"]), Sprite(looks["disabled"]))))],
        spritesList = [.. skin["sprites"].Children.Select(sprite => new SkinsManager.SpriteWithName(sprite.Name, Sprite(sprite)))],
    };

    private static Sprite? Sprite(JsonTree path) => !path.IsPresent ? null
        : Resources.Sprite(path.Text) ?? throw new FileNotFoundException($"There is no picture {path.Text}.");
}

namespace Look;

public sealed partial class SkinsManager
{
    /// <summary>The looks of a button.</summary>
    public readonly record struct SpriteSet(Sprite? defaultSprite, Sprite? pressedSprite, Sprite? disabledSprite);

    public readonly record struct SpriteSetWithName(string key, SpriteSet value);

    public readonly record struct SpriteWithName(string key, Sprite? value);

    /// <summary>One skin. The lists are its data; the maps are made from them on first need.</summary>
    public sealed class SkinSprites
    {
        public Color[] fontColors = [];
        public List<SpriteSetWithName> spriteSetsList = [];
        public List<SpriteWithName> spritesList = [];
        public Dictionary<string, SpriteSet>? spriteSets;
        public Dictionary<string, Sprite?>? sprites;
    }
}

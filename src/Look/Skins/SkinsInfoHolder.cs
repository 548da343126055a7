using System.Globalization;
using System.Text.Json;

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
        var skins = JsonSerializer.Deserialize<SkinText[]>(text, JsonSerializerOptions.Web)!;
        return new SkinsInfoHolder { spriteDatabase = Array.ConvertAll(skins, skin => skin.Make()) };
    }

    private sealed record LooksText(string Default, string? Pressed, string? Disabled)
    {
        public SkinsManager.SpriteSet Make() => new(Sprite(Default), Sprite(Pressed), Sprite(Disabled));
    }

    private sealed record SkinText(string[] FontColors, Dictionary<string, LooksText> SpriteSets, Dictionary<string, string> Sprites)
    {
        public SkinsManager.SkinSprites Make() => new()
        {
            fontColors = Array.ConvertAll(FontColors, colour => Color.Hex(int.Parse(colour.AsSpan(1), NumberStyles.HexNumber))),
            spriteSetsList = [.. SpriteSets.Select(set => new SkinsManager.SpriteSetWithName(set.Key, set.Value.Make()))],
            spritesList = [.. Sprites.Select(sprite => new SkinsManager.SpriteWithName(sprite.Key, Sprite(sprite.Value)))],
        };
    }

    private static Sprite? Sprite(string? path) =>
        path is null ? null : Resources.Sprite(path) ?? throw new FileNotFoundException($"There is no picture {path}.");
}

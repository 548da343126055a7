using System.Numerics;

namespace CardEngine;

/// <summary>The sample game's settings: its cards look as the set of skins says that is loaded.</summary>
public sealed class SampleGraphicVarInterfaceScript : CardsVarInterfaceScript
{
    /// <summary>Its cards are narrower.</summary>
    private const int NarrowSet = 1;

    private static readonly Vector2 size = new(1, 1.35f);
    private static readonly Vector2 narrowSize = new(0.88f, 1.35f);

    public override List<CardGraphicsControllerScript.CardSpriteSetInfo>? GetCardGraphicsList() =>
        CardSetLoaderScript.Instance?.loadedCardFronts is { Count: > 0 } fronts ? fronts : null;

    public override List<CardGraphicsControllerScript.CardSpriteSetInfo>? GetCardBacksList() =>
        CardSetLoaderScript.Instance?.loadedCardBacks is { Count: > 0 } backs ? backs : null;

    public override Vector2 GetCardsBaseSize() => CardSetLoaderScript.Instance is not { } loader ? base.GetCardsBaseSize()
        : loader.currLoadedSpriteSet == NarrowSet ? narrowSize : size;

    public override float GetPrefsAnimSpeedMultiplier() => 1;
}

using System.Numerics;

namespace CardEngine;

/// <summary>What a card game decides: a game derives from it and answers what it wants to be different.</summary>
public class CardsVarInterfaceScript : Component
{
    private static readonly SingleInstance<CardsVarInterfaceScript> registered = new();

    public static CardsVarInterfaceScript? Instance => registered.Value;

    private static CardGraphicsControllerScript? Table => CardGraphicsControllerScript.Instance;

    protected override void OnCreated() => registered.Take(this);

    public virtual int GetCounterDisplay(string pileCounterSetName) => Table?.defaultCounterDisplay ?? 0;

    public virtual int GetPointsDisplay(string pilePointsCounterSetName) => Table?.defaultPointsDisplay ?? 0;

    public virtual int GetPilePointsDisplay(string pileCounterSetName) => Table?.defaultPilePointsDisplay ?? 0;

    public virtual Vector3 GetCounterOffset(int counterIndex, string pileCounterSetName) => Vector3.Zero;

    public virtual Vector3 GetPilePointsDisplayOffset(int counterIndex, string pilePointsCounterSetName) => Vector3.Zero;

    public virtual bool GetAudioEnabled() => true;

    public virtual bool GetCardSweepingValue() => Table?.defaultCardSweeping ?? true;

    public virtual bool GetCardForceOnTouchActionValue() => Table?.defaultForceOnTouchAction ?? true;

    public virtual bool GetScrollableMeldsEnabled() => Table?.defaultScrollableMelds ?? false;

    /// <summary>Which hands may be marked as the current player's; none for all.</summary>
    public virtual List<bool>? GetHandCurrPlayerMarksList() => null;

    public virtual void ApplyPrefsAnimSpeedMultiplier(ref float timeForUpdate) => timeForUpdate *= GetPrefsAnimSpeedMultiplier();

    /// <summary>By how much the player's speed setting lengthens all moves.</summary>
    public virtual float GetPrefsAnimSpeedMultiplier() => 1;

    /// <summary>The faces of the cards, one set for each version of them.</summary>
    public virtual List<CardGraphicsControllerScript.CardSpriteSetInfo>? GetCardGraphicsList() => null;

    public virtual List<CardGraphicsControllerScript.CardSpriteSetInfo>? GetCardBacksList() => null;

    public virtual Sprite? GetSelectionSprite(string selectionSpriteTag) => null;

    /// <summary>Negative when the game gives none.</summary>
    public virtual Vector2 GetCardsBaseSize() => new(-1);
}

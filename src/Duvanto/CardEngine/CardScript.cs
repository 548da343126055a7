using System.Numerics;

namespace CardEngine;

/// <summary>A card. Its face and its back are places in sets of pictures, of which the table can hold several versions.</summary>
public class CardScript : BaseItemScript
{
    public int frontSpriteIndex;
    public Sprite? frontSprite;
    public int backSpriteIndex;
    public Sprite? backSprite;

    /// <summary>How much larger than the card its touch area is.</summary>
    public Vector2 colliderUpdateExtraSize;

    /// <summary>Which of the table's sets it takes its pictures from.</summary>
    public int spriteVersionIndex;

    public int cardValue;
    public bool wildCard;
    public int deckNr;

    /// <summary>It shows its face. On its way to another pile it turns over half-way.</summary>
    public bool front;

    public override CardScript GetCardScript() => this;

    /// <summary>Face down it shows no points.</summary>
    public override void UpdateUI(bool animated, bool justApplyText)
    {
        if (front)
        {
            base.UpdateUI(animated, justApplyText);
            return;
        }
        foreach (var display in myPointDisplays)
            display.baseObj.OrNone()?.SetActive(false);
    }

    /// <summary>Moves it to another pile. The piles react to it after the last card of a batch.</summary>
    public void ChangeOwner(CardContainerScript newOwner, bool gonnaAddMore, bool gonnaRemoveMore, bool isPreview)
    {
        myOwner.OrNone()?.RemoveCard(this, gonnaRemoveMore);
        SetMyOwner(newOwner, isPreview);
        newOwner.AddCard(this, gonnaAddMore);
    }

    /// <summary>Takes the size that the game gives its cards, if it gives one.</summary>
    public void UpdateSizes(bool updateSpriteSizes, bool updateColliderSizes, bool includeExtraColliderSize)
    {
        if (CardsVarInterfaceScript.Instance?.GetCardsBaseSize() is not { X: > 0, Y: > 0 } size)
            return;
        if (updateSpriteSizes)
            SetSpriteRendererSize(size);
        if (updateColliderSizes)
            SetColliderSize(includeExtraColliderSize ? size + colliderUpdateExtraSize : size);
    }

    public void SetColliderSize(float sizeX, float sizeY) => SetColliderSize(new Vector2(sizeX, sizeY));

    public void SetColliderSize(Vector2 size)
    {
        if (Collider is { } collider)
            collider.Size = new Vector3(size, 0);
    }

    public void SetSpriteRendererSize(float sizeX, float sizeY) => SetSpriteRendererSize(new Vector2(sizeX, sizeY));

    public virtual void SetSpriteRendererSize(Vector2 size)
    {
        if (Image is { } image)
            image.FixedSize = size;
    }

    /// <summary>For the end of a move.</summary>
    public void UpdateSpriteInfo() => UpdateSpriteInfo(true, true, null, false, false);

    public void ForceUpdateSpriteInfo() => UpdateSpriteInfo(true, true, null, true, false);

    /// <summary>For the end of its way into the drag pile, whose pictures it takes.</summary>
    public void UpdateSpriteInfoWithSweepContainer()
    {
        var dragPile = CardGraphicsControllerScript.Instance?.sweepSelectionContainer.OrNone();
        UpdateSpriteInfo(dragPile is not null, true, dragPile, true, false);
    }

    /// <summary>Finds its pictures anew and shows the right one, now and when it turns over on its way.</summary>
    /// <param name="alsoUpdateSpriteVersion">It takes the version of its pile.</param>
    /// <param name="isAnimationEnd">A pile gives its version either when a card arrives, or before.</param>
    /// <param name="customContainer">In place of its pile.</param>
    /// <param name="ignoreAnimTime">It takes the version at any time.</param>
    /// <param name="forceRightNow">It always does.</param>
    public virtual void UpdateSpriteInfo(
        bool alsoUpdateSpriteVersion, bool isAnimationEnd, CardContainerScript? customContainer, bool ignoreAnimTime, bool forceRightNow)
    {
        var (faceBefore, backBefore) = (frontSprite, backSprite);
        if (alsoUpdateSpriteVersion
            && (customContainer.OrNone() ?? myOwner.OrNone()) is { applySpriteVersionToCards: true } pile
            && (ignoreAnimTime || pile.applySpriteVersionOnAnimEnd == isAnimationEnd))
            spriteVersionIndex = pile.spriteVersionToApply;
        if (CardGraphicsControllerScript.Instance is { } table)
        {
            frontSprite = Find(table.cardSprites, frontSpriteIndex, frontSprite);
            backSprite = Find(table.cardBackSprites, backSpriteIndex, backSprite);
        }
        if (Image is { } image)
            Show(image, front ? frontSprite : backSprite);
        if (GetAnimScript() is not { animType: not MoveAnimationScript.AnimationType.NONE } anim || (faceBefore, backBefore) == (frontSprite, backSprite))
            return;
        for (var i = 0; i < anim.keyFrames.Count; i++)
        {
            var frame = anim.keyFrames[i];
            if (frame.sprite is not null)
                anim.keyFrames[i] = frame with { sprite = frame.sprite == faceBefore ? frontSprite : frame.sprite == backBefore ? backSprite : frame.sprite };
        }
    }

    /// <summary>Another picture is drawn as large as the one before.</summary>
    private static void Show(SpriteRenderer image, Sprite? sprite)
    {
        if (image.Sprite is not null)
            image.FixedSize = image.Size;
        image.Sprite = sprite;
    }

    private Sprite? Find(List<CardGraphicsControllerScript.CardSpriteSetInfo>? sets, int index, Sprite? otherwise) =>
        spriteVersionIndex >= 0 && spriteVersionIndex < sets?.Count ? sets[spriteVersionIndex].GetSpriteWithIndex(index) : otherwise;
}

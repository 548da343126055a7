using System.Numerics;

namespace CardEngine;

/// <summary>How an item shows that it is chosen, or about to be.</summary>
public partial class BaseItemScript
{
    public bool selected;

    /// <summary>Shown while it is selected.</summary>
    public SceneObject? selectionObj;

    public SpriteRenderer? selectionRenderer;
    public string selectionSpriteTag = "";
    public SpriteSizeControlType selectionSpriteSizeControl;

    public bool highlighted;
    public bool canBeHighlighted = true;
    public Vector3 highlightSizeMult = new(1.1f, 1.1f, 1);
    public float highlightAnimTime = 0.1f;

    public virtual Vector3 GetScaleMult() => highlighted ? highlightSizeMult : Vector3.One;

    public virtual void SetSelected(bool newSelected)
    {
        selected = newSelected;
        selectionObj.OrNone()?.SetActive(newSelected);
    }

    /// <summary>Lets it grow, or shrink again. Not while it is dragged.</summary>
    public virtual void SetHighlighted(bool newValue)
    {
        if (!canBeHighlighted || highlighted == newValue || isDragged)
            return;
        highlighted = newValue;
        if (myOwner.OrNone() is { } owner)
        {
            owner.ReArrangeOneCardAnimated(owner.myCards.IndexOf(this), highlightAnimTime, null, false, false);
            return;
        }
        if (GetAnimScript() is not { } anim)
            return;
        var scale = startScale * GetScaleMult() with { Z = 1 };
        var isInPlace = anim.animType == MoveAnimationScript.AnimationType.IN_DECK && anim.IsLastFrameOfAnimation();
        if (anim.animType == MoveAnimationScript.AnimationType.NONE || isInPlace)
        {
            // While it moves it hangs below another parent; it belongs where the move ends.
            Resize(anim, scale, (isInPlace ? anim.GetLastFrame().targetObj.OrNone() : null) ?? Object.Parent);
            return;
        }
        var last = anim.GetLastFrame();
        last.scale = last.targetObj.OrNone()?.Get<CardContainerScript>() is { } pile ? pile.CalcCardLocalScale(pile.myCards.IndexOf(this)) : scale;
        anim.SetLastFrame(last);
    }

    /// <summary>Takes the marker's sprite and size from the game's settings.</summary>
    public void UpdateSelectionSprite()
    {
        if (selectionRenderer.OrNone() is not { } marker)
            return;
        marker.Sprite = CardEngineTools.GetSelectionSprite(selectionSpriteTag) ?? marker.Sprite;
        var size = selectionSpriteSizeControl switch
        {
            SpriteSizeControlType.SAME_AS_MY_SIZE => new Vector2(GetBaseSize().X, GetBaseSize().Y),
            SpriteSizeControlType.FROM_VAR_INTERFACE => CardsVarInterfaceScript.Instance?.GetCardsBaseSize(),
            _ => null,
        };
        // A negative size means that the game gives none.
        if (size is { X: > 0, Y: > 0 })
            marker.FixedSize = size;
    }

    private void Resize(MoveAnimationScript anim, Vector3 scale, SceneObject? parent)
    {
        var frame = MoveAnimationScript.KeyFrame.CreateNewInstance();
        frame.time = highlightAnimTime;
        frame.scale = scale;
        frame.targetObj = parent;
        frame.calcAbsolute = parent is null;
        frame.targetPos = parent?.ToLocal(Object.Position) ?? Object.Position;
        frame.rotation = parent?.WorldPose.Within(Object.WorldPose).Rotation ?? Object.WorldRotation;
        frame.smoothLeft = MoveAnimationScript.SmoothType.SMOOTH_COSINE;
        anim.animType = MoveAnimationScript.AnimationType.IN_DECK;
        anim.InitAnimation([frame], 0, MoveAnimationScript.SmoothType.NONE, null, -1, null, true);
    }
}

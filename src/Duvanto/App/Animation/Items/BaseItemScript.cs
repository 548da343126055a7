using System.Numerics;

namespace CardEngine;

/// <summary>
/// What moves and is touched: cards, piles, and parts of the interface that follow parameters. Cards and piles build on it and
/// read its fields.
/// </summary>
public partial class BaseItemScript : Component
{
    public enum DirectionEnum { UP = 0, DOWN = 1, LEFT = 2, RIGHT = 3 }

    /// <summary>The pile that holds it now.</summary>
    public CardContainerScript? myOwner;

    public CardContainerScript? myPreviousOwner;

    /// <summary>The pile that holds it when nothing is merely tried out.</summary>
    public CardContainerScript? myTrueOwner;

    public bool trueOwnerChanged;

    /// <summary>Where its last move began.</summary>
    public CardContainerScript? lastAnimStartContainer;

    /// <summary>Its number; that of a pile is told to the card sounds.</summary>
    public int index = -1;

    public int sortValue;
    public int lastReArrangePosNr;

    // What else stands on its object is looked for once, and not where the scene has set it.
    public SpriteRenderer? mySpriteRenderer;
    public bool spriteRendererChecked;
    public MoveAnimationScript? myMoveScript;
    public bool animScriptChecked;
    public CardScript? myCardScript;
    public bool cardScriptChecked;
    public CardContainerScript? myContainerScript;
    public bool containerScriptChecked;

    public bool showSoundVars;
    public bool showBaseItemDebugValues;

    /// <summary>Its size when it is not highlighted.</summary>
    public Vector3 startScale;

    public bool startMethodsCalled;

    /// <summary>Its own picture.</summary>
    internal SpriteRenderer? Image => Find(ref mySpriteRenderer, ref spriteRendererChecked);

    protected override void OnStart()
    {
        UpdateSelectionSprite();
        UpdateShadow();
        if (!startMethodsCalled)
            RunStartMethods();
    }

    public void RunStartMethods() => RunStartMethods(Object.LocalScale);

    public void RunStartMethods(Vector3 scale)
    {
        startScale = scale;
        startMethodsCalled = true;
    }

    /// <summary>Before its scale.</summary>
    public virtual Vector3 GetBaseSize() =>
        Image is { Size: var size } ? new Vector3(size, 1) : new Vector3(1, 1, 0);

    public virtual CardScript? GetCardScript() => Find(ref myCardScript, ref cardScriptChecked);

    public virtual CardContainerScript? GetContainerScript() => Find(ref myContainerScript, ref containerScriptChecked);

    public MoveAnimationScript? GetAnimScript() => Find(ref myMoveScript, ref animScriptChecked);

    /// <param name="isPreview">It only looks as if: its true owner stays.</param>
    public void SetMyOwner(CardContainerScript? newOwner, bool isPreview)
    {
        myPreviousOwner = myOwner;
        myOwner = newOwner;
        if (!isPreview)
            myTrueOwner = newOwner;
        trueOwnerChanged = newOwner != myTrueOwner;
    }

    /// <summary>Takes named values: from a layout, or between two key frames.</summary>
    public virtual void SetParams(Dictionary<string, float>? newParamsDictionary)
    {
        foreach (var (key, value) in newParamsDictionary ?? [])
            SetParam(key, value);
        GetContainerScript()?.ReArrangeCards(true, true);
    }

    public virtual void SetParam(string? key, float value) { }

    /// <summary>The values that it has now; none when it knows no names.</summary>
    public virtual Dictionary<string, float>? GetParamsDictionary() => null;

    /// <summary>Lets the end of its move be heard.</summary>
    public virtual void OnThisAnimEnd()
    {
        if (myOwner.OrNone() is not { } owner
            || CardSoundsControllerScript.Instance is not { } sounds || CardGraphicsControllerScript.Instance is not { } table)
            return;
        if (table.itemsToMakeNoEndSound.Remove(this))
            return;
        if (table.itemsToMakeDragEndSound.Remove(this))
            table.PlayDragEndSound(table.lastDragContainer);
        else if (GetCardScript() is not null)
            sounds.OnSingleCardMoveEnd(0, lastAnimStartContainer.OrNone()?.index ?? -1, owner.index);
    }

    private T? Find<T>(ref T? known, ref bool isChecked) where T : Component
    {
        if (!known.Exists() && !isChecked)
            known = Get<T>();
        isChecked = true;
        return known.OrNone();
    }
}

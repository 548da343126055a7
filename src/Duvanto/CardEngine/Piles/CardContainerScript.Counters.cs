using System.Globalization;
using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>The number of its cards, and the shadows of those that rest.</summary>
public partial class CardContainerScript
{
    public override void UpdateShadow()
    {
        base.UpdateShadow();
        foreach (var item in myCards)
        {
            if (item.OrNone()?.GetAnimScript() is { animType: AnimationType.NONE })
                item.UpdateShadow();
        }
    }

    public override void UpdateUI(bool animated, bool justApplyTexts)
    {
        if (dontDisplayPointsWhenEmpty && IsEmpty())
        {
            foreach (var display in myPointDisplays)
                display.baseObj.OrNone()?.SetActive(false);
        }
        else
        {
            base.UpdateUI(false, false);
        }
        var chosen = ChooseCardCounter();
        var isThere = chosen >= 0 && chosen < myCounters.Count;
        var text = myCards.Count.ToString(CultureInfo.InvariantCulture);
        if (justApplyTexts)
        {
            if (isThere && myCounters[chosen].counter.OrNone() is { } counter)
                counter.Text = text;
            return;
        }
        for (var i = 0; i < myCounters.Count; i++)
            myCounters[i].baseObj.OrNone()?.SetActive(i == chosen);
        if (!isThere)
            return;
        var offset = applyExtraCounterOffset ? CardEngineTools.GetCounterOffset(chosen, pileNumberCounterSetName) : Vector3.Zero;
        SetCounterParams(myCounters[chosen], text, offset, animated);
    }

    public void UpdateMyCardsUI(bool animated)
    {
        foreach (var item in myCards)
            item.OrNone()?.UpdateUI(animated, false);
    }

    public override void SetCounterParams(CounterInfo counter, string textValue, Vector3 extraOffset, bool animated)
    {
        if (counter.counter.OrNone() is { } text)
            text.Text = textValue;
        if (counter.baseObj.OrNone() is not { } it)
            return;
        var (position, scale) = PlaceOf(counter.counterPos, extraOffset);
        position += GetPointsCounterLocalPos(counter);
        if (counter.applyZeroRotation)
        {
            foreach (var upright in counter.objsToRotate ?? [])
            {
                if (upright.Exists())
                    upright.WorldRotation = Rotation.None;
            }
        }
        var anim = counter.moveScript.OrNone() ?? it.Get<MoveAnimationScript>();
        var isMoving = anim is { animType: not AnimationType.NONE };
        if (anim is null || !isMoving && !animated)
        {
            (it.LocalPosition, it.LocalScale, it.LocalRotation) = (position, new Vector3(scale), Rotation.None);
            return;
        }
        var frame = KeyFrame.CreateNewInstance();
        frame.time = uiAnimTime;
        CardsVarInterfaceScript.Instance?.ApplyPrefsAnimSpeedMultiplier(ref frame.time);
        (frame.targetObj, frame.targetPos, frame.scale, frame.rotation) = (Object, position, new Vector3(scale), Rotation.None);
        frame.smoothLeft = SmoothType.SMOOTH_COSINE;
        if (isMoving)
        {
            anim.SetLastFrame(frame);
            return;
        }
        anim.animType = AnimationType.IN_DECK;
        anim.InitAnimation([frame], 0, SmoothType.NONE, null, -1, null, true);
    }

    /// <summary>Whether a card may show its points here.</summary>
    public virtual bool CanMyCardDisplayCounter(BaseItemScript card) => myCards.IndexOf(card) is var place && (place < 0 || CanMyCardDisplayCounter(place));

    public virtual bool CanMyCardDisplayCounter(int cardId) => true;

    /// <summary>The index of the counter to show; -1 for none.</summary>
    private int ChooseCardCounter() => countersDisplayMethod switch
    {
        CounterApplyType.DONT_DISPLAY_COUNTER => -1,
        CounterApplyType.ALWAYS_USE_FIRST_COUNTER when myCounters.Count > 0 => 0,
        _ => myCards.Count == 0 ? -1 : CardEngineTools.GetCounterDisplay(pileNumberCounterSetName) - 1,
    };

    private (Vector3 Position, float Scale) PlaceOf(CardOrientType anchor, Vector3 extraOffset) => anchor switch
    {
        CardOrientType.SPECIAL => (Vector3.Zero, 1),
        CardOrientType.WITH_BOT_CARD => (extraOffset + CalcCardLocalPos(0, false) + counterOffset, CalcScaleMultiplier(0)),
        CardOrientType.WITH_TOP_CARD =>
            (extraOffset + CalcCardLocalPos(myCards.Count - 1, false) + counterOffset, CalcScaleMultiplier(myCards.Count - 1)),
        _ => (extraOffset + counterOffset, 1),
    };
}

using System.Numerics;

namespace CardEngine;

/// <summary>A pile: items in an order, each of which has its place there.</summary>
public abstract class CardContainerScript : BaseItemScript
{
    public List<BaseItemScript> myCards = [];

    /// <summary>A swipe over one of its cards drags from here.</summary>
    public bool onCardSwipeMakeThisDragParent;

    public bool onCardSwipeSelectMakeThisDragParent;
    public bool childrenCantDisplayPoints;
    public bool useCanMyCardDisplayCounter;

    /// <summary>Whether it lies face down here.</summary>
    public abstract bool GetCardHidden(BaseItemScript card);

    public abstract bool CanMyCardDisplayCounter(BaseItemScript card);

    public abstract Vector3 CalcCardLocalScale(int cardNr);

    public abstract void ReArrangeCards(bool ignoreAnimating, bool includeExtraOffset);

    public abstract void ReArrangeOneCardAnimated(
        int cardIndex, float animTime, MoveAnimationScript.FrameMethod? endAnimAction, bool instaApplyZ, bool dontChangeAnimTime);
}

using System.Numerics;

namespace CardEngine;

/// <summary>How a pile looks and what may be done to it; the scene says so.</summary>
public partial class CardContainerScript
{
    /// <summary>Its cards lie face down.</summary>
    public bool cardsHidden;

    /// <summary>Which cards lie face down depends on their place: <see cref="CalcCardHidden(int)"/>.</summary>
    public bool useCalcCardHidden;

    /// <summary>It sorts its cards itself.</summary>
    public bool cardsInOrder;

    /// <summary>It keeps its order, whatever order the game sends.</summary>
    public bool ignoreUpdateForcedCardOrder = true;

    /// <summary>Shown while it is marked, as the current player's hand is.</summary>
    public List<SceneObject>? onThisMarkedObjsList;

    public float scrollingMultiplier = 1;

    /// <summary>The pile that holds this one hears of cards that came or went.</summary>
    public bool onNewCardInformOwner;

    public bool hasShuffleMethod;
    public bool sendToLogicWhenChildClicked;

    public SelectionType selectionType = SelectionType.TOP_AND_BOT_CARD;

    /// <summary>On each side of what the selection object surrounds.</summary>
    public float selectionBorderWidth = 0.5f;

    public float selectionZDiff = -0.1f;

    /// <summary>The selection object surrounds the cards as if they were not turned.</summary>
    public bool simpleSelection = true;

    public bool useGetCardsTreatedAsSelectedWhenThisIsSelected;
    public bool useGetExtraCardsTreatedAsSelected;
    public bool useSelectionExtraOffset;
    public Vector3 selectionExtraOffset;

    // What a sweep selects.
    public bool contentsCanBeSweeped = true;
    public bool contentDeselectOnSwipeBack;

    /// <summary>A sweep also selects the cards that it skipped.</summary>
    public bool contentChainSelectOnSwipe;

    public bool contentsCanBeSweepedFromOtherPile;

    // What is dragged, and from where.
    public bool contentCanBeDragged;
    public bool onThisTouchMakeItDragParent;
    public bool onThisSwipeMakeItDragParent;

    /// <summary>A swipe over one of its cards drags from here.</summary>
    public bool onCardSwipeMakeThisDragParent;

    public bool onCardSwipeSelectMakeThisDragParent;

    /// <summary>Half the size of the box that the finger must leave before it drags.</summary>
    public Vector3 selectionSweepDist;

    public Vector3 selectionSweepCenter;
    public bool dragCanEndBySweepingBack = true;
    public bool contentCanBeDraggedFromOtherContainer = true;
    public bool dragCardsOnlyFromThis;
    public bool onDragStartDoTouchStartActions;
    public bool dragOnlyIfLogicTakenAction;

    /// <summary>While one drags from here, cards that the game moves join the drag.</summary>
    public bool onThisDragTakeCardsFromLogicReactions;

    public bool endDragLogicOnlyIfOtherPileWasTouched = true;
    public bool onDragStartKeepZ;
    public bool onDragEndInstaApplyZ;

    // What is moved within the pile.
    public bool contentsCanBeReArranged;
    public Vector3 selectionReArrangeDist;
    public Vector3 selectionReArrangeCenter;
    public float reArrangeAnimationTime = 0.2f;

    /// <summary>Selected cards rise by it meanwhile.</summary>
    public Vector3 reArrangeOffset = new(0, 1, 0);

    public bool onReArrangeUpdateCardColliders = true;

    /// <summary>An update that arrives meanwhile does not undo the order that the finger made.</summary>
    public bool onReArrangeRestartKeepCardsIds = true;

    /// <summary>The finger may lead cards past the ends of the pile, so many places.</summary>
    public bool cardIdCanExceedCardIds;

    public int cardIdExceedTopValue = 2;
    public int cardIdExceedBotValue = 2;

    // When the game is asked where dragged cards would go.
    public bool onSwipeAskLogicForSnap;
    public bool onChildSwipeAskLogicForSnap;
    public bool onNewCardIdReSendSnap;
    public bool onNewAreaReSendSnap;

    // How far selected cards follow the finger, before it moves them within the pile and meanwhile.
    public bool useDrawOffset;
    public bool usePreReArrDrawOffset;
    public Vector3 preReArrDrawOffset = new(0, 1, 0);
    public bool preReArrDrawCanNegative;
    public bool preReArrDrawCanExceed;
    public Vector3 preReArrDrawTouchDirection = new(0, 1, 0);
    public bool usePostReArrDrawOffset;
    public Vector3 postReArrDrawOffset = new(0, 1, 0);
    public Vector3 postReArrDrawTouchDirection = new(0, 1, 0);
    public bool postReArrDrawCanNegative;
    public bool postReArrDrawCanExceed;

    /// <summary>They show how many cards it holds; one of them is seen.</summary>
    public List<CounterInfo> myCounters = [];

    public CounterApplyType countersDisplayMethod;

    /// <summary>By this name the game's settings choose one of the counters.</summary>
    public string pileNumberCounterSetName = "";

    public Vector3 counterOffset = new(0, 0, -1);

    /// <summary>A card that will leave stays on the pile until then.</summary>
    public bool onMoveKeepCardsParented = true;

    public float uiAnimTime = 1;
    public bool dontDisplayPointsWhenEmpty = true;
    public bool childrenCantDisplayPoints;
    public bool useCanMyCardDisplayCounter;
    public bool applyExtraCounterOffset;

    // What else happens when it, or a card of it, is touched.
    public BoundEvent onCardInThisClickedEvent = new();
    public BoundEvent onDragFromThisStartEvent = new();
    public SpecialActionType onSecondCardDragAction;
    public BoundEvent onSecondCardDragEvent = new();
    public TouchActionType onTouchStartAction;
    public bool callTouchStartActionOnCardTouched;
    public TouchActionType onTouchAfterLogicAction;
    public bool callTouchAfterLogicActionOnCardTouched;
    public TouchActionType onTouchEndAction;
    public bool callTouchEndActionOnCardTouched;
    public TouchActionType onDragEndAction;
    public bool callDragEndAction;

    // What holds for the items on it in place of their own settings.
    public bool forceDistinguishLongClickOnOnChildren;
    public bool distinguishLongClickForChildren;
    public bool forceShortClickActionOnChildren;
    public TouchReactionType shortClickActionForChildren;
    public bool forceLongClickActionOnChildren;
    public TouchReactionType longClickActionForChildren;
    public bool forceScrollActionCanBreakToDragOnChildren;
    public bool scrollActionCanBreakToDragForChildren;

    /// <summary>How high above the table its cards lie.</summary>
    public float generalHeightForCardsInThis;

    /// <summary>Its cards take this version of their pictures, at once or when they arrive.</summary>
    public bool applySpriteVersionToCards;

    public bool applySpriteVersionOnAnimEnd;
    public int spriteVersionToApply;
}

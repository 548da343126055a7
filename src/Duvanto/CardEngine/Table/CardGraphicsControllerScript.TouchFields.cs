using System.Numerics;

namespace CardEngine;

/// <summary>The touch of this moment, and what is left of the one before.</summary>
public partial class CardGraphicsControllerScript
{
    public TouchState touchState;

    /// <summary>All touches, in pixels of the screen; only the first one counts.</summary>
    public List<Vector3> touches = [];

    public List<Vector3> thisFrameTouches = [];

    // Where the finger is, on the screen and in the world, and where it was.
    public Vector3 touchPos;
    public Vector3 touchWorldPos;
    public Vector3 lastTouchPoint;
    public Vector3 lastTouchWorldPos;
    public Vector3 firstWorldTouchPos;

    // What lies below the finger, the item that answers for it, and that item as a pile.
    public BaseItemScript? itemHit;
    public BaseItemScript? touchedScript;
    public CardContainerScript? touchedContainer;

    // The same a frame ago.
    public BaseItemScript? lastItemHit;
    public BaseItemScript? lastBaseItemTouched;

    // The same when the touch began.
    public BaseItemScript? firstItemHit;
    public BaseItemScript? firstBaseItemTouched;
    public CardContainerScript? firstContainerScriptTouched;

    public BaseItemScript? lastHighlighterItem;

    /// <summary>From it up, piles say what the touch deselects.</summary>
    public BaseItemScript? touchActionScript;

    public bool firstTouchedWasSelected;
    public bool firstTouchedHasLengthDistinguish;
    public TouchReactionType firstTouchedShortReaction;
    public TouchReactionType firstTouchedLongReaction;
    public float currTouchTimer;

    // Scrolling.
    public TouchReactionType currTouchReactionType;
    public bool currTouchCanBreakIntoDrag;
    public CardContainerScript? currentScrolledContainer;
    public Vector3 currSweepPos;
    public Vector3 lastSweepPos;

    public BaseItemScript? firstOnTouchReactionScript;

    // What the game has answered.
    public bool touchStartActionsTaken;
    public bool thisTouchResponseActionWasTaken;
    public SelectedResponseScript? thisTouchResponseScript;
    public bool onContainerClickedCalledThisFrame;

    // Dragging.
    public bool isDraggingCards;
    public bool shouldDrag;
    public bool wasDraggingLastFrame;
    public bool nextDragShouldAskLogic = true;
    public bool logicDragResponse = true;
    public CardContainerScript? currentDragContainer;
    public CardContainerScript? lastDragContainer;

    /// <summary>Cards that the game moves during this touch join the drag.</summary>
    public bool thisTouchAddMovingCardsToDrag;

    public bool thisDragOtherPileWasTouched;
    public List<BaseItemScript> cardsWaitingForDrag = [];

    // Moving cards within a pile.
    public bool isReArrangingCards;
    public bool shouldReArrange;
    public bool wasReArrangingLastFrame;
    public bool nextReArrangeShouldAskLogic = true;
    public bool logicReArrangeResponse = true;
    public CardContainerScript? currentReArrangeContainer;

    /// <summary>The place below the finger.</summary>
    public int currentReArrangeCardNumber;

    public bool currReArrCardNumberWasSet;
    public bool reArrangeWasEnabledThisPress;
    public bool reArrangeHappenedThisTouch;
    public Vector3 onReArrangeWorldTouchPos;

    // Selecting.
    public CardContainerScript? currentSelectedContainer;

    /// <summary>For each dragged card, whether it was selected before.</summary>
    public Dictionary<int, bool>? sweepSelectionWasSelectedDic;

    /// <summary>Piles whose selected cards follow the finger.</summary>
    public List<CardContainerScript> containersToUpdateSelected = [];

    // Places in the pile over which the finger sweeps.
    public bool deselectOnSwipeBack;
    public int firstDeselectObjId;
    public int lastDeselectObjId;
    public bool chainSelectOnSwipe;
    public int currChainSelectId;
    public int lastChainSelectId;

    // Snapping onto piles.
    public CardContainerScript? lastSnapContainer;
    public LogicCallInfoHolder lastSnapCallInfoHolder;

    public float fpsTimer;
}

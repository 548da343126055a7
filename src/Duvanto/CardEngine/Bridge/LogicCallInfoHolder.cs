using System.Numerics;

namespace CardEngine;

/// <summary>A touch and the table, as they are when a game is asked. Cards and piles are named by their ids, -1 for none.</summary>
public struct LogicCallInfoHolder
{
    public int cardHitIndex;
    public int containerHitIndex;

    /// <summary>Dragged cards come first.</summary>
    public List<int> selectedCards;

    public List<int> selectedContainers;
    public List<int> draggedCards;

    /// <summary>The question belongs to the beginning of a touch.</summary>
    public bool touchStart;

    /// <summary>The table shows a possible state.</summary>
    public bool isPreview;

    public Vector3 touchedContainerWorldPos;
    public Vector3 touchWorldPos;

    // Where on the touched pile the finger is.
    public HorizontalTouchPosType touchHorizontalPos;
    public VerticalTouchPosType touchVerticalPos;

    public CardGraphicsControllerScript.CardGameState cardGameState;
}

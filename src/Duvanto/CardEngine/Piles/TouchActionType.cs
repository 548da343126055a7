namespace CardEngine;

/// <summary>What a pile wants deselected at a moment of a touch.</summary>
public enum TouchActionType { NOTHING = 0, DESELECT_CARDS = 1, DESELECT_MYSELF = 2, DESELECT_CARDS_AND_MYSELF = 3, DESELECT_GLOBAL = 4 }

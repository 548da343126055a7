namespace CardEngine;

/// <summary>Why a possible state is no longer shown.</summary>
public enum PreviewEndReason { TOUCH_END = 0, DRAG_OUTSIDE = 1, NO_LOGIC_RESPONSE = 2, OTHER = 3 }

namespace CardEngine;

/// <summary>Where a finger is on a pile, across.</summary>
public enum HorizontalTouchPosType { LEFT = 0, MIDDLE = 1, RIGHT = 2 }

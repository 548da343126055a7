namespace CardEngine;

/// <summary>Where a finger is on a pile, up and down.</summary>
public enum VerticalTouchPosType { TOP = 0, MIDDLE = 1, BOTTOM = 2 }

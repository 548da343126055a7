namespace CardEngine;

/// <summary>What the marker of a selected item is as large as.</summary>
public enum SpriteSizeControlType { NONE = 0, SAME_AS_MY_SIZE = 1, FROM_VAR_INTERFACE = 2 }

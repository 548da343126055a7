namespace CardEngine;

/// <summary>Where a pile shows a counter.</summary>
public enum CardOrientType { ON_CENTER = 0, WITH_TOP_CARD = 1, WITH_BOT_CARD = 2, SPECIAL = 3 }

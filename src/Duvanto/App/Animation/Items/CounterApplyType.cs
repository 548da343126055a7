namespace CardEngine;

/// <summary>Which of its counters an item shows.</summary>
public enum CounterApplyType { USE_PROPER_COUNTER = 0, ALWAYS_USE_FIRST_COUNTER = 1, DONT_DISPLAY_COUNTER = 2 }

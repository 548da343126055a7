namespace CardEngine;

/// <summary>Whether an item can be touched.</summary>
public enum ColliderState { ENABLED = 0, DISABLED = 1, MISSING = 2 }

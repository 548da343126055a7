namespace CardEngine;

/// <summary>What a pile does when the finger slides from one of its cards onto another.</summary>
public enum SpecialActionType { NOTHING = 0, INIT_SWEEP_MOVE_X = 1, INIT_SWEEP_MOVE_Y = 2, CALL_METHOD = 3 }

namespace Engine;

/// <summary>What something above the game takes from it.</summary>
public enum OverlayCover
{
    Nothing,

    /// <summary>The focus and all input; the game's frames go on, as under a system dialog.</summary>
    Focus,

    /// <summary>Game time stands still as well, as behind another app.</summary>
    Everything,
}

namespace Engine;

/// <summary>Where something is seen when the window has another shape than the screen, which leaves margins beside it.</summary>
public enum Reach
{
    /// <summary>Cut off at the screen's edge.</summary>
    Screen,

    /// <summary>Up to the window's edge.</summary>
    Window,

    /// <summary>In the margins only.</summary>
    Margins,
}

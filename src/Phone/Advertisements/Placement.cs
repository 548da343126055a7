using System.Numerics;

namespace Phone;

/// <summary>A place for advertisements that the game has named, and the one that is loaded for it.</summary>
internal sealed class Placement(string name, PlacementSize size)
{
    public string Name => name;

    public PlacementSize Size => size;

    public CompanionGame? Loaded { get; set; }

    public bool IsLoading { get; set; }

    public bool HasEverLoaded { get; set; }

    /// <summary>The loaded one has been seen.</summary>
    public bool IsSeen { get; set; }

    /// <summary>Somebody wants to know of each impression.</summary>
    public bool TellsImpressions { get; set; }

    /// <summary>Seconds from one to the next; none while it loads only when told.</summary>
    public double? ReloadsEvery { get; set; }

    /// <summary>By the phone's clock. What is loaded stays until it has been seen, on the whole screen until it has been closed.</summary>
    public double NextLoad { get; set; }

    /// <summary>It may be seen, as soon as something is loaded.</summary>
    public bool IsInView { get; set; } = !size.FillsScreen();

    /// <summary>The edge or corner that it lies at, as shares of the screen, and how far inside.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f, 0);

    public Vector2 Offset { get; set; }

    /// <summary>Its upper left corner, counted from the screen's; none while it is aligned.</summary>
    public Vector2? Corner { get; set; }
}

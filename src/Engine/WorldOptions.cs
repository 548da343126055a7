namespace Engine;

/// <summary>What a run starts with. A test sets what it wants to control.</summary>
public sealed record WorldOptions
{
    /// <summary>Where preferences and files of the game live.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Where resources are read from.</summary>
    public string? AssetsFolder { get; init; }

    public string Product { get; init; } = "Game";
    public string Version { get; init; } = "1.0";

    /// <summary>The name under which a store knows this build.</summary>
    public string Identifier { get; init; } = "";

    public int ScreenWidth { get; init; } = 1080;
    public int ScreenHeight { get; init; } = 1920;
    public float Dpi { get; init; } = 400;

    /// <summary>Seed of <see cref="World.Dice"/>; none for a new one in every run.</summary>
    public int? Seed { get; init; }

    /// <summary>Real time that passes; a test can bring its own.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;
}

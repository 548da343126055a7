namespace Duvanto;

/// <summary>All tips of a feed.</summary>
public record struct HintsSettingsSet(bool active, bool randomizeOrder, List<Hint>? presets, List<Hint>? hints);

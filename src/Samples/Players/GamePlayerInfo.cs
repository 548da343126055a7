namespace Samples;

/// <summary>How a player is shown.</summary>
/// <param name="mySelf">The one at this device.</param>
public sealed record GamePlayerInfo(int id, string name, Resource avatar, Color color, bool mySelf = false);

using System.Numerics;

namespace Engine;

/// <summary>A shape of a typeface in a text. Its measures are shares of the font size.</summary>
/// <param name="Source">Index of the first character it stands for; glyphs with the same source belong together.</param>
/// <param name="Offset">Where it is drawn, seen from the pen; y grows upwards.</param>
public readonly record struct Glyph(ushort Id, int Source, float Advance, Vector2 Offset = default);

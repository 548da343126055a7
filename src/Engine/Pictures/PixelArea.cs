namespace Engine;

/// <summary>A part of a picture, in its pixels; the origin is the picture's lower left corner.</summary>
public readonly record struct PixelArea(int X, int Y, int Width, int Height);

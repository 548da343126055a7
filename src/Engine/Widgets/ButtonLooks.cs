namespace Engine;

/// <summary>The pictures of a button's states. Where one is missing, the image's own sprite is shown.</summary>
public readonly record struct ButtonLooks(Sprite? Highlighted, Sprite? Pressed, Sprite? Selected, Sprite? Disabled);

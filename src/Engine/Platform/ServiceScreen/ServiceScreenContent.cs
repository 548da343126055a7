namespace Engine;

/// <summary>One screen of a service.</summary>
/// <param name="Title">Its first line.</param>
/// <param name="Lines">What it says below.</param>
/// <param name="Buttons">What can be answered. The last one is also the way back.</param>
/// <param name="Pressed">Gets the number of the button, on the main thread. The screen stays until the service closes it.</param>
public sealed record ServiceScreenContent(string Title, IReadOnlyList<string> Lines, IReadOnlyList<string> Buttons, Action<int> Pressed);

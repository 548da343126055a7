namespace Engine;

/// <summary>
/// One screen of a service. It is said in the phone's language: the service gives keys of the phone's texts, and behind tabs
/// each placeholder and its value, as in "online_waiting\t@OpponentName\tRobin". What is no key is shown as it stands.
/// </summary>
/// <param name="Title">Its first line.</param>
/// <param name="Lines">What it says below.</param>
/// <param name="Buttons">What can be answered. The last one is also the way back.</param>
/// <param name="Pressed">Gets the number of the button, on the main thread. The screen stays until the service closes it.</param>
public sealed record ServiceScreenContent(string Title, IReadOnlyList<string> Lines, IReadOnlyList<string> Buttons, Action<int> Pressed);

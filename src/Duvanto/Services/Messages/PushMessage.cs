namespace Duvanto;

/// <summary>A message from the maker. One without a notification shows nothing by itself.</summary>
/// <param name="NotificationOpened">The player opened the game with it.</param>
public sealed record PushMessage(
    string From, IReadOnlyDictionary<string, string> Data, PushNotification? Notification = null, bool NotificationOpened = false);

public sealed record PushNotification(string Title, string Body);

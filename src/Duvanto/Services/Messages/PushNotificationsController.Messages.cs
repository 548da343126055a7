namespace Duvanto;

/// <summary>What the maker's messaging service sends: an address for this device, and messages.</summary>
public sealed partial class PushNotificationsController
{
    /// <summary>The address of this device. It belongs into no log.</summary>
    public string pushToken = "";

    /// <summary>Title and body of the last message.</summary>
    public string lastMsg = "";

    public void OnTokenReceivedAndroid(object? sender, string token)
    {
        Write("OnTokenReceived: Received a registration token");
        pushToken = token;
        EventsBus.instance?.SendEvent(AppEvent.PushTokenReceived);
        if (instance is { notificationsRegisteredSuccesfully: false } controller)
            controller.WaitAndRegisterPushNotificationIfNeeded();
    }

    /// <summary>For a messaging service that delivers messages; nothing subscribes it here.</summary>
    public void OnMessageReceivedAndroid(object? sender, PushMessage message)
    {
        Write($"OnMessageReceived: Received a new message from: {message.From}, data: {message.Data}, "
            + $"notification: {message.Notification}, opened: {message.NotificationOpened}");
        TellMessage($"{message.From}: {message.Notification?.Title}");
        lastMsg = "";
        foreach (var (key, value) in message.Data)
            Write($"OnMessageReceived data element : {key}, {value}");
        if (message.Notification is { } notification)
        {
            Write($"OnMessageReceived: e.Message.Notification: {notification}");
            lastMsg = $"TITLE: {notification.Title}\nBODY: {notification.Body}\n";
            Write($"Received a notification: {lastMsg}");
            return;
        }
        Write("OnMessageReceived: e.Message.Notification is null");
        if (GetLastIntentDataAndroid() is not { } text)
        {
            Write("OnMessageReceived: lastMsg is null");
            return;
        }
        Write($"OnMessageReceived: lastMsg: {text}");
        TellMessage("");
        Write("OnMessageReceived: it could be called: ShowNotificationPopup");
    }

    /// <summary>The text with which the game was opened, if there is one.</summary>
    public string? GetLastIntentDataAndroid()
    {
        Write("GetLastIntentData");
        if (Device.Platform != DevicePlatform.Android)
            return null;
        using var player = Java.Class(JavaClasses.Player);
        using var activity = player.Get<JavaHandle>("currentActivity");
        using var intent = activity.Call<JavaHandle?>("getIntent");
        using var extras = intent?.Call<JavaHandle?>("getExtras");
        var text = extras?.Call<string?>("getString", "default");
        Write($"GetLastIntentData: msg: {text}");
        return text;
    }

    private static void TellMessage(string text) =>
        EventsBus.instance?.SendEvent(AppEvent.NotifMessageReceived, $"OnMessageReceived {text}");
}

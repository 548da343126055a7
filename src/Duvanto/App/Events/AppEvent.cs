namespace Duvanto;

/// <summary>What services announce on the <see cref="EventsBus"/>.</summary>
public enum AppEvent
{
    /// <summary>With a bool: whether the user permits push messages.</summary>
    RegisterPush = 0,
    PushTokenReceived = 1,
    RegisterPushSucceed = 2,
    RegisterPushFailed = 3,

    /// <summary>With a text: sender and title.</summary>
    NotifMessageReceived = 4,

    /// <summary>With a <see cref="ServiceUpdate"/>.</summary>
    ServiceEvent = 5,

    // The errors below come with their text, the others with what was fetched.
    FacebookUserInfoFetched = 6,
    FacebookUserInfoError = 7,
    FacebookUserPictureFetched = 8,
    FacebookUserPictureError = 9,
    FacebookFriendsFetched = 10,
    FacebookFriendsError = 11,
    FacebookOpenFriendFinderDialogSucceed = 12,
    FacebookOpenFriendFinderDialogError = 13,
}

/*
 * Asks the network for the player, for the friends, or to open its friend finder. Each operation
 * first gets the network from LoggedIn, which reports the failure itself when nobody is logged in.
 * The answer then passes FaultOf, and WithoutDictionary where data is to be read. On success the
 * data is kept in a field, the callback is called and the app event is sent, in this order, so
 * both receivers find the fields up to date.
 */
namespace Duvanto;

/// <summary>Asks for the player and the friends.</summary>
public sealed partial class FacebookHelper
{
    /// <summary>
    /// Null until the first good answer. A later failure leaves the former person in place.
    /// </summary>
    public CustomFacebookUserInfo? userInfo;

    /// <summary>Holds the token: it belongs into no log.</summary>
    public string lastUserInfoQuery = "";

    /// <summary>
    /// Null until the first good answer, and unchanged by a failed one; an empty list means that
    /// the answer held no friends.
    /// </summary>
    public List<CustomFacebookUserInfo>? fbFriends;
    public string lastFriendsQuery = "";

    public CustomFacebookUserInfo? CustomFacebookUserInfo => userInfo;

    public List<CustomFacebookUserInfo>? FacebookFriends => fbFriends;

    public void GetFacebookUserInfo(Action<CustomFacebookUserInfo>? callbackSucceed, Action<string>? callbackError)
    {
        const string handler = "HandleFacebookUserInfoResult";
        if (LoggedIn(nameof(GetFacebookUserInfo), AppEvent.FacebookUserInfoError, callbackError) is not { } network)
            return;
        lastUserInfoQuery = FacebookQueriesHelper.GetTestQuery();
        network.Get(lastUserInfoQuery, result =>
        {
            // The order matters: FaultOf catches a null result, which WithoutDictionary would trip
            // over. Past this check ResultDictionary is known to exist, which the ! below relies
            // on.
            if ((FaultOf(result, handler) ?? WithoutDictionary(result, handler)) is { } fault)
            {
                HandleError(fault, AppEvent.FacebookUserInfoError, callbackError);
                return;
            }
            userInfo = Duvanto.CustomFacebookUserInfo.Read(result.ResultDictionary!);
            Write($"{handler}: userInfo: {userInfo}");
            callbackSucceed?.Invoke(userInfo);
            Tell(AppEvent.FacebookUserInfoFetched, userInfo);
        });
    }

    public void GetFacebookFriends(Action<List<CustomFacebookUserInfo>>? callbackSucceed, Action<string>? callbackError)
    {
        const string handler = "HandleFacebookUserInfoResult";
        if (LoggedIn(nameof(GetFacebookFriends), AppEvent.FacebookFriendsError, callbackError) is not { } network)
            return;
        lastFriendsQuery = FacebookQueriesHelper.GetFriendsQuery();
        Write($"GetFacebookFriends: query: {lastFriendsQuery}");
        network.Get(lastFriendsQuery, result =>
        {
            if ((FaultOf(result, handler) ?? WithoutDictionary(result, handler)) is { } fault)
            {
                HandleError(fault, AppEvent.FacebookFriendsError, callbackError);
                return;
            }
            Write($"{handler}: RawResult: {result.RawResult}");
            // The friends stand under "data", one child for each person.
            var friends = result.ResultDictionary!["data"];
            Write($"{handler}: friendsAsObjectsList.Count: {friends.Count}");
            // Builds a new list each time, so whoever kept an earlier one doesn't see it change.
            fbFriends = [.. friends.Children.Select(Duvanto.CustomFacebookUserInfo.Read)];
            foreach (var friend in fbFriends)
                Write($"{handler}: friendUserInfo: {friend}");
            callbackSucceed?.Invoke(fbFriends);
            Tell(AppEvent.FacebookFriendsFetched, fbFriends);
        });
    }

    /// <summary>
    /// Differs from the mobile variant below only in the flag for the network and in the name that
    /// the log-in error carries.
    /// </summary>
    public void OpenFriendFinderDialog(Action? callbackSucceed, Action<string>? callbackError) =>
        FindFriends(nameof(OpenFriendFinderDialog), mobileDialog: false, callbackSucceed, callbackError);

    public void OpenFriendFinderDialogByMobileAPI(Action? callbackSucceed, Action<string>? callbackError) =>
        FindFriends(nameof(OpenFriendFinderDialogByMobileAPI), mobileDialog: true, callbackSucceed, callbackError);

    /// <summary>None when an answer has come as it should.</summary>
    private static string? FaultOf(IResult? result, string handler) => result switch
    {
        null => $"{handler}: Result is null!",
        { Error.Length: > 0 } => $"{handler}: {result.Error}",
        { Cancelled: true } => $"{handler}: Cancelled: {result.RawResult}",
        _ => null,
    };

    /// <summary>
    /// Needs a result that isn't null, so it may only be asked after FaultOf has found nothing.
    /// </summary>
    private static string? WithoutDictionary(IResult result, string handler) =>
        result.ResultDictionary is null ? $"{handler}: ResultDictionary is null!" : null;

    /// <summary>
    /// Without a log-in the ?. ends the call here, after LoggedIn has reported the failure.
    /// </summary>
    private void FindFriends(string operation, bool mobileDialog, Action? callbackSucceed, Action<string>? callbackError) =>
        LoggedIn(operation, AppEvent.FacebookOpenFriendFinderDialogError, callbackError)?.FindFriends(mobileDialog, result =>
        {
            // No dictionary is asked for, since success carries no data to the callback or the
            // event.
            if (FaultOf(result, "HandleFacebookFriendFinderDialogResult") is { } fault)
            {
                HandleError(fault, AppEvent.FacebookOpenFriendFinderDialogError, callbackError);
                return;
            }
            callbackSucceed?.Invoke();
            Tell(AppEvent.FacebookOpenFriendFinderDialogSucceed);
        });

    /// <summary>The network, if the player is logged in. Otherwise the operation fails.</summary>
    private ISocialNetwork? LoggedIn(string operation, AppEvent errorEvent, Action<string>? callbackError)
    {
        if (IsLoggedIn())
            return Network;
        // For the friends this reads "GetFacebookFriends. You are not logged in!", and the same
        // text reaches the log, the callback and the event.
        var fault = $"{operation}. You are not logged in!";
        Write(fault, LogLevel.Error);
        HandleError(fault, errorEvent, callbackError);
        return null;
    }

    /// <summary>
    /// The callback runs before the event, so a callback that throws keeps the listeners from
    /// hearing of the error.
    /// </summary>
    private static void HandleError(string errMsg, AppEvent appEvent, Action<string>? callbackError)
    {
        Write($"Error: {errMsg}", LogLevel.Error);
        callbackError?.Invoke(errMsg);
        Tell(appEvent, errMsg);
    }
}

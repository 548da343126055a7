namespace Duvanto;

/// <summary>Writes the questions to the social network's graph. Those with the token in them belong into no log.</summary>
public static class FacebookQueriesHelper
{
    public enum PictureQueryType { NORMAL = 0, SQUARE = 1, LARGE = 2, SMALL = 3 }

    private const string Me = "me";

    private static string Token => Platform.SocialNetwork?.Token?.TokenString ?? throw new InvalidOperationException("Nobody is logged in.");

    public static string GetTestQuery() => $"/me?access_token={Token}&fields=id,name,email";

    public static string GetFieldsQuery() =>
        $"/me?access_token={Token}&fields={string.Join(',', FacebookUserInfoFieldsKeys.GetFieldNamesKeys())}";

    public static string GetBasicProfileQuery() => "/me";

    public static string GetBasicProfilePictureQuery() => "/me/picture";

    public static string GetFriendsQuery() => "/me/friends";

    public static string GetProfilePictureQuery(PictureQueryType type) => $"/me/picture?type={type.ToString().ToLowerInvariant()}";

    public static string GetProfilePictureQuery(PictureQueryType type, int width, int height) =>
        $"{GetProfilePictureQuery(type)}&width={width}&height={height}";

    public static string GetProfilePictureQuery(PictureQueryType type, int width, int height, bool redirect) =>
        $"{GetProfilePictureQuery(type, width, height)}&redirect={redirect}";

    /// <summary>An id comes from outside: whatever stands in it, it stays one part of the path.</summary>
    public static string GetProfilePictureQuery(string facebookID, PictureQueryType type, int width, int height, bool redirect) =>
        GetProfilePictureQuery(type, width, height, redirect).Replace(Me, Uri.EscapeDataString(facebookID));
}

namespace Duvanto;

/// <summary>Describes the social network's own record of the player, for the log.</summary>
public static class FacebookProfileExtensions
{
    public const string LOG_TAG = nameof(FacebookProfileExtensions);

    public static string GetCurrentProfileDescription(this Profile profile) =>
        $"name: {profile.Name},id: {profile.UserID},email: {profile.Email},imageURL: {profile.ImageURL},birthday: {profile.Birthday},"
        + $"ageRange: {profile.AgeRange},firstName: {profile.FirstName},middleName: {profile.MiddleName},lastName: {profile.LastName},"
        + $"friends: [{string.Join(',', profile.FriendIDs)}],hometown: {profile.Hometown?.Name},location: {profile.Location?.Name},"
        + $"gender: {profile.Gender},";

    public static void DisplayCurrentProfileDescription(this Profile profile) =>
        Log.Write($"{LOG_TAG}: {profile.GetCurrentProfileDescription()}");
}

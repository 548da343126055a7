using System.Globalization;

namespace Duvanto;

/// <summary>Copies of what the network says.</summary>
public sealed partial class FacebookHelper
{
    /// <param name="facebookID">As the picture was asked for.</param>
    public sealed record FBProfilePicture(Sprite sprite, string? facebookID);

    /// <summary>The token itself stands in no description.</summary>
    [Serializable]
    public sealed class CustomAccessToken(AccessToken token)
    {
        public string TokenString = token.TokenString;
        public DateTime ExpirationTime = token.ExpirationTime;
        public List<string> Permissions = [.. token.Permissions];
        public string UserId = token.UserId;
        public DateTime? LastRefresh = token.LastRefresh;
        public string GraphDomain = token.GraphDomain;

        public static string ToCommaSeparateList(IEnumerable<string>? list) => string.Join(',', list ?? []);

        public override string ToString() => string.Create(
            CultureInfo.InvariantCulture,
            $"ExpirationTime: {ExpirationTime}, Permissions: {ToCommaSeparateList(Permissions)}, UserId: {UserId}, LastRefresh: {LastRefresh}, GraphDomain: {GraphDomain} ");
    }

    [Serializable]
    public sealed class CustomCurrentProfile(Profile profile)
    {
        public string UserID = profile.UserID;
        public string FirstName = profile.FirstName;
        public string MiddleName = profile.MiddleName;
        public string LastName = profile.LastName;
        public string Name = profile.Name;
        public string Email = profile.Email;
        public string ImageURL = profile.ImageURL;
        public string LinkURL = profile.LinkURL;
        public string[] FriendIDs = [.. profile.FriendIDs];
        public DateTime? Birthday = profile.Birthday;
        public ProfileAgeRange? AgeRange = profile.AgeRange;
        public string? Hometown = profile.Hometown?.Name;
        public string? Location = profile.Location?.Name;
        public string Gender = profile.Gender;

        public static string ToCommaSeparateList(IEnumerable<string>? list) => CustomAccessToken.ToCommaSeparateList(list);

        public override string ToString() =>
            $"UserID: {UserID}, FirstName: {FirstName}, MiddleName: {MiddleName}, LastName: {LastName}, Name: {Name}, Email: {Email}, "
            + $"ImageURL: {ImageURL}, LinkURL: {LinkURL}, FriendIDs: {ToCommaSeparateList(FriendIDs)}, Birthday: {Birthday}, "
            + $"AgeRange: {AgeRange}, Hometown: {Hometown}, Location: {Location}, Gender: {Gender}, ";
    }
}

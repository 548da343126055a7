namespace Duvanto;

/// <summary>What the social network calls the fields of a person.</summary>
public static class FacebookUserInfoFieldsKeys
{
    public const string NAME_KEY = "name";
    public const string ID_KEY = "id";
    public const string EMAIL_KEY = "email";
    public const string FIRST_NAME_KEY = "first_name";
    public const string MIDDLE_NAME_KEY = "middle_name";
    public const string LAST_NAME_KEY = "last_name";
    public const string PIC_URL_KEY = "pic_url";
    public const string USER_FRIENDS_KEY = "user_friends";
    public const string PUBLIC_PROFILE_KEY = "public_profile";

    public static List<string> GetFieldNamesKeys() =>
        [NAME_KEY, ID_KEY, EMAIL_KEY, FIRST_NAME_KEY, MIDDLE_NAME_KEY, LAST_NAME_KEY, PIC_URL_KEY, USER_FRIENDS_KEY, PUBLIC_PROFILE_KEY];
}

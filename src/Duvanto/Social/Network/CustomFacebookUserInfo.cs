/*
 * Turns the JSON object of one person into plain text fields. FacebookHelper calls Read for the
 * player and for each entry of the friends' list, and logs the outcome through ToString.
 */
using static Duvanto.FacebookUserInfoFieldsKeys;

namespace Duvanto;

/// <summary>A person in the social network. What it doesn't tell is empty.</summary>
[Serializable]
public class CustomFacebookUserInfo : BasicCustomFacebookUserInfo
{
    public string email = "";
    public string first_name = "";
    public string middle_name = "";
    public string last_name = "";
    public string pic_url = "";
    public string user_friends = "";
    public string public_profile = "";

    /// <summary>
    /// Takes each field by the key constant that FacebookUserInfoFieldsKeys has for it, so a new
    /// field needs its key there, a line here and one in ToString.
    /// </summary>
    internal static CustomFacebookUserInfo Read(JsonTree person) => new()
    {
        fullName = person[NAME_KEY].Text,
        facebookID = person[ID_KEY].Text,
        email = person[EMAIL_KEY].Text,
        first_name = person[FIRST_NAME_KEY].Text,
        middle_name = person[MIDDLE_NAME_KEY].Text,
        last_name = person[LAST_NAME_KEY].Text,
        pic_url = person[PIC_URL_KEY].Text,
        user_friends = person[USER_FRIENDS_KEY].Text,
        public_profile = person[PUBLIC_PROFILE_KEY].Text,
    };

    /// <summary>
    /// The name and id of the base class come first, then the fields in declared order.
    /// </summary>
    public override string ToString() =>
        $"{base.ToString()},email: {email},first_name: {first_name},middle_name: {middle_name},last_name: {last_name},"
        + $"pic_url: {pic_url},user_friends: {user_friends},public_profile: {public_profile}";
}

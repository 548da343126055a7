/*
 * Holds a person's name and id, the base that CustomFacebookUserInfo adds to.
 */
namespace Duvanto;

[Serializable]
public class BasicCustomFacebookUserInfo
{
    public string fullName = "";
    public string facebookID = "";

    public override string ToString() => $"fullName: {fullName},facebookID: {facebookID}";
}

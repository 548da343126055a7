namespace Duvanto;

[Serializable]
public class PlayfabCustomFacebookUserInfo : CustomFacebookUserInfo
{
    public string playfabID = "";

    public override string ToString() => $"{base.ToString()},playfabID: {playfabID}";
}

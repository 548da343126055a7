using PictureQueryType = Duvanto.FacebookQueriesHelper.PictureQueryType;

namespace Duvanto;

/// <summary>Shows what the social network answers.</summary>
public sealed class SocialNetworkShow : Component
{
    private const int PortraitPixels = 256;

    public sealed record Person(SceneObject Frame, RawImage Portrait, Label Name);

    public Person Me { get; set; } = null!;

    public List<Person> Friends { get; set; } = [];

    private static FacebookHelper Network => FacebookHelper.Instance;

    public void LogIn() => Network.LogInWithReadPermissions(ShowMe, null);

    public void ShowMe() => Network.GetFacebookUserInfo(me => Show(Me, me), null);

    public void ShowFriends() => Network.GetFacebookFriends(friends =>
    {
        foreach (var (person, friend) in Friends.Zip(friends))
            Show(person, friend);
    }, null);

    public void ShowPortraits()
    {
        Network.GetMyFacebookProfilePicture(mine => Me.Portrait.Picture = mine.sprite.Picture, null, PictureQueryType.LARGE, PortraitPixels, PortraitPixels);
        // Anybody's is on the web, too.
        foreach (var (person, friend) in Friends.Zip(Network.FacebookFriends ?? []))
        {
            Network.GetFacebookProfilePictureByWWWRequest(
                friend.facebookID, PictureQueryType.NORMAL, PortraitPixels, PortraitPixels, it => person.Portrait.Picture = it.sprite.Picture, null);
        }
    }

    public void FindFriends() => Network.OpenFriendFinderDialog(null, null);

    public void Post() => Network.ShareLinkPhoto(Network.CustomFacebookUserInfo?.fullName ?? "Ada");

    private static void Show(Person person, CustomFacebookUserInfo info)
    {
        person.Frame.SetActive(true);
        person.Name.Text = info.fullName;
    }
}

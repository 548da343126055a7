using System.Numerics;

namespace Duvanto;

/// <summary>The social network as the game sees it: the player, the friends and their portraits.</summary>
public static class SocialNetworkScene
{
    public const string Name = "SocialNetwork";

    private const int Friends = 4;
    private const float PortraitSize = 180;

    public static void Build(Scene scene)
    {
        var page = new ToolPage("Social network");
        var show = page.Canvas.Add<SocialNetworkShow>();
        var people = Make.Box("People", page.Canvas);
        show.Me = Person(people, new Vector2(0, -310), PortraitSize * 1.2f);
        for (var i = 0; i < Friends; i++)
            show.Friends.Add(Person(people, new Vector2((i - (Friends - 1) / 2f) * 250, -620), PortraitSize));
        ToolPage.AddButtons(
            page.Canvas, -830, ("Log in", show.LogIn), ("The player", show.ShowMe), ("Friends", show.ShowFriends), ("Portraits", show.ShowPortraits),
            ("Find friends", show.FindFriends), ("Post", show.Post));
    }

    private static SocialNetworkShow.Person Person(SceneObject parent, Vector2 place, float size)
    {
        var frame = Make.Portrait("Portrait", parent, "blue", size);
        frame.Rect.Place(Theme.Top, place, frame.Rect.SizeDelta);
        var name = Make.Label("Name", parent, "", Theme.SmallestSize);
        name.Rect.Place(Theme.Top, place - new Vector2(0, size / 2 + 56), new Vector2(240, 56));
        frame.Object.SetActive(false);
        return new(frame.Object, frame.Object.Child("Avatar")!.Get<RawImage>()!, name);
    }
}

using System.Numerics;

namespace Samples;

/// <summary>As whom one plays online. A press hides the player from those who look for somebody to invite, or shows it again; the badge says which.</summary>
public static class OwnPlayer
{
    public static void Build(SceneObject canvas)
    {
        var button = Make.PictureButton("OwnPlayer", canvas);
        button.Object.Rect!.Place(Theme.Centre, new Vector2(0, -800), new Vector2(420, 230));
        button.Clicked.Bind(button.Object.Add<UserAvatarController>().ToggleOnlineState);
        Round("Avatar").Add<UserAvatarImageUpdater>(avatar => avatar.size = ResourceSize.LARGE);
        Round("Presence").Add<UserAvatarStatusUpdater>(badge => badge.size = ResourceSize.LARGE);
        var name = Make.Label("OwnName", button.Object, "", Theme.SmallestSize, bold: true);
        name.Rect.Place(Theme.Centre, new Vector2(0, -85), new Vector2(420, 56));
        name.Object.Add<UserDisplayNameController>();

        SceneObject Round(string what)
        {
            var picture = Make.Box(what, button.Object).Add<RawImage>();
            picture.IsTouchTarget = false;
            picture.Rect.Place(Theme.Centre, new Vector2(0, 30), new Vector2(150));
            return picture.Object;
        }
    }
}

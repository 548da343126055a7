using System.Numerics;

namespace Samples;

public static class AboutScene
{
    public static void Build<TSample>() where TSample : ISample
    {
        var it = Make.Canvas(TSample.Prefix + "About", SceneActivator.BuildContent());
        var about = it.Add<AboutSceneController<TSample>>();
        Make.Background(it);
        Make.PageHead(it, "About", about.OnBack).Back.Object.Add<PressedByBackKey>();
        var emblem = Make.Box("Emblem", it);
        emblem.Rect!.Place(Theme.Centre, new Vector2(0, 250), new Vector2(900, 330));
        TSample.BuildEmblem(emblem);
        about.velmarSdkVersionText = Version("VelmarSdkVersion", -100);
        about.sdkVersionText = Version("SdkVersion", -290);

        Label Version(string name, float y)
        {
            var label = Make.Label(name, it, "");
            label.Color = Theme.QuietText;
            label.Rect.Place(Theme.Centre, new Vector2(0, y), new Vector2(900, 130));
            return label;
        }
    }
}

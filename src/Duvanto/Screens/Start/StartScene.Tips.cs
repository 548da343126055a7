using System.Numerics;

namespace Duvanto;

/// <summary>The tips on the board's frame.</summary>
public static partial class StartScene
{
    /// <summary>From the board's middle to the middle of its upper frame.</summary>
    private const float FrameDistance = 497 * BoardScale;

    private const float FrameLength = 1290;
    private const float TipsSpeed = 45;

    /// <summary>At the screen's left edge, seen from the middle of the frame.</summary>
    private const float FirstWords = -572;

    /// <summary>A tip runs along the frame like an inscription. Without one the frame is just wood.</summary>
    private static void BuildTips(SceneObject body, Image board)
    {
        var strip = Make.Box("Tips", body);
        strip.Rect!.Place(Theme.Centre, boardCentre + Tilted(new Vector2(0, FrameDistance)), new Vector2(FrameLength, 72));
        strip.LocalRotation = Rotation.AboutZ(TiltDegrees);
        var row = Make.Box("Row", strip);
        row.ClipsChildren = true;
        row.Add<Appear>(appear => (appear.Seconds, appear.From) = (0.8f, 1));
        var between = Make.Box("Between", row);
        between.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(92, 72));
        var disc = Make.Box("Disc", between).Add<Image>();
        disc.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(38));
        disc.Object.Add<OwnDisc>().Look = "tie";
        var tip = Make.Label("Tip", row, "", Theme.SmallestSize);
        tip.Color = Theme.OnWood;
        tip.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(500, 72));
        disc.Reach = tip.Reach = Reach.Window;
        var text = strip.Add<ScrollingTextScript>(tips =>
        {
            (tips.mainObj, tips.maskParentObj, tips.textObj, tips.intervalObj) = (row, row, tip, between);
            (tips.minTextFieldWidth, tips.textWidthChangeStep, tips.scrollSpeed) = (200, 20, TipsSpeed);
        });
        row.Add<Inscription>(it => (it.Text, it.Start) = (text, FirstWords));
        CoverEnd("left", -1).Reach = Reach.Window;
        CoverEnd("right", 1).Object.Add<SeenBesideScreen>(it => it.Choose());

        RawImage CoverEnd(string name, int side)
        {
            var end = Make.Box(name, body).Add<RawImage>();
            end.IsTouchTarget = false;
            end.AlphaMask = Resources.Picture($"Pictures/Interface/frame-end-{name}");
            end.Object.Add<FrameEnd>().Board = board;
            end.Rect.Place(Theme.Centre, boardCentre + Tilted(new Vector2(side * (FrameLength / 2 - 80), FrameDistance)), new Vector2(220, 130));
            return end;
        }
    }
}

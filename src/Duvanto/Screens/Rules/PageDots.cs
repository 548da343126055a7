using System.Numerics;

namespace Duvanto;

/// <summary>A row of dots, one for each page. That of the page that is open lights up.</summary>
public sealed class PageDots : Component
{
    private const float Distance = 48;
    private const float Size = 26;
    private const float Quiet = 0.3f;
    private const float Seconds = 0.2f;

    private readonly List<Image> dots = [];

    public ZelTutorialController? Pages { get; set; }

    protected override void OnCreated()
    {
        var count = Pages!.tutorialPages.Count;
        for (var i = 0; i < count; i++)
        {
            var dot = Make.Picture("Dot", Object, "Pictures/Interface/knob");
            dot.Rect.Place(Theme.Centre, new Vector2((i - (count - 1) / 2f) * Distance, 0), new Vector2(Size));
            dots.Add(dot);
        }
    }

    protected override void OnEnabled() => Light(1);

    protected override void OnFrame() => Light((1 - Quiet) * Time.RealDelta / Seconds);

    private void Light(float step)
    {
        for (var i = 0; i < dots.Count; i++)
            dots[i].Color = Color.White.WithAlpha(Math.Clamp(dots[i].Color.A + (i == Pages!.currentPage ? step : -step), Quiet, 1));
    }
}

using System.Numerics;

namespace Phone;

/// <summary>Shows the banners that are in view, below all sheets.</summary>
internal sealed class BannerLayer : Component
{
    private const int BelowSheets = -1;
    private const float FadeSeconds = 0.25f;

    /// <summary>So long a worker has to draw the next picture: the game below it must not stop.</summary>
    private const float DrawSeconds = 0.5f;

    private readonly List<View> views = [];

    /// <summary>Something lies above the game: nobody sees a banner, and nobody means to press one.</summary>
    private static bool IsCovered => Overlay.Cover != OverlayCover.Nothing;

    public Action<Placement, CompanionGame>? Pressed { get; set; }

    /// <summary>Called once for each advertisement, when it is first drawn.</summary>
    public Action<Placement>? Seen { get; set; }

    private sealed class View(Placement placement, SceneObject it)
    {
        public Placement Placement => placement;

        public SceneObject It => it;

        /// <summary>What is shown soon, still hidden.</summary>
        public (CompanionGame Game, SceneObject Face)? Next { get; set; }

        public float SecondsToNext { get; set; }

        /// <summary>What is shown, and what fades below it.</summary>
        public (CompanionGame Game, CanvasGroup Face)? Now { get; set; }

        public CanvasGroup? Before { get; set; }
    }

    public void Add(Placement placement)
    {
        var it = SheetParts.Box(placement.Name, Object);
        it.SetActive(false);
        views.Add(new View(placement, it));
    }

    protected override void OnCreated() => Object.Add<Canvas>().SortingOrder = BelowSheets;

    protected override void OnFrame()
    {
        foreach (var view in views)
        {
            var placement = view.Placement;
            view.It.SetActive(placement is { IsInView: true, Loaded: not null });
            if (!view.It.Active)
                continue;
            Put(view);
            Change(view, placement.Loaded!);
            Fade(view);
            if (IsCovered || placement.IsSeen || view.Now?.Game != placement.Loaded)
                continue;
            placement.IsSeen = true;
            Seen?.Invoke(placement);
        }
    }

    private void Put(View view)
    {
        var (placement, rect) = (view.Placement, view.It.Rect!);
        var scale = Object.Get<Canvas>()!.ScaleFactor;
        var size = placement.Size.InPixels();
        if (placement.Corner is { } corner)
        {
            rect.Pivot = new Vector2(0, 1);
            rect.Place(rect.Pivot, corner / scale * new Vector2(1, -1), size / scale);
            return;
        }
        rect.Pivot = placement.Alignment;
        // Offsets count inwards.
        var inwards = new Vector2(placement.Alignment.X > 0.5f ? -1 : 1, placement.Alignment.Y > 0.5f ? -1 : 1);
        rect.Place(placement.Alignment, placement.Offset * inwards / scale, size / scale);
    }

    private void Change(View view, CompanionGame game)
    {
        if (view.Now?.Game == game)
            return;
        if (view.Next?.Game != game)
        {
            view.Next?.Face.Destroy();
            view.Next = (game, MakeFace(view, game));
            view.SecondsToNext = view.Now is null ? 0 : DrawSeconds;
        }
        view.SecondsToNext -= Time.RealDelta;
        if (view.SecondsToNext > 0)
            return;
        view.Before.OrNone()?.Object.Destroy();
        view.Before = view.Now?.Face;
        var face = view.Next!.Value.Face;
        face.SetActive(true);
        view.Now = (game, face.Get<CanvasGroup>()!);
        view.Next = null;
    }

    private SceneObject MakeFace(View view, CompanionGame game)
    {
        var face = GamePictures.Banner(view.It, game, isTall: view.Placement.Size is PlacementSize.Banner300x250 or PlacementSize.MultiSizeBanner);
        face.SetActive(false);
        face.Add<Button>(button => button.PressedScale = 0.985f).Clicked.Add(() =>
        {
            if (!IsCovered)
                Pressed?.Invoke(view.Placement, game);
        });
        face.Add<CanvasGroup>().Alpha = 0;
        World.Current.Prepare(face);
        return face;
    }

    private static void Fade(View view)
    {
        var face = view.Now!.Value.Face;
        face.Alpha = Math.Min(1, face.Alpha + Time.RealDelta / FadeSeconds);
        if (face.Alpha < 1 || !view.Before.Exists())
            return;
        view.Before.Object.Destroy();
        view.Before = null;
    }
}

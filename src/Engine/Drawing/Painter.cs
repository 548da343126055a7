using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Draws the scenes: sprites, texts and canvases in one order, each canvas with its tree of widgets.</summary>
internal sealed class Painter
{
    private readonly List<Item> items = [];
    private SKRect frame;
    private bool isInMargins;

    public Painter() => Brush = new SpriteBrush(Stamps);

    public StampStore Stamps { get; } = new();

    public SpriteBrush Brush { get; }

    /// <summary>The last frame didn't fill its window.</summary>
    public bool HasMargins { get; private set; }

    /// <summary>A sprite, a text or a canvas, with its place in the order.</summary>
    private readonly record struct Item(int Layer, int Order, float Depth, int Number, Component What) : IComparable<Item>
    {
        public int CompareTo(Item other)
        {
            var result = Layer.CompareTo(other.Layer);
            if (result == 0)
                result = Order.CompareTo(other.Order);
            if (result == 0)
                result = other.Depth.CompareTo(Depth);
            return result != 0 ? result : Number.CompareTo(other.Number);
        }
    }

    /// <summary>Begins a picture of width × height device pixels.</summary>
    /// <param name="patient">For a picture to keep, not a frame: everything as sharp as can be, however long it takes.</param>
    public void Begin(int width, int height, bool patient)
    {
        var logical = World.Current.Screen.Size;
        frame = Fit(logical, width, height);
        HasMargins = frame.Width < width || frame.Height < height;
        Brush.BeginFrame();
        Stamps.BeginFrame(Math.Min(frame.Width / Canvas.Reference.X, frame.Height / Canvas.Reference.Y), patient);
    }

    /// <summary>Sets the canvas to logical pixels, y down from the upper left corner of the screen.</summary>
    public void UseScreen(SKCanvas canvas)
    {
        var logical = World.Current.Screen.Size;
        canvas.SetMatrix(SKMatrix.CreateScaleTranslation(frame.Width / logical.X, frame.Height / logical.Y, frame.Left, frame.Top));
        canvas.ClipRect(new SKRect(0, 0, logical.X, logical.Y));
    }

    /// <summary>The largest rectangle of the screen's shape, on whole pixels, with bars around it.</summary>
    public static SKRect Fit(Vector2 logical, int width, int height)
    {
        var scale = Math.Min(width / logical.X, height / logical.Y);
        var size = new Vector2(MathF.Round(logical.X * scale), MathF.Round(logical.Y * scale));
        return SKRect.Create(MathF.Floor((width - size.X) / 2), MathF.Floor((height - size.Y) / 2), size.X, size.Y);
    }

    /// <summary>The canvases of the layer above all scenes.</summary>
    public void PaintOverlay(SKCanvas canvas)
    {
        if (HasMargins)
        {
            isInMargins = true;
            canvas.Save();
            canvas.ResetMatrix();
            canvas.ClipRect(frame, SKClipOperation.Difference);
            PaintPlanes(canvas);
            canvas.Restore();
            isInMargins = false;
        }
        PaintPlanes(canvas);

        void PaintPlanes(SKCanvas canvas)
        {
            var planes = World.Current.Canvases.Ordered(ofOverlay: true);
            for (var i = 0; i < planes.Count; i++)
            {
                var depth = canvas.Save();
                canvas.ResetMatrix();
                PaintCanvas(canvas, new Lens(null, frame), planes[i]);
                canvas.RestoreToCount(depth);
            }
        }
    }

    /// <param name="canvas">Its matrix is replaced.</param>
    public void PaintScenes(SKCanvas canvas)
    {
        var camera = Camera.Main;
        var lens = new Lens(camera, frame);
        var depth = canvas.Save();
        canvas.ResetMatrix();
        if (!lens.Area.Contains(canvas.DeviceClipBounds))
            canvas.Clear(World.Current.Screen.Surroundings.ToSkia());
        Gather(lens);
        if (HasMargins)
        {
            isInMargins = true;
            canvas.Save();
            canvas.ClipRect(frame, SKClipOperation.Difference);
            PaintItems(canvas, lens);
            canvas.Restore();
            isInMargins = false;
        }
        canvas.ClipRect(lens.Area);
        canvas.Clear((camera?.Background ?? Color.Black).WithAlpha(1).ToSkia());
        PaintItems(canvas, lens);
        items.Clear();
        canvas.RestoreToCount(depth);
    }

    private void PaintItems(SKCanvas canvas, in Lens lens)
    {
        foreach (var item in items)
        {
            var depth = canvas.Save();
            try
            {
                if (item.What is Canvas plane)
                    PaintCanvas(canvas, plane.Camera == Camera.Main ? lens : new Lens(plane.Camera, frame), plane);
                else if (item.What is Renderer renderer && IsSeenHere(renderer.Reach) && AlphaAt(renderer.Object) is > 0 and var alpha)
                    renderer.Paint(canvas, lens, renderer.Color with { A = renderer.Color.A * alpha });
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"{item.What}, drawing");
            }
            canvas.RestoreToCount(depth);
        }
    }

    private bool IsSeenHere(Reach reach) => reach != (isInMargins ? Reach.Screen : Reach.Margins);

    private void Gather(in Lens lens)
    {
        foreach (var it in Renderer.Live.Value!)
        {
            if (it is { IsVisible: true, HasContent: true, Color.A: > 0 })
                items.Add(new Item(it.SortingLayer, it.SortingOrder, lens.DepthOf(it.Object.Position), items.Count, it));
        }
        var canvases = World.Current.Canvases.Ordered();
        for (var i = 0; i < canvases.Count; i++)
        {
            var canvas = canvases[i];
            items.Add(new Item(canvas.SortingLayer ?? int.MaxValue, canvas.SortingOrder, canvas.Distance, items.Count, canvas));
        }
        CollectionsMarshal.AsSpan(items).Sort();
    }

    private void PaintCanvas(SKCanvas canvas, in Lens lens, Canvas plane)
    {
        if (!isInMargins)
            canvas.ClipRect(lens.Area);
        for (var above = plane.Object.Parent; above is not null; above = above.Parent)
        {
            if (above.ClipsChildren)
                Clip(canvas, lens, above);
        }
        PaintTree(canvas, lens, plane.Object, AlphaAt(plane.Object.Parent));
    }

    private void PaintTree(SKCanvas canvas, in Lens lens, SceneObject it, float alpha)
    {
        alpha *= AlphaOf(it);
        if (alpha <= 0)
            return;
        if (alpha < 1 && it.Get<CanvasGroup>() is { FadesAsOne: true } && HasParts(it))
        {
            PaintParts(Brush.Layers.Begin(canvas, alpha), lens, it, 1);
            Brush.Layers.End(canvas, alpha);
        }
        else
        {
            PaintParts(canvas, lens, it, alpha);
        }
    }

    /// <summary>A single widget fades as one without a layer.</summary>
    private static bool HasParts(SceneObject it)
    {
        var widgets = 0;
        for (var i = 0; i < it.Components.Count; i++)
            widgets += it.Components[i] is Widget ? 1 : 0;
        return widgets > 1 || it.Children.Count > 0;
    }

    /// <summary>An object's own widgets, and what lies below it.</summary>
    private void PaintParts(SKCanvas canvas, in Lens lens, SceneObject it, float alpha)
    {
        PaintWidgets(canvas, lens, it, alpha);
        if (it.Children.Count == 0)
            return;
        var depth = canvas.SaveCount;
        if (it.ClipsChildren)
        {
            canvas.Save();
            Clip(canvas, lens, it);
        }
        for (var i = 0; i < it.Children.Count; i++)
        {
            var child = it.Children[i];
            if (child.Active && child.Get<Canvas>() is null or { IsPartOfTree: true })
                PaintTree(canvas, lens, child, alpha);
        }
        canvas.RestoreToCount(depth);
    }

    private void PaintWidgets(SKCanvas canvas, in Lens lens, SceneObject it, float alpha)
    {
        if (it.Rect is not { } rect)
            return;
        for (var i = 0; i < it.Components.Count; i++)
        {
            if (it.Components[i] is not Widget { IsLive: true } widget || !IsSeenHere(widget.Reach))
                continue;
            var tint = widget.Color with { A = widget.Color.A * alpha };
            var size = rect.Size;
            if (tint.A <= 0 || !lens.TryMap(it, rect.LocalMin + size with { X = 0 }, Vector2.One, size, out var matrix))
                continue;
            canvas.SetMatrix(matrix);
            widget.Paint(canvas, size, tint);
        }
    }

    private static void Clip(SKCanvas canvas, in Lens lens, SceneObject it)
    {
        if (it.Rect is not { } rect)
            return;
        var size = rect.Size;
        if (lens.TryMap(it, rect.LocalMin + size with { X = 0 }, Vector2.One, size, out var matrix))
            canvas.SetMatrix(matrix);
        else
            size = Vector2.Zero;
        canvas.ClipRect(new SKRect(0, 0, size.X, size.Y));
    }

    /// <summary>What the groups on and above an object leave of it.</summary>
    private static float AlphaAt(SceneObject? it)
    {
        float alpha = 1;
        for (; it is not null; it = it.Parent)
            alpha *= AlphaOf(it);
        return alpha;
    }

    private static float AlphaOf(SceneObject it) => it.Get<CanvasGroup>() is { Enabled: true } group ? group.Alpha : 1;
}

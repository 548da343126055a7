using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A look as a bitmap.</summary>
/// <param name="scale">The store's when it was made.</param>
internal sealed class Stamp(SKImage image, float scale) : IDisposable
{
    public SKImage Image { get; } = image;

    public int Width { get; } = image.Width;

    public int Height { get; } = image.Height;

    public float Scale => scale;

    public int LastSeen { get; set; }

    /// <summary>A bitmap is large and its object small: the collector of garbage would let many pile up.</summary>
    public void Dispose() => Image.Dispose();
}

/// <summary>
/// A cache: keeps looks as bitmaps of exactly the size at which they are seen: so they are sharp, and drawing them is copying.
/// While a size changes from frame to frame the nearest bitmap there is serves; once it stays, a worker renders the right one.
/// </summary>
internal sealed class StampStore
{
    /// <summary>Frames after which a bitmap that nothing shows may be let go.</summary>
    private const int KeptFrames = 900;

    /// <summary>The same for one that was made for a window of another size and has a successor.</summary>
    private const int OutgrownFrames = 30;

    /// <summary>As long as all together hold fewer pixels, all stay: screens come back.</summary>
    private const long FreePixels = 32 << 20;

    /// <summary>What is made ahead leaves processors to what goes on meanwhile.</summary>
    private static readonly ParallelOptions someWorkers = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    private readonly Dictionary<Look, Entry> entries = [];
    private readonly ConcurrentQueue<(Look Look, SKImage Image, int Version)> rendered = new();
    private readonly HashSet<(Look Look, int Width, int Height)> missing = [];
    private readonly List<Look> unseen = [];
    private int frame;

    private sealed class Entry
    {
        public List<Stamp> Stamps { get; } = [];

        public List<Wish> Wishes { get; } = [];

        public int Version { get; set; }
    }

    private sealed record Wish(int Width, int Height)
    {
        public int LastUttered { get; set; }

        public bool IsBeingMet { get; set; }
    }

    /// <summary>Device pixels for each picture pixel in the last frame, for what is shown at its own size; 0 before the first.</summary>
    public float Scale { get; private set; }

    /// <summary>Every bitmap is rendered at its exact size at once, however long it takes: for captures.</summary>
    public bool IsPatient { get; private set; }

    public void BeginFrame(float scale, bool patient)
    {
        frame++;
        Scale = scale;
        IsPatient = patient;
        TakeRendered();
        if (frame % 256 == 0)
            LetGo();
    }

    /// <summary>Renders a whole picture as it will first be seen. From any thread.</summary>
    public void Prepare(Picture picture, float scale)
    {
        if (scale <= 0)
            scale = Scale;
        if (scale <= 0)
            return;
        var look = Look.Of(picture);
        var (width, height) = OwnSize(look, scale);
        RenderAside(look, width, height);
    }

    /// <summary>Lets workers render these looks as they will first be seen, each at its size in canvas units.</summary>
    public void Prepare(IEnumerable<(Look Look, Vector2 Size)> wanted)
    {
        if (Scale <= 0)
            return;
        // Where no frame is drawn for long, as in tests, nobody else takes them over.
        TakeRendered();
        HashSet<(Look Look, int Width, int Height)> lacking = [];
        foreach (var (look, size) in wanted)
        {
            var (width, height) = SpriteBrush.ToPixels(size * Scale);
            if (!EntryOf(look).Stamps.Exists(stamp => stamp.Width == width && stamp.Height == height))
                lacking.Add((look, width, height));
        }
        Task.Run(() => Parallel.ForEach(lacking, someWorkers, it => RenderAside(it.Look, it.Width, it.Height)));
    }

    /// <summary>
    /// The best bitmap there is for that size in device pixels. When nothing can serve, none:
    /// then <see cref="RenderMissing"/> makes it, and the frame is drawn again.
    /// </summary>
    public Stamp? Find(in Look look, int width, int height)
    {
        var entry = EntryOf(look);
        Stamp? nearest = null;
        foreach (var stamp in entry.Stamps)
        {
            if (stamp.Width == width && stamp.Height == height)
            {
                stamp.LastSeen = frame;
                return stamp;
            }
            if (nearest is null || IsBetter(Share(stamp, width, height), Share(nearest, width, height)))
                nearest = stamp;
        }
        if (nearest is null || IsPatient)
        {
            // What is small now is most often growing to its own size.
            var own = OwnSize(look, Scale);
            missing.Add(!IsPatient && own.Width >= width && own.Height >= height ? (look, own.Width, own.Height) : (look, width, height));
            return null;
        }
        Utter(entry, look, width, height, isUrgent: Share(nearest, width, height) < 0.75f);
        nearest.LastSeen = frame;
        return nearest;
    }

    /// <summary>Renders what the frame lacked, all at once on all processors. False when it lacked nothing.</summary>
    public bool RenderMissing()
    {
        if (missing.Count == 0)
            return false;
        Parallel.ForEach(missing, it => RenderAside(it.Look, it.Width, it.Height));
        missing.Clear();
        TakeRendered();
        return true;
    }

    /// <summary>The same while the game goes on.</summary>
    public AsyncOperation RenderMissingAside()
    {
        (Look Look, int Width, int Height)[] wanted = [.. missing];
        missing.Clear();
        return new WorkerTask(() => Parallel.ForEach(wanted, it => RenderAside(it.Look, it.Width, it.Height)), "Rendering for a capture");
    }

    /// <summary>The smallest of those that are large enough, or else the largest.</summary>
    private static bool IsBetter(float share, float than) => than < 1 ? share > than : share >= 1 && share < than;

    /// <summary>How much of the needed fineness a bitmap has.</summary>
    private static float Share(Stamp stamp, int width, int height) => Math.Min(stamp.Width / (float)width, stamp.Height / (float)height);

    private static (int Width, int Height) OwnSize(in Look look, float scale)
    {
        var size = Vector2.Clamp(look.Size * scale, Vector2.One, new Vector2(SpriteBrush.LongestSide));
        return ((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
    }

    private Entry EntryOf(in Look look)
    {
        if (!entries.TryGetValue(look, out var entry))
            entries[look] = entry = new Entry { Version = look.Picture.Version };
        if (entry.Version != look.Picture.Version)
        {
            Drop(entry, static _ => true);
            entry.Version = look.Picture.Version;
        }
        return entry;
    }

    /// <summary>A size that a second frame asks for is there to stay. What looks poor meanwhile doesn't wait for that.</summary>
    private void Utter(Entry entry, Look look, int width, int height, bool isUrgent)
    {
        var wish = entry.Wishes.Find(wish => wish.Width == width && wish.Height == height);
        if (wish is null)
        {
            entry.Wishes.RemoveAll(wish => !wish.IsBeingMet && wish.LastUttered < frame - 1);
            entry.Wishes.Add(wish = new Wish(width, height) { LastUttered = frame });
        }
        if (!wish.IsBeingMet && (wish.LastUttered < frame || isUrgent && !entry.Wishes.Exists(static wish => wish.IsBeingMet)))
        {
            wish.IsBeingMet = true;
            Task.Run(() => RenderAside(look, width, height));
        }
        wish.LastUttered = frame;
    }

    private void RenderAside(Look look, int width, int height)
    {
        try
        {
            var version = look.Picture.Version;
            rendered.Enqueue((look, look.Render(width, height), version));
        }
        catch (Exception failure)
        {
            Log.Failure(failure, "Rendering a picture");
        }
    }

    private void TakeRendered()
    {
        while (rendered.TryDequeue(out var done))
        {
            var (look, image, version) = done;
            var entry = EntryOf(look);
            entry.Wishes.RemoveAll(wish => wish.Width == image.Width && wish.Height == image.Height);
            if (version != entry.Version || entry.Stamps.Exists(stamp => stamp.Width == image.Width && stamp.Height == image.Height))
            {
                image.Dispose();
                continue;
            }
            Drop(entry, stamp => stamp.Scale != Scale && stamp.LastSeen < frame - OutgrownFrames);
            entry.Stamps.Add(new Stamp(image, Scale) { LastSeen = frame });
        }
    }

    private static void Drop(Entry entry, Predicate<Stamp> isOver) => entry.Stamps.RemoveAll(stamp =>
    {
        if (!isOver(stamp))
            return false;
        stamp.Dispose();
        return true;
    });

    private void LetGo()
    {
        long pixels = 0;
        foreach (var entry in entries.Values)
        {
            foreach (var stamp in entry.Stamps)
                pixels += (long)stamp.Width * stamp.Height;
        }
        if (pixels < FreePixels)
            return;
        foreach (var (look, entry) in entries)
        {
            Drop(entry, stamp => stamp.LastSeen < frame - KeptFrames);
            if (entry.Stamps.Count == 0)
                unseen.Add(look);
        }
        foreach (var look in unseen)
            entries.Remove(look);
        unseen.Clear();
    }
}

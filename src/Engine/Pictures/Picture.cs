using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image. One made from SVG keeps its vectors, so that it is sharp at whatever size it is drawn.
/// Pixels are counted from the lower left.
/// </summary>
public sealed class Picture
{
    /// <summary>Larger ones are refused: a small file can claim a size that no memory holds.</summary>
    private const int MostPixels = 1 << 26;

    private static readonly SKColorType order = SKColorType.Bgra8888;

    private VectorArt? vectors;
    private uint[]? pixels;
    private Copied? copied;

    /// <summary>An empty, transparent one.</summary>
    public Picture(int width, int height) : this(new uint[width * height], width, height) { }

    /// <summary>One of a single colour.</summary>
    public Picture(int width, int height, Color colour) : this(width, height) => Array.Fill(pixels!, (uint)colour.ToSkia());

    private Picture(uint[] pixels, int width, int height)
    {
        this.pixels = pixels;
        Width = width;
        Height = height;
    }

    private Picture(VectorArt vectors)
    {
        this.vectors = vectors;
        Width = vectors.Width;
        Height = vectors.Height;
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Grows with every change of its pixels.</summary>
    internal int Version { get; private set; }

    public Color this[int x, int y]
    {
        get
        {
            var value = Pixels[PlaceOf(x, y)];
            return new Color((value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f, (value >> 24) / 255f);
        }
        set
        {
            var place = PlaceOf(x, y);
            var colour = value.ToSkia();
            Pixels[place] = (uint)colour;
            vectors = null;
            Version++;
        }
    }

    /// <summary>From the bytes of a PNG or JPEG file. None when they are neither.</summary>
    public static Picture? FromBytes(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null || (long)codec.Info.Width * codec.Info.Height is <= 0 or > MostPixels)
            return null;
        var picture = new Picture(codec.Info.Width, codec.Info.Height);
        return picture.Access((info, start) => codec.GetPixels(info, start)) is SKCodecResult.Success or SKCodecResult.IncompleteInput
            ? picture
            : null;
    }

    /// <summary>From an SVG text of the kind that the game's art is written in.</summary>
    public static Picture FromSvg(string text) => new(new VectorArt(text));

    /// <param name="isFleeting">Made ten times as fast and several times as large: for what is read at once, not for a file.</param>
    public byte[] ToPng(bool isFleeting = false) => Access((info, start) =>
    {
        using var map = new SKPixmap(info, start);
        using var data = map.Encode(isFleeting ? new SKPngEncoderOptions(SKPngEncoderFilterFlags.NoFilters, 0) : SKPngEncoderOptions.Default);
        return data?.ToArray() ?? throw new InvalidOperationException($"A picture of {Width}×{Height} can't be a PNG file.");
    });

    public Picture Copy() => new((uint[])Pixels.Clone(), Width, Height);

    /// <summary>A picture of a text, as large as the room that the settings give it.</summary>
    public static Picture OfText(string text, in TextSettings settings, Color colour)
    {
        var size = settings.Extent * settings.ScaleFactor;
        var writer = new TextGenerator();
        writer.Generate(text, settings);
        using var layout = writer.Layout;
        using var paint = new SKPaint { IsAntialias = true, Color = colour.ToSkia() };
        return Drawn((int)size.X, (int)size.Y, canvas => layout?.Draw(canvas, paint));
    }

    /// <summary>The whole picture at another size.</summary>
    public Picture Resized(int width, int height) => Drawn(width, height, canvas =>
    {
        canvas.Scale(width / (float)Width, height / (float)Height);
        Paint(canvas);
    });

    /// <summary>
    /// Does now what would otherwise delay the first frame that shows it. Meant for worker threads.
    /// </summary>
    /// <param name="scale">Device pixels for each of its own; 0 stands for the size that the last frame used.</param>
    public void Prepare(float scale = 0)
    {
        vectors?.Load();
        World.Running?.Stamps.Prepare(this, scale);
    }

    /// <summary>Whether there is anything to draw: of an SVG text only the size is read at first. Meant for worker threads.</summary>
    internal bool IsSound() => vectors?.Load() ?? true;

    /// <summary>A picture of what <paramref name="draw"/> draws.</summary>
    internal static Picture Drawn(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, order, SKAlphaType.Premul));
        draw(surface.Canvas);
        var picture = new Picture(width, height);
        picture.Access((info, start) => surface.ReadPixels(info, start, info.RowBytes, 0, 0));
        return picture;
    }

    /// <summary>Draws the whole picture into (0, 0) to (width, height), y down. From any thread.</summary>
    internal void Paint(SKCanvas canvas)
    {
        if (vectors is { } art)
        {
            art.Paint(canvas);
            return;
        }
        var matrix = canvas.TotalMatrix;
        canvas.DrawImage(Image, 0, 0, Math.Max(Math.Abs(matrix.ScaleX), Math.Abs(matrix.ScaleY)) switch
        {
            < 1 => new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear),
            1 => new SKSamplingOptions(SKFilterMode.Nearest),
            _ => new SKSamplingOptions(SKCubicResampler.CatmullRom),
        });
    }

    /// <summary>The pixels as they were at a version, for drawing: a worker may copy them while they change.</summary>
    private sealed record Copied(SKImage Image, int Version);

    private SKImage Image
    {
        get
        {
            var (last, version) = (copied, Version);
            if (last?.Version != version)
                copied = last = new Copied(Access((info, start) => SKImage.FromPixelCopy(info, start)), version);
            return last.Image;
        }
    }

    private uint[] Pixels
    {
        get
        {
            if (pixels is null)
                pixels = Drawn(Width, Height, Paint).pixels;
            return pixels!;
        }
    }

    private int PlaceOf(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height
        ? (Height - 1 - y) * Width + x
        : throw new ArgumentOutOfRangeException($"({x}, {y}) lies outside a picture of {Width}×{Height}.");

    private T Access<T>(Func<SKImageInfo, IntPtr, T> use)
    {
        var pin = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        try
        {
            return use(new SKImageInfo(Width, Height, order, SKAlphaType.Unpremul), pin.AddrOfPinnedObject());
        }
        finally
        {
            pin.Free();
        }
    }
}

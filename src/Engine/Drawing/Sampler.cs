using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Turns bitmaps, also into perspective: smoothly, with soft edges, and four times as fast as a canvas does without a graphics card.
/// Bitmaps have 32 bits a pixel and colours that are multiplied by their alpha.
/// </summary>
internal static class Sampler
{
    /// <summary>So many pixels of a row in perspective count as straight.</summary>
    private const int Straight = 16;

    private const int One = 1 << 16;

    /// <summary>Fills so much of the target, from its upper left corner on.</summary>
    /// <param name="toSource">From the target's pixels to the source's.</param>
    /// <param name="isRough">Takes whole pixels of the source, which is faster still.</param>
    public static void Sample(SKPixmap source, SKPixmap target, int width, int height, in SKMatrix toSource, bool isRough)
    {
        var from = source.GetPixelSpan<uint>();
        var to = target.GetPixelSpan<uint>();
        var (stride, rowLength) = (source.RowBytes / sizeof(uint), target.RowBytes / sizeof(uint));
        for (var y = 0; y < height; y++)
        {
            var row = to.Slice(y * rowLength, width);
            var line = new Line(toSource, y + 0.5f);
            var (start, end) = line.Inside(source.Width, source.Height, row.Length);
            row[..start].Clear();
            row[end..].Clear();
            while (start < end)
            {
                var length = line.IsStraight ? end - start : Math.Min(Straight, end - start);
                var part = row.Slice(start, length);
                var (first, last) = (line.At(start), line.At(start + length));
                if (isRough)
                    PickStraight(from, stride, source.Width, source.Height, part, first, last);
                else
                    SampleStraight(from, stride, source.Width, source.Height, part, first, last);
                start += length;
            }
        }
    }

    // Full speed from the first call on: the first cards that fly are seen as well.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void SampleStraight(
        ReadOnlySpan<uint> source, int stride, int width, int height, Span<uint> row, (float U, float V) start, (float U, float V) end)
    {
        var (u, v) = ((int)(start.U * One), (int)(start.V * One));
        var (stepU, stepV) = ((int)((end.U - start.U) / row.Length * One), (int)((end.V - start.V) / row.Length * One));
        ref var first = ref Unsafe.AsRef(in source[0]);
        foreach (ref var pixel in row)
        {
            var (left, top) = (u >> 16, v >> 16);
            ulong upper, lower;
            if ((uint)left < (uint)(width - 1) && (uint)top < (uint)(height - 1))
            {
                ref var corner = ref Unsafe.As<uint, byte>(ref Unsafe.Add(ref first, top * stride + left));
                upper = Unsafe.ReadUnaligned<ulong>(ref corner);
                lower = Unsafe.ReadUnaligned<ulong>(ref Unsafe.Add(ref corner, stride * sizeof(uint)));
            }
            else
            {
                upper = PairAt(source, stride, width, height, left, top);
                lower = PairAt(source, stride, width, height, left, top + 1);
            }
            pixel = Mix(upper, lower, (ushort)(u >> 8 & 255), (ushort)(v >> 8 & 255));
            (u, v) = (u + stepU, v + stepV);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void PickStraight(
        ReadOnlySpan<uint> source, int stride, int width, int height, Span<uint> row, (float U, float V) start, (float U, float V) end)
    {
        var (u, v) = ((int)((start.U + 0.5f) * One), (int)((start.V + 0.5f) * One));
        var (stepU, stepV) = ((int)((end.U - start.U) / row.Length * One), (int)((end.V - start.V) / row.Length * One));
        foreach (ref var pixel in row)
        {
            var (x, y) = (u >> 16, v >> 16);
            pixel = (uint)x < (uint)width && (uint)y < (uint)height ? source[y * stride + x] : 0;
            (u, v) = (u + stepU, v + stepV);
        }
    }

    /// <summary>Two neighbours at the source's edge. Beyond it is nothing, which makes the edge soft.</summary>
    private static ulong PairAt(ReadOnlySpan<uint> source, int stride, int width, int height, int x, int y)
    {
        if ((uint)y >= (uint)height)
            return 0;
        ulong left = (uint)x < (uint)width ? source[y * stride + x] : 0;
        ulong right = (uint)(x + 1) < (uint)width ? source[y * stride + x + 1] : 0;
        return left | right << 32;
    }

    /// <summary>A pixel between four: pairs of neighbours in two rows, and how far it lies to the right and down, of 256.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(ulong upper, ulong lower, ushort right, ushort down)
    {
        var above = Vector128.WidenLower(Vector128.CreateScalar(upper).AsByte());
        var below = Vector128.WidenLower(Vector128.CreateScalar(lower).AsByte());
        var column = (above * (ushort)(256 - down) + below * down) >> 8;
        var shares = column * Vector128.Create(0x0001_0001_0001_0001UL * (ulong)(256 - right), 0x0001_0001_0001_0001UL * right).AsUInt16();
        var mixed = (shares + Vector128.Shuffle(shares.AsUInt64(), Vector128.Create(1UL, 0UL)).AsUInt16()) >> 8;
        return Vector128.Narrow(mixed, mixed).AsUInt32().ToScalar();
    }

    /// <summary>The way of one target row through the source.</summary>
    private readonly struct Line(in SKMatrix m, float y)
    {
        private readonly (float Step, float Start) u = (m.ScaleX, m.SkewX * y + m.TransX);
        private readonly (float Step, float Start) v = (m.SkewY, m.ScaleY * y + m.TransY);
        private readonly (float Step, float Start) depth = (m.Persp0, m.Persp1 * y + m.Persp2);

        public bool IsStraight => depth.Step == 0;

        /// <summary>The source pixel whose middle lies left above the middle of target pixel <paramref name="x"/>, and the share beyond it.</summary>
        public (float U, float V) At(int x)
        {
            var middle = x + 0.5f;
            var scale = 1 / (depth.Step * middle + depth.Start);
            return ((u.Step * middle + u.Start) * scale - 0.5f, (v.Step * middle + v.Start) * scale - 0.5f);
        }

        /// <summary>From which pixel to before which one the row meets the source, with its soft edge.</summary>
        public (int Start, int End) Inside(int width, int height, int length)
        {
            var (from, to, away) = (0f, (float)length, depth);
            Keep(u, 0.5f);
            Keep((-u.Step, -u.Start), width + 0.5f);
            Keep(v, 0.5f);
            Keep((-v.Step, -v.Start), height + 0.5f);
            var start = (int)Math.Clamp(MathF.Ceiling(from - 0.5f), 0, length);
            return (start, (int)Math.Clamp(MathF.Floor(to - 0.5f) + 1, start, length));

            // What remains of the row where place + margin × depth is positive.
            void Keep((float Step, float Start) place, float margin)
            {
                var (step, at0) = (place.Step + margin * away.Step, place.Start + margin * away.Start);
                if (step > 0)
                    from = Math.Max(from, -at0 / step);
                else if (step < 0)
                    to = Math.Min(to, -at0 / step);
                else if (at0 <= 0)
                    to = from = 0;
            }
        }
    }
}

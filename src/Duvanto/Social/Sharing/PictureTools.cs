namespace Duvanto;

/// <summary>Puts pictures together, pixel by pixel.</summary>
public static class PictureTools
{
    /// <summary>
    /// Lays a picture over another one, changes that, and gives it back. Where the one below is the more transparent, it is replaced.
    /// </summary>
    /// <param name="x">Of its lower left corner. What would reach beyond the right or upper edge is moved back to it.</param>
    public static Picture BlendOnto(this Picture image, Picture below, int x, int y)
    {
        x = Math.Max(0, Math.Min(x, below.Width - image.Width));
        y = Math.Max(0, Math.Min(y, below.Height - image.Height));
        for (var row = 0; row < Math.Min(image.Height, below.Height); row++)
        {
            for (var column = 0; column < Math.Min(image.Width, below.Width); column++)
            {
                var over = image[column, row];
                if (over.A <= 0)
                    continue;
                var under = below[x + column, y + row];
                var share = under.A <= over.A ? 1 : over.A / under.A;
                below[x + column, y + row] = Color.Lerp(under, over, share).WithAlpha(Math.Max(under.A, over.A));
            }
        }
        return below;
    }

    /// <summary>A new picture in which every pixel is what <paramref name="colour"/> gives for its place.</summary>
    public static Picture Make(int width, int height, Func<int, int, Color> colour)
    {
        var picture = new Picture(width, height);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
                picture[x, y] = colour(x, y);
        }
        return picture;
    }

    /// <summary>The colour between the four pixels around a point, which is given in pixels from the middle of the first one.</summary>
    public static Color Between(this Picture picture, float x, float y)
    {
        var (left, lower) = (Math.Max(0, MathF.Floor(x)), Math.Max(0, MathF.Floor(y)));
        var (right, upper) = (Math.Min(left + 1, picture.Width - 1), Math.Min(lower + 1, picture.Height - 1));
        var share = Math.Clamp(x - left, 0, 1);
        return Color.Lerp(Row(lower), Row(upper), Math.Clamp(y - lower, 0, 1));

        Color Row(float row) => Color.Lerp(picture[(int)left, (int)row], picture[(int)right, (int)row], share);
    }

    /// <summary>The mean of a part of a picture.</summary>
    public static Color Mean(this Picture picture, Range columns, Range rows)
    {
        float r = 0, g = 0, b = 0, a = 0;
        var count = 0;
        for (var y = rows.Start.Value; y < rows.End.Value; y++)
        {
            for (var x = columns.Start.Value; x < columns.End.Value; x++, count++)
            {
                var colour = picture[x, y];
                (r, g, b, a) = (r + colour.R, g + colour.G, b + colour.B, a + colour.A);
            }
        }
        return new Color(r / count, g / count, b / count, a / count);
    }
}

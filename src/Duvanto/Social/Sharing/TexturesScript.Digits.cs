namespace Duvanto;

/// <summary>Numbers as pictures, put together from one picture with the ten digits, which stand there row by row from the top left.</summary>
public sealed partial class TexturesScript
{
    /// <summary>Loaded from the game's folder when the scene gives none.</summary>
    public Picture? fontTexture;

    public bool fontTextureInitialized;
    public int fontStartX;
    public int fontStartY;
    public int fontCharWidth;
    public int fontCharHeight;

    // Between two digits.
    public int fontOffsetX;
    public int fontOffsetY;

    public int fontDigitsPerRow;
    public int fontDigitsPerCol;

    /// <param name="value">Without its sign, if it has one.</param>
    public Picture IntToTexture(int value, float sizeMultiplier)
    {
        if (!fontTextureInitialized)
            InitFontTexture();
        if (fontTexture is null)
            return GenerateEmptyTexture(1, 1);
        var digits = Math.Abs((long)value).ToString();
        var picture = GenerateEmptyTexture(fontCharWidth * digits.Length, fontCharHeight);
        for (var i = 0; i < digits.Length; i++)
        {
            var (row, column) = Math.DivRem(digits[i] - '0', fontDigitsPerRow);
            var digit = GetTextureRegion(
                fontTexture, fontStartX + column * (fontCharWidth + fontOffsetX),
                fontStartY + (fontCharHeight + fontOffsetY) * (fontDigitsPerCol - 1 - row), fontCharWidth, fontCharHeight);
            digit.BlendOnto(picture, i * fontCharWidth, 0);
        }
        return sizeMultiplier == 1
            ? picture
            : ScaleTexture(picture, (int)(picture.Width * sizeMultiplier), (int)(picture.Height * sizeMultiplier));
    }

    /// <summary>Measures where the digits stand: each is surrounded by columns and rows in which nothing is seen.</summary>
    public void InitFontTexture()
    {
        var path = $"{AppContext.BaseDirectory}/Resources/Share/FontImage.png";
        fontTexture ??= LoadPNGFile(path);
        if (fontTexture is not { } font)
        {
            Log.Warning($"InitFontTexture() cannot find font texture under {path}");
            return;
        }
        (fontStartX, fontCharWidth, fontOffsetX, fontDigitsPerRow) = Measure(font.Width, column => IsTexColumnTransparent(font, column));
        (fontStartY, fontCharHeight, fontOffsetY, fontDigitsPerCol) = Measure(font.Height, row => IsTexRowTransparent(font, row));
        fontTextureInitialized = true;
    }

    public bool IsTexColumnTransparent(Picture texture, int colNr) =>
        !Enumerable.Range(0, texture.Height).Any(row => texture[colNr, row].A > 0);

    public bool IsTexRowTransparent(Picture texture, int rowNr) =>
        !Enumerable.Range(0, texture.Width).Any(column => texture[column, rowNr].A > 0);

    /// <summary>Specks and slits of a single line count as nothing.</summary>
    private static (int Start, int Size, int Gap, int Count) Measure(int length, Func<int, bool> isEmpty)
    {
        var start = 0;
        while (start < length - 1 && isEmpty(start))
            start++;
        var (size, gap, count) = (0, length, 0);
        var (inked, blank) = (0, 0);
        for (var i = start; i < length; i++)
        {
            if (i == length - 1 || isEmpty(i))
            {
                blank++;
                if (inked > 1)
                    (size, count) = (Math.Max(size, inked), count + 1);
                inked = 0;
                continue;
            }
            if (blank > 1)
                gap = Math.Min(gap, blank);
            inked++;
            blank = 0;
        }
        return (start, size, gap, count);
    }
}

/*
 * Resizes, blends, loads and cuts out pictures for composing what is shared. ResizeTexture and
 * ScaleTexture build a new picture by working out, for each target pixel, which place in the
 * source it stands for. CaptureTextArea runs as a routine and leaves its result in resultTexture,
 * cut out by GetTextureRegion, where a place outside the picture, even a negative one, gives a
 * clear pixel.
 */
using System.Collections;

namespace Duvanto;

/// <summary>Work on single pictures.</summary>
public sealed partial class TexturesScript
{
    public enum ImageFilterMode { Nearest = 0, Biliner = 1, Average = 2 }

    /// <summary>A part of the screen, from its upper left corner.</summary>
    public PixelArea TextAreaRect = new(25, 25, 250, 100);

    /// <summary>That part as it was kept last.</summary>
    public Picture? resultTexture;

    public static Picture ResizeTexture(Picture pSource, ImageFilterMode pFilterMode, float pScale)
    {
        var (width, height) = ((int)MathF.Round(pSource.Width * pScale), (int)MathF.Round(pSource.Height * pScale));
        // Taken from the rounded sizes, not from the scale: 10 pixels at 0.25 become 2, so the
        // step is 5 and not 4.
        var (stepX, stepY) = ((float)pSource.Width / width, (float)pSource.Height / height);
        return PictureTools.Make(width, height, (x, y) =>
        {
            var (u, v) = (x * stepX, y * stepY);
            // Rounding can reach one past the last pixel, hence the cap for Nearest: 4 pixels
            // doubled to 8 have a step of 0.5, so x = 7 gives 3.5, rounded to 4 and capped to 3.
            return pFilterMode switch
            {
                ImageFilterMode.Nearest => pSource[
                    Math.Min((int)MathF.Round(u), pSource.Width - 1), Math.Min((int)MathF.Round(v), pSource.Height - 1)],
                ImageFilterMode.Biliner => pSource.Between(u, v),
                _ => pSource.Mean(Window(u, stepX / 2, pSource.Width), Window(v, stepY / 2, pSource.Height)),
            };
        });

        // The end is exclusive. At a step of 4, x = 1 averages source pixels 2 to 5, while x = 0
        // would begin at -2 and is cut to 0 and 1.
        static Range Window(float middle, float half, int end) =>
            Math.Max((int)MathF.Floor(middle - half), 0)..Math.Min((int)MathF.Ceiling(middle + half), end);
    }

    public static Picture? LoadPNG(string filePath) => File.Exists(filePath) ? Picture.FromBytes(File.ReadAllBytes(filePath)) : null;

    public Picture? LoadPNGFile(string filePath)
    {
        var picture = LoadPNG(filePath);
        if (picture is null)
            Log.Warning($"Could not load PNG file: {filePath}");
        return picture;
    }

    public bool DoesFileExist(string file) => File.Exists(file);

    /// <summary>White, but nothing of it is seen.</summary>
    public Picture GenerateEmptyTexture(int width, int height) => new(width, height, Color.White.WithAlpha(0));

    /// <summary>
    /// Draws into texture itself, so pass a copy if it is still needed without the image.
    /// </summary>
    public Picture AddImageToTexture(Picture image, Picture texture, int targetX, int targetY) => image.BlendOnto(texture, targetX, targetY);

    public Picture ScaleTexture(Picture source, int targetWidth, int targetHeight) => PictureTools.Make(targetWidth, targetHeight, (x, y) =>
        source.Between((float)x / targetWidth * source.Width - 0.5f, (float)y / targetHeight * source.Height - 0.5f));

    /// <summary>What lies outside the picture stays empty.</summary>
    public Picture GetTextureRegion(Picture texture, int startX, int startY, int regionWidth, int regionHeight) =>
        PictureTools.Make(regionWidth, regionHeight, (x, y) => (uint)(startX + x) < texture.Width && (uint)(startY + y) < texture.Height
            ? texture[startX + x, startY + y]
            : Color.Clear);

    /// <summary>A routine that keeps <see cref="TextAreaRect"/> as it is seen in this frame.</summary>
    public IEnumerator CaptureTextArea()
    {
        // Null until the frame is drawn, so that an earlier capture is not taken for this one.
        resultTexture = null;
        yield return Wait.EndOfFrame;
        var area = TextAreaRect;
        // The area counts from the top, rows from the bottom: on a screen 1080 high, y = 25 and
        // height 100 begin at row 955.
        resultTexture = GetTextureRegion(World.Current.Capture(), area.X, Screen.Height - area.Y - area.Height, area.Width, area.Height);
    }
}

namespace Duvanto;

/// <summary>How the screen differs from the one that something was designed for.</summary>
internal static class ScreenScale
{
    /// <summary>The screen's aspect by the designed one.</summary>
    public static float OfAspect(float designWidth, float designHeight) =>
        (float)Screen.Width / Screen.Height / (designWidth / designHeight);

    /// <summary>
    /// How much smaller one of the two is than the other, along each side. Equal sides leave their value as it was.
    /// Answers the numbers of the cases that applied.
    /// </summary>
    public static List<int> Update(float designWidth, float designHeight, ref float scaleX, ref float scaleY)
    {
        List<int> cases = [];
        if (designHeight < Screen.Height)
        {
            scaleY = designHeight / Screen.Height;
            cases.Add(1);
        }
        if (designHeight > Screen.Height)
        {
            scaleY = Screen.Height / designHeight;
            cases.Add(2);
        }
        if (designWidth > Screen.Width)
        {
            scaleX = Screen.Width / designWidth;
            cases.Add(3);
        }
        if (designWidth < Screen.Width)
        {
            scaleX = designWidth / Screen.Width;
            cases.Add(4);
        }
        return cases;
    }
}

namespace Duvanto;

/// <summary>How much smaller one of screen and design is than the other, along each side.</summary>
internal static class ScreenScale
{
    /// <summary>Equal sides leave their value as it was. Answers the numbers of the cases that applied.</summary>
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

namespace Duvanto;

/// <summary>The ad SDK's own terms, as far as others use them.</summary>
public static class BannoxBinding
{
    public enum BannerAlignment { TopLeft = 0, TopCenter = 1, TopRight = 2, BottomLeft = 3, BottomCenter = 4, BottomRight = 5 }

    public enum ManagedConsentState { Unknown = 0, Withheld = 1, Custom = 2, Obtained = 3 }
}

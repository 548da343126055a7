/*
 * Names the numbers exchanged with the ad SDK: the operations cast placement sizes, alignments,
 * gravities and networks to int, and the callbacks cast network numbers back. Members may change
 * places in a list but must keep their values, or the SDK would read another meaning.
 */
namespace Duvanto;

/// <summary>The ad SDK's own terms. They cross to it as numbers.</summary>
public sealed partial class BannoxBinding
{
    public enum PlacementSize
    {
        Banner320x53 = 0,
        Banner768x90 = 1,
        Banner300x250 = 2,
        Fullscreen = 3,
        /// <summary>
        /// The numbers skip 4, 5 and 9, so they must stay written out; counting on from Fullscreen
        /// would make this 4.
        /// </summary>
        MultiSizeBanner = 6,
        Rewarded = 7,
        Banner320x50 = 8,
        BannerAuto = 10,
    }

    public enum BannerAlignment { TopLeft = 0, TopCenter = 1, TopRight = 2, BottomLeft = 3, BottomCenter = 4, BottomRight = 5 }

    public enum PlacementContentGravity { Top = 0, Bottom = 1, Center = 2 }

    /// <summary>
    /// OnManagedConsentCMPFinished picks the state from the SDK's text, not from a number, and uses
    /// Unknown for a text it does not recognise.
    /// </summary>
    public enum ManagedConsentState { Unknown = 0, Withheld = 1, Custom = 2, Obtained = 3 }

    public enum NativeAdType { APP_INSTALL = 0, CONTENT = 1, OTHER = 2, UNKNOWN = 3, VIDEO = 4 }

    public enum AdNetwork
    {
        ADCOLONY = 0,
        ADMOB = 1,
        RTB2 = 2,
        AMAZONHB = 3,
        APPLOVIN = 4,
        APPLOVINMAX = 5,
        APPNEXUS = 6,
        BLUESTACK = 7,
        CRITEOSDK = 8,
        DFP = 9,
        DFPDIRECT = 10,
        EMPTY = 11,
        FACEBOOK = 12,
        FEEDAD = 13,
        HUAWEI = 14,
        INMOBI = 15,
        IRONSOURCE = 16,
        MINTEGRAL = 17,
        OGURY = 18,
        PUBNATIVE = 19,
        SMAATO = 20,
        SMARTAD = 21,
        SMARTADSERVERDIRECT = 22,
        TEADS = 23,
        VELMAR = 24,
        YOC = 25,
        VUNGLE2 = 26,
    }
}

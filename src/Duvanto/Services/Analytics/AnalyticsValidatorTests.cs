namespace Duvanto;

/// <summary>Shows in the log what the <see cref="AnalyticsValidator"/> says of one good and four bad names.</summary>
public static class AnalyticsValidatorTests
{
    public const string LOG_TAG = nameof(AnalyticsValidator);

    public static void TestFirebaseEventsName(string eventName)
    {
        foreach (var name in (string[])
        [
            "bannoxOnFullscreenCountedDirectDealImpression", "aboveMedianLengthSession_AF_RichEvent",
            "firebase_aboveMedianLengthSession_AF_RichEvent", "ga_aboveMedianLengthSession_AF_RichEvent",
            "_aboveMedianLengthSession_AF_RichEvent",
        ])
            AnalyticsValidator.ValidateFirebaseCustomEventName(name);
    }
}

namespace Duvanto;

/// <summary>How the events that tell of returning players describe themselves.</summary>
internal static class RetentionTexts
{
    public const string SessionsWithinDays = "user played 10 sessions within 3 days";
    public const string PlayedOnDays = "user played on 4 out of 7 days";
    public const string RollingRetention = "user opened app at least 4 days after first launch";
}

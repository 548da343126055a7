using System.Globalization;

namespace Duvanto;

/// <summary>Writes tiny revenues without an exponent.</summary>
public static class PriceConverter
{
    public const string LOG_TAG = nameof(PriceConverter);

    /// <summary>Fifteen digits, as every price is written.</summary>
    private const string General = "G15";

    public static bool isEnabledDebugLog;

    public static string Convert(double event_revenue) => Convert(event_revenue.ToString(General, CultureInfo.InvariantCulture));

    public static string Convert(string event_revenueStr)
    {
        var normal = event_revenueStr.Replace(',', '.');
        var revenue = Parse(normal);
        var general = revenue.ToString(General, CultureInfo.InvariantCulture);
        var result = normal;
        if (general.IndexOf("E-", StringComparison.Ordinal) is var countPrefix and >= 0)
        {
            // The first minus may be the number's own.
            var precision = int.Parse(general.AsSpan(countPrefix + 2), CultureInfo.InvariantCulture);
            result = revenue.ToString($"F{countPrefix + precision}", CultureInfo.InvariantCulture);
            if (isEnabledDebugLog)
            {
                Log.Write($"{LOG_TAG}:Convert: precisionNumber: {precision}, countPrefix: {countPrefix}, all: {countPrefix + precision}, "
                    + $"event_revenue_Converted2: {Parse(result)}");
            }
        }
        if (isEnabledDebugLog)
        {
            Log.Write($"{LOG_TAG}:Convert: event_revenue_normalStr: {event_revenueStr}, event_revenue_normalStrConverted: {normal}, "
                + $"event_revenue_Converted: {revenue}, afterParsing: {general}, numberFromToString: {result}");
        }
        return result;
    }

    private static double Parse(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
}

namespace Duvanto;

/// <summary>The panel with the maker's other games and the stars. No screen has one until they come.</summary>
public abstract class RecGamesPanel : Component
{
    public delegate void LowRatingHandler(string titleText, string yesText, string noText);

    public delegate void HighRatingHandler(string titleText, string yesText, string noText, string link);

    /// <summary>Few stars were given; with the texts of the question for feedback.</summary>
    public event LowRatingHandler? EventLowRating;

    /// <summary>Many were given; with the texts of the question for a review, and the store's address.</summary>
    public event HighRatingHandler? EventHighRating;

    protected void TellLowRating(string titleText, string yesText, string noText) => EventLowRating?.Invoke(titleText, yesText, noText);

    protected void TellHighRating(string titleText, string yesText, string noText, string link) =>
        EventHighRating?.Invoke(titleText, yesText, noText, link);
}

namespace Duvanto;

/// <summary>What a feed says: three of the maker's other games, and how and when the player is asked for stars.</summary>
public sealed class RecommendedGames
{
    public enum versionTypeRecGames { UNDEFINED_REC_GAMES = 0, DEFAULT_REC_GAMES = 1, REMOTE_REC_GAMES = 2 }

    public string? title;

    // From left to right.
    public RecommendedGame? app1;
    public RecommendedGame? app2;
    public RecommendedGame? app3;

    public versionTypeRecGames versionType;
    public string? version;

    public string? starEmptyImagePath;
    public string? starFullImagePath;
    public Picture? starEmptyImage;
    public Picture? starFullImage;

    public bool rtgActive = true;

    /// <summary>Whatever the counters say.</summary>
    public bool rtgForce;

    public bool rtgIOSNative = true;
    public bool rtgIOSNewVerReset;
    public int rtgMinLaunches = 3;
    public float rtgMinSecs = 90;

    /// <summary>So many are a high rating.</summary>
    public int rtgMinStars = 4;

    /// <summary>Runs in which the stars are offered.</summary>
    public int rtgRetention = 3;

    public string rtgTitleText = "Rate this game:";
    public string rtgButtonText = "Rate";
    public string feedbackTitleText = "Would you please let us know what you don’t like?";
    public string feedbackYesText = "Yes";
    public string feedbackNoText = "No";
    public string rateTitleText = "Would you rate this game on website?";
    public string rateYesText = "Yes";
    public string rateNoText = "No";
    public string rtgThankYouText = "Thanks for voting!";
    public string rtgUrl = "https://play.corvane.example/";

    public RecommendedGames() { }

    public RecommendedGames(string title, versionTypeRecGames versionType)
    {
        (this.title, this.versionType, version) = (title, versionType, "");
        (app1, app2, app3) = (new(), new(), new());
    }

    /// <summary>There is at least one to show.</summary>
    public bool validateRecGames() => app1?.validate() == true || app2?.validate() == true || app3?.validate() == true;

    public sealed class RecommendedGame
    {
        public Picture? imageNormal;

        /// <summary>While it is pressed.</summary>
        public Picture? imageSelected;

        public string storeUrl = "";
        public string appName = "";

        /// <summary>The same in every language, for logs and analytics.</summary>
        public string defaultAppName = "";

        public bool validate() => imageNormal is not null && imageSelected is not null;
    }
}

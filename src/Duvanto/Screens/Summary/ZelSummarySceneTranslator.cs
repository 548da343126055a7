/*
 * Hands the summary's labels to LanguageManager once, when the component starts, each with a text
 * key and an English default. TranslateTexts is public, so other code can run the same pass again.
 */
namespace Duvanto;

/// <summary>Writes the summary's fixed labels, for a screen without a <see cref="TranslationApplyScript"/>.</summary>
public sealed class ZelSummarySceneTranslator : Component
{
    public Label? offlineAllGamesLabel;
    public Label? offlineWonGamesLabel;
    public Label? onlineAllGamesLabel;
    public Label? onlineWonGamesLabel;
    public Label? shareInviteLabel;
    public Label? leaderboardLabel;
    public Label? historyLabel;
    public Label? newGameLabel;

    protected override void OnStart() => TranslateTexts();

    public void TranslateTexts()
    {
        Translate(offlineAllGamesLabel, "stats_offline_games_played", "OFFLINE GAMES PLAYED");
        Translate(offlineWonGamesLabel, "stats_offline_games_won", "OFFLINE GAMES WON");
        Translate(onlineAllGamesLabel, "stats_online_games_played", "ONLINE GAMES PLAYED");
        Translate(onlineWonGamesLabel, "stats_online_games_won", "ONLINE GAMES WON");
        Translate(shareInviteLabel, "invite_friends", "Invite");
        Translate(leaderboardLabel, "highscores", "Leaderboards");
        Translate(historyLabel, "match_history", "History");
        Translate(newGameLabel, "game_new_game_btn", "New");
    }

    /// <summary>
    /// A label that does not exist is skipped, so a screen may leave fields empty. Without a
    /// LanguageManager instance the call is dropped too, and the label keeps the text it already
    /// has.
    /// </summary>
    private static void Translate(Label? label, string key, string defaultText)
    {
        if (label.Exists())
            LanguageManager.Instance?.TranslateTextWithDefault(label, key, defaultText);
    }
}

using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Utils;

/// <summary>The line below a player's name where no real country is known: the computer's strength, or a made-up country.</summary>
public class ZelPlayerNamesHelper
{
    public bool debuggerEnabled;

    /// <summary>The computer's strength: in a match that of its rules, as the settings may have changed since it began.</summary>
    public string GetCpuDiffCountryNameForSinglePlayerGame(DifficultyMode? ofMatch = null) => (ofMatch ?? PrefsManager.Instance.Difficulty) switch
    {
        DifficultyMode.DIFF_EVEN_EASIER => Text("difficulty_easier_btn", "Even Easier"),
        DifficultyMode.DIFF_VERY_EASY => Text("difficulty_easiest_btn", "Very Easy"),
        DifficultyMode.DIFF_EASY => Text("difficulty_easy_btn", "Easy"),
        DifficultyMode.DIFF_NORMAL => Text("difficulty_normal_btn", "Normal"),
        DifficultyMode.DIFF_HARD => Text("difficulty_hard_btn", "Hard"),
        DifficultyMode.DIFF_VERY_HARD => Text("difficulty_very_hard_btn", "Very hard"),
        _ => "",
    };

    /// <summary>A country that is not the player's own.</summary>
    public string GetFakeOpponentCountryName() =>
        LanguageManager.Instance?.GetGameLanguage(LanguageManager.GameLanguages.AUTO) == SystemLanguage.Polish
            ? Text("de_country", "Germany")
            : Text("pl_country", "Poland");

    public string GetFakePlayerCountryName() => LanguageManager.Instance?.GetCountryName() ?? "";

    /// <summary>Fills both lines of an online match.</summary>
    public void SetFakePlayersCountryNames(ZelGameState gameState, List<ZelGamePlayerInfo> infos, Label first, Label second)
    {
        if (gameState.rulesSet.gameMode != GameMode.MULTI_PLAYER)
            return;
        var isFirst = gameState.GetPlayerIndex(infos, myIndex: true) == 0;
        (isFirst ? first : second).Text = GetFakePlayerCountryName();
        (isFirst ? second : first).Text = GetFakeOpponentCountryName();
    }

    /// <summary>Fills the computer's line.</summary>
    public void SetFakeCountryNameForSinglePlayerGame(ZelGameState gameState, List<ZelGamePlayerInfo> infos, Label first, Label second) =>
        (gameState.GetPlayerIndex(infos, myIndex: false) != 0 ? second : first).Text =
            GetCpuDiffCountryNameForSinglePlayerGame(gameState.rulesSet.difficultyMode);

    private static string Text(string key, string defaultText) =>
        LanguageManager.Instance?.GetLangStringWithDefault(key, defaultText) ?? defaultText;
}

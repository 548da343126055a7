using Duvanto.Tests.Screens.Game;

namespace Duvanto.Tests.Services;

/// <summary>The game on a phone that has all services, from the first scene on.</summary>
public sealed class WholeGameTests() : MatchOnScreen(prepare: static () =>
{
    // Somebody who came some days ago and was asked for consent then.
    Prefs.SetText(AnalyticsHelper.FIRST_LOGIN_DATE_KEY, "01/31/2020 10:00:00");
    Prefs.SetInt(BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, 1);
    _ = new TestPhone();
})
{
    private static TestPhone Phone => (TestPhone)Platform.Analytics!;

    [Fact]
    public void A_match_without_a_clock_is_told_and_followed_by_an_advertisement()
    {
        var start = Phone.Take();
        // The session begins after the platform has answered.
        Assert.Contains(start, line => line.StartsWith("platform rollingRetention_Firebase", StringComparison.Ordinal));
        Assert.Contains("ads ShowPlacement Pellory_Fullscreen_Start", start);
        Assert.Equal(["ads SetPlacementAlignment Pellory_Banner 4"], start.Where(line => line.Contains("Alignment")).Distinct());
        var banner = start.Where(line => line.Contains("PlacementFrom") || line.Contains("PlacementTo")).Select(line => line.Split(' ')[1]);
        Assert.Equal(["AddPlacementToView", "RemovePlacementFromView", "AddPlacementToView"], banner);

        PrefsManager.Instance.AnimationSpeed = PrefsValues.Animation.FAST_MODE;
        Start(GameMode.HOT_SEAT);
        // The shortest match there is.
        foreach (var (row, column) in ((int, int)[])[(3, 2), (2, 2), (1, 2), (4, 2), (5, 2), (5, 3), (5, 4), (1, 1), (0, 0)])
        {
            StepToMove();
            Touch(Screen.board.touchSpotsTab[row, column].Object);
        }
        StepUntil(() => Screen.gameOverDialog.dialogGameManager.blackPanel!.Active);
        var end = Phone.Take();
        Assert.Contains(end, line => line.StartsWith("platform gameOver gameMode=HOT_SEAT", StringComparison.Ordinal));
        Assert.Contains(end, line => line.StartsWith("attribution winOneOfflineGame_AF", StringComparison.Ordinal));
        Assert.DoesNotContain(end, line => line.Contains("ShowPlacement"));

        Press(Screen.gameOverDialog.dialogGameManager.winLoseDialogButton);
        Assert.Contains("ads ShowPlacement Pellory_Fullscreen", Phone.Take());
        Assert.Equal(SceneNames.Summary, Scenes.Active.Name);
    }
}

using System.Globalization;

namespace Samples;

/// <summary>Asks the multiplayer service how the player's matches ended, and shows it.</summary>
public sealed class StatisticsSceneController<TSample> : Component where TSample : ISample
{
    public Label messageText = null!;
    public SceneObject resultPanel = null!;
    public Label winsText = null!;
    public Label lossesText = null!;
    public Label tiesText = null!;

    private IPendingResult<UserStatistics>? pendingResult;

    public static void Load() => SceneLoader.FindInstance()?.SwitchToScene(SampleScenes<TSample>.Statistics);

    /// <summary>Asks whenever the page is shown: who comes again may be logged in by then.</summary>
    protected override void OnEnabled()
    {
        if (pendingResult is not null)
            return;
        ShowMessage("Loading...");
        if (QuilloProvider.Instance!.Quillo is not { Authenticated: true, StatisticsManager: { } statistics })
        {
            ShowMessage(CommonStrings.GameUIError);
            return;
        }
        pendingResult = statistics.GetMyStatistics();
        pendingResult.OnFinishDelegate = OnGetMyStatistics;
    }

    protected override void OnFrame()
    {
        // No answer comes through a lost connection.
        if (pendingResult is not null && !QuilloProvider.Instance!.Quillo.Authenticated)
        {
            Cancel();
            ShowMessage(CommonStrings.GameUIError);
        }
    }

    protected override void OnDestroyed() => Cancel();

    public void OnBack() => SceneLoader.FindInstance()?.SwitchToScene(SampleScenes<TSample>.Menu);

    private void OnGetMyStatistics(object? sender, PendingResultOnFinishEventArgs<UserStatistics> e)
    {
        pendingResult = null;
        if (e.Error is not null || e.Result is not { } result)
        {
            ShowMessage(CommonStrings.GameUIError);
            return;
        }
        resultPanel.SetActive(true);
        messageText.Object.SetActive(false);
        winsText.Text = string.Format(CultureInfo.InvariantCulture, "Wins: {0}", result.Wins);
        lossesText.Text = string.Format(CultureInfo.InvariantCulture, "Losses: {0}", result.Losses);
        tiesText.Text = string.Format(CultureInfo.InvariantCulture, "Ties: {0}", result.Ties);
    }

    private void ShowMessage(string text)
    {
        resultPanel.SetActive(false);
        messageText.Object.SetActive(true);
        messageText.Text = text;
    }

    private void Cancel()
    {
        pendingResult?.Cancel();
        pendingResult = null;
    }
}

using System.Globalization;

namespace QuilloTester;

/// <summary>A player in the list. The row's own picture lights up when it is that player's turn.</summary>
public sealed class QltPlayerRow : Component
{
    public Label label = null!;
    public RawImage avatar = null!;
    public Label score = null!;

    /// <summary>The score as discs.</summary>
    public Image track = null!;

    public void ShowScore(int points)
    {
        score.Text = points.ToString(CultureInfo.InvariantCulture);
        track.FillAmount = (float)points / QltGame.ScoreToWin;
    }
}

using System.Globalization;

namespace Duvanto;

/// <summary>A disc that carries one side's count, or the sign of what made it lose.</summary>
public sealed class SummaryResultPawn : Component
{
    public Image pawnImg = null!;
    public Label counterTxt = null!;
    public Image timeIsUpImg = null!;
    public Image connectionLostImg = null!;

    public void SetResult(ZelGameOverReason gameOverReason, int pawnNumberResult)
    {
        SetNormalResultConfiguration(pawnNumberResult);
        var sign = gameOverReason switch
        {
            ZelGameOverReason.OPPONENT_LEFT_GAME or ZelGameOverReason.CONNECTION_LOST => connectionLostImg,
            ZelGameOverReason.TIME_IS_UP => timeIsUpImg,
            _ => null,
        };
        if (sign is null)
            return;
        pawnImg.Object.SetActive(false);
        sign.Object.SetActive(true);
    }

    public void SetNormalResultConfiguration(int pawnNumberResult)
    {
        pawnImg.Object.SetActive(true);
        timeIsUpImg.Object.SetActive(false);
        connectionLostImg.Object.SetActive(false);
        counterTxt.Text = pawnNumberResult.ToString(CultureInfo.InvariantCulture);
    }
}

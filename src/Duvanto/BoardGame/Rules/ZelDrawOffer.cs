namespace QuilloZel.Logic;

[Serializable]
public class ZelDrawOffer
{
    /// <summary>1 while an offer waits for its answer.</summary>
    public int draw_offered;

    /// <summary>1 once an offer was accepted: the match ends as a draw.</summary>
    public int draw_accepted;

    /// <summary>The board's turn at which the last offer was declined.</summary>
    public int draw_declined;

    public ZelDrawOffer Copy() => (ZelDrawOffer)MemberwiseClone();

    public override string ToString() =>
        $"draw_accepted: {draw_accepted}, draw_offered: {draw_offered} draw_declined: {draw_declined}";
}

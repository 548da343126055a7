namespace QuilloZel.Serialization.Quillo;

public class ZelDrawOfferSerializer
{
    public ZelDrawOffer DrawOfferFromData(Data data) => new()
    {
        draw_offered = data.Int("drawOffered"),
        draw_accepted = data.Int("drawAccepted"),
        draw_declined = data.Int("drawDeclined"),
    };

    public Data DrawOfferToData(ZelDrawOffer drawOffer)
    {
        var data = new Data();
        data.PutInt("drawOffered", drawOffer.draw_offered);
        data.PutInt("drawAccepted", drawOffer.draw_accepted);
        data.PutInt("drawDeclined", drawOffer.draw_declined);
        return data;
    }
}

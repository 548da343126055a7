namespace QuilloZel.Serialization.Quillo;

public class ZelMustPassMoveSerializer
{
    public ZelMustPassTurn MustPassMoveFromData(Data data) => new()
    {
        mustPassTurn = data.Bool("mustPassTurn"),
        mustPassColor = data.Enum<PawnColor>("mustPassColor"),
    };

    public Data MustPassMoveToData(ZelMustPassTurn mustPass)
    {
        var data = new Data();
        data.PutBool("mustPassTurn", mustPass.mustPassTurn);
        data.PutInt("mustPassColor", (int)mustPass.mustPassColor);
        return data;
    }
}

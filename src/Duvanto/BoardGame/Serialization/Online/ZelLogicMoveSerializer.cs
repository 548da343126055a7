namespace QuilloZel.Serialization.Quillo;

public class ZelLogicMoveSerializer
{
    public ZelMove LogicMoveFromData(Data data) => new(data.Int("moveX"), data.Int("moveY"));

    public Data LogicMoveToData(ZelMove move)
    {
        var data = new Data();
        data.PutInt("moveX", move.touchedX);
        data.PutInt("moveY", move.touchedY);
        return data;
    }
}

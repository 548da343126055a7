namespace QuilloZel.Serialization.Quillo;

public class ZelPlayerStateSerializer
{
    public ZelGameState.PlayerState PlayerStateFromData(Data data) => new()
    {
        id = data.Int("id"),
        pawnColor = data.Enum<PawnColor>("pawnColor"),
        quitted = data.Bool("quitted"),
    };

    public Data PlayerStateToData(ZelGameState.PlayerState playerState)
    {
        var data = new Data();
        data.PutInt("id", playerState.id);
        data.PutInt("pawnColor", (int)playerState.pawnColor);
        data.PutBool("quitted", playerState.quitted);
        return data;
    }
}

using System.Numerics;

namespace QuilloZel.Serialization.Quillo;

public class ZelHistoryPawnStateSerializer
{
    public ZelHistoryPawnState HistoryPawnStateFromData(Data data) => new()
    {
        pawnPosition = DeserializePawnPosition(data.Tree("hpsPawnPos")),
        isActive = data.Bool("hpsIsActive"),
        currentIndexBoardX = data.Int("hpsCurIndexBoardX"),
        currentIndexBoardY = data.Int("hpsCurIndexBoardY"),
        currentPawnState = data.Enum<PawnState>("hpsCurPawnState"),
        srcIndexPawnList = data.Int("hpsSrcIndexPawnList"),
        logicSymbol = data.Enum<ZelField.BoardValue>("hpsLogicSymbol"),
    };

    public Data HistoryPawnStateToData(ZelHistoryPawnState pawn)
    {
        var data = new Data();
        data.PutData("hpsPawnPos", SerializePawnPosition(pawn.pawnPosition));
        data.PutBool("hpsIsActive", pawn.isActive);
        data.PutInt("hpsCurIndexBoardX", pawn.currentIndexBoardX);
        data.PutInt("hpsCurIndexBoardY", pawn.currentIndexBoardY);
        data.PutInt("hpsCurPawnState", (int)pawn.currentPawnState);
        data.PutInt("hpsSrcIndexPawnList", pawn.srcIndexPawnList);
        data.PutInt("hpsLogicSymbol", (int)pawn.logicSymbol);
        return data;
    }

    private static Vector3 DeserializePawnPosition(Data data) => new(data.Int("hpsPawnPosX"), data.Int("hpsPawnPosY"), 0);

    /// <summary>Whole units only, cut towards zero, and no depth.</summary>
    private static Data SerializePawnPosition(Vector3 position)
    {
        var data = new Data();
        data.PutInt("hpsPawnPosX", (int)position.X);
        data.PutInt("hpsPawnPosY", (int)position.Y);
        return data;
    }
}

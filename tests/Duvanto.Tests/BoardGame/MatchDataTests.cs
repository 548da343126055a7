using System.Numerics;
using QuilloSDK.Sfs;

namespace Duvanto.Tests.BoardGame;

public class MatchDataTests
{
    private readonly ZelGameStateSerializer serializer = new();

    [Fact]
    public void A_state_comes_back_as_it_was()
    {
        var state = Played();
        var data = Sent(state);
        Assert.False(data.ContainsKey("historyFieldsManager"));
        Assert.Equal(state.ToString(), serializer.GameStateFromData(data).ToString());

        state.historyFieldsManager = new ZelHistoryFieldsManager();
        state.aniMove.listTurnerMoves = null;
        state.aniMove.hTurn = new ZelHistoryTurnState
        {
            historyLogicField = Boards.Cross,
            historyWhitePawnStateList = [new ZelHistoryPawnState { pawnPosition = new Vector3(-1.7f, 2.9f, 5), isActive = true }],
        };
        var withHistory = (ZelGameState)serializer.GameStateFromData(Sent(state));
        Assert.Equal(0, withHistory.historyFieldsManager!.GetHistoryTurnNumber());
        Assert.Null(withHistory.aniMove.listTurnerMoves);
        Assert.Equal(Boards.Cross.Text(), withHistory.aniMove.hTurn!.historyLogicField!.Text());
        Assert.Equal(new Vector3(-1, 2, 0), withHistory.aniMove.hTurn.historyWhitePawnStateList![0].pawnPosition);
    }

    [Fact]
    public void A_peer_without_the_newer_rules_plays_without_them()
    {
        var data = Sent(Played());
        var rules = data.GetData("rulesSet")!;
        rules.RemoveElement("rulesDrawOfferHumanMode");
        rules.RemoveElement("requiredMovesNumberToRaport");
        var read = ((ZelGameState)serializer.GameStateFromData(data)).rulesSet;
        Assert.Equal((ZelRulesSet.DrawOfferHumanMode.DRAW_OFFER_OFF, false), (read.drawOfferHumanMode, read.requiredMovesNumberToRaport));
    }

    public static TheoryData<string, Action<Data>> Damages => new()
    {
        { "missing", data => data.RemoveElement("turnColor") },
        { "null", data => data.PutData("field", null) },
        { "another type", data => data.PutString("playState", "1") },
        { "too few cells", data => data.GetData("field")!.PutIntArray("fieldBoard", new int[63]) },
        { "a larger board", data => data.GetData("field")!.PutInt("boardSize", 2) },
        { "no cell", data => data.GetData("field")!.GetIntArray("fieldBoard")![5] = -1 },
        { "half a cell", data => data.GetData("aniMove")!.PutIntArray("aniMoveListTurnerPawnsTestY", []) },
    };

    [Theory, MemberData(nameof(Damages))]
    public void A_damaged_state_is_refused(string damage, Action<Data> damaging)
    {
        var data = Sent(Played());
        damaging(data);
        Assert.True(Record.Exception(() => serializer.GameStateFromData(data)) is InvalidDataException, damage);
    }

    private static ZelGameState Played() => new([17, 4])
    {
        currentBoardField = Boards.PlayedByChance(4).ElementAt(9),
        result = ZelResult.WIN,
        resultValue = -1,
        winnerColor = PawnColor.WHITE_PAWN,
        winnerId = 4,
        quitterId = 17,
        drawOffer = new ZelDrawOffer { draw_offered = 1, draw_accepted = 2, draw_declined = 3 },
        logicMove = new ZelMove(3, 5),
        isTimeFinished = true,
        mustPassMove = new ZelMustPassTurn { mustPassTurn = true, mustPassColor = PawnColor.BLACK_PAWN },
        turnColor = PawnColor.BLACK_PAWN,
        rulesSet = new ZelRulesSet
        {
            gameMode = GameMode.MULTI_PLAYER,
            drawOfferHumanMode = ZelRulesSet.DrawOfferHumanMode.DRAW_OFFER_ON,
            playerOnePawnColor = PawnColor.WHITE_PAWN,
            timerValue = ZelRulesSet.TimerValue.TIMER_THIRTY_SEC_MOVE,
            requiredMovesNumberToRaport = true,
        },
        aniMove = new ZelGameState.AnimMove
        {
            owner = ZelGameState.AnimMove.MoveTypeOwner.HUMAN_PLAYER_MOVE,
            typeAction = ZelGameState.AnimMove.ActionType.PAWN_ACTION,
            turnPawnColor = PawnColor.WHITE_PAWN,
            playerID = 4,
            ret = 2,
            legalMoveFound = true,
            logicMove = new ZelMove(3, 5),
            listTurnerMoves = [new ZelMove(3, 4), new ZelMove(3, 3)],
        },
    };

    /// <summary>The state as bytes and back, as the other device gets it.</summary>
    private Data Sent(ZelGameState state) =>
        new(SFSObject.NewFromBinaryData(((SFSObject)serializer.GameStateToData(state).SfsObject).ToBinary()));
}

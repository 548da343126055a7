namespace Bench;

/// <summary>Middle-game boards from matches of the computer against itself, the same ones in every run.</summary>
internal static class SearchPositions
{
    private const int FirstTurn = 12;
    private const int LastTurn = 46;

    public static ZelRulesSet Rules(ZelRulesSet.DifficultyMode difficulty) => new()
    {
        firstMovePawnColor = PawnColor.BLACK_PAWN,
        difficultyMode = difficulty,
    };

    /// <summary>Both sides look three half-moves ahead and play a random move now and then, so that no two matches are alike.</summary>
    public static List<ZelField> Played(int matches)
    {
        var positions = new List<ZelField>();
        var random = new Random(2026);
        var rules = Rules(ZelRulesSet.DifficultyMode.DIFF_NORMAL);
        var generator = ZelDuvantoMovesGenerator.GetInstance();
        for (var match = 0; match < matches; match++)
        {
            var field = new ZelField(rules.boardSize).GetCrossField(rules.boardSize);
            var computer = new ZelAILogic(new SearchStoppedClock(match));
            computer.SetLimits(rules);
            for (var passes = 0; passes < 2;)
            {
                var moves = generator.GeneratePossibleMoves(field, rules);
                if (moves.Count == 0)
                {
                    field.turn++;
                    passes++;
                    continue;
                }

                passes = 0;
                if (field.turn is >= FirstTurn and <= LastTurn && field.turn % 5 == match % 5)
                    positions.Add(field.Copy());
                var chosen = computer._BestMove(field, rules);
                var move = random.Next(4) == 0 ? moves[random.Next(moves.Count)] : new ZelMove(chosen % 8, chosen / 8);
                generator.Move(field, rules, move.touchedX, move.touchedY, useHelper: false);
            }
        }

        return positions;
    }
}

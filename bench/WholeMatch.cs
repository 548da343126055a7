using System.Diagnostics;

namespace Bench;

/// <summary>
/// The program from its start through whole matches to the summary and back to the menu, by clicks. Aims: each frame of a match
/// below 4 ms, no collection of the older generations in it, and no frame that one notices while scenes load.
/// </summary>
internal sealed class WholeMatch(bool servesMaker, double pace) : ProgramRun(servesMaker, pace)
{
    private static ZelGameSceneController Screen => ZelGameSceneController.FindInstance()!;

    private static bool BoardIsOpen => Screen is { performingMove: true, gameTouchDetector.GlobalTouchEnabled: true }
        && !ZelPawnManager.PawnIsMoving && !ZelPawnManager.PawnIsAnimating;

    /// <param name="opponents">"Person" or "Computer", for each match.</param>
    public static void Run(string[] opponents, bool servesMaker, double pace, int longest)
    {
        using var run = new WholeMatch(servesMaker, pace);
        run.Start();
        for (var i = 0; i < opponents.Length; i++)
            run.Play(opponents[i], opponents.Length > 1 ? $" {i + 1}" : "");
        run.Log.Report(longest);
    }

    private void Play(string opponent, string number)
    {
        Log.Part = "menu to board" + number;
        Click("Play");
        Click(opponent);
        Click("Play");
        if (World.Current.Find("TutorialPopUp") is not null)
            Click("No");
        StepUntil(() => ZelGameSceneController.FindInstance() is { gameIsBeforeFirstState: false } && BoardIsOpen);
        Step(60);

        Log.Part = "match" + number;
        var collections = Enumerable.Range(0, 3).Select(GC.CollectionCount).ToArray();
        var allocated = GC.GetTotalAllocatedBytes();
        var time = Stopwatch.GetTimestamp();
        var random = new Random(5);
        var turns = 0;
        while (true)
        {
            StepUntil(() => BoardIsOpen || Screen.mustPassDialog.IsDialogOnTheScreen() || Screen.gameOverDialog.dialogGameManager.blackPanel!.Active);
            var state = Screen.qgmGameState!;
            if (state.Finished)
                break;
            Log.Event = $"turn {++turns}";
            if (Screen.mustPassDialog.IsDialogOnTheScreen())
            {
                Click(Screen.mustPassDialog.mustPassDialogGameManager.yesButton.Object);
                StepUntil(() => !Screen.mustPassDialog.IsDialogOnTheScreen());
                continue;
            }
            var moves = ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(state.currentBoardField, state.rulesSet);
            var cell = moves[random.Next(moves.Count)];
            Click(Screen.board.touchSpotsTab[cell.touchedX, cell.touchedY].Object);
        }
        Console.WriteLine(
            $"match{number}, {opponent}: {turns} turns in {Stopwatch.GetElapsedTime(time).TotalSeconds:0} s, {(GC.GetTotalAllocatedBytes() - allocated) >> 20} MB, " +
            $"collections by generation {string.Join(", ", collections.Select((before, generation) => GC.CollectionCount(generation) - before))}");

        Log.Part = "winner's panel" + number;
        Log.Event = "";
        Step(240);
        Log.Part = "board to summary" + number;
        Click(Screen.gameOverDialog.dialogGameManager.winLoseDialogButton.Object);
        StepUntil(() => Scenes.Active.Name == SceneNames.Summary);
        Step(240);
        Log.Part = "summary to menu" + number;
        Click("Menu");
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Step(60);
    }
}

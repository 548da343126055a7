using System.Diagnostics;
using System.Numerics;

namespace Bench;

/// <summary>
/// The program from its start through whole matches to the summary and back to the menu, by clicks. Aims: each frame of a match
/// below 4 ms, no collection of the older generations in it, and no frame that one notices while scenes load.
/// </summary>
internal sealed class WholeMatch : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("bench").FullName;
    private readonly World world;
    private readonly FrameLog log;

    private WholeMatch(bool hasPhone, double pace)
    {
        // As in the program itself.
        Log.Threshold = LogLevel.Error;
        AppServices.PrepareFirstCalls();
        world = new World(new WorldOptions { DataFolder = folder, Seed = 1 });
        log = new FrameLog(pace);
        if (hasPhone)
            AddPhone();
    }

    private static ZelGameSceneController Screen => ZelGameSceneController.FindInstance()!;

    private static bool BoardIsOpen => Screen is { performingMove: true, gameTouchDetector.GlobalTouchEnabled: true }
        && !ZelPawnManager.PawnIsMoving && !ZelPawnManager.PawnIsAnimating;

    /// <param name="opponents">"Person" or "Computer", for each match.</param>
    public static void Run(string[] opponents, bool hasPhone, double pace, int longest)
    {
        using var run = new WholeMatch(hasPhone, pace);
        run.Start();
        for (var i = 0; i < opponents.Length; i++)
            run.Play(opponents[i], opponents.Length > 1 ? $" {i + 1}" : "");
        run.log.Report(longest);
    }

    public void Dispose()
    {
        log.Dispose();
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private void Start()
    {
        log.Part = "start";
        Prefs.SetInt(PrefsManager.PREFS_DONT_SHOW_START_POPUP_KEY, 0);
        GameScenes.Define();
        Scenes.LoadBeside(GameScenes.First);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        using (var process = Process.GetCurrentProcess())
            Console.WriteLine($"Start menu after {(DateTime.Now - process.StartTime).TotalMilliseconds:0} ms");
        log.Part = "menu";
        Step(60);
    }

    /// <summary>The player has answered the phone's questions before.</summary>
    private void AddPhone()
    {
        var answers = Directory.CreateDirectory(Path.Combine(folder, "services")).FullName;
        File.WriteAllText(Path.Combine(answers, "consent.json"), """{"State":"Withheld"}""");
        File.WriteAllText(Path.Combine(answers, "permissions.json"), """{"android.permission.POST_NOTIFICATIONS":"Granted"}""");
        Prefs.SetInt(BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, 1);
        Phone.DesktopPhone.Bring(servesMaker: true);
    }

    private void Play(string opponent, string number)
    {
        log.Part = "menu to board" + number;
        Click("Play");
        Click(opponent);
        Click("Play");
        if (world.Find("TutorialPopUp") is not null)
            Click("No");
        StepUntil(() => ZelGameSceneController.FindInstance() is { gameIsBeforeFirstState: false } && BoardIsOpen);
        Step(60);

        log.Part = "match" + number;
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
            log.Event = $"turn {++turns}";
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

        log.Part = "winner's panel" + number;
        log.Event = "";
        Step(240);
        log.Part = "board to summary" + number;
        Click(Screen.gameOverDialog.dialogGameManager.winLoseDialogButton.Object);
        StepUntil(() => Scenes.Active.Name == SceneNames.Summary);
        Step(240);
        log.Part = "summary to menu" + number;
        Click("Menu");
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Step(60);
    }

    private void StepUntil(Func<bool> isSo)
    {
        for (var frames = 0; !isSo(); frames++)
        {
            if (frames > 3600)
                throw new TimeoutException($"Stuck: {log.Part}, {log.Event}, in {Scenes.Active.Name}.");
            Step(1);
        }
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            // An advertisement fills the screen.
            if (world.Overlay.Cover != OverlayCover.Nothing)
                world.Keys.Press(Key.Escape);
            log.Step();
        }
    }

    private void Click(string button)
    {
        log.Event = button;
        Click(world.FindAll<Button>().Last(it => it.Object.Name == button).Object);
        Step(30);
    }

    /// <summary>Clicks the middle of what is seen of an object.</summary>
    private void Click(SceneObject it)
    {
        var place = it.Position;
        if (it.Rect?.WorldCorners() is { } corners)
            place = (corners[0] + corners[2]) / 2;
        var seen = Camera.Main!.WorldToScreen(place);
        world.Pointer.Press(new Vector2(seen.X, seen.Y));
        world.Pointer.Release(new Vector2(seen.X, seen.Y));
        Step(2);
    }
}

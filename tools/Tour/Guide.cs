using System.Numerics;

namespace Tour;

/// <summary>Runs the game without a window, goes from screen to screen and takes a picture of each.</summary>
internal sealed class Guide(string folder, Choice choice)
{
    private const int FramesToCalmDown = 90;
    private const int FramesOfMove = 150;

    /// <summary>Until the cards are dealt.</summary>
    private const int FramesOfDeal = 600;

    private int pictures;

    /// <summary>Answers whether there was a picture of everything, and no text too long for its place.</summary>
    public bool Walk()
    {
        Log.Threshold = LogLevel.Error;
        var isGood = true;
        foreach (var size in choice.Sizes)
        {
            foreach (var skin in choice.Skins)
            {
                foreach (var stops in choice.Stops.GroupBy(stop => IsOfGame(stop.Value.Split(' ')[0])))
                    isGood &= Walk(stops, size, skin);
            }
        }
        Console.WriteLine($"{pictures} pictures in {folder}");
        return isGood;
    }

    private bool Walk(IGrouping<bool, KeyValuePair<string, string>> stops, (int Width, int Height) size, int skin)
    {
        var isGood = true;
        var run = Begin(size, skin, isOfGame: stops.Key);
        foreach (var language in choice.Languages)
        {
            foreach (var (stop, way) in stops)
            {
                // A question of the phone's is left unanswered.
                if (Overlay.Cover != OverlayCover.Nothing)
                {
                    run.Dispose();
                    run = Begin(size, skin, isOfGame: stops.Key);
                }
                var name = $"{stop.Replace(' ', '-')}_{Choice.SkinNames[skin]}_{size.Width}x{size.Height}_{language}";
                isGood &= Visit(run, language, way.Split(' '), name, size);
            }
        }
        run.Dispose();
        return isGood;
    }

    /// <summary>The others are scenes that stand by themselves.</summary>
    private static bool IsOfGame(string scene) => SceneNames.MenuSet.Contains(scene) || SceneNames.GameSet.Contains(scene);

    private TestWorld Begin((int Width, int Height) size, int skin, bool isOfGame)
    {
        // A phone can be longer than usual. A window that is wider keeps the screen's shape.
        var options = new WorldOptions();
        var run = new TestWorld(options with { ScreenHeight = Math.Max(options.ScreenHeight, options.ScreenWidth * size.Height / size.Width) });
        Prefs.SetInt(PrefsManager.TUTORIAL_PLAYED_KEY, 1);
        Prefs.SetInt(SkinsManager.SKIN_ID_KEY, skin);
        AnsweredPhone.Bring(servesMaker: choice.HasPhone);
        GameScenes.Define();
        Scenes.LoadBeside(isOfGame ? GameScenes.First : GameScenes.Services);
        run.StepUntil(() => IsFree() && (isOfGame ? Scenes.Active.Name == SceneNames.Start : LanguageManager.Instance.Exists()));
        // The tips come some seconds later.
        if (isOfGame)
            run.StepUntil(static () => IsFree() && AreTipsThere(), atMost: 60);
        return run;
    }

    /// <summary>A worker reads them, and a minute of frames that nobody sees is over in a fifth of a second.</summary>
    private static bool AreTipsThere()
    {
        Thread.Sleep(1);
        return HintsScript.instance is { settingsSetInited: true };
    }

    private bool Visit(TestWorld run, LanguageManager.GameLanguages language, string[] way, string name, (int Width, int Height) size)
    {
        // The device's: the start menu's tips and the other games speak no other.
        Device.Language = LanguageManager.Instance!.GetGameLanguage(language);
        LanguageManager.Instance.ReInit();
        try
        {
            Go(run, way);
            File.WriteAllBytes(Path.Combine(folder, $"{name}.png"), run.World.Capture(size.Width, size.Height, withOverlay: true).ToPng());
            pictures++;
            return AllTextsFit(name);
        }
        catch (Exception failure) when (failure is TimeoutException or ArgumentException)
        {
            Console.WriteLine($"{name}: {failure.Message}");
            return false;
        }
    }

    private static void Go(TestWorld run, string[] way)
    {
        var scene = way[0];
        if (Scenes.IndexOf(scene) < 0)
            throw new ArgumentException("There is no such screen.");
        var presses = way.Skip(1).ToLookup(word => !word.Contains('='));
        Set(presses[false]);
        // Each time anew: nothing that was pressed before is left, and all is said in the new language.
        if (!IsOfGame(scene))
        {
            Scenes.LoadAlone(scene);
            run.Step(FramesOfDeal);
        }
        else
        {
            if (SceneNames.MenuSet.Contains(scene))
                ZelSceneLoadingHelper.LoadMenuScenes();
            else
                ZelSceneLoadingHelper.LoadGameScenesAndStartHotSeat(isLocalGameToLoad: false);
            run.Step();
            run.StepUntil(() => IsFree() && Scenes.Active != ZelSceneLoader.FindInstance()!.Scene);
            ZelSceneLoader.FindInstance()!.SwitchToScene(scene);
        }
        run.Step(FramesToCalmDown);
        foreach (var what in presses[true])
            Press(run, what);
    }

    private static void Set(IEnumerable<string> settings)
    {
        Prefs.Delete(PrefsManager.PREFS_DONT_SHOW_START_POPUP_KEY);
        PrefsManager.Instance.InitDefaultSettingsData();
        Prefs.SetInt(PrefsManager.PREFS_BOARD_STYLE_KEY, SkinsManager.instance!.GetCurrentSkinId());
        foreach (var setting in settings)
        {
            var parts = setting.Split('=');
            Prefs.SetInt(parts[0], int.Parse(parts[1]));
        }
        PrefsManager.Instance.LoadSettings();
        PrefsManager.Instance.GameMode = GameMode.HOT_SEAT;
    }

    /// <summary>A button by its name, or a cell of the board by its row and column, from 0.</summary>
    private static void Press(TestWorld run, string what)
    {
        if (what.Split(',') is not [var row, var column])
        {
            if (what != "wait")
                run.Click(what);
            run.Step(FramesToCalmDown);
            return;
        }
        run.Click(ZelGameSceneController.FindInstance()!.board.touchSpotsTab[int.Parse(row), int.Parse(column)].Object);
        run.Step(FramesOfMove);
    }

    /// <summary>Nothing covers the game; an advertisement that does is closed.</summary>
    private static bool IsFree()
    {
        if (Overlay.Cover == OverlayCover.Nothing)
            return true;
        Keys.Press(Key.Escape);
        return false;
    }

    private static bool AllTextsFit(string name)
    {
        var tooLong = World.Current.FindAll<Label>().FindAll(label => label.Text.Length > 0 && !label.CachedLayout.Fits);
        foreach (var label in tooLong)
            Console.WriteLine($"{name}: too long for {label.Object}: {label.Text}");
        return tooLong.Count == 0;
    }
}

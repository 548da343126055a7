using System.Numerics;

namespace Tour;

/// <summary>Runs the game without a window, goes from screen to screen and takes a picture of each.</summary>
internal sealed class Guide(string folder, Choice choice)
{
    /// <summary>The screen's width in the game's own measure, whatever the picture's.</summary>
    private const int Width = 1080;

    private const int FramesToCalmDown = 90;
    private const int FramesOfMove = 150;

    private int pictures;

    /// <summary>Answers whether there was a picture of everything, and no text too long for its place.</summary>
    public bool Walk()
    {
        Log.Threshold = LogLevel.Error;
        var isGood = true;
        foreach (var (width, height) in choice.Sizes)
        {
            foreach (var skin in choice.Skins)
            {
                var run = Begin(width, height, skin);
                foreach (var language in choice.Languages)
                {
                    foreach (var (stop, way) in choice.Stops)
                    {
                        // A question of the phone's is left unanswered.
                        if (Overlay.Cover != OverlayCover.Nothing)
                        {
                            run.Dispose();
                            run = Begin(width, height, skin);
                        }
                        var name = $"{stop.Replace(' ', '-')}_{Choice.SkinNames[skin]}_{width}x{height}_{language}";
                        isGood &= Visit(run, language, way.Split(' '), name, width, height);
                    }
                }
                run.Dispose();
            }
        }
        Console.WriteLine($"{pictures} pictures in {folder}");
        return isGood;
    }

    private TestWorld Begin(int width, int height, int skin)
    {
        var run = new TestWorld(new WorldOptions { ScreenWidth = Width, ScreenHeight = Width * height / width });
        Prefs.SetInt(PrefsManager.TUTORIAL_PLAYED_KEY, 1);
        Prefs.SetInt(SkinsManager.SKIN_ID_KEY, skin);
        AnsweredPhone.Bring(servesMaker: choice.HasPhone);
        GameScenes.Define();
        Scenes.LoadBeside(GameScenes.First);
        run.StepUntil(() => IsFree() && Scenes.Active.Name == SceneNames.Start);
        return run;
    }

    private bool Visit(TestWorld run, LanguageManager.GameLanguages language, string[] way, string name, int width, int height)
    {
        LanguageManager.Instance!.gameLanguage = language;
        LanguageManager.Instance.ReInit();
        try
        {
            Go(run, way);
            File.WriteAllBytes(Path.Combine(folder, $"{name}.png"), run.World.Capture(width, height, withOverlay: true).ToPng());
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
        var settings = Array.FindAll(way, word => word.Contains('='));
        Set(settings);
        // Each time anew: nothing that was pressed before is left, and all is said in the new language.
        if (SceneNames.MenuSet.Contains(scene))
            ZelSceneLoadingHelper.LoadMenuScenes();
        else if (SceneNames.GameSet.Contains(scene))
            ZelSceneLoadingHelper.LoadGameScenesAndStartHotSeat(isLocalGameToLoad: false);
        else
            // From within a frame, so that the same scene has gone before it comes again.
            run.World.MainThread.Post(() => ZelSceneLoader.FindInstance()!.LoadScenes([new SceneConfig(scene)]));
        run.Step();
        run.StepUntil(() => IsFree() && Scenes.Active != ZelSceneLoader.FindInstance()!.Scene);
        ZelSceneLoader.FindInstance()!.SwitchToScene(scene);
        run.Step(FramesToCalmDown);
        foreach (var what in way.Skip(1).Except(settings))
            Press(run, what);
    }

    private static void Set(string[] settings)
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

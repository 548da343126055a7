namespace Duvanto.Tests.Menus;

/// <summary>A test that starts the program's first scene and presses what it finds on the screen.</summary>
public abstract class MenuTest : WorldTest
{
    protected static ZelSceneLoader Loader => ZelSceneLoader.FindInstance()!;

    protected string ActiveScene => World.Scenes.Active.Name;

    /// <param name="offersPopUp">With the settings of a match before each one: the player has switched that on.</param>
    protected void StartProgram(bool offersPopUp = false)
    {
        if (offersPopUp)
            World.Prefs.SetInt(PrefsManager.PREFS_DONT_SHOW_START_POPUP_KEY, 0);
        GameScenes.Define();
        World.Scenes.LoadBeside(GameScenes.First);
        Test.StepUntil(() => World.Scenes.Loaded.Count > 1 && ActiveScene != GameScenes.First);
        Test.Step(2);
    }

    protected void Click(string button)
    {
        Test.Click(button);
        StepUntilCalm();
    }

    protected void PressBackKey()
    {
        World.Keys.Press(Key.Escape);
        Test.Step(2);
        StepUntilCalm();
    }

    protected bool IsShown(string name) => World.Find(name) is not null;

    /// <summary>What fades out has gone.</summary>
    private void StepUntilCalm() => Test.StepUntil(() => !World.FindAll<Appear>().Exists(it => it.IsLeaving));
}

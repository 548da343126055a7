namespace Duvanto.Tests.Menus;

/// <summary>A test that starts the program's first scene and presses what it finds on the screen.</summary>
public abstract class MenuTest : WorldTest
{
    protected static ZelSceneLoader Loader => ZelSceneLoader.FindInstance()!;

    protected string ActiveScene => World.Scenes.Active.Name;

    protected void StartProgram()
    {
        GameScenes.Define();
        World.Scenes.LoadBeside(GameScenes.First);
        Test.StepUntil(() => World.Scenes.Loaded.Count > 1 && ActiveScene != GameScenes.First);
        Test.Step(2);
    }

    protected void Click(string button) => Test.Click(button);

    protected void PressBackKey()
    {
        World.Keys.Press(Key.Escape);
        Test.Step(2);
    }

    protected bool IsShown(string name) => World.Find(name) is not null;
}

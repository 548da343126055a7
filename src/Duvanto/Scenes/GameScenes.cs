using QuilloZel;

namespace Duvanto;

/// <summary>All scenes of the game, by their names. The first one is loaded by the program and loads the others.</summary>
public static class GameScenes
{
    public const string First = ZelSceneLoader.ObjectName;

    public static void Define()
    {
        Scenes.Define(First, FirstScene.Build);
        Scenes.Define(SceneNames.Start, StartScene.Build);
        Scenes.Define(SceneNames.Tutorial, TutorialScene.Build);
        Scenes.Define(ZelGameSceneController.SceneName, GameScene.Build);
        Scenes.Define(SceneNames.Summary, SummaryScene.Build);
    }
}

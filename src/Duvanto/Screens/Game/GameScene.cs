namespace Duvanto;

/// <summary>The game screen: the table, the players' bars, the buttons above them and the dialogs.</summary>
public static partial class GameScene
{
    public static void Build(Scene scene)
    {
        var content = Make.Content();
        new SceneObject("Events", content).Add<ZelEventManager>();

        var it = new SceneObject("GameScreen", content) { Tag = ZelGameSceneController.Tag };
        // Before the screen: of a new language the translator must know first.
        var texts = it.Add<TranslationApplyScript>();
        var screen = it.Add<ZelGameSceneController>();
        screen.debuggerEnabled = false;
        screen.translator = texts;
        screen.raportGameHelper = it.Add<ZelRaportGameHelper>();

        GameBoardScene.Build(content, screen);
        BuildPlayers(content, screen);
        BuildTopButtons(content, screen);
        BuildDialogs(content, screen);
    }
}

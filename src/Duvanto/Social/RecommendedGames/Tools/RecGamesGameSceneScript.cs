namespace Duvanto;

/// <summary>Stands for a game: the back key leads to the page with the panel, which is made anew.</summary>
public sealed class RecGamesGameSceneScript : Component
{
    public const string SceneName = "RecGamesGameScene";

    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Escape))
            ToMainMenu();
    }

    public void ToMainMenu() => Scenes.LoadAlone(RecGamesMainMenuScript.SceneName);
}

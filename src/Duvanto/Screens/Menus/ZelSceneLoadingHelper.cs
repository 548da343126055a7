namespace QuilloZel;

/// <summary>Starts the loads of the game's two sets of scenes.</summary>
public class ZelSceneLoadingHelper : Component
{
    public static void LoadMenuScenes() { }

    public static void LoadMenuScenesAndCreateNewGame() { }
}

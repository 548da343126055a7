namespace QuilloSDK.Internal;

public static class GameSettingsImplFactory
{
    public static IGameSettingsImpl Create(int numOfPlayers) => QuilloPlatform.Current.CreateGameSettings(numOfPlayers);
}

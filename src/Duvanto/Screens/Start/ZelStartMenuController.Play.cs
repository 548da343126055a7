namespace Duvanto;

/// <summary>The ways into a match.</summary>
public sealed partial class ZelStartMenuController
{
    public void PlaySingleOfflineBtnClick() => PlayCommonBtnClick(GameMode.SINGLE_PLAYER, isLocalGameToLoad: false);

    public void PlayLocalOfflineBtnClick() => PlayCommonBtnClick(GameMode.HOT_SEAT, isLocalGameToLoad: false);

    public void PlayOnlineBtnClick() => PlayCommonBtnClick(GameMode.MULTI_PLAYER, isLocalGameToLoad: false);

    /// <summary>Against the opponent of the settings.</summary>
    public void PlayDefaultOfflineBtnClick()
    {
        if (PrefsManager.Instance.HumanOpponent == PrefsValues.YesNoValue.YES)
            PlayLocalOfflineBtnClick();
        else
            PlaySingleOfflineBtnClick();
    }

    /// <summary>A new match would end the saved one for good, so with one it only asks.</summary>
    public void PlayDefaultOfflineBtnClickWithSureDialog()
    {
        if (continueOfflineButton.OrNone() is { Object.ActiveSelf: true })
            PopUp.Open(surePopUp);
        else
            PlayDefaultOfflineBtnClick();
    }

    /// <summary>In the mode that was asked for last.</summary>
    public void PlayDefaultNewGameBtnClick() => PlayCommonBtnClick(PrefsManager.Instance.GameMode, isLocalGameToLoad: false);

    public void ContinueSingleOfflineBtnClick() => PlayCommonBtnClick(GameMode.SINGLE_PLAYER, isLocalGameToLoad: true);

    /// <summary>A new match in the mode that was asked for last.</summary>
    public void LoadGameScene() => Start(PrefsManager.Instance.GameMode, isLocalGameToLoad: false);

    public void StartMatchMakingAndCreateAndJoinLobby(IList<int?> inviteesIds) =>
        QuilloProvider.Instance?.ShowMatchMakingCreateAndJoinLobby(CreateGameSettings(), inviteesIds);

    public void StartMatchMakingAndJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) =>
        QuilloProvider.Instance?.ShowMatchMakingJoinLobby(lobbyRoomId, lobbyRoomPassword);

    public GameSettings CreateGameSettings() => new(2);

    /// <summary>An invitation can have led here from a match of another kind. "New" after this one means one like it.</summary>
    public void OnGameStart(object? sender, GameStartedEventArgs args)
    {
        PrefsManager.Instance.SaveGameMode(GameMode.MULTI_PLAYER);
        ZelSceneLoadingHelper.LoadGameScenesAndStartMultiplayer();
    }

    /// <summary>The first press of all offers the rules instead of a match.</summary>
    private void PlayCommonBtnClick(GameMode mode, bool isLocalGameToLoad)
    {
        DisableStartGamePopUp();
        PrefsManager.Instance.SaveGameMode(mode);
        if (Prefs.Has(PrefsManager.TUTORIAL_PLAYED_KEY))
            tutorialPlayed = Prefs.GetInt(PrefsManager.TUTORIAL_PLAYED_KEY) != 0;
        if (tutorialPlayed)
        {
            PlayGame(isLocalGameToLoad);
            return;
        }
        PopUp.Open(tutorialPopUp);
        Prefs.SetInt(PrefsManager.TUTORIAL_PLAYED_KEY, 1);
        Prefs.Save();
    }

    private void PlayGame(bool isLocalGameToLoad)
    {
        var mode = PrefsManager.Instance.GameMode;
        AnalyticsHelper.instance?.LogNewGameRequest(mode, AnalyticsHelper.GameStartRequest.BUTTON_MAIN_MENU);
        Start(mode, isLocalGameToLoad);
    }

    private void Start(GameMode mode, bool isLocalGameToLoad)
    {
        switch (mode)
        {
            case GameMode.SINGLE_PLAYER:
                ZelSceneLoadingHelper.LoadGameScenesAndStartSinglePlayer(isLocalGameToLoad);
                break;
            case GameMode.HOT_SEAT:
                ZelSceneLoadingHelper.LoadGameScenesAndStartHotSeat(isLocalGameToLoad);
                break;
            case GameMode.MULTI_PLAYER:
                // The match begins when the SDK reports that its room has started.
                StartMatchMakingAndCreateAndJoinLobby([]);
                break;
        }
    }

    private void FollowInvitation()
    {
        switch (World.Current.Find(ZelStartMenuSceneSettings.ObjectName)?.Get<ZelStartMenuSceneSettings>())
        {
            case { Action: ZelStartMenuSceneAction.GameJoin } invitation:
                StartMatchMakingAndJoinLobby(invitation.LobbyRoomId, invitation.LobbyRoomPassword);
                break;
            case { Action: ZelStartMenuSceneAction.GameCreate } invitation:
                StartMatchMakingAndCreateAndJoinLobby(invitation.InviteesIds);
                break;
        }
    }
}

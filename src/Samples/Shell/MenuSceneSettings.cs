namespace Samples;

/// <summary>What match-making the menu is to open.</summary>
public enum MenuSceneAction
{
    GameCreate = 0,
    GameJoin = 1,
}

/// <summary>An invitation that the menu is to follow as soon as it is there. Stands on an object of its own.</summary>
public sealed class MenuSceneSettings<TSample> : Component where TSample : ISample
{
    public const string ObjectName = "MenuSettings";

    public MenuSceneAction Action;

    /// <summary>Whom to invite to the new match.</summary>
    public IList<int?> InviteesIds = [];

    /// <summary>The lobby to join, and its password.</summary>
    public int LobbyRoomId;
    public string? LobbyRoomPassword;

    /// <summary>For the log, and so without the password.</summary>
    public override string ToString()
    {
        var more = Action switch
        {
            MenuSceneAction.GameCreate => $", InviteesIds={string.Join(", ", InviteesIds)}",
            MenuSceneAction.GameJoin => $", LobbyRoomId={LobbyRoomId}",
            _ => "",
        };
        return $"[{TSample.Prefix}MenuSceneSettings: Action={Action}{more}]";
    }
}

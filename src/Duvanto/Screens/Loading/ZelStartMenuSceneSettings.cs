namespace Duvanto;

/// <summary>An invitation that the start menu is to follow as soon as it is there. Stands on an object of its own.</summary>
public sealed class ZelStartMenuSceneSettings : Component
{
    /// <summary>The name of its object.</summary>
    public const string ObjectName = "ZelStartMenuSceneSettings";

    public ZelStartMenuSceneAction Action;

    /// <summary>Whom to invite to the new match.</summary>
    public IList<int?> InviteesIds = [];

    /// <summary>The lobby to join, and its password.</summary>
    public int LobbyRoomId;
    public string? LobbyRoomPassword;

    /// <summary>For the log, and so without the password.</summary>
    public override string ToString() => Action switch
    {
        ZelStartMenuSceneAction.GameCreate => $"[ZelMenuSceneSettings: Action={Action}, InviteesIds={string.Join(", ", InviteesIds)}]",
        ZelStartMenuSceneAction.GameJoin => $"[ZelMenuSceneSettings: Action={Action}, LobbyRoomId={LobbyRoomId}]",
        _ => $"[ZelMenuSceneSettings: Action={Action}]",
    };
}

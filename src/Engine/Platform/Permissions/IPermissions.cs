namespace Engine;

/// <summary>What the player lets the app do. Permissions go by their Android names.</summary>
public interface IPermissions
{
    bool HasUserAuthorized(string permission);

    /// <summary>Asks the player. While another question is open nothing happens.</summary>
    void Request(string permission, PermissionCallbacks callbacks);
}

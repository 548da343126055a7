using QuilloSDK;

namespace QuilloGame;

/// <summary>Holds back one action until every user in the game room has reported its resources loaded. Open once, open for good.</summary>
public class RunActionWhenAllUsersLoadedResources(GameRoom gameRoom, object owner)
{
    private static readonly Logger logger = new(typeof(RunActionWhenAllUsersLoadedResources));

    /// <summary>The users still awaited; none before the first <see cref="Run"/>.</summary>
    private List<int>? pendingUsersIds;

    private Action? pendingAction;

    public void Init()
    {
        logger.Debug("Init. this: {0}", this);
        gameRoom.UserResourcesLoadedEvent += OnUserResourcesLoaded;
    }

    public void Deinit()
    {
        logger.Debug("Deinit. this: {0}", this);
        gameRoom.UserResourcesLoadedEvent -= OnUserResourcesLoaded;
    }

    /// <summary>Runs the action now or holds it back, in place of one that is still held back.</summary>
    public void Run(Action action)
    {
        var joinedUsers = gameRoom.JoinedUsers;
        pendingUsersIds ??= [.. joinedUsers.Where(user => !gameRoom.IsUserResourcesLoaded(user)).Select(user => user.Id)];

        // Who left before loading will never report it.
        pendingUsersIds.RemoveAll(id => joinedUsers.All(user => user.Id != id));

        if (pendingUsersIds.Count == 0)
        {
            pendingAction = null;
            action();
            return;
        }

        logger.Debug("Wait until everyone load resources. this: {0}, gameRoom: {1}", this, gameRoom);
        pendingAction = action;
    }

    /// <summary>To be asked when somebody leaves after the end: the host hands out no further state then, which would ask it.</summary>
    public void RunIfNobodyIsAwaited()
    {
        if (pendingAction is { } action)
            Run(action);
    }

    public override string ToString() => $"[{nameof(RunActionWhenAllUsersLoadedResources)} owner={owner}]";

    private void OnUserResourcesLoaded(object? sender, UserResourcesLoadedEventArgs e)
    {
        logger.Debug("User loaded resources. this: {0}, gameRoom: {1}, user: {2}", this, gameRoom, e.User);
        if (pendingAction is not { } action || pendingUsersIds is null || e.User is not { } user)
            return;

        pendingUsersIds.Remove(user.Id);
        if (pendingUsersIds.Count > 0)
            return;

        logger.Debug("All users loaded resources. this: {0}, gameRoom: {1}", this, gameRoom);
        pendingAction = null;
        action();
    }
}

namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="User"/>. Equal for the same native user.</summary>
public interface IUserImpl
{
    int Id { get; }

    string Name { get; }

    bool IsItMe { get; }

    UserProfile? Profile { get; }

    IList<UserVariable> UserVariables { get; }

    UserVariable? GetUserVariable(string name);

    void SetUserVariables(ICollection<UserVariable> userVariables);
}

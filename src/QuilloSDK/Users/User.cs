using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>A user of the session or of a room. Made anew for every read: compare users with <see cref="Equals"/>.</summary>
public sealed class User(IUserImpl impl)
{
    public IUserImpl Impl { get; set; } = impl;

    public int Id => Impl.Id;

    public string Name => Impl.Name;

    public bool IsItMe => Impl.IsItMe;

    public UserProfile? Profile => Impl.Profile;

    public IList<UserVariable> UserVariables => Impl.UserVariables;

    [return: NotNullIfNotNull(nameof(impl))]
    public static User? Create(IUserImpl? impl) => impl is null ? null : new User(impl);

    /// <summary>The variable, or none when the user has not published it.</summary>
    public UserVariable? GetUserVariable(string name) => Impl.GetUserVariable(name);

    /// <summary>Publishes values of the local user to the others.</summary>
    public void SetUserVariables(ICollection<UserVariable> userVariables) => Impl.SetUserVariables(userVariables);

    public override bool Equals(object? obj) => obj is User other && Impl.Equals(other.Impl);

    public override int GetHashCode() => Impl.GetHashCode();

    public override string? ToString() => Impl.ToString();
}

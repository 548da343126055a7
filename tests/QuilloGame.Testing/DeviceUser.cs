using QuilloSDK;
using QuilloSDK.Internal;

namespace QuilloGame.Testing;

/// <summary>A user as one device's SDK knows it.</summary>
internal sealed class DeviceUser(TestDevice device, TestUser user) : IUserImpl, IUserProfileImpl
{
#pragma warning disable CS0067 // Profiles don't change during a match.
    public event EventHandler? UpdateEvent;
#pragma warning restore CS0067

    public int Id => user.Id;

    public string Name => user.Name;

    public bool IsItMe => user == device.User;

    public UserProfile? Profile => new(this);

    public UserProfile? UserProfile { get; set; }

    public IList<UserVariable> UserVariables => [.. user.Variables.Values];

    public string? DisplayName => user.Name;

    public string? Avatar => user.Avatar;

    public int? Gender => null;

    public int? YearOfBirth => null;

    public string? City => null;

    public string? Country => user.Country;

    public string? Email => null;

    public UserVariable? GetUserVariable(string name) => user.Variables.GetValueOrDefault(name);

    public void SetUserVariables(ICollection<UserVariable> userVariables)
    {
        foreach (var variable in userVariables)
            user.Variables[variable.Name] = variable;
    }

    public override bool Equals(object? obj) => obj is DeviceUser other && other.Id == Id;

    public override int GetHashCode() => Id;

    public override string ToString() => user.Name;
}

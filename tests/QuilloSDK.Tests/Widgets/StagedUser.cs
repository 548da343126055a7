using QuilloSDK.Internal;

namespace QuilloSDK.Tests.Widgets;

internal sealed class StagedUser(StagedProfile profile) : IUserImpl
{
    public int Id => 1;

    public string Name => "me";

    public bool IsItMe => true;

    public UserProfile? Profile => new(profile);

    public IList<UserVariable> UserVariables => [];

    public UserVariable? GetUserVariable(string name) => null;

    public void SetUserVariables(ICollection<UserVariable> userVariables)
    {
    }

    public override bool Equals(object? obj) => obj is StagedUser;

    public override int GetHashCode() => Id;
}

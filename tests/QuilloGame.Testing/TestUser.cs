using QuilloSDK;

namespace QuilloGame.Testing;

/// <summary>What the server knows about a user. Shared by both devices.</summary>
public sealed class TestUser(int id, string name)
{
    public int Id { get; } = id;

    public string Name { get; } = name;

    public string? Avatar { get; set; } = name;

    public string? Country { get; set; } = "PL";

    /// <summary>What the user has published, by name.</summary>
    public Dictionary<string, UserVariable> Variables { get; } = [];
}

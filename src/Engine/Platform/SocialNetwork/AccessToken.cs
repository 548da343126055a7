namespace Engine;

/// <summary>A social network's permission to ask it for a player's data. <see cref="TokenString"/> is a secret: it belongs into no log.</summary>
public sealed record AccessToken(
    string TokenString, DateTime ExpirationTime, IReadOnlyList<string> Permissions, string UserId, DateTime? LastRefresh, string GraphDomain)
{
    public override string ToString() => $"AccessToken of {UserId}, until {ExpirationTime:u}";
}

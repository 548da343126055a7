namespace Engine;

/// <summary>What an app was started with. On a desktop nobody hands anything over.</summary>
internal sealed class AndroidIntent
{
    public AndroidIntent GetExtras() => this;

    public string? GetString(string name) => null;
}

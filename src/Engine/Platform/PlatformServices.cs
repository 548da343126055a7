namespace Engine;

/// <summary>
/// The phone's services, for those who play or bring a phone to fill in. None is there by itself: what isn't, the game goes without.
/// </summary>
public sealed class PlatformServices
{
    public IAnalytics? Analytics { get; set; }

    public IEngineAnalytics? EngineAnalytics { get; set; }

    public IAttribution? Attribution { get; set; }

    public IAdRevenue? AdRevenue { get; set; }

    public IPermissions? Permissions { get; set; }

    public IGameService? GameService { get; set; }

    public ISocialNetwork? SocialNetwork { get; set; }

    public IServiceScreen? ServiceScreen { get; set; }
}

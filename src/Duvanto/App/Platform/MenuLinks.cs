namespace Duvanto;

/// <summary>The addresses that the menus open or share: a settings asset.</summary>
public sealed class MenuLinks
{
    public string USAGE_RULES_URL = "";
    public string PRIVACY_POLICY_URL = "";

    /// <summary>The legal notice.</summary>
    public string IMPRESSUM_URL = "";

    /// <summary>Leads to the game's page in the store.</summary>
    public string RATE_GAME_URL = "";

    /// <summary>The game's site, as it stands in posts on the social network.</summary>
    public string GAME_URL_FACEBOOK = "";

    /// <summary>The game's site, as it stands in all other messages.</summary>
    public string GAME_URL_NO_FACEBOOK = "";

    /// <summary>Writes a short post; the text comes last.</summary>
    public string TWITTER_URL = "";

    /// <summary>Shares a text that follows as "?text=…".</summary>
    public string KAKAO_URL = "";

    /// <summary>Where the social network shows everybody's portraits.</summary>
    public string GRAPH_URL = "";

    // What the developers' test shares name.
    public string INVITE_URL = "";
    public string GAME_IMAGE_ADRESS = "";

    public static MenuLinks Current => Resources.Settings<MenuLinks>("Settings/MenuLinks") ?? new MenuLinks();
}

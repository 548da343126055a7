/*
 * Holds the four placement names the game uses, each with a built-in default, and gives out a
 * stored settings asset in their place when one can be loaded.
 */
namespace Duvanto;

/// <summary>The names under which the ad SDK knows the game's placements.</summary>
public sealed class BannoxManagerSettings
{
    public const string RESOURCE_DIR = "Resources";
    public const string ASSET_NAME = "BannoxManager/BannoxManagerSettings";

    public string bannerId = "Pellory_Banner";
    public string interstitial_Main_Id = "Pellory_Fullscreen";
    public string interstitial_Start_Id = "Pellory_Fullscreen_Start";
    public string rewardedAd_Id = "Pellory_Rewarded_Ad";

    /// <summary>
    /// The lookup goes by assetName alone; when it yields null, the caller gets a new object with
    /// the defaults above.
    /// </summary>
    public static BannoxManagerSettings CreateOrLoad(string resourcesDir, string assetName) =>
        Resources.Settings<BannoxManagerSettings>(assetName) ?? new BannoxManagerSettings();
}

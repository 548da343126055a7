using static Duvanto.BNXDebugUtils;

namespace Duvanto;

/// <summary>Tries the advertising out: shows its names and whether each placement got an advertisement, and has a button for each operation.</summary>
public sealed class BannoxTestController : Component
{
    public const string LOG_TAG = nameof(BannoxTestController);

    private static readonly SingleInstance<BannoxTestController> registered = new();

    public Label? bnxInfo;

    // Main interstitial, start interstitial, banner.
    public Label? debugNoAdText1;
    public Label? debugHaveAdText1;
    public Label? debugNoAdText2;
    public Label? debugHaveAdText2;
    public Label? debugNoAdText3;
    public Label? debugHaveAdText3;

    /// <summary>What was last asked for.</summary>
    public Label? placementNameText;

    public bool debuggerEnabled;

    public static BannoxTestController? Instance => registered.Value;

    protected override void OnStart()
    {
        if (Instance != this && registered.Take(this) && BannoxManager.Instance is { } ads)
        {
            Debug("Register Delegates");
            ads.OnNoAdEvent += DisplayNoAd;
            ads.OnHaveAdEvent += DisplayHaveAd;
        }
        DisplayBNXInfo();
    }

    public void DisplayBNXInfo()
    {
        if (BannoxManager.Instance is { } ads)
        {
            DisplayBNXInfo($"BNX Info \ntestMode: {(ads.testMode ? "true" : "false")}\ntestID: {ads.testID}\nbanner_ID: {ads.Banner_ID}\n"
                + $"mainAD_ID: {ads.Interstitial_Main_ID}\nstartAd_ID: {ads.Interstitial_Start_Id}");
        }
    }

    public void DisplayBNXInfo(string msg)
    {
        if (BannoxManager.Instance is not null)
            Write(bnxInfo, msg);
    }

    public void DisplayNoAd(string placementName) => Display(placementName, "DisplayNoAd", $"NoAd: {placementName}", "");

    public void DisplayHaveAd(string placementName) => Display(placementName, "DisplayHaveAd", "", $"HaveAd: {placementName}");

    public void ShowLogs()
    {
        if (BannoxManager.Instance is { } ads)
            Engine.Log.Write(ads.ToString());
    }

    public void AddBanner() => BannoxManager.Instance?.AddBannerPlacementToView();

    public void RemoveBanner() => BannoxManager.Instance?.RemoveBannerPlacementFromView();

    public void ShowMainInterstitial()
    {
        if (BannoxManager.Instance is not { } ads)
            return;
        ads.ShowMainInterstitial();
        Write(placementNameText, ads.Interstitial_Main_ID);
    }

    public void ShowStartInterstitial()
    {
        if (BannoxManager.Instance is not { } ads)
            return;
        ads.ShowStartInterstitial();
        Write(placementNameText, ads.Interstitial_Start_Id);
    }

    private static void Write(Label? label, string text)
    {
        if (label.Exists())
            label.Text = text;
    }

    private void Display(string placementName, string operation, string noAd, string haveAd)
    {
        if (BannoxManager.Instance is not { } ads)
            return;
        foreach (var (name, noAdText, haveAdText) in ((string, Label?, Label?)[])
        [
            (ads.Interstitial_Main_ID, debugNoAdText1, debugHaveAdText1),
            (ads.Interstitial_Start_Id, debugNoAdText2, debugHaveAdText2),
            (ads.Banner_ID, debugNoAdText3, debugHaveAdText3),
        ])
        {
            if (name != placementName)
                continue;
            Debug($"{operation}: {placementName}");
            Write(noAdText, noAd);
            Write(haveAdText, haveAd);
        }
    }

    private void Debug(string text)
    {
        if (debuggerEnabled)
            BNXDebugUtils.Log(LOG_TAG, text, MessageType.Normal);
    }
}

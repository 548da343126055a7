namespace Phone;

/// <summary>
/// Stands in for the ad SDK's Java class: its members answer, by their names, for the Java methods. It shows house advertisements, and
/// tells the game about them with messages to the object that the game has named.
/// </summary>
internal sealed partial class BannoxActivity
{
    private const string JavaClass = "com.morrowell.pennock.BannoxActivity";

    /// <summary>The network that house advertisements belong to.</summary>
    private const int Network = 24;

    private static readonly PerRun<BannoxActivity> single = new();

    private readonly DesktopPhone phone;
    private readonly Consent consent;
    private string receiver = "";
    private bool isTest;

    private BannoxActivity(DesktopPhone phone)
    {
        this.phone = phone;
        consent = new Consent(phone, Tell);
        banners = new SceneObject("Banners", phone.Object.Parent).Add<BannerLayer>();
        banners.Pressed = Follow;
        banners.Seen = See;
        Reload();
    }

    public static void Bring(DesktopPhone phone)
    {
        Java.Register(JavaClass, typeof(BannoxActivity));
        single.Value = new BannoxActivity(phone);
    }

    public static BannoxActivity Instance() => single.Value!;

    public void BannoxInit(string objectName, string configuration)
    {
        receiver = objectName;
        Configure(configuration);
        Tell("OnObtainedAdRules", "false");
        consent.TellIfNeeded();
    }

    public void BannoxReconfigureUsingConfiguration(string configuration) => Configure(configuration);

    public string BannoxGetVersion() => "house 1.0";

    public bool BannoxShowConsentDialogIfNeeded() => consent.AskIfNeeded();

    public void BannoxEditConsentDialog() => consent.Ask();

    public void BannoxReloadConsent() => consent.TellIfNeeded();

    public bool BannoxIsConsentOptIn() => consent.AllowsPersonalAdvertisements;

    // Time and advertisements stand still with the window.
    public void BannoxOnPause() { }

    public void BannoxOnResume() { }

    public void BannoxOnDestroy() { }

    private void Configure(string configuration)
    {
        var tree = JsonTree.Parse(configuration);
        isTest = tree["TestModeAccountId"].Int != 0;
        consent.IsRequired = tree["ConsentRequired"].Bool && tree["Consent"]["Type"].Int is >= 0 and <= 2;
    }

    private void Tell(string operation, string text = "") => MainThread.Post(receiver, operation, text);
}

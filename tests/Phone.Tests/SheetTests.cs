namespace Phone.Tests;

public class SheetTests : PhoneTest
{
    private const string Permission = "android.permission.POST_NOTIFICATIONS";

    private readonly PermissionCallbacks callbacks;

    public SheetTests() => callbacks = new PermissionCallbacks(_ => Game.Note("granted"), _ => Game.Note("denied"), _ => Game.Note("never"));

    [Fact]
    public void The_game_stands_still_behind_a_question_and_hears_the_answer_when_it_goes_on()
    {
        var permissions = Platform.Permissions!;
        permissions.Request(Permission, callbacks);
        permissions.Request(Permission, callbacks);
        Test.Step();
        Assert.Equal("", Game.Take());
        Press("Permission", "Not now");
        Assert.Equal("blur pause resume focus denied", Game.Take());

        permissions.Request(Permission, callbacks);
        Press("Permission", "Allow");
        Assert.Equal(("blur pause resume focus granted", true), (Game.Take(), permissions.HasUserAuthorized(Permission)));
        permissions.Request(Permission, callbacks);
        Test.Step(60);
        Assert.Equal("granted", Game.Take());
    }

    [Fact]
    public void One_is_open_at_a_time_and_escape_closes_what_can_be_closed()
    {
        var ads = BannoxActivity.Instance();
        ads.BannoxInit("Game", """{"ConsentRequired":true,"Consent":{"Type":0}}""");
        Platform.Permissions!.Request(Permission, callbacks);
        Assert.True(ads.BannoxShowConsentDialogIfNeeded());
        Assert.True(ads.BannoxShowConsentDialogIfNeeded());
        Test.StepUntil(() => Sheet("Permission") is not null);
        World.Keys.Press(Key.Escape);
        Test.StepUntil(() => Sheet("Consent") is not null);
        Assert.Null(Sheet("Permission"));
        // This one wants an answer.
        World.Keys.Press(Key.Escape);
        Test.Step(60);
        Assert.Equal("rules:false needs consent blur pause resume focus denied blur", Game.Take());
        Press("Consent", "Accept");
        Assert.Equal("focus consent:Obtained", Game.Take());
        Assert.False(ads.BannoxShowConsentDialogIfNeeded());
        // Asked again, one may leave it at that.
        ads.BannoxEditConsentDialog();
        Test.StepUntil(() => Sheet("Consent") is not null);
        World.Keys.Press(Key.Escape);
        Test.Step(60);
        Assert.Equal("blur focus consent:Obtained", Game.Take());
    }

    [Fact]
    public void One_that_fails_gives_the_game_back()
    {
        var sheets = DesktopPhone.Current.Sheets;
        Test.Expect("no first text");
        sheets.Open("First", OverlayCover.Everything, _ => throw new InvalidOperationException("no first text"));
        Test.Step(60);
        Assert.Equal("blur pause resume focus", Game.Take());
        Test.Expect("no second text");
        sheets.Open("Second", OverlayCover.Everything, sheet => sheet.Turn(_ => throw new InvalidOperationException("no second text")));
        Test.Step(60);
        Assert.Equal("blur pause resume focus", Game.Take());
    }

    /// <summary>As somebody may have left it who looked into the file.</summary>
    [Theory]
    [InlineData("""{ "State": "Custom", "Allowed": null }""")]
    [InlineData("""{ "State": """)]
    public void A_damaged_answer_counts_as_none_and_can_be_given_anew(string kept)
    {
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(World.Device.DataFolder, "services")).FullName, "consent.json");
        File.WriteAllText(file, kept);
        var ads = BannoxActivity.Instance();
        ads.BannoxInit("Game", """{"ConsentRequired":true,"Consent":{"Type":0}}""");
        Assert.True(ads.BannoxShowConsentDialogIfNeeded());
        Press("Consent", "Choose in detail", isLast: false);
        Press("Consent", "Save");
        Assert.EndsWith("consent:Custom", Game.Take());
        Assert.Equal(kept, File.ReadAllText(file + ".unreadable"));
    }

    [Fact]
    public void A_window_that_closes_or_comes_back_wakes_nobody_under_a_sheet()
    {
        Platform.Permissions!.Request(Permission, callbacks);
        Test.StepUntil(() => Sheet("Permission") is not null);
        Test.Step(2);
        Game.Take();
        World.SetFocus(false);
        World.SetPaused(true);
        World.SetPaused(false);
        World.SetFocus(true);
        World.Quit();
        Assert.Equal("", Game.Take());
    }
}

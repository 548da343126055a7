using static GDPRPopUpNS.GDPRDialogControllerScript;

namespace Duvanto.Tests.Social;

public sealed class ConsentTests : WorldTest
{
    private const GDPRHandlingType Must = GDPRHandlingType.MANDATORY_CONSENT;
    private const GDPRHandlingType May = GDPRHandlingType.CHOICE_OF_DATA;

    private readonly GDPRDialogControllerScript it;

    public ConsentTests()
    {
        Test.Load(scene =>
        {
            AppServices.Build();
            ConsentScene.Build(scene);
        });
        it = World.FindAll<GDPRDialogControllerScript>()[0];
    }

    [Fact]
    public void Who_must_agree_is_asked_until_it_is_so()
    {
        Assert.True(it.OnGameStart(Must));
        Press("Other");
        Assert.True(it.OnGameStart(Must));
        Press("Ok");
        Assert.False(it.OnGameStart(Must));
        Assert.False(it.OnUserWithdrawingConsent(Must));
        SetCurrentConsentValue((int)PrivacyType.ANONYMOUS);
        Assert.True(it.OnUserWithdrawingConsent(Must));
    }

    [Fact]
    public void Who_may_choose_is_asked_once_and_the_answer_says_what_was_read()
    {
        List<UserAnswerData> answers = [];
        it.onUserDialogAnswerEvent += answers.Add;
        World.Links.Answerer = _ => true;
        Assert.False(it.OnGameStart(GDPRHandlingType.UNCHANGED));
        Assert.True(it.OnGameStart(May));
        Assert.Contains("DUVANTO", it.gdprTextB!.Text);
        Test.Step(30);
        // Nothing but an answer closes it.
        World.Keys.Press(Key.Escape);
        Press("Privacy");
        Press("Other");
        Assert.Equal([new UserAnswerData(GDPRDialogPlace.MAIN_MENU, "CHOICE_OF_DATA", "Settings", false, true, false)], answers);
        Assert.False(it.parentForAllPanels!.Active);
        SetCurrentConsentValue((int)PrivacyType.ANONYMOUS);
        Assert.False(it.OnGameStart(May));
    }

    private void Press(string button)
    {
        Test.Step(30);
        Test.Click(button);
        Test.Step(30);
    }
}

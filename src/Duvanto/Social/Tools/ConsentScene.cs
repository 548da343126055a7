using System.Numerics;
using static GDPRPopUpNS.GDPRDialogControllerScript;

namespace Duvanto;

/// <summary>Both ways of asking for consent, as a game's start and its settings would ask.</summary>
public static class ConsentScene
{
    public const string Name = "Consent";

    private const float Height = 1150;
    private const float LinksBottom = 196;
    private const float LinkWidth = 816;

    public static void Build(Scene scene)
    {
        var page = new ToolPage("Consent");
        var it = page.Canvas.Add<GDPRDialogControllerScript>();
        ToolPage.AddButtons(
            page.Canvas, -200, ("Start: must agree", () => it.OnGameStart(GDPRHandlingType.MANDATORY_CONSENT)),
            ("Start: may choose", () => it.OnGameStart(GDPRHandlingType.CHOICE_OF_DATA)),
            ("Consent withdrawn", () => it.OnUserWithdrawingConsent(GDPRHandlingType.MANDATORY_CONSENT)), ("Forget the answer", Forget),
            ("Next language", () => NextLanguage(it)));
        it.onDialogShowEvent += (place, type) => Log.Write($"Asked in {place}: {type}");
        it.onUserDialogAnswerEvent += answer => Log.Write(answer.ToString());
        it.onSceneUpdateEvent += () => Log.Write($"Consent: {(PrivacyType)GetCurrentConsentValue()}");
        it.onGoToSettingsEvent += () => Log.Write("To the settings");

        it.parentForAllPanels = Make.Box("Panels", page.Canvas);
        it.parentForAllPanels.Add<Appear>().From = 1;
        it.parentForAllPanels.SetActive(false);
        var (must, may) = (new Panel(it, "MustAgree"), new Panel(it, "MayChoose"));
        it.parentObjsList = [must.Root, may.Root];
        (it.gdprTextA, it.termsLabelTextA, it.privacyLabelTextA) = (must.Text, must.Terms, must.Privacy);
        (it.velmarOptOutLabelTextA, it.velmarOptOutButtonTextA, it.okButtonLabelA, it.LeaveButtonLabelA) = (must.Velmar, must.OpenVelmar, must.Ok, must.Other);
        (it.gdprTextB, it.termsLabelTextB, it.privacyLabelTextB) = (may.Text, may.Terms, may.Privacy);
        (it.velmarOptOutLabelTextB, it.velmarOptOutButtonTextB, it.okButtonLabelB, it.LeaveButtonLabelB) = (may.Velmar, may.OpenVelmar, may.Ok, may.Other);
        must.OtherButton.Clicked.Bind(it.WithdrawConsentAndCloseDialog);
        must.OtherButton.Clicked.Bind(it.QuitApp);
        may.OtherButton.Clicked.Bind(it.CloseDialogAndGoToSettings);

        it.sizeAdjuster = page.Canvas.Add<SizeAdjusterScript>();
        it.sizeAdjuster.translationTargets =
        [
            .. Group(0, must.Text, may.Text), .. Group(1, must.Terms, must.Privacy, must.Velmar, may.Terms, may.Privacy, may.Velmar),
            .. Group(2, must.Ok, must.Other, may.Ok, may.Other), .. Group(3, must.OpenVelmar, may.OpenVelmar),
        ];
    }

    private static IEnumerable<SizeAdjusterScript.KeyText> Group(int size, params Label[] labels) =>
        labels.Select(label => new SizeAdjusterScript.KeyText { Target = label, SizeGroup = size, DontCutTooLong = true });

    private static void Forget()
    {
        SetFirstConsentPopUpShown(0);
        SetCurrentConsentValue(0);
    }

    private static void NextLanguage(GDPRDialogControllerScript it)
    {
        it.gameLanguage = (GDPRDialogControllerScript.GameLanguages)((int)it.gameLanguage % 15 + 1);
        Fonts.Language = it.GetGameLanguage();
        it.ReInitLanguageValues();
        it.ApplyTranslations();
    }

    /// <summary>What is asked, the pages that explain it, and two answers.</summary>
    private sealed class Panel
    {
        public Panel(GDPRDialogControllerScript it, string name)
        {
            Root = Make.Box(name, it.parentForAllPanels!);
            var frame = new DialogFrame(Root, Height).Signed("shield");
            // Without an answer it stays.
            frame.PopUp.GoBack = it.QuitApp;
            Text = frame.Text;
            Text.FontSize = Text.BestFitMax = Theme.BodySize;
            Text.Rect.OffsetMin = Text.Rect.OffsetMin with { Y = DialogFrame.ShadowWidth + LinksBottom + 3 * Theme.RowHeight + 2 * Theme.RowGap + Theme.Gap };
            var links = Make.Box("Links", frame.Panel);
            links.Rect!.Fill(bottom: DialogFrame.ShadowWidth + LinksBottom);
            links.Add<ColumnLayout>(rows => (rows.Spacing, rows.Alignment) = (Theme.RowGap, Theme.Bottom));
            (Terms, _) = Link("Terms", 100, it.LoadTermsOfServiceSite);
            (Privacy, _) = Link("Privacy", 100, it.LoadPrivacyPolicySettings);
            (Velmar, OpenVelmar) = Link("Velmar", 320, it.OnVelmarLinkClicked);
            OtherButton = frame.AddButton("Other", "");
            OtherButton.Clicked.Bind(it.OnUserDialogAnswer, 1);
            var ok = frame.AddButton("Ok", "", primary: true);
            ok.Clicked.Bind(it.OnUserDialogAnswer, 0);
            ok.Clicked.Bind(it.GiveConsentAndCloseDialog);
            (Ok, Other) = (ok.TextLabel(), OtherButton.TextLabel());

            (Label Name, Label End) Link(string link, float endWidth, Action open)
            {
                var row = Make.Row(link, links, "", "›");
                row.Object.Rect!.Size = new Vector2(LinkWidth, Theme.RowHeight);
                row.TextLabel().Rect.Fill(36, 8, endWidth, 8);
                row.Clicked.Bind(open);
                return (row.TextLabel(), row.Object.Child("Value")!.Get<Label>()!);
            }
        }

        public SceneObject Root { get; }

        public Label Text { get; }

        public Label Terms { get; }

        public Label Privacy { get; }

        public Label Velmar { get; }

        public Label OpenVelmar { get; }

        public Label Ok { get; }

        public Label Other { get; }

        public Button OtherButton { get; }
    }
}

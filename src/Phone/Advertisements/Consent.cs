namespace Phone;

/// <summary>Whether the player allows advertisements that suit him: asks, and keeps the answer.</summary>
internal sealed class Consent
{
    private const string Sheet = "Consent";

    /// <summary>The uses that can be allowed one by one.</summary>
    private static readonly string[] uses = ["personal", "measuring", "sharing"];

    private readonly DesktopPhone phone;
    private readonly Action<string, string> tell;
    private readonly KeptFile<Answer> kept = new("consent.json");

    public Consent(DesktopPhone phone, Action<string, string> tell)
    {
        (this.phone, this.tell) = (phone, tell);
        phone.BeforeEnd(kept.Finish);
    }

    public bool IsRequired { get; set; }

    /// <summary>"Obtained", "Withheld", "Custom", or "Unknown" before the first answer.</summary>
    public string State => kept.Value.State;

    public bool AllowsPersonalAdvertisements => kept.Value.Allowed.Contains(uses[0]);

    private bool IsNeeded => IsRequired && State == "Unknown";

    public void TellIfNeeded()
    {
        if (IsNeeded)
            tell("OnManagedConsentNeedsUserInterface", "");
    }

    /// <summary>Answers whether the question is open or waits to be.</summary>
    public bool AskIfNeeded()
    {
        if (IsNeeded)
            Ask();
        return phone.Sheets.Has(Sheet);
    }

    public void Ask() => phone.Sheets.Open(Sheet, OverlayCover.Focus, ShowQuestion);

    private void ShowQuestion(Sheet sheet)
    {
        sheet.Column()
            .Ask("shield", PhoneTexts.Of("consent_question"), PhoneTexts.Of("consent_meaning"))
            .Answer((PhoneTexts.Of("reject"), () => Take(sheet, "Withheld", [])), (PhoneTexts.Of("accept"), () => Take(sheet, "Obtained", uses)))
            .Quietly(PhoneTexts.Of("consent_choose"), () => sheet.Turn(ShowChoice));
        // Who has answered before may leave it at that.
        if (State != "Unknown")
            sheet.Escaped = () => Close(sheet);
    }

    private void ShowChoice(Sheet sheet)
    {
        HashSet<string> allowed = [.. kept.Value.Allowed];
        sheet.Column().Title(PhoneTexts.Of("consent_choose"));
        foreach (var use in uses)
        {
            sheet.Switch(PhoneTexts.Of($"consent_{use}"), allowed.Contains(use), isOn =>
            {
                if (isOn)
                    allowed.Add(use);
                else
                    allowed.Remove(use);
            });
        }
        SheetParts.Box("Gap", sheet.Surface, 28);
        sheet.Answer((PhoneTexts.Of("save"), () => Take(sheet, "Custom", [.. allowed])));
        sheet.Escaped = () => sheet.Turn(ShowQuestion);
    }

    private void Take(Sheet sheet, string state, string[] allowed)
    {
        (kept.Value.State, kept.Value.Allowed) = (state, allowed);
        kept.Save();
        Close(sheet);
    }

    private void Close(Sheet sheet) => sheet.Close(() => tell("OnManagedConsentCMPFinished", State));

    private sealed class Answer
    {
        public string State { get; set; } = "Unknown";

        public string[] Allowed { get; set; } = [];
    }
}

using System.Collections.Concurrent;

namespace Phone;

/// <summary>
/// Shows a service's screens on a sheet, one after another. The services speak on threads of their own, and while a sheet is open
/// the game stands still: so it looks in every frame of the phone what is to be seen now.
/// </summary>
internal sealed class ServiceScreen : Component, IServiceScreen
{
    private const string Name = "Service";

    private const float FadeSeconds = 0.25f;

    private readonly ConcurrentQueue<ServiceScreenContent?> told = new();
    private ServiceScreenContent? wanted;
    private ServiceScreenContent? shown;
    private Sheet? sheet;

    public SheetQueue? Sheets { get; set; }

    public void Open(ServiceScreenContent content) => told.Enqueue(content);

    public void Close() => told.Enqueue(null);

    protected override void OnFrame()
    {
        Listen();
        if (wanted is null && sheet is null)
            return;
        if (!Sheets!.Has(Name))
        {
            (sheet, shown) = (null, null);
            if (wanted is not null)
                Sheets.Open(Name, OverlayCover.Everything, Show, FadeSeconds);
        }
        else if (sheet is not null && shown != wanted)
            sheet.Turn(Show);
    }

    private void Listen()
    {
        while (told.TryDequeue(out var next))
            wanted = next;
    }

    private void Show(Sheet it)
    {
        (sheet, shown) = (it, wanted);
        if (shown is not { } content)
        {
            // It was closed before it came.
            it.Close();
            return;
        }
        it.Column().Title(PhoneTexts.Say(content.Title));
        foreach (var line in content.Lines)
            SheetParts.Paragraph("Line", it.Surface, PhoneTexts.Say(line), 40, SheetParts.QuietText, 16);
        var last = content.Buttons.Count - 1;
        for (var i = 0; i < last; i++)
        {
            var button = i;
            if (i > 0)
                SheetParts.Box("Gap", it.Surface, 20);
            it.Answer((PhoneTexts.Say(content.Buttons[i]), () => Press(content, button)));
        }
        it.Quietly(PhoneTexts.Say(content.Buttons[last]), Leave);
        it.Escaped = Leave;

        // Also when the service never answers.
        void Leave()
        {
            if (Press(content, last))
                wanted = null;
        }
    }

    /// <summary>A press doesn't count when the service wants something else to be seen by now.</summary>
    private bool Press(ServiceScreenContent content, int button)
    {
        Listen();
        if (wanted != content)
            return false;
        content.Pressed(button);
        return true;
    }
}

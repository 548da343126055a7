using System.Collections.Concurrent;

namespace Phone;

/// <summary>
/// Shows a service's screens on a sheet, one after another. The services speak on threads of their own, and while a sheet is open
/// the game stands still: so it looks in every frame of the phone what is to be seen now.
/// </summary>
internal sealed class ServiceScreen : Component, IServiceScreen
{
    private const string Name = "Service";

    private readonly ConcurrentQueue<ServiceScreenContent?> told = new();
    private ServiceScreenContent? wanted;
    private ServiceScreenContent? shown;
    private Sheet? sheet;

    public SheetQueue? Sheets { get; set; }

    public void Open(ServiceScreenContent content) => told.Enqueue(content);

    public void Close() => told.Enqueue(null);

    protected override void OnFrame()
    {
        while (told.TryDequeue(out var next))
            wanted = next;
        if (wanted is null && sheet is null)
            return;
        if (!Sheets!.Has(Name))
        {
            (sheet, shown) = (null, null);
            if (wanted is not null)
                Sheets.Open(Name, OverlayCover.Everything, Show);
        }
        else if (sheet is not null && shown != wanted)
        {
            if (wanted is null)
                sheet.Close();
            else
                sheet.Turn(Show);
        }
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
        it.Column().Title(content.Title);
        foreach (var line in content.Lines)
            SheetParts.Paragraph("Line", it.Surface, line, 40, SheetParts.QuietText, 16);
        for (var i = 0; i < content.Buttons.Count; i++)
        {
            var button = i;
            if (i < content.Buttons.Count - 1)
                it.Answer((content.Buttons[i], () => content.Pressed(button)));
            else
                it.Quietly(content.Buttons[i], () => content.Pressed(button));
        }
        it.Escaped = () => content.Pressed(content.Buttons.Count - 1);
    }
}

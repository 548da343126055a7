namespace Phone;

/// <summary>Shows that achievements were reached, one after another, as soon as no sheet covers the game.</summary>
internal sealed class NoticeLayer : Component
{
    private readonly Queue<Achievement> waiting = new();
    private Notice? shown;

    public SheetQueue? Sheets { get; set; }

    public void Show(Achievement achievement) => waiting.Enqueue(achievement);

    protected override void OnFrame()
    {
        if (shown.Exists())
            shown.IsHurried = waiting.Count > 0;
        else if (Sheets!.IsFree && waiting.TryDequeue(out var next))
            shown = Notice.Open(Object, next);
    }
}

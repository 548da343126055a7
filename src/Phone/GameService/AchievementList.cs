using System.Numerics;

namespace Phone;

/// <summary>All achievements. Each is a disc: black until it is reached, then white; a ring around it shows how far one has come.</summary>
internal static class AchievementList
{
    public const string Name = "Achievements";

    private const float LeastHeight = 176;
    private const float TitleHeight = 58;
    private const float Gap = 20;
    private const float DiscSize = 128;
    private const float HeadHeight = 190;
    private const float TextLeft = SheetParts.Margin + DiscSize + 40;

    public static void Open(SheetQueue sheets, GameService service, Action closed) =>
        sheets.Open(Name, OverlayCover.Everything, sheet => Show(sheet, service, closed));

    /// <summary>A ring that shows how far one has come lies around it, unless it is reached in one step.</summary>
    public static Image Disc(SceneObject parent, Achievement achievement, int steps, float size)
    {
        var isReached = steps >= achievement.Steps;
        var disc = SheetParts.Show(SheetParts.Box("Disc", parent), $"Signs/{achievement.Sign}-{(isReached ? "white" : "black")}");
        disc.Rect.Place(new Vector2(0, 0.5f), Vector2.Zero, new Vector2(size));
        if (isReached || achievement.Steps < 2)
            return disc;
        foreach (var (name, share, alpha) in new[] { ("Way", 1, 0.12f), ("Done", (float)steps / achievement.Steps, 0.9f) })
        {
            var ring = SheetParts.Show(SheetParts.Box(name, disc.Object), "Interface/sheet-ring");
            ring.Rect.Fill(-size / 20, -size / 20, -size / 20, -size / 20);
            (ring.FillWay, ring.FillAmount, ring.Color) = (FillWay.Radial, share, Color.White.WithAlpha(alpha));
        }
        return disc;
    }

    private static void Show(Sheet sheet, GameService service, Action closed)
    {
        var reached = Achievement.All.Count(it => service.StepsOf(it) >= it.Steps);
        sheet.Tall().Head(PhoneTexts.Of("achievements"), $"{reached}/{Achievement.All.Length}", () => sheet.Close(closed));
        var foot = service.Authenticated ? Sheet.Hidden : Sheet.Foot + SheetParts.ButtonHeight + 64;
        var rows = sheet.List(HeadHeight, foot);
        // What is reached first, then what is nearly so.
        foreach (var achievement in Achievement.All.OrderByDescending(it => (float)service.StepsOf(it) / it.Steps))
            AddRow(rows.Object, achievement, service.StepsOf(achievement));
        if (service.Authenticated)
        {
            SheetParts.Box("Gap", rows.Object, 24);
            Size(SheetParts.Press("Sign out", rows.Object, PhoneTexts.Of("sign_out"), "open", () => Sign(false)));
            SheetParts.Box("End", rows.Object, 48 + SheetParts.Foot);
            return;
        }
        var button = SheetParts.Press("Sign in", sheet.Surface, PhoneTexts.Of("sign_in"), "light", () => Sign(true));
        button.Object.Rect!.Pivot = new Vector2(0.5f, 0);
        Size(button).Place(new Vector2(0.5f, 0), new Vector2(0, Sheet.Foot + 40), button.Object.Rect.Size);

        void Sign(bool isIn)
        {
            service.SetSignedIn(isIn);
            sheet.Turn(it => Show(it, service, closed));
        }

        static RectArea Size(Button button) =>
            button.Object.Rect!.Place(Vector2.Zero, Vector2.Zero, new Vector2(SheetParts.Width - 2 * SheetParts.Margin, SheetParts.ButtonHeight));
    }

    private static void AddRow(SceneObject rows, Achievement achievement, int steps)
    {
        var row = SheetParts.Box(achievement.Id, rows);
        Disc(row, achievement, steps, DiscSize).Rect.AnchoredPosition = new Vector2(SheetParts.Margin + DiscSize / 2, 0);
        var isReached = steps >= achievement.Steps;
        var isOnTheWay = !isReached && achievement.Steps > 1;
        var width = SheetParts.Width - TextLeft - SheetParts.Margin - (isOnTheWay ? 136 : 0);
        var text = SheetParts.Paragraph("Text", row, achievement.Description, 36, SheetParts.QuietText, 0);
        text.Rect.SizeDelta = new Vector2(width, 0);
        text.Rect.SizeDelta = new Vector2(width, text.PreferredHeight);
        row.Rect!.Place(Vector2.Zero, Vector2.Zero, new Vector2(SheetParts.Width, Math.Max(LeastHeight, TitleHeight + text.Rect.Height + 2 * Gap)));
        var title = SheetParts.Write("Title", row, achievement.Title, 42, isReached ? SheetParts.Text : SheetParts.QuietText, FontStyle.Bold);
        // Both together stand in the middle.
        Put(title, text.Rect.Height / 2, TitleHeight);
        Put(text, -TitleHeight / 2, text.Rect.Height);
        if (isOnTheWay)
        {
            var count = SheetParts.Write("Steps", row, $"{steps}/{achievement.Steps}", 36, SheetParts.QuietText);
            count.Alignment = count.Rect.Pivot = new Vector2(1, 0.5f);
            count.Rect.Place(new Vector2(1, 0.5f), new Vector2(-SheetParts.Margin, 0), new Vector2(150, 80));
        }

        void Put(Label label, float y, float height)
        {
            label.Rect.Pivot = new Vector2(0, 0.5f);
            label.Rect.Place(new Vector2(0, 0.5f), new Vector2(TextLeft, y), new Vector2(width, height));
        }
    }
}

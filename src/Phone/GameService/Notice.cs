using System.Numerics;

namespace Phone;

/// <summary>Tells for a few seconds that an achievement was reached: its disc turns from black to white. It never takes a touch.</summary>
internal sealed class Notice : Component
{
    private const float Height = 168;
    private const float Shadow = 32;
    private const float ComeSeconds = 0.25f;
    private const float TurnAfter = 0.45f;
    private const float TurnSeconds = 0.35f;
    private const float StaySeconds = 3.2f;
    private const float HurriedSeconds = 1.7f;

    private float time;
    private float left = 1;
    private Image disc = null!;
    private Sprite? white;
    private RectArea card = null!;

    /// <summary>Others wait to be shown.</summary>
    public bool IsHurried { get; set; }

    public static Notice Open(SceneObject parent, Achievement achievement)
    {
        var root = new SceneObject("Notice", parent);
        root.Add<Canvas>().AcceptsInput = false;
        var card = SheetParts.Show(SheetParts.Box("Card", root), "Interface/notice");
        var title = SheetParts.Write("Title", card.Object, achievement.Title, 42, SheetParts.Text, FontStyle.Bold);
        var caption = SheetParts.Write("Caption", card.Object, PhoneTexts.Of("achievement_reached"), 36, SheetParts.QuietText);
        // As wide as its words.
        var width = Math.Clamp(Math.Max(title.PreferredWidth, caption.PreferredWidth) + 236, 440, 960);
        card.Rect.Place(new Vector2(0.5f, 1), new Vector2(0, Height), new Vector2(width + 2 * Shadow, Height + 2 * Shadow));
        caption.Rect.Fill(Shadow + 172, Shadow + Height / 2, Shadow + 40, Shadow + 22);
        caption.Alignment = new Vector2(0, 0.3f);
        title.Rect.Fill(Shadow + 172, Shadow + 22, Shadow + 40, Shadow + Height / 2 - 6);
        title.Alignment = new Vector2(0, 0.7f);
        return root.Add<Notice>(notice =>
        {
            notice.card = card.Rect;
            notice.disc = SheetParts.Show(SheetParts.Box("Disc", card.Object), $"Signs/{achievement.Sign}-black");
            notice.disc.Rect.Place(new Vector2(0, 0.5f), new Vector2(Shadow + 94, 0), new Vector2(136));
            notice.white = Resources.Sprite($"Pictures/Signs/{achievement.Sign}-white");
        });
    }

    protected override void OnFrame()
    {
        time += Time.RealDelta;
        if (time > (IsHurried ? HurriedSeconds : StaySeconds))
            left -= Time.RealDelta / ComeSeconds;
        var rest = MathF.Pow(1 - Math.Clamp(Math.Min(time / ComeSeconds, left), 0, 1), 2);
        card.AnchoredPosition = new Vector2(0, -40 - SheetParts.Foot - Height / 2 + rest * (Height + 100 + SheetParts.Foot));
        var turned = Math.Clamp((time - TurnAfter) / TurnSeconds, 0, 1);
        if (turned >= 0.5f)
            disc.Sprite = white;
        disc.Object.LocalScale = new Vector3(Math.Max(0.02f, MathF.Abs(MathF.Cos(turned * MathF.PI))), 1, 1);
        if (left <= 0)
            Object.Destroy();
    }
}

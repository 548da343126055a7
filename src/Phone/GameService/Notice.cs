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

    /// <summary>It begins before it comes, so that a worker can draw its pictures and no frame of the game waits for them.</summary>
    private float time = -0.4f;
    private float left = 1;
    private SceneObject disc = null!;
    private SceneObject black = null!;
    private SceneObject white = null!;
    private SceneObject card = null!;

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
        var disc = SheetParts.Box("Disc", card.Object);
        disc.Rect!.Place(new Vector2(0, 0.5f), new Vector2(Shadow + 94, 0), new Vector2(136));
        var notice = root.Add<Notice>();
        (notice.card, notice.disc) = (card.Object, disc);
        notice.black = SheetParts.Show(SheetParts.Box("Black", disc), $"Signs/{achievement.Sign}-black").Object;
        notice.white = SheetParts.Show(SheetParts.Box("White", disc), $"Signs/{achievement.Sign}-white").Object;
        World.Current.Prepare(root);
        card.Object.SetActive(false);
        return notice;
    }

    protected override void OnFrame()
    {
        // Below a sheet nobody would read it.
        if (Overlay.Cover != OverlayCover.Nothing)
            return;
        time += Time.RealDelta;
        card.SetActive(time >= 0);
        if (time > (IsHurried ? HurriedSeconds : StaySeconds))
            left -= Time.RealDelta / ComeSeconds;
        var rest = MathF.Pow(1 - Math.Clamp(Math.Min(time / ComeSeconds, left), 0, 1), 2);
        card.Rect!.AnchoredPosition = new Vector2(0, -40 - SheetParts.Foot - Height / 2 + rest * (Height + 100 + SheetParts.Foot));
        var turned = Math.Clamp((time - TurnAfter) / TurnSeconds, 0, 1);
        black.SetActive(turned < 0.5f);
        white.SetActive(turned >= 0.5f);
        disc.LocalScale = new Vector3(Math.Max(0.02f, MathF.Abs(MathF.Cos(turned * MathF.PI))), 1, 1);
        if (left <= 0)
            Object.Destroy();
    }
}

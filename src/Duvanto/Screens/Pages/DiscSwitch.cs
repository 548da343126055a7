using System.Numerics;

namespace Duvanto;

/// <summary>
/// A disc in a groove: white and on the right while the mark is shown, else black and on the left. It rolls over to the other side.
/// </summary>
public sealed class DiscSwitch : Component
{
    public const float Width = 148;

    private const float Seconds = 0.3f;
    private const float Size = 102;
    private const float Way = 56;

    private TurningDisc? disc;
    private float place;

    public SceneObject? Mark { get; set; }

    /// <summary>Puts one at the right end of a button, whose check mark it follows.</summary>
    public static void AddTo(Button button, float inset)
    {
        var groove = Make.Picture("Groove", button.Object, "Pictures/Interface/groove");
        groove.Rect.Pivot = Theme.Right;
        groove.Rect.Place(Theme.Right, new Vector2(-inset, 0), new Vector2(Width, 92));
        var mark = new SceneObject("On", groove.Object, active: false);
        groove.Object.Add<DiscSwitch>().Mark = mark;
        button.Get<ButtonScript>()!.checkObj = mark;
    }

    protected override void OnCreated() => disc = Make.Box("Disc", Object).Add<TurningDisc>(it => it.Colours = PrefsValues.StoneColors.BLACK_WHITE);

    protected override void OnEnabled()
    {
        disc!.Turn(Mark!.ActiveSelf, seconds: 0);
        place = disc.IsWhite ? 1 : 0;
        Show();
    }

    protected override void OnFrame()
    {
        if (disc!.IsWhite != Mark!.ActiveSelf)
            disc.Turn(Mark.ActiveSelf, Seconds);
        var target = disc.IsWhite ? 1 : 0;
        if (place == target)
            return;
        place = Math.Clamp(place + (target > place ? 1 : -1) * Time.RealDelta / Seconds, 0, 1);
        Show();
    }

    private void Show()
    {
        var eased = place * place * (3 - 2 * place);
        disc!.Object.Rect!.Place(Theme.Centre, new Vector2((eased - 0.5f) * Way, 0), new Vector2(Size));
    }
}

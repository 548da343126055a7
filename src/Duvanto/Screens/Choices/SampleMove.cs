using System.Numerics;

namespace Duvanto;

/// <summary>
/// Shows again and again, on a line of the board, how fast a move is: a disc comes from outside, and those between turn to its colour.
/// </summary>
public sealed class SampleMove : Component
{
    private const float Field = 150;
    private const float Size = 160;
    private const float Outside = 760;

    /// <summary>World units from a tray to the middle of the board.</summary>
    private const float Way = 8;

    private const float Rest = 0.9f;
    private const float Round = 3.6f;
    private const float FadeSeconds = 0.25f;

    private readonly List<TurningDisc> discs = [];
    private CanvasGroup? group;
    private float time;
    private int turned;

    /// <summary>Of the discs in a match.</summary>
    public float Speed { get; set; }

    private float FlightSeconds => IsSudden ? 0 : Way / Speed;

    private bool IsSudden => Speed == ZelPawnManager.PAWN_MOVE_SPEED_OFF;

    protected override void OnCreated()
    {
        group = Object.Add<CanvasGroup>();
        for (var i = 0; i < 6; i++)
        {
            var place = Make.Box("Disc", Object);
            place.Rect!.Place(Theme.Centre, new Vector2((i - 2.5f) * Field, 0), new Vector2(Size));
            discs.Add(place.Add<TurningDisc>());
        }
    }

    protected override void OnEnabled() => Begin();

    protected override void OnFrame()
    {
        time += Time.Delta;
        var isThere = time >= Rest + FlightSeconds;
        var left = isThere ? 0 : 1 - Math.Max(0, time - Rest) / FlightSeconds;
        var last = discs[^1].Object;
        last.SetActive(left < 1);
        last.Rect!.AnchoredPosition = new Vector2(2.5f * Field + Outside * left * left, 0);
        // From the disc that has landed to the one at the other end.
        while (turned < 4 && isThere && time >= Rest + FlightSeconds + (IsSudden ? 0 : turned * DiscTimes.BetweenTurns))
            discs[4 - turned++].Turn(toWhite: false, IsSudden ? 0 : DiscTimes.Turn);
        group!.Alpha = Math.Clamp(Math.Min(time, Round - time) / FadeSeconds, 0, 1);
        if (time >= Round)
            Begin();
    }

    private void Begin()
    {
        (time, turned) = (0, 0);
        for (var i = 0; i < discs.Count; i++)
            discs[i].Turn(toWhite: i is > 0 and < 5, seconds: 0);
        discs[^1].Object.SetActive(false);
    }
}

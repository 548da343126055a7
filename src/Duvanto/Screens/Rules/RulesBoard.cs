using System.Numerics;

namespace Duvanto;

/// <summary>The piece of a board that the rules are shown on. It stays while the pages turn; only what lies on it changes.</summary>
public sealed class RulesBoard : Component
{
    private const int Side = 4;
    private const float SecondsBetweenTurns = 0.12f;

    /// <summary>
    /// For each page the positions that follow one another, again and again, with the seconds that each stays. w and b are discs;
    /// * is a cell where white can go, x one where it can't.
    /// </summary>
    private static readonly (string Position, float Seconds)[][] pages =
    [
        [("....*bbw.b....w.", 1)],
        [("....*bbw.b....w.", 1.1f), ("....wbbw.b....w.", 0.4f), ("....wwww.w....w.", 2.4f)],
        [("....wb*..x..x...", 1)],
        [("wwbwwwwwbwbwwbww", 1)],
    ];

    private readonly List<RulesCell> cells = [];
    private int page;
    private int step;
    private float time;
    private int turned;

    public ZelTutorialController? Pages { get; set; }

    private string Position => pages[page][step].Position;

    protected override void OnCreated()
    {
        // The board stands 20 inside its picture of 640.
        var pitch = Object.Rect!.Width * 600 / 640 / Side;
        for (var i = 0; i < Side * Side; i++)
        {
            var cell = Make.Box("Cell", Object);
            var place = new Vector2(i % Side, -(i / Side)) - new Vector2(1, -1) * (Side - 1) / 2;
            cell.Rect!.Place(Theme.Centre, place * pitch, new Vector2(pitch));
            cells.Add(cell.Add<RulesCell>());
        }
    }

    protected override void OnEnabled()
    {
        Begin(0, 0);
        for (var i = 0; i < cells.Count; i++)
            cells[i].Set(Position[i]);
    }

    protected override void OnFrame()
    {
        time += Time.Delta;
        if (Pages!.currentPage != page)
            Begin(Pages.currentPage, 0);
        else if (time >= pages[page][step].Seconds)
            Begin(page, (step + 1) % pages[page].Length);
        for (var i = 0; i < cells.Count; i++)
        {
            if (cells[i].Follow(Position[i], mayTurn: time >= turned * SecondsBetweenTurns))
                turned++;
        }
    }

    private void Begin(int newPage, int newStep) => (page, step, time, turned) = (newPage, newStep, 0, 0);
}

using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto;

/// <summary>Lets all discs fly from one board to the other, which doesn't stand still meanwhile.</summary>
public sealed class MotionStage : Component
{
    private const float FlightSeconds = 0.9f;
    private const float Stagger = 0.02f;
    private const float HoldSeconds = 1;
    private const float GlideSeconds = 9;
    private const float GlideWidth = 3.1f;

    /// <summary>What is seen of a disc that stands upright.</summary>
    private const float Edge = 0.14f;

    /// <summary>Towards the eye, so that what flies lies above what rests.</summary>
    private const float FlightDepth = -2;

    private int[] places = [.. Enumerable.Range(0, DiscHome.Places.Count)];
    private BaseItemScript? touched;
    private float gliding;

    public List<MoveAnimationScript> Discs { get; set; } = [];

    /// <summary>Where the discs are or fly to, and the other one.</summary>
    public List<DiscHome> Homes { get; set; } = [];

    /// <summary>Goes to and fro.</summary>
    public SceneObject Glider { get; set; } = null!;

    /// <summary>Sends all to the other board, also those that are on their way.</summary>
    public void Fly()
    {
        Homes.Reverse();
        for (var i = 0; i < Discs.Count; i++)
            Send(Discs[i], places[i], i * Stagger);
    }

    /// <summary>Gives every disc another cell. One that has yet to leave keeps its time and only changes its end.</summary>
    public void Mix()
    {
        for (var i = places.Length - 1; i > 0; i--)
        {
            var other = Dice.Range(0, i + 1);
            (places[i], places[other]) = (places[other], places[i]);
        }
        for (var i = 0; i < Discs.Count; i++)
        {
            if (IsWaiting(Discs[i]))
                Discs[i].SetLastFrame(Discs[i].GetLastFrame() with { targetPos = DiscHome.Places[places[i]] });
            else
                Send(Discs[i], places[i], 0);
        }
    }

    /// <summary>They hang in the air for a moment and then go on.</summary>
    public void Hold()
    {
        foreach (var disc in Discs)
            disc.DelayAnimation(HoldSeconds);
    }

    /// <summary>They stay where they are until they are sent again.</summary>
    public void Stop()
    {
        foreach (var disc in Discs)
            disc.ForceStopAnimation(setLastFrameParams: false);
    }

    protected override void OnFrame()
    {
        gliding += Time.Delta / GlideSeconds;
        Glider.LocalPosition = Glider.LocalPosition with { X = GlideWidth * MathF.Sin(gliding * MathF.Tau) };
        foreach (var home in Homes)
            home.ShowCount(Discs.Count(disc => LiesOn(disc) == home.Cells));
        HighlightTouched();
    }

    /// <summary>Where it has landed, or waits to leave.</summary>
    private static SceneObject? LiesOn(MoveAnimationScript disc) =>
        disc.IsAnimFinished() ? disc.Object.Parent : IsWaiting(disc) ? disc.keyFrames[0].targetObj : null;

    private static bool IsWaiting(MoveAnimationScript disc) => !disc.IsAnimFinished() && disc.timer < disc.GetAnimStartTime();

    /// <summary>The disc below the finger grows.</summary>
    private void HighlightTouched()
    {
        var below = Pointer is { IsHeld: true, PressedWidget: null } ? CardEngineTools.GetBaseItemUnderPos(new Vector3(Pointer.Position, 0)) : null;
        if (below == touched)
            return;
        touched.OrNone()?.SetHighlighted(false);
        below?.SetHighlighted(true);
        touched = below;
    }

    /// <summary>It turns over on the way when it will show another face.</summary>
    private void Send(MoveAnimationScript disc, int place, float delay)
    {
        var home = Homes[0];
        var middle = KeyFrame.CreateNewInstance();
        var size = (disc.Object.WorldScale.Y + home.Cells.WorldScale.Y) / 2;
        middle.time = delay + FlightSeconds / 2;
        middle.targetPos = new Vector3(0, 0, disc.Object.Position.Z + FlightDepth * size);
        middle.avgXPosBetweenFrames = middle.avgYPosBetweenFrames = true;
        middle.scale = new Vector3(disc.Image!.Sprite == home.Face ? size : size * Edge, size, size);
        middle.sprite = home.Face;
        middle.height = 1;
        var end = KeyFrame.CreateNewInstance();
        (end.time, end.targetObj, end.targetPos, end.scale) = (delay + FlightSeconds, home.Cells, DiscHome.Places[place], Vector3.One);
        (end.height, end.smoothLeft) = (0, SmoothType.SMOOTH_COSINE);
        disc.InitAnimation([middle, end], delay, SmoothType.SMOOTH_COSINE, null, null, stayWithParentBeforeDelay: true);
    }
}

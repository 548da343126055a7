using System.Numerics;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel.Pawns;

/// <summary>
/// The disc's way to its cell. It flies straight and evenly; what one sees of it sets off as soon as it rises from its tray, and arrives softly.
/// </summary>
public partial class ZelPawn
{
    private const float GlideSeconds = 0.3f;

    private Vector3 flightStart;
    private bool isRising;

    // What one sees of it is that far ahead of its flight: so far, and when the flight begins.
    private float secondsAhead;
    private float secondsOfRise;

    // After an undo it follows from there, for so long.
    private Vector3 glideOffset;
    private float glideLeft;

    /// <summary>World units a second.</summary>
    public float moveSpeed { get; set; }

    public Vector3 moveToward { get; set; }

    public PawnMove typeMove { get; set; }

    public bool isMoving { get; set; }

    /// <summary>Holds a flight.</summary>
    public bool isAnimating { get; set; }

    /// <summary>The placement that the flight shows.</summary>
    public ZelGameState.AnimMove? aniMove { get; set; }

    protected override void OnFrame()
    {
        var isGliding = glideLeft > 0;
        glideLeft = Math.Max(0, glideLeft - Time.Delta);
        if (isMoving && !isAnimating && ZelPawnManager.PawnIsMoving)
            Fly();
        else if (isRising)
            Rise();
        else if (isGliding)
            Glide();
    }

    /// <summary>Shows it on its way, although its flight begins only after so many seconds.</summary>
    public void SetOff(Vector3 target, float secondsToFlight)
    {
        (flightStart, moveToward) = (Object.Position, target);
        (isRising, secondsAhead, secondsOfRise) = (true, 0, secondsToFlight);
        SetFlyingPawnLayer();
    }

    public void StartMove(Vector3 target, PawnMove type, ZelGameState.AnimMove aniMove)
    {
        (moveToward, typeMove, this.aniMove) = (target, type, aniMove);
        (isMoving, isAnimating, isRising) = (true, false, false);
        SetFlyingPawnLayer();
        (ZelPawnManager.PawnIsMoving, ZelPawnManager.PawnIsAnimating) = (true, false);
        flightStart = Object.Position;
        if (animatorPawn.OrNone() is not { Enabled: true } clips)
            return;
        // The clip rises and falls exactly as long as the flight takes.
        var seconds = Vector3.Distance(flightStart, target) / moveSpeed;
        var clip = IsBlack ? ANIMATION_MOVE_BLACK : ANIMATION_MOVE_WHITE;
        clips.Speed = clips.Clips.First(it => it.Name == clip).Seconds / Math.Max(seconds, 0.01f);
        clips.SetParameter(FlyingParameter, 1);
    }

    /// <summary>Ends a flight wherever the disc is.</summary>
    public void DisabledMove()
    {
        isMoving = isAnimating = false;
        ZelPawnManager.PawnIsMoving = ZelPawnManager.PawnIsAnimating = false;
        EndFlightLook();
    }

    /// <summary>Ends a flight and puts it somewhere else at once; what one sees of it follows quickly.</summary>
    public void GlideTo(Vector3 place)
    {
        glideOffset = pawnRenderer.Object.Position - place;
        DisabledMove();
        Object.Position = place;
        glideLeft = animatorPawn.OrNone() is { Enabled: true } && glideOffset.Length() >= 0.01f ? GlideSeconds : 0;
        if (glideLeft == 0)
            return;
        See(place);
        SetFlyingPawnLayer();
    }

    public void FinishNormalMove()
    {
        ZelEventManager.TriggerEvent(SHOW_ANIMATION_MOVE_WITH_FINISH);
        ZelEventManager.TriggerEvent(SET_HIGHLIGHTED_PORTRAIT);
        if (gameSceneController.OrNone()?.qgmGameState?.rulesSet.timerMode is not (null or ZelRulesSet.TimerMode.TIMER_MODE_OFF))
            ZelEventManager.TriggerEvent(REACTIVATE_TIMER_BAR);
    }

    private void Fly()
    {
        var position = Object.Position;
        var way = moveToward - position;
        var step = moveSpeed * Time.Delta;
        var next = way.Length() <= step ? moveToward : position + Vector3.Normalize(way) * step;
        Object.Position = next;
        if (next.X == moveToward.X && next.Y == moveToward.Y)
        {
            FinishMove();
            return;
        }
        ShowOnWay(secondsAhead);
    }

    private void Rise()
    {
        secondsAhead += Time.Delta;
        ShowOnWay(secondsOfRise);
    }

    private void ShowOnWay(float secondsBeforeFlight)
    {
        var (flown, whole) = (Vector3.Distance(flightStart, Object.Position), Vector3.Distance(flightStart, moveToward));
        var share = (secondsAhead + flown / moveSpeed) / (secondsBeforeFlight + whole / moveSpeed);
        See(Vector3.Lerp(flightStart, moveToward, Soften(share)));
    }

    private void FinishMove()
    {
        logger.Debug("Pawn's move is finished: TypeMove: {0}", typeMove);
        isMoving = false;
        (ZelPawnManager.PawnIsAnimating, ZelPawnManager.PawnIsMoving) = (true, false);
        logger.Debug("FinishMove: isMoving: {0} ZelPawnManager.PawnIsAnimating: {1}, ZelPawnManager.PawnIsMoving: {2}",
            isMoving, ZelPawnManager.PawnIsAnimating, ZelPawnManager.PawnIsMoving);
        EndFlightLook();
        AudioManager.instance?.PlayDotFelt2();
        gameSceneController!.pawnManager.ReplacePawnsOnBoard(aniMove!);
    }

    private void EndFlightLook()
    {
        SetPawnLayer();
        (isRising, secondsAhead) = (false, 0);
        pawnRenderer.Object.LocalPosition = Vector3.Zero;
        if (animatorPawn.OrNone() is not { } clips)
            return;
        clips.Speed = 1;
        clips.SetParameter(FlyingParameter, 0);
    }

    private void Glide()
    {
        See(Object.Position);
        if (glideLeft == 0)
            SetPawnLayer();
    }

    /// <summary>Shows it there, or still on its way there after an undo.</summary>
    private void See(Vector3 place) => pawnRenderer.Object.Position = place + glideOffset * Soften(glideLeft / GlideSeconds);

    /// <summary>Slow at both ends, but never standing still.</summary>
    private static float Soften(float share) => 0.3f * share + 0.7f * share * share * (3 - 2 * share);
}

using System.Numerics;

namespace QuilloZel;

/// <summary>Turns the pointer into touches of cells and hands them to the game screen.</summary>
public partial class ZelGameTouchDetector : Component
{
    private static readonly Logger logger = new(typeof(ZelGameTouchDetector));

    private int lastStep;

    public ZelGameSceneController gameSceneController = null!;

    /// <summary>Off while a disc is placed, and always while a panel lies above the board.</summary>
    public bool GlobalTouchEnabled { get => field && !gameSceneController.dialogIsOnScreen; set; } = true;

    public bool debuggerEnabled;

    /// <summary>Logs everything that lies below the pointer when it goes down.</summary>
    public bool debugAllTouchedObjects;

    /// <summary>The pointer went down on the board, not on a widget, and has not been released yet.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>One step of polling; called once a frame while the board may be touched.</summary>
    public void ManagePlayerTouch()
    {
        // A touch that began before the board was locked places nothing afterwards.
        IsPressed &= lastStep == Time.Frame - 1;
        lastStep = Time.Frame;
        if (Pointer.WentDown && !Pointer.PressedWidget.Exists())
            ManageTouchDown();
        else if (Pointer.WentUp && IsPressed)
            ManageTouchEnd();
        else if (Pointer.IsHeld || Pointer.WentUp)
            return;
        else if (Keys.WentDown(Key.Escape))
            gameSceneController.OnMenuButtonClick();
    }

    /// <summary>The cell whose touch spot is what one touches at a point of the world.</summary>
    public ZelTouchSpot? GetTouchedSpotByOverlapPoint(float x, float y)
    {
        if (CircleCollider.At(new Vector2(x, y)) is not { } touched || SpotOf(touched) is not { } spot)
            return null;
        Debug("ZelTouchSpot ID {0}; pos:[{1}][{2}] ::GetMouseButtonDown1 x:{3}, y:{4}", spot.touchSpotID, spot.rowX, spot.columnY, x, y);
        return spot;
    }

    /// <summary>The cell below the pointer.</summary>
    public ZelTouchSpot? GetTouchedSpot() => CircleCollider.At(PointerInWorld()) is { } touched ? SpotOf(touched) : null;

    private void ManageTouchDown()
    {
        Debug("ManageTouchDown");
        IsPressed = true;
        var point = PointerInWorld();
        if (debugAllTouchedObjects)
            DebugAllTouchedObject();
        if (PrefsManager.Instance.ShowPossibleMovesMode == PrefsValues.YesNoValue.YES && gameSceneController.hintManager.OrNone() is { } hints)
            hints.CheckPossibleHints();
        gameSceneController.PlayerTouchDownEndSystem(point.X, point.Y);
        Debug("GetMouseButtonDown: x:{0} y:{1}", point.X, point.Y);
    }

    private void ManageTouchEnd()
    {
        Debug("ManageTouchEnd");
        IsPressed = false;
        var point = PointerInWorld();
        gameSceneController.PlayerTouchEndSystem(point.X, point.Y);
    }

    private static Vector2 PointerInWorld()
    {
        var point = Camera.Main!.ScreenToWorld(new Vector3(Pointer.Position, 0));
        return new Vector2(point.X, point.Y);
    }

    private ZelTouchSpot? SpotOf(CircleCollider touched)
    {
        foreach (var spot in gameSceneController.board.touchSpotsTab)
        {
            if (spot.Exists() && spot.TouchCollider2d == touched)
                return spot;
        }
        return null;
    }

    private void Debug(string format, params object?[] args)
    {
        if (debuggerEnabled)
            logger.Debug(format, args);
    }
}

namespace QuilloZel;

/// <summary>Turns the pointer into touches of cells.</summary>
public class ZelGameTouchDetector : Component
{
    public ZelGameSceneController gameSceneController = null!;

    /// <summary>Off while a disc is placed and while a dialog has the input.</summary>
    public bool GlobalTouchEnabled = true;

    /// <summary>One step of polling; called once a frame while the board may be touched.</summary>
    public virtual void ManagePlayerTouch() { }

    public virtual ZelTouchSpot? GetTouchedSpotByOverlapPoint(float x, float y) => null;
}

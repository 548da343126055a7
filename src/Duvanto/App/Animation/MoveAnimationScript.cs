using System.Numerics;

namespace CardEngine;

/// <summary>
/// Lets its object move along key frames. <see cref="MoveAnimationManagerScript"/> leads it, one step a frame. Meanwhile it hangs
/// below a parent for what moves, and at the end below the last frame's target.
/// </summary>
public sealed partial class MoveAnimationScript : Component
{
    public enum AnimationType { NONE = 0, TO_DECK = 1, IN_DECK = 2, OTHER = 3 }

    public BaseItemScript? myBaseItemScript;
    public bool myBaseItemChecked;

    /// <summary>Shows the frames' sprites. Unless it is set, it is the one on the same object.</summary>
    public SpriteRenderer? myImage;

    /// <summary>The parent while it moves, for moves that name none.</summary>
    public SceneObject? generalParentForThisObj;

    /// <summary>It leaves its parent already while it waits.</summary>
    public bool dontStayWithParentBeforeDelay;

    public List<KeyFrame> keyFrames = [];

    /// <summary>The actions of all frames before this one have been called.</summary>
    public int frameIdWithActionsCalled = -1;

    public SceneObject? parentObjForThisAnim;
    public Canvas? myCanvas;

    /// <summary>Seconds since the start.</summary>
    public float timer;

    /// <summary>The scale that means: as it is.</summary>
    public Vector3 zeroValueScale = new(-1);

    /// <summary>It hangs below its parent for the move.</summary>
    public bool startValuesApplied;

    /// <summary>Set before a start it says what kind of move it is; none while nothing moves.</summary>
    public AnimationType animType;

    public bool visualAnimStartTriggered;

    /// <summary>The frame at which the move is first heard; negative for never.</summary>
    public int visualAnimStartFrame;

    /// <summary>Until it leaves it lies on its old parent, wherever that goes; the first frame says where.</summary>
    internal bool waitsOnParent;

    internal SpriteRenderer? Image => myImage.OrNone() ?? (myImage = Object.Get<SpriteRenderer>());

    public BaseItemScript? GetMyBaseItemScript()
    {
        if (!myBaseItemScript.Exists() && !myBaseItemChecked)
            myBaseItemScript = Get<BaseItemScript>();
        myBaseItemChecked = true;
        return myBaseItemScript.OrNone();
    }

    /// <param name="setLastFrameParams">It is then at its end; otherwise it stays where it is.</param>
    public void ForceStopAnimation(bool setLastFrameParams)
    {
        if (setLastFrameParams)
            MoveAnimationManagerScript.Instance!.SetEndAnimParams(this);
        animType = AnimationType.NONE;
    }

    /// <summary>Puts it where it belongs now, without waiting for the next frame.</summary>
    public void UpdateAnimPos()
    {
        var manager = MoveAnimationManagerScript.Instance!;
        if (manager.objsToMove.Contains(this))
            manager.SetMoveObjPos(this, updateTime: false);
    }

    public float GetAnimStartTime() => keyFrames.Count > 0 ? keyFrames[0].time : 0;

    /// <summary>The frame that it comes from.</summary>
    public int GetCurrFrameNr()
    {
        var frame = 0;
        while (frame < keyFrames.Count - 1 && timer > keyFrames[frame + 1].time)
            frame++;
        return frame;
    }

    public KeyFrame GetCurrKeyFrame() => keyFrames.Count > 0 ? keyFrames[GetCurrFrameNr()] : default;

    public KeyFrame GetLastFrame() => keyFrames.Count > 0 ? keyFrames[^1] : default;

    public void SetLastFrame(KeyFrame newFrame)
    {
        if (keyFrames.Count > 0)
            keyFrames[^1] = newFrame;
    }

    public bool IsAnimFinished() => animType == AnimationType.NONE || keyFrames.Count == 0 || timer >= keyFrames[^1].time;

    /// <summary>It is on the way to the last frame.</summary>
    public bool IsLastFrameOfAnimation() => keyFrames.Count > 1 && timer >= keyFrames[^2].time;

    public void ExecLastFrameActions() => CEAnimTools.CallAll(GetLastFrame().frameActions);

    /// <summary>Takes out of the list what the last frame has already, and adds the rest to it.</summary>
    public void AddLastFrameActions(List<FrameMethod> actionsToAdd)
    {
        if (keyFrames.Count == 0)
            return;
        var last = GetLastFrame();
        last.frameActions ??= [];
        actionsToAdd.RemoveAll(last.frameActions.Contains);
        last.frameActions.AddRange(actionsToAdd);
        SetLastFrame(last);
    }

    public void RemoveLastFrameActions(List<FrameMethod> actionsToRemove)
    {
        foreach (var action in actionsToRemove)
            GetLastFrame().frameActions?.Remove(action);
    }

    public bool AreCurrParamsCloseToKeyFrame(KeyFrame keyFrame, bool includeHeight, bool includeFrameActions) =>
        CEAnimTools.AreTwoKeyFramesClose(CurrParamsToKeyFrame(), keyFrame, includeHeight, includeFrameActions);

    public bool IsLastAnimFrameCloseToKeyFrame(KeyFrame keyFrame, bool includeHeight, bool includeFrameActions) =>
        animType != AnimationType.NONE && keyFrames.Count > 0
        && CEAnimTools.AreTwoKeyFramesClose(GetLastFrame(), keyFrame, includeHeight, includeFrameActions);

    public Vector3 GetGivenFramesPos(int frameIndex)
    {
        if (!IsFrame(frameIndex, nameof(GetGivenFramesPos)))
            return Vector3.Zero;
        var frame = keyFrames[frameIndex];
        var position = CEAnimTools.CalcFramesPos(frame);
        if (!(frame.avgXPosBetweenFrames || frame.avgYPosBetweenFrames || frame.avgZPosBetweenFrames) || !IsBetweenFrames(frameIndex))
            return position;
        var mean = (CEAnimTools.CalcFramesPos(keyFrames[frameIndex - 1]) + CEAnimTools.CalcFramesPos(keyFrames[frameIndex + 1])) / 2;
        return new Vector3(
            frame.avgXPosBetweenFrames ? mean.X : position.X,
            frame.avgYPosBetweenFrames ? mean.Y : position.Y,
            frame.avgZPosBetweenFrames ? mean.Z : position.Z);
    }

    public Vector3 GetGivenFramesScale(int frameIndex)
    {
        if (!IsFrame(frameIndex, nameof(GetGivenFramesScale)))
            return Vector3.One;
        return keyFrames[frameIndex].avgScaleBetweenFrames && IsBetweenFrames(frameIndex)
            ? (CEAnimTools.CalcFramesScale(keyFrames[frameIndex - 1]) + CEAnimTools.CalcFramesScale(keyFrames[frameIndex + 1])) / 2
            : CEAnimTools.CalcFramesScale(keyFrames[frameIndex]);
    }

    public void SetDisabled() => Object.SetActive(false);

    public void SetEnabled() => Object.SetActive(true);

    private bool IsBetweenFrames(int index) => index > 0 && index < keyFrames.Count - 1;

    private bool IsFrame(int index, string operation)
    {
        if (index >= 0 && index < keyFrames.Count)
            return true;
        Log.Error($"MoveAnimationScript.{operation} called with frameIndex = {index}, which is outside frames' {keyFrames.Count} elemented list!");
        return false;
    }
}

using System.Numerics;

namespace CardEngine;

/// <summary>How a move begins, and how it is held up.</summary>
public sealed partial class MoveAnimationScript
{
    /// <summary>Moves the object along these frames from now on, whatever it did before.</summary>
    /// <param name="frames">Loses the frames that can't be reached in time.</param>
    /// <param name="delay">Seconds until it leaves the place where it is.</param>
    /// <param name="startHeight">Its height there; -1 for none.</param>
    /// <param name="parentObj">Its parent while it moves; none for the usual one.</param>
    /// <param name="stayWithParentBeforeDelay">It starts from where it is on its parent then, not from where it is in the world now.</param>
    public void InitAnimation(
        List<KeyFrame>? frames, float delay, SmoothType startSmooth, Sprite? startSprite, float startHeight, SceneObject? parentObj,
        bool stayWithParentBeforeDelay)
    {
        if (frames is not { Count: > 0 })
        {
            Log.Error("MoveAnimationScript.InitAnimation with no frames list!");
            return;
        }
        KeepRisingTimes(frames);
        if (frames.Count == 0)
            return;
        parentObjForThisAnim = parentObj;
        startValuesApplied = false;
        visualAnimStartTriggered = !IsHeard;
        visualAnimStartFrame = 0;
        keyFrames = new(frames.Count + 1);
        waitsOnParent = false;
        if (delay < frames[0].time)
        {
            dontStayWithParentBeforeDelay = !stayWithParentBeforeDelay;
            var start = stayWithParentBeforeDelay && Object.Parent is { } parent ? PlaceOn(parent) : PlaceInWorld();
            waitsOnParent = start.targetObj.Exists();
            start.time = delay;
            start.sprite = startSprite;
            start.height = Math.Max(0, startHeight);
            start.paramsDictionary = GetMyBaseItemScript()?.GetParamsDictionary();
            start.smoothRight = startSmooth;
            keyFrames.Add(start);
        }
        AddFrames(frames);
        timer = 0;
        frameIdWithActionsCalled = -1;
        if (animType == AnimationType.NONE)
            animType = AnimationType.OTHER;
        var manager = MoveAnimationManagerScript.Instance!;
        manager.AddMovingObjToList(this);
        manager.ApplyStartAnimParams(this, force: false);
    }

    public void InitAnimation(
        List<KeyFrame>? frames, float delay, SmoothType startSmooth, Sprite? startSprite, SceneObject? parentObj, bool stayWithParentBeforeDelay) =>
        InitAnimation(frames, delay, startSmooth, startSprite, -1, parentObj, stayWithParentBeforeDelay);

    public void InitAnimation(List<KeyFrame>? frames, float delay, SmoothType startSmooth, Sprite? startSprite, Canvas? targetCanvas) =>
        InitAnimation(frames, delay, startSmooth, startSprite, -1, null, true);

    public void InitAnimation(KeyFrame frame, SmoothType startSmooth, Sprite? startSprite, Canvas? targetCanvas) =>
        InitAnimation([frame], 0, startSmooth, startSprite, targetCanvas);

    /// <summary>Holds it where it is for that time; then it goes on.</summary>
    public void DelayAnimation(float delayTime)
    {
        if (IsAnimFinished())
            return;
        var next = timer < GetAnimStartTime() ? 0 : GetCurrFrameNr() + 1;
        for (var i = next; i < keyFrames.Count; i++)
            keyFrames[i] = keyFrames[i] with { time = keyFrames[i].time + delayTime };
        // It has not left yet.
        if (next == 0)
            return;
        keyFrames[next] = InItsPlace(next);
        var held = CurrParamsToKeyFrame();
        keyFrames.Insert(next, held with { time = timer + delayTime });
        if (timer != keyFrames[next - 1].time)
            keyFrames.Insert(next, held);
    }

    /// <summary>The object as it is now.</summary>
    public KeyFrame CurrParamsToKeyFrame()
    {
        var frame = Object.Parent is { } parent ? PlaceOn(parent) : PlaceInWorld();
        var item = GetMyBaseItemScript();
        frame.time = timer;
        frame.sprite = Image?.Sprite;
        frame.height = item?.currHeight ?? 0;
        frame.paramsDictionary = item?.GetParamsDictionary();
        return frame;
    }

    /// <summary>A frame that lies between its neighbours, as it stays when it gets others.</summary>
    private KeyFrame InItsPlace(int index)
    {
        var frame = keyFrames[index];
        if (!IsBetweenFrames(index)
            || frame is { avgXPosBetweenFrames: false, avgYPosBetweenFrames: false, avgZPosBetweenFrames: false, avgScaleBetweenFrames: false })
            return frame;
        (frame.targetPos, frame.scale, frame.rotation) =
            (GetGivenFramesPos(index), GetGivenFramesScale(index), CEAnimTools.CalcFramesRotation(frame));
        frame.calcAbsolute = true;
        frame.avgXPosBetweenFrames = frame.avgYPosBetweenFrames = frame.avgZPosBetweenFrames = frame.avgScaleBetweenFrames = false;
        return frame;
    }

    /// <summary>Only cards and piles are heard when they leave.</summary>
    private bool IsHeard => GetMyBaseItemScript() is { } item && (item.GetCardScript() is not null || item.GetContainerScript() is not null);

    private KeyFrame PlaceOn(SceneObject parent) => new()
    {
        targetObj = parent,
        targetPos = Object.LocalPosition,
        scale = Object.LocalScale,
        rotation = Object.LocalRotation,
    };

    private KeyFrame PlaceInWorld() => new()
    {
        targetPos = Object.Position,
        scale = Object.WorldScale,
        rotation = Object.WorldRotation,
    };

    private static void KeepRisingTimes(List<KeyFrame> frames)
    {
        frames.RemoveAll(static frame => frame.time < 0);
        for (var i = 1; i < frames.Count;)
        {
            if (frames[i].time <= frames[i - 1].time)
                frames.RemoveAt(i);
            else
                i++;
        }
    }

    private void AddFrames(List<KeyFrame> frames)
    {
        var manager = MoveAnimationManagerScript.Instance!;
        Sprite? sprite = null;
        foreach (var given in frames)
        {
            var frame = given;
            if (frame.scale == zeroValueScale)
                frame.scale = Object.LocalScale;
            frame.sprite = sprite = frame.sprite ?? sprite;
            // What follows a target may differ from one moment to the next.
            var isComparable = keyFrames.Count > 0 && !frame.targetObj.Exists() && !keyFrames[^1].targetObj.Exists();
            var before = isComparable ? keyFrames[^1] : default;
            frame.posSameAsPrevious = isComparable && CEAnimTools.IsSimpleDistSmall(frame.targetPos, before.targetPos, manager.minMoveDist, true);
            frame.scaleSameAsPrevious = isComparable && CEAnimTools.IsSimpleDistSmall(frame.scale, before.scale, manager.minScaleDist, true);
            frame.heightSameAsPrevious = isComparable && Math.Abs(frame.height - before.height) <= manager.minHeightDist;
            keyFrames.Add(frame);
        }
    }
}

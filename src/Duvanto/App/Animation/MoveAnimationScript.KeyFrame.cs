using System.Numerics;

namespace CardEngine;

public sealed partial class MoveAnimationScript
{
    public enum SmoothType { NONE = 0, SMOOTH_COSINE = 1 }

    /// <summary>Called at a key frame. Give it operations of objects, not lambdas: two that mean the same must be equal.</summary>
    public delegate void FrameMethod();

    /// <summary>
    /// Where the object is at a time. With a <see cref="targetObj"/> place, scale and rotation are given as seen from it, unless
    /// <see cref="calcAbsolute"/> says otherwise, and follow it while it moves.
    /// </summary>
    public struct KeyFrame
    {
        /// <summary>Seconds since the animation's start.</summary>
        public float time;

        /// <summary>At the last frame the object becomes its child.</summary>
        public SceneObject? targetObj;

        public Vector3 targetPos;
        public Vector3 scale;
        public Quaternion rotation;

        /// <summary>Shown from this frame on; none keeps what is shown.</summary>
        public Sprite? sprite;

        /// <summary>Above the item's surface; -1 for none.</summary>
        public float height;

        public Dictionary<string, float>? paramsDictionary;

        /// <summary>How it arrives at this frame.</summary>
        public SmoothType smoothLeft;

        /// <summary>How it leaves this frame.</summary>
        public SmoothType smoothRight;

        public List<FrameMethod>? frameActions;

        /// <summary>All values are the world's, in spite of the target.</summary>
        public bool calcAbsolute;

        public bool posSameAsPrevious;
        public bool scaleSameAsPrevious;
        public bool heightSameAsPrevious;

        /// <summary>In place of its own x it takes the mean of its neighbours' ones.</summary>
        public bool avgXPosBetweenFrames;

        public bool avgYPosBetweenFrames;
        public bool avgZPosBetweenFrames;
        public bool avgScaleBetweenFrames;

        public static KeyFrame CreateNewInstance() => new() { height = -1 };

        public void AddFrameAction(FrameMethod newAction)
        {
            frameActions ??= [];
            if (!frameActions.Contains(newAction))
                frameActions.Add(newAction);
        }

        public void AddFrameActions(List<FrameMethod>? newActions)
        {
            foreach (var action in newActions ?? [])
                AddFrameAction(action);
        }

        /// <summary>This frame led to a new end: what the new one leaves open stays.</summary>
        public readonly KeyFrame ApplyNewFrame(KeyFrame newFrame)
        {
            var values = newFrame.paramsDictionary is { Count: > 0 } ? newFrame.paramsDictionary : paramsDictionary;
            var actions = newFrame.frameActions is { Count: > 0 } ? newFrame.frameActions : frameActions;
            return new KeyFrame
            {
                time = newFrame.time,
                targetObj = newFrame.targetObj,
                targetPos = newFrame.targetPos,
                scale = newFrame.scale,
                rotation = newFrame.rotation,
                sprite = newFrame.sprite ?? sprite,
                height = newFrame.height >= 0 ? newFrame.height : height,
                paramsDictionary = values is null ? null : new(values),
                smoothLeft = newFrame.smoothLeft,
                smoothRight = newFrame.smoothRight,
                frameActions = actions is { Count: > 0 } ? [.. actions] : null,
                calcAbsolute = newFrame.calcAbsolute,
            };
        }
    }
}

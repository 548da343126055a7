using System.Numerics;

namespace CardEngine;

/// <summary>What key frames mean in the world, and whether two mean the same.</summary>
public static class CEAnimTools
{
    private const float Closeness = 0.01f;

    public static bool GetFramesDistTooClose(MoveAnimationScript.KeyFrame frame) => frame.posSameAsPrevious;

    public static bool GetFramesScaleTooClose(MoveAnimationScript.KeyFrame frame) => frame.scaleSameAsPrevious;

    public static bool GetFramesHeightTooClose(MoveAnimationScript.KeyFrame frame) => frame.heightSameAsPrevious;

    public static Vector3 CalcFramesPos(MoveAnimationScript.KeyFrame frame) => ReferenceOf(frame)?.ToWorld(frame.targetPos) ?? frame.targetPos;

    public static Vector3 CalcFramesScale(MoveAnimationScript.KeyFrame frame) =>
        ReferenceOf(frame) is { } reference ? frame.scale * reference.WorldScale : frame.scale;

    public static Quaternion CalcFramesRotation(MoveAnimationScript.KeyFrame frame)
    {
        var rotation = Rotation.OrNone(frame.rotation);
        return ReferenceOf(frame) is not { } reference ? rotation
            : rotation.IsIdentity ? reference.WorldRotation
            : reference.WorldRotation * rotation;
    }

    public static float CalcFramesHeight(MoveAnimationScript.KeyFrame frame) => frame.height;

    public static Vector3 MultVectors(Vector3 vec1, Vector3 vec2, bool multZ) =>
        new(vec1.X * vec2.X, vec1.Y * vec2.Y, multZ ? vec1.Z * vec2.Z : vec1.Z);

    /// <summary>A divisor of 0 counts as 1.</summary>
    public static Vector3 DivVectors(Vector3 vec1, Vector3 vec2, bool multZ)
    {
        return new(Divide(vec1.X, vec2.X), Divide(vec1.Y, vec2.Y), multZ ? Divide(vec1.Z, vec2.Z) : vec1.Z);

        static float Divide(float value, float by) => by == 0 ? value : value / by;
    }

    public static bool IsSimpleDistSmall(Vector3 pos1, Vector3 pos2, float dist, bool calcZ)
    {
        var distance = Vector3.Abs(pos1 - pos2);
        return distance.X < dist && distance.Y < dist && (!calcZ || distance.Z < dist);
    }

    public static bool QuaternionOkForLerp(Quaternion rot) => !rot.IsIdentity;

    /// <summary>Whether two frames look the same. Turns in the picture plane don't count.</summary>
    public static bool AreTwoKeyFramesClose(
        MoveAnimationScript.KeyFrame frame1, MoveAnimationScript.KeyFrame frame2, bool includeHeight, bool includeFrameActions) =>
        IsSimpleDistSmall(CalcFramesPos(frame1), CalcFramesPos(frame2), Closeness, true)
        && IsSimpleDistSmall(CalcFramesScale(frame1), CalcFramesScale(frame2), Closeness, false)
        && IsTurnSmall(CalcFramesRotation(frame1), CalcFramesRotation(frame2))
        && frame1.sprite == frame2.sprite
        && (!includeHeight || frame1.height == frame2.height)
        && frame1.paramsDictionary == frame2.paramsDictionary
        && (!includeFrameActions || frame1.frameActions == frame2.frameActions);

    /// <summary>Calls the actions of all frames before this one that have not been called yet.</summary>
    public static void ApplyMoveScriptsWaitingFrameActions(MoveAnimationScript moveScript, int currFrameNr)
    {
        // An action may start another move; its frames have their own time.
        var frames = moveScript.keyFrames;
        while (moveScript.keyFrames == frames && moveScript.frameIdWithActionsCalled < currFrameNr)
        {
            var frame = moveScript.frameIdWithActionsCalled++;
            if (frame >= 0)
                CallAll(frames[frame].frameActions);
        }
    }

    internal static void CallAll(List<MoveAnimationScript.FrameMethod>? actions)
    {
        // By index: an action may add others.
        for (var i = 0; i < actions?.Count; i++)
            Call(actions[i]);
    }

    /// <summary>An operation of something destroyed is left out. One that fails is logged, and the others go on.</summary>
    internal static void Call(Delegate? action)
    {
        if (action is null or { Target: IMortal { IsGone: true } })
            return;
        try
        {
            if (action is MoveAnimationScript.FrameMethod frameMethod)
                frameMethod();
            else
                ((Action)action)();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"Action {action.Method.Name}");
        }
    }

    private static SceneObject? ReferenceOf(in MoveAnimationScript.KeyFrame frame) => frame.calcAbsolute ? null : frame.targetObj.OrNone();

    private static bool IsTurnSmall(Quaternion one, Quaternion other)
    {
        var turn = (Rotation.ToEuler(one) - Rotation.ToEuler(other)) * (MathF.PI / 180);
        return Math.Abs(MathF.IEEERemainder(turn.X, MathF.Tau)) < Closeness && Math.Abs(MathF.IEEERemainder(turn.Y, MathF.Tau)) < Closeness;
    }
}

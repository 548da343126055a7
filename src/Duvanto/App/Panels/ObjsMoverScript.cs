/*
 * Places the objects of each row at evenly spaced positions and rotations, either directly or
 * through their MoveAnimationScript. SetParam starts it: "Update" lays out all rows and
 * "UpdateIndex" a single one, both by way of ApplyMovesSet. The shared firstUpdateCalled decides
 * there which settings hold, those for the first layout or those for later ones. It is set only
 * after the rows are laid out, and enabling can reset it.
 */
using System.Numerics;

namespace Corvane.GUI;

/// <summary>Lays objects out in rows: at once when it has just been enabled, then by moving them. Parameters tell it when.</summary>
public sealed class ObjsMoverScript : BaseItemScript
{
    private const float MoveSeconds = 0.4f;

    /// <summary>The first time they move as well.</summary>
    public bool firstUpdateAnimate;

    public bool animateObjs = true;
    public bool onEnableResetFirstCalled = true;

    /// <summary>Objects that are placed at once stop moving for it; otherwise they are left alone.</summary>
    public bool forceStopAnimations;

    /// <summary>The same for the first time.</summary>
    public bool onStartForceStopAnimations;

    public List<MoveDataSet> moveDatasList = [];
    public bool firstUpdateCalled;

    /// <summary>A row.</summary>
    public struct MoveDataSet
    {
        public List<MoveAnimationScript> moveScriptsList;
        public List<Label> textsList;

        /// <summary>None for the mover's own object.</summary>
        public SceneObject? parentObj;

        public bool applyPos;
        public Vector3 firstPos;
        public Vector3 nextPosOffset;
        public bool applySize;
        public Vector3 sizeToApply;
        public bool applyRot;

        /// <summary>In degrees.</summary>
        public Vector3 rotToApply;

        public Vector3 rotOffset;
        public int textSize;

        /// <summary>
        /// Use this rather than default: ApplyMovesSet needs a list to count, and a default size of
        /// zero would shrink the objects away once applySize is set.
        /// </summary>
        public static MoveDataSet NewMoveDataSet() => new() { moveScriptsList = [], textsList = [], sizeToApply = Vector3.One };
    }

    protected override void OnEnabled()
    {
        if (onEnableResetFirstCalled)
            ResetFirstUpdateCalled();
    }

    public void ResetFirstUpdateCalled() => firstUpdateCalled = false;

    public override void SetParam(string? key, float value)
    {
        // Animated values may be fractions, and each counts as the whole number below it: 1.7 is 1
        // and -0.5 is -1, which is no valid index.
        var number = (int)MathF.Floor(value);
        switch (key)
        {
            case "Update":
                if (number == 1)
                    ApplyFoundationsSetup();
                // Set for any number, so an "Update" of 0 lays out nothing and yet ends the first
                // time. An index outside the list, by contrast, leaves the flag as it was.
                firstUpdateCalled = true;
                break;
            case "UpdateIndex" when number >= 0 && number < moveDatasList.Count:
                ApplyMovesSet(moveDatasList[number]);
                firstUpdateCalled = true;
                break;
        }
    }

    public void ApplyFoundationsSetup()
    {
        foreach (var row in moveDatasList)
            ApplyMovesSet(row);
    }

    public void ApplyMovesSet(MoveDataSet set)
    {
        // The row is a struct passed by value, so this fallback stays local and the entry in
        // moveDatasList keeps its empty parent.
        set.parentObj = set.parentObj.OrNone() ?? Object;
        for (var i = 0; i < set.moveScriptsList.Count; i++)
        {
            if (set.moveScriptsList[i].OrNone() is not { } script)
                continue;
            // The place follows from the index: with firstPos at 0 and an offset of 10 in x, the
            // third object lies at 20. A missing script is skipped but still takes up its place,
            // leaving a gap.
            var position = set.firstPos + i * set.nextPosOffset;
            var rotation = set.rotToApply + i * set.rotOffset;
            if (firstUpdateCalled ? animateObjs : firstUpdateAnimate)
                MoveScriptToLocalPos(script, set, position, rotation);
            else
                MoveScriptInstaMove(script, set, position, rotation, firstUpdateCalled ? forceStopAnimations : onStartForceStopAnimations);
        }
    }

    private static void MoveScriptInstaMove(MoveAnimationScript script, in MoveDataSet set, Vector3 position, Vector3 rotation, bool force)
    {
        // An object in the midst of an animation is left entirely alone unless forced, and so
        // keeps its old parent too.
        if (script.animType != MoveAnimationScript.AnimationType.NONE)
        {
            if (!force)
                return;
            // Stopping comes before the writes below, so the row's values overrule those of the
            // animation's last frame.
            script.ForceStopAnimation(setLastFrameParams: true);
        }
        var it = script.Object;
        // The parent is set first because the values that follow are local to it.
        it.SetParent(set.parentObj);
        if (set.applyPos)
            it.LocalPosition = position;
        if (set.applySize)
            it.LocalScale = set.sizeToApply;
        if (set.applyRot)
            it.LocalRotation = Rotation.FromEuler(rotation);
    }

    private void MoveScriptToLocalPos(MoveAnimationScript script, in MoveDataSet set, Vector3 position, Vector3 rotation)
    {
        // An animation already heading for this position under the mover's own object goes on
        // undisturbed, so repeated updates do not restart it.
        if (script.animType != MoveAnimationScript.AnimationType.NONE
            && script.GetLastFrame() is var last && last.targetPos == position && last.targetObj == Object)
            return;
        var it = script.Object;
        // The frame describes a complete target, so position and scale that the row does not apply
        // are filled with the object's present ones.
        var frame = new MoveAnimationScript.KeyFrame
        {
            time = MoveSeconds,
            targetObj = set.parentObj,
            targetPos = set.applyPos ? position : it.LocalPosition,
            scale = set.applySize ? set.sizeToApply : it.LocalScale,
            rotation = rotation == Vector3.Zero ? Rotation.None : set.applyRot ? Rotation.FromEuler(rotation) : it.LocalRotation,
            smoothLeft = MoveAnimationScript.SmoothType.SMOOTH_COSINE,
        };
        script.InitAnimation([frame], 0, MoveAnimationScript.SmoothType.SMOOTH_COSINE, null, -1, null, true);
    }
}

using System.Numerics;

namespace CardEngine;

/// <summary>A step of a move, and its end.</summary>
public sealed partial class MoveAnimationManagerScript
{
    /// <summary>The parent of an object while it moves; none for the top level of its scene.</summary>
    public SceneObject? GetScriptsAnimParent(MoveAnimationScript script) =>
        script.parentObjForThisAnim.OrNone()
        ?? script.generalParentForThisObj.OrNone()
        ?? sceneParentForObjsDic.GetValueOrDefault(script.Object.Scene.Name).OrNone();

    public void ApplyStartAnimParams(MoveAnimationScript? script, bool force)
    {
        if (!script.Exists() || script.startValuesApplied && !force)
            return;
        script.Object.SetParent(GetScriptsAnimParent(script));
        script.startValuesApplied = true;
    }

    /// <summary>Puts an object where it is at this time. Answers whether its move has ended.</summary>
    public bool SetMoveObjPos(MoveAnimationScript script, bool updateTime)
    {
        if (!script.Object.Scene.IsLoaded || script.GetLastFrame().targetObj.OrNone() is { Active: false })
            return false;
        if (updateTime)
            script.timer += Time.Delta;
        if (script.timer < script.GetAnimStartTime())
        {
            if (script.dontStayWithParentBeforeDelay)
                script.Object.SetParent(GetScriptsAnimParent(script));
            else if (script.waitsOnParent && script.keyFrames[0] is var start && start.targetObj.Exists())
                Place(script.Object, CEAnimTools.CalcFramesPos(start), CEAnimTools.CalcFramesScale(start), CEAnimTools.CalcFramesRotation(start));
            return false;
        }
        ApplyStartAnimParams(script, force: false);
        var current = script.GetCurrFrameNr();
        TrySendVisualAnimStartTrigger(script, current);
        if (current >= script.keyFrames.Count - 1)
        {
            SetEndAnimParams(script);
            return script.animType == MoveAnimationScript.AnimationType.NONE;
        }
        MoveBetween(script, current);
        CEAnimTools.ApplyMoveScriptsWaitingFrameActions(script, current);
        return false;
    }

    public void SetEndAnimParams(MoveAnimationScript script)
    {
        if (script.keyFrames.Count > 0)
            SetEndAnimParams(script, script.GetLastFrame());
    }

    /// <summary>Ends a move at once with everything that its last frame says. The order counts: each step sees what those before it did.</summary>
    public void SetEndAnimParams(MoveAnimationScript script, MoveAnimationScript.KeyFrame lastFrameInfo)
    {
        var it = script.Object;
        var item = script.GetMyBaseItemScript();
        // For the frames' actions, too, it has arrived.
        script.timer = lastFrameInfo.time + 0.1f;
        Show(script, lastFrameInfo.sprite);
        if (lastFrameInfo.targetObj.OrNone() is { } target)
            PlaceOn(target, it, item, lastFrameInfo);
        else
            (it.Position, it.WorldRotation) = (lastFrameInfo.targetPos, lastFrameInfo.rotation);
        var frames = script.keyFrames;
        CEAnimTools.ApplyMoveScriptsWaitingFrameActions(script, frames.Count - 1);
        CEAnimTools.CallAll(lastFrameInfo.frameActions);
        // An action has sent it on.
        if (script.keyFrames != frames)
            return;
        script.parentObjForThisAnim = null;
        it.LocalScale = lastFrameInfo.scale;
        if (item is not null)
        {
            if (lastFrameInfo.paramsDictionary is { } parameters)
                item.SetParams(parameters);
            item.UpdateUI(false, false);
            if (item.useShadow)
                item.SetHeight(lastFrameInfo.height);
        }
        script.animType = MoveAnimationScript.AnimationType.NONE;
    }

    /// <summary>Lets the card sounds know, once, that a card or a pile has left for another pile.</summary>
    public void TrySendVisualAnimStartTrigger(MoveAnimationScript script, int currKeyFrameIndex)
    {
        if (script.visualAnimStartTriggered || script.visualAnimStartFrame < 0 || currKeyFrameIndex < script.visualAnimStartFrame)
            return;
        script.visualAnimStartTriggered = true;
        if (script.animType != MoveAnimationScript.AnimationType.TO_DECK
            || script.GetMyBaseItemScript() is not { } item || CardSoundsControllerScript.Instance is not { } sounds)
            return;
        var (source, target) = (PileOf(script.keyFrames[0]), PileOf(script.GetLastFrame()));
        if (item.GetCardScript() is not null)
            sounds.OnCardVisualMoveStart(source, target);
        else if (item.GetContainerScript() is not null)
            sounds.OnContainerVisualMoveStart(source, target);

        static int PileOf(in MoveAnimationScript.KeyFrame frame) => frame.targetObj.OrNone()?.Get<CardContainerScript>()?.index ?? -1;
    }

    /// <summary>What both have, in between.</summary>
    public Dictionary<string, float>? CalcPartDictionary(Dictionary<string, float>? dic1, Dictionary<string, float>? dic2, float part)
    {
        if (dic1 is null || dic2 is null)
            return null;
        Dictionary<string, float>? between = null;
        foreach (var (key, from) in dic1)
        {
            if (dic2.TryGetValue(key, out var to))
                (between ??= [])[key] = (1 - part) * from + part * to;
        }
        return between;
    }

    private static void Show(MoveAnimationScript script, Sprite? sprite)
    {
        if (sprite is null || script.Image is not { } image || image.Sprite == sprite)
            return;
        image.Sprite = sprite;
        if (script.GetMyBaseItemScript()?.GetCardScript() is not { } card)
            return;
        card.front = sprite == card.frontSprite;
        card.UpdateUI(false, false);
    }

    private static void PlaceOn(SceneObject target, SceneObject it, BaseItemScript? item, in MoveAnimationScript.KeyFrame frame)
    {
        it.SetParent(target);
        if (frame.calcAbsolute)
            (it.Position, it.WorldRotation) = (frame.targetPos, frame.rotation);
        else
            (it.LocalPosition, it.LocalRotation) = (frame.targetPos, frame.rotation);
        if (item?.GetCardScript() is { } card && target.Get<CardContainerScript>() is { } pile)
            card.front = !pile.GetCardHidden(card);
    }

    private void MoveBetween(MoveAnimationScript script, int current)
    {
        var (from, to) = (script.keyFrames[current], script.keyFrames[current + 1]);
        var part = to.time > from.time ? (script.timer - from.time) / (to.time - from.time) : 1;
        var isStill = to is { posSameAsPrevious: true, scaleSameAsPrevious: true };
        if (!isStill)
            part = Ease(part, from.smoothRight, to.smoothLeft);

        var position = script.GetGivenFramesPos(current + 1);
        if (!to.posSameAsPrevious)
            position = Vector3.Lerp(script.GetGivenFramesPos(current), position, part);
        var scale = script.GetGivenFramesScale(current + 1);
        if (!to.scaleSameAsPrevious)
            scale = Vector3.Lerp(script.GetGivenFramesScale(current), scale, part);
        var rotation = Unit(CEAnimTools.CalcFramesRotation(to));
        if (!isStill)
            rotation = Quaternion.Lerp(Unit(CEAnimTools.CalcFramesRotation(from)), rotation, part);

        Place(script.Object, position, scale, rotation);
        if (script.GetMyBaseItemScript() is { } item)
        {
            if (item is { useShadow: true, updateShadowDuringAnimation: true })
                item.SetHeight(to.heightSameAsPrevious ? to.height : to.height * part + from.height * (1 - part));
            if (CalcPartDictionary(from.paramsDictionary, to.paramsDictionary, part) is { } parameters)
                item.SetParams(parameters);
        }
        Show(script, from.sprite);
    }

    private static void Place(SceneObject it, Vector3 position, Vector3 scale, Quaternion rotation)
    {
        if (it.Parent is { } parent && parent.WorldScale != Vector3.One)
            scale = CEAnimTools.DivVectors(scale, parent.WorldScale, true);
        if (float.IsNaN(scale.X + scale.Y + scale.Z))
            Log.Error($"MoveAnimationManager: Animation calculations for {it.Name} scale resulted with NaN!");
        it.Position = position;
        it.LocalScale = scale;
        it.WorldRotation = rotation;
    }

    /// <summary>Each half is eased by the frame that it touches.</summary>
    private static float Ease(float part, MoveAnimationScript.SmoothType start, MoveAnimationScript.SmoothType end) =>
        (part < 1 - part ? start : end) == MoveAnimationScript.SmoothType.SMOOTH_COSINE ? (MathF.Cos((1 - part) * MathF.PI) + 1) / 2 : part;

    private static Quaternion Unit(Quaternion rotation) => Quaternion.Normalize(Rotation.OrNone(rotation));
}

/*
 * Brings the objects of the layout in force to their places, at once or by an animation.
 * ReApplyPositions clears two flags and goes through ApplyPositions, which starts Pass as a
 * routine; Pass waits out its delay, looks at the screen again and calls PlaceAll. There PlaceOf
 * works out an object's pose as its parent to be sees it, and either Put writes that pose or Lead
 * hands it to the object's mover. UpdateLayoutValues and Update3DAreaParams have to run before
 * PlaceAll, which relies on the layout and the area size they bring up to date.
 */
using System.Collections;
using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto;

/// <summary>Gives every object its place.</summary>
public partial class OrientationControllerScript
{
    /// <summary>The parent of all objects whose entry doesn't say otherwise, also while they move. Widgets need one that fills their canvas.</summary>
    public SceneObject? fieldParentObject;

    /// <summary>Seconds until the objects follow a change of the screen.</summary>
    public float ReOrientAnimationDelay = 0.2f;

    /// <summary>So much later than the one before starts each of them.</summary>
    public float ReOrientAnimDelayDiff = 0.1f;

    /// <summary>
    /// Seconds that a led object is on its way once its own delay is over.
    /// </summary>
    public float ReOrientAnimMoveTime = 0.5f;

    // A pass that was asked for with these two cleared takes the place of all that wait.
    private bool sceneInited;
    private bool busyThisFrame;

    /// <summary>Lays out, whatever has been done before.</summary>
    public void ReApplyPositions(
        bool tryToAnimate, float delay, bool callPostReOrientEvents, bool callOnStartEvents, float newWidth, float newHeight)
    {
        sceneInited = busyThisFrame = false;
        ApplyPositions(tryToAnimate, delay, callPostReOrientEvents, callOnStartEvents, newWidth, newHeight);
    }

    /// <summary>Lays out unless that has been done already. A hidden screen is laid out when it is shown.</summary>
    public void ApplyPositions(
        bool tryToAnimate, float delay, bool callPostReOrientEvents, bool callOnStartEvents, float newWidth, float newHeight)
    {
        if (Object.Active)
            StartRoutine(Pass(tryToAnimate, delay, callPostReOrientEvents, callOnStartEvents));
    }

    public void ReApplyPositionsNextFrame(
        bool tryToAnimate, bool callPostReOrientEvents, bool callOnStartEvents, float newWidth, float newHeight)
    {
        if (Object.Active)
            StartRoutine(AfterThisFrame());

        IEnumerator AfterThisFrame()
        {
            yield return Wait.EndOfFrame;
            ReApplyPositions(tryToAnimate, 0, callPostReOrientEvents, callOnStartEvents, newWidth, newHeight);
        }
    }

    private IEnumerator Pass(bool tryToAnimate, float delay, bool callPostReOrientEvents, bool callOnStartEvents)
    {
        // With a delay of 0 there is no yield before the placing, which OnScreenResChange counts
        // on.
        if (delay > 0)
            yield return Wait.Seconds(delay);
        // Asked after the wait, because another pass may have run meanwhile: if one waits 0.2
        // seconds and a second starts with 0, the second sets sceneInited and the first ends here.
        if (!settingsLoaded || sceneInited || busyThisFrame)
            yield break;
        UpdateLayoutValues();
        Update3DAreaParams();
        busyThisFrame = true;
        try
        {
            PlaceAll(tryToAnimate);
            // Raised once the entries have been put or led; the pass doesn't wait for the moves to
            // end.
            if (callPostReOrientEvents && callOnOrientationChangeEvents)
                Raise(OnPostOrientationChangeEvent, OnPostOrientationChangeStaticEvent);
            if (callOnStartEvents && callStartEvents)
                Raise(OnStartEvent, OnStartStaticEvent);
            // Set only now, so that a pass that throws while placing leaves it false and a later
            // ApplyPositions can try again.
            sceneInited = true;
            yield return Wait.EndOfFrame;
        }
        finally
        {
            busyThisFrame = false;
        }
    }

    private void PlaceAll(bool tryToAnimate)
    {
        var layout = CurrentLayout;
        var factor = RatioFactor(layout.refRatio);
        var delay = 0f;
        // Runs over a copy, so a change to the list during the loop can't break it.
        foreach (var data in layout.objsList?.ToArray() ?? [])
        {
            // The index counts in objMapsList, as ParseOrientationNode has set it. An entry whose
            // object is gone is passed over and the rest still get their places.
            if (objMapsList.ElementAtOrDefault(data.index).obj.OrNone() is not { } it)
                continue;
            // Where it has been going is no longer its place.
            var mover = it.Get<MoveAnimationScript>();
            // Has to come before PlaceOf, which takes what the entry leaves open from the object's
            // present pose.
            if (mover is { animType: not AnimationType.NONE })
                mover.ForceStopAnimation(setLastFrameParams: true);

            var target = data.changeParent ? fieldParentObject.OrNone() : it.Parent;
            if (data.resetAnchor && it.Rect is { } area)
                (area.AnchorMin, area.AnchorMax) = (area.AnchorMin with { X = 0.5f }, area.AnchorMax with { X = 0.5f });
            var place = PlaceOf(data, it, target, factor);
            if (data.setEnabled)
            {
                it.SetActive(data.enabledValue);
                tryToAnimate &= data.enabledValue;
            }
            it.Get<BaseItemScript>()?.RunStartMethods(place.Pose.Scale);
            if (tryToAnimate && data.canBeAnimated && mover is { animType: AnimationType.NONE } && MoveAnimationManagerScript.Instance is not null)
            {
                Lead(mover, target, place.Pose, data.paramsDic, delay);
                // Grows only for objects that are led, so those put at once leave no gap in the
                // sequence.
                delay += ReOrientAnimDelayDiff;
            }
            else
            {
                Put(it, target, place, data.paramsDic);
            }
        }
    }

    /// <summary>Makes objects smaller on a screen that is narrower than the reference, never larger.</summary>
    private float RatioFactor(float refRatio)
    {
        // With a reference ratio of 1.5 and a screen ratio of 2, portrait gives 1.5 / 2 = 0.75,
        // while landscape gives 1.33, which is cut to 1.
        var ratio = GetScreenRatio();
        // Without a reference nothing is scaled; in portrait the division below would give 0 and
        // shrink objects to nothing.
        if (refRatio == 0)
            return 1;
        return MathF.Min(1, Screen.Orientation == ScreenOrientation.Landscape ? ratio / refRatio : refRatio / ratio);
    }

    /// <summary>Seen from the target. What the entry leaves open is where it is now.</summary>
    private Place PlaceOf(in ObjData data, SceneObject it, SceneObject? target, float factor)
    {
        var pose = target == it.Parent
            ? new Pose(it.LocalPosition, it.LocalRotation, it.LocalScale)
            : (target?.WorldPose ?? Pose.None).Within(it.WorldPose);
        // A position that was left out is -10 and fails the test, while a single missing
        // coordinate is -1 and passes. A scale that was left out is -1 and would pass, so
        // scaleLoaded is asked as well.
        var place = new Place(
            pose, data.position is { X: > -10, Y: > -10 }, data.scaleLoaded && data.scale is { X: > -10, Y: > -10 }, data.rotation.Z > -1);
        if (place.HasPosition)
        {
            var point = GetWorldPosForObj(data, it, Camera.Main, target);
            pose = pose with { Position = target?.ToLocal(point) ?? point };
        }
        // The multiplier says how much of the factor counts: a factor of 0.75 with a multiplier of
        // 0.5 gives 0.875, so a scale of 2 becomes 1.75. A multiplier of 0 keeps the scale as
        // written.
        if (place.HasScale)
            pose = pose with { Scale = data.scale * (data.scaleWithResRatio ? float.Lerp(1, factor, data.resRatioScaleMultiplier) : 1) };
        if (place.HasRotation)
            pose = pose with { Rotation = Rotation.FromEuler(data.rotation) };
        if (showExtraDebugLogs)
            Log.Write($"OrientationControllerScript: {it.Name} goes to {pose}");
        return place with { Pose = pose };
    }

    private static void Put(SceneObject it, SceneObject? target, Place place, Dictionary<string, float>? parameters)
    {
        // The parent comes first, because the pose is given in its coordinates. What the entry
        // didn't ask for isn't written afterwards.
        it.SetParent(target);
        if (place.HasPosition)
            it.LocalPosition = place.Pose.Position;
        if (place.HasScale)
            it.LocalScale = place.Pose.Scale;
        if (place.HasRotation)
            it.LocalRotation = place.Pose.Rotation;
        if (parameters is null)
            return;
        if (it.Get<BaseItemScript>() is { } item)
            item.SetParams(parameters);
        else
            it.Send("SetParams", parameters);
    }

    private void Lead(MoveAnimationScript mover, SceneObject? target, Pose pose, Dictionary<string, float>? parameters, float delay)
    {
        // Takes the whole pose, unlike Put; PlaceOf has filled the open parts with the present
        // ones. With the default times the third object led has a delay of 0.2 and a frame time of
        // 0.2 + 0.5 = 0.7.
        var frame = KeyFrame.CreateNewInstance() with
        {
            time = delay + ReOrientAnimMoveTime,
            targetObj = target,
            targetPos = pose.Position,
            scale = pose.Scale,
            rotation = pose.Rotation,
            paramsDictionary = parameters,
            smoothLeft = SmoothType.SMOOTH_COSINE,
        };
        mover.animType = AnimationType.TO_DECK;
        var parent = mover.generalParentForThisObj.Exists() ? null : fieldParentObject.OrNone();
        mover.InitAnimation([frame], delay, SmoothType.NONE, null, parent, stayWithParentBeforeDelay: true);
    }

    /// <summary>A pose, and what of it was asked for.</summary>
    private readonly record struct Place(Pose Pose, bool HasPosition, bool HasScale, bool HasRotation);
}

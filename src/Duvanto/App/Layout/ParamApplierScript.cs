/*
 * Carries out named number parameters on the objects in its lists. SetParam picks the list and the
 * change by the key, and the changes to rectangles go through Each. Layout entries can get here
 * through their Params, which OrientationControllerScript.Put passes to the SetParams of a
 * BaseItemScript.
 */
using System.Numerics;

namespace Corvane.GUI;

/// <summary>Gives layout parameters a meaning for rectangles, scroll views and texts.</summary>
public sealed class ParamApplierScript : BaseItemScript
{
    /// <summary>
    /// An object and the local position that "ApplyStartParams" puts it back to.
    /// </summary>
    public struct StartParamStruct
    {
        public SceneObject? objRef;
        public Vector3 startPos;
    }

    /// <summary>Get "Portrait", "Update" and "UpdateIndex".</summary>
    public List<ObjsMoverScript> objsMoverScriptsList = [];

    public List<SceneObject> rTransformsForWidthList = [];
    public List<SceneObject> rTransformsForHeightList = [];
    public List<SceneObject> layoutParentsToUpdate = [];

    /// <summary>Their margins are set.</summary>
    public List<SceneObject> rectsToSetBounds = [];

    public List<ScrollView> scrollRectsList = [];
    public List<StartParamStruct> startParamsList = [];
    public List<TranslationApplyScript> translatorsList = [];

    /// <summary>
    /// Keys are matched exactly; null or an unknown one changes nothing.
    /// </summary>
    public override void SetParam(string? key, float value)
    {
        // While a value glides, a switch waits for the whole number.
        var isOn = MathF.Floor(value) > 0;
        switch (key)
        {
            case "Width":
                Each(rTransformsForWidthList, area => area.Size = area.Size with { X = value });
                break;
            case "Height":
                Each(rTransformsForHeightList, area => area.Size = area.Size with { Y = value });
                break;
            case "SetLeft":
                Each(rectsToSetBounds, area => area.OffsetMin = area.OffsetMin with { X = value });
                break;
            // Right and top are negated so that a positive margin points inwards on all four
            // sides: 20 sets the offset to -20.
            case "SetRight":
                Each(rectsToSetBounds, area => area.OffsetMax = area.OffsetMax with { X = -value });
                break;
            case "SetTop":
                Each(rectsToSetBounds, area => area.OffsetMax = area.OffsetMax with { Y = -value });
                break;
            case "SetBottom":
                Each(rectsToSetBounds, area => area.OffsetMin = area.OffsetMin with { Y = value });
                break;
            // A value of 0.7 is rounded down to 0 and means off; from 1 upwards it is on.
            case "RectScrollHoriz":
                scrollRectsList.ForEach(view => view.Horizontal = isOn);
                break;
            case "RectScrollVert":
                scrollRectsList.ForEach(view => view.Vertical = isOn);
                break;
            // Below 1 no case matches, so the texts are left alone.
            case "UpdateTranslations" when isOn:
                translatorsList.ForEach(texts => texts.ApplyTranslations());
                break;
            // Acts at any value, even 0, so a value that glides sets the positions again at each
            // step.
            case "ApplyStartParams":
                foreach (var start in startParamsList)
                {
                    if (start.objRef.OrNone() is { } it)
                        it.LocalPosition = start.startPos;
                }
                break;
            case "UpdateLayouts":
                layoutParentsToUpdate.ForEach(it => it.Get<LayoutGroup>()?.Arrange());
                break;
            // Passed on with its key and the value as it came, not as a switch.
            case "Portrait" or "Update" or "UpdateIndex":
                objsMoverScriptsList.ForEach(rows => rows.SetParam(key, value));
                break;
        }
    }

    /// <summary>
    /// Objects that are gone or have no rectangle are skipped, so the lists may hold them.
    /// </summary>
    private static void Each(List<SceneObject> areas, Action<RectArea> change)
    {
        foreach (var it in areas)
        {
            if (it.OrNone()?.Rect is { } area)
                change(area);
        }
    }
}

using System.Globalization;
using System.Numerics;

namespace Duvanto;

/// <summary>Reads the descriptions.</summary>
public partial class OrientationControllerScript
{
    private static readonly Vector3 notGiven = new(-10);

    /// <summary>The layout in force.</summary>
    public LayoutSettingsStruct settings;

    /// <summary>
    /// Reads everything that the component names: the first alternative that applies, or else the main description, and on top of it
    /// all additions that apply. False when there is none.
    /// </summary>
    public bool ParseJsons()
    {
        var hasAlternative = false;
        // Backwards, so that the first ones win.
        foreach (var alternative in Enumerable.Reverse(altSettingsJsons))
            hasAlternative |= ParseJson(alternative);
        if (!hasAlternative && !ParseJson(settingsJson))
            return false;
        foreach (var addition in Enumerable.Reverse(extraSettingsJsons))
            AddParseJson(addition);
        return true;
    }

    /// <summary>Takes the description's layout in place of the one before. False when it doesn't apply or places nothing.</summary>
    public bool ParseJson(string? textAsset)
    {
        if (Read(textAsset) is not var (portrait, landscape))
            return false;
        if ((portrait ?? landscape) is { } either)
            (settings.portraitOrientation, settings.landscapeOrientation) = (portrait ?? either, landscape ?? either);
        return settings.portraitOrientation.objsList is { Count: > 0 };
    }

    /// <summary>Adds the description's layout to the one in force, where it wins. False when it doesn't apply.</summary>
    public bool AddParseJson(string? textAsset)
    {
        if (Read(textAsset) is not var (portrait, landscape))
            return false;
        if (portrait is { } upright)
            settings.portraitOrientation.AddOrientDatas(upright, overrideValues: true);
        if (landscape is { } lying)
            settings.landscapeOrientation.AddOrientDatas(lying, overrideValues: true);
        return true;
    }

    public OrientationData ParseOrientationNode(JsonTree node)
    {
        var data = new OrientationData { objsList = [] };
        if (node["RefScreenSize"] is { IsPresent: true } size)
        {
            data.refResolution = new Vector2(SpecialFloatParse(size["x"].Text), SpecialFloatParse(size["y"].Text));
            if (data.refResolution is { X: > 0, Y: > 0 })
                data.refRatio = CalcResolutionRatio(data.refResolution.X, data.refResolution.Y);
        }
        if (node["BannerPlace"] is { IsPresent: true } place)
            data.bannerPlace = Enum.Parse<BannerPlacement>(place.Text);
        for (var i = 0; i < objMapsList.Count; i++)
        {
            if (node[objMapsList[i].name] is { IsPresent: true } entry)
                data.objsList.Add(ParseObjNode(entry, checkConditionNodes: true) with { index = i });
        }
        return data;
    }

    /// <param name="checkConditionNodes">Whether what it says for special screens counts.</param>
    public ObjData ParseObjNode(JsonTree node, bool checkConditionNodes)
    {
        var data = new ObjData
        {
            positionLoaded = node["Position"].IsPresent,
            position = Vector("Position", -1, notGiven),
            scaleLoaded = node["Scale"].IsPresent,
            scale = Vector("Scale", 1, new Vector3(-1)),
            rotationLoaded = node["Rotation"].IsPresent,
            rotation = Vector("Rotation", 0, notGiven),
            in3D = Flag("In3D", default3DValue),
            resetAnchor = Flag("ResetAnchor", false),
            canBeAnimated = Flag("CanBeAnimated", true),
            scaleWithResRatio = Flag("ScaleWithResRatio", true),
            resRatioScaleMultiplier = node["ResRatioScaleMultiplier"] is { IsPresent: true } strength ? SpecialFloatParse(strength.Text) : 1,
            changeParent = Flag("ChangeParent", true),
            setEnabled = node["EnabledValue"].IsPresent,
            enabledValue = Flag("EnabledValue", false),
        };
        if (checkConditionNodes)
        {
            foreach (var special in SpecialNodes(node))
                data = ApplyObjData(ParseObjNode(special, checkConditionNodes: true), data);
        }
        foreach (var parameter in node["Params"].Children)
            (data.paramsDic ??= []).TryAdd(parameter["Name"].Text, SpecialFloatParse(parameter["Value"].Text));
        return data;

        Vector3 Vector(string key, float missing, Vector3 otherwise) =>
            node[key] is { IsPresent: true } vector ? ReadVecFromNode(vector, missing) : otherwise;

        bool Flag(string key, bool otherwise) => node[key] is { IsPresent: true } flag ? flag.Bool : otherwise;
    }

    /// <param name="defValue">For what the node leaves out.</param>
    public Vector3 ReadVecFromNode(JsonTree node, float defValue)
    {
        return new Vector3(Number("x"), Number("y"), Number("z"));

        float Number(string key) => node[key] is { IsPresent: true } number ? SpecialFloatParse(number.Text) : defValue;
    }

    public float SpecialFloatParse(string text) =>
        float.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>The target with the place, scale, rotation and parameters that the other one gives.</summary>
    public ObjData ApplyObjData(ObjData objDataToApply, ObjData dataTarget)
    {
        if (objDataToApply.positionLoaded)
            (dataTarget.positionLoaded, dataTarget.position) = (true, objDataToApply.position);
        if (objDataToApply.scaleLoaded)
            (dataTarget.scaleLoaded, dataTarget.scale) = (true, objDataToApply.scale);
        if (objDataToApply.rotationLoaded)
            (dataTarget.rotationLoaded, dataTarget.rotation) = (true, objDataToApply.rotation);
        foreach (var (name, value) in objDataToApply.paramsDic ?? [])
            (dataTarget.paramsDic ??= [])[name] = value;
        return dataTarget;
    }

    /// <summary>Both orientations of a description that applies to this screen. A faulty one throws and changes nothing.</summary>
    private (OrientationData? Portrait, OrientationData? Landscape)? Read(string? textAsset)
    {
        if (string.IsNullOrEmpty(textAsset))
            return null;
        var root = JsonTree.Parse(textAsset);
        if (!CheckBaseNodeConditions(root))
            return null;
        NoteConditions();
        return (Orientation("Portrait"), Orientation("Landscape"));

        OrientationData? Orientation(string key) => root[key] is { IsPresent: true } node ? ParseOrientationNode(node) : null;
    }

    /// <summary>The parts of an object's entry that hold on this screen; later ones win.</summary>
    private IEnumerable<JsonTree> SpecialNodes(JsonTree node)
    {
        return Names().Select(name => node[name]).Where(special => special.IsPresent);

        IEnumerable<string> Names()
        {
            if (IsLongRatio())
            {
                yield return LONG_RATIO_NAME;
                yield return LONG_RATIO_ALT_NAME;
            }
            if (IsSmallRes())
                yield return SMALL_INCHES_NAME;
            foreach (var condition in conditionsList.Where(IsNamedAndMet))
                yield return condition.name;
        }
    }
}

using System.Numerics;

namespace Duvanto;

/// <summary>What a description says once it has been read.</summary>
public partial class OrientationControllerScript
{
    public enum BannerPlacement { BOT_CENTER = 0, BOT_RIGHT = 1, BOT_LEFT = 2, TOP_CENTER = 3, TOP_RIGHT = 4, TOP_LEFT = 5 }

    public struct LayoutSettingsStruct
    {
        public OrientationData portraitOrientation;
        public OrientationData landscapeOrientation;
    }

    /// <summary>The layout of portrait or of landscape screens.</summary>
    public struct OrientationData
    {
        public Vector2 refResolution;

        /// <summary>Longer to shorter side of the screen that it was made for; 0 when it doesn't say.</summary>
        public float refRatio;

        public BannerPlacement bannerPlace;

        /// <summary>In the order of the object map. A description for one orientation only shares it between both.</summary>
        public List<ObjData>? objsList;

        /// <summary>Adds another description's objects. With <paramref name="overrideValues"/> it wins over what is here.</summary>
        public void AddOrientDatas(OrientationData thingToAdd, bool overrideValues)
        {
            if (thingToAdd.refResolution is { X: > 0, Y: > 0 } && (overrideValues || refResolution == default))
                refResolution = thingToAdd.refResolution;
            if (thingToAdd.refRatio > 0 && (overrideValues || refRatio == 0))
                refRatio = thingToAdd.refRatio;
            objsList ??= [];
            foreach (var added in thingToAdd.objsList ?? [])
            {
                var known = objsList.FindIndex(data => data.index == added.index);
                if (known < 0)
                    objsList.Add(added);
                else if (overrideValues)
                    objsList[known] = added;
            }
        }
    }

    /// <summary>Where one object goes, and how.</summary>
    public struct ObjData
    {
        /// <summary>Its place in the object map.</summary>
        public int index;

        public bool positionLoaded;

        /// <summary>Shares of the camera's view, or, with <see cref="in3D"/>, of the 3D area.</summary>
        public Vector3 position;

        public bool scaleLoaded;
        public Vector3 scale;
        public bool rotationLoaded;

        /// <summary>Degrees about each axis.</summary>
        public Vector3 rotation;

        public bool in3D;
        public Dictionary<string, float>? paramsDic;

        /// <summary>Hold it by the middle of its parent's width before placing it.</summary>
        public bool resetAnchor;

        public bool canBeAnimated;

        /// <summary>Make it smaller on screens that are longer than the one it was made for.</summary>
        public bool scaleWithResRatio;

        public float resRatioScaleMultiplier;

        /// <summary>Put it below the engine's field parent.</summary>
        public bool changeParent;

        public bool setEnabled;
        public bool enabledValue;
    }

    /// <summary>A condition on the screen that descriptions can name. A value of 0 tests nothing.</summary>
    public struct ConditionType
    {
        public string name;
        public float minDpi;
        public float maxDpi;
        public float requiredRatio;
        public float acceptedRatioDiff;
    }

    /// <summary>An object that descriptions can name.</summary>
    public struct ObjMapInfo
    {
        public SceneObject? obj;

        /// <summary>Its key in the descriptions; the object's own name when it is empty.</summary>
        public string name;

        // As the scene has placed it.
        public Vector3 startPosition;
        public Vector3 startScale;
        public float startRotation;
    }
}

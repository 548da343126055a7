using System.Numerics;

namespace Duvanto;

/// <summary>Turns an object once, when it starts.</summary>
public sealed class ApplyTotalParamsScript : Component
{
    /// <summary>Its own object unless set.</summary>
    public SceneObject? targetObject;

    public bool applyRotation;
    public Quaternion newRotation;

    protected override void OnStart()
    {
        targetObject = targetObject.OrNone() ?? Object;
        if (applyRotation)
            targetObject.WorldRotation = newRotation;
    }
}

namespace Duvanto;

/// <summary>The layout of the game's own screens.</summary>
public sealed class DuvantoOrientationScript : OrientationControllerScript
{
    /// <summary>Bound to the event that follows a new layout: what adapts itself to the screen does so again.</summary>
    public void OnPostOrientationChange()
    {
        foreach (var adaptable in World.Current.FindAll<ParamOnResChangerScript>())
            adaptable.ApplyParamChange();
    }
}

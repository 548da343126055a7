namespace Duvanto;

/// <summary>Counts when the stars are offered, and how many were given. There is none until they are.</summary>
public abstract class RecInfoHolderScript : Component
{
    private static readonly PerRun<RecInfoHolderScript> registered = new();

    public static RecInfoHolderScript? Instance { get => registered.Value; protected set => registered.Value = value; }

    public abstract bool GetHasUserRated();

    public abstract void SetHasUserRated(bool newValue, int stars);
}

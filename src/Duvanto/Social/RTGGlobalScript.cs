namespace Duvanto;

/// <summary>Decides when the menus ask for a rating. There is none until they do.</summary>
public abstract class RTGGlobalScript : Component
{
    private static readonly PerRun<RTGGlobalScript> registered = new();

    public static RTGGlobalScript? Instance { get => registered.Value; protected set => registered.Value = value; }

    public abstract void OnUserRated();
}

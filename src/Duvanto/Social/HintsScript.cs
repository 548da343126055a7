namespace Duvanto;

/// <summary>The service behind the menus' tips. So far it only holds the launches that others ask for.</summary>
public sealed class HintsScript : Component
{
    private static readonly SingleInstance<HintsScript> registered = new();

    public static HintsScript? instance => registered.Value;

    /// <summary>Launches of the game so far, this one included.</summary>
    public int launchesNumber;

    protected override void OnCreated() => registered.Take(this);
}

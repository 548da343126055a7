namespace Duvanto;

/// <summary>
/// Base of components of which one at a time is registered. Each deriving class has a registration of its own;
/// a destroyed component counts as none.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    private static readonly PerRun<T> registered = new();

    /// <summary>Keeps the object through scene loads and the first instance against later ones. Without it the newest counts.</summary>
    public bool isPersistant;

    public static T? instance => registered.Value;

    protected override void OnCreated()
    {
        if (!isPersistant)
        {
            registered.Value = (T)this;
            return;
        }
        if (instance is null)
            registered.Value = (T)this;
        else
            Object.Destroy();
        // A duplicate too: what stands around it may be meant to last.
        Object.SurviveSceneLoads();
    }
}

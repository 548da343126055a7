namespace Engine;

/// <summary>Registration of a component that exists once: the first one stays, later ones go.</summary>
/// <param name="survives">It stays through scene loads. Otherwise its scene takes it along.</param>
public sealed class SingleInstance<T>(bool survives = true) where T : Component, new()
{
    private readonly PerRun<T> registered = new();

    /// <summary>None before the first one and after it was destroyed.</summary>
    public T? Value => registered.Value;

    /// <summary>Registers the component, or destroys its object when there is another one. Answers whether it is registered.</summary>
    public bool Take(T component)
    {
        if (Value is { } other && other != component)
        {
            component.Object.Destroy();
            return false;
        }
        registered.Value = component;
        if (survives)
            component.Object.SurviveSceneLoads();
        return true;
    }

    /// <summary>The registered one, or a new one on an object of its own. It counts at once, also before its hooks have run.</summary>
    public T Demand(string objectName) => registered.Value ??= new SceneObject(objectName).Add<T>();
}

namespace Engine;

/// <summary>
/// Answers for the phone's Java classes: C# classes stand in under their Java names. An unregistered class is an error, as it would be
/// on a phone.
/// </summary>
public sealed class JavaClasses
{
    /// <summary>The engine's own class on a phone; its static field "currentActivity" is the running app.</summary>
    public const string Player = "engine.android.Player";

    private readonly Dictionary<string, Type> classes = new()
    {
        [Player] = typeof(AndroidPlayer),
        ["android.util.DisplayMetrics"] = typeof(AndroidDisplayMetrics),
        ["java.util.HashMap"] = typeof(JavaMap),
        ["java.util.LinkedList"] = typeof(JavaList),
    };

    /// <summary>Whether an app of that package name is installed.</summary>
    public Func<string, bool>? HasPackage { get; set; }

    /// <summary>Handles not yet released.</summary>
    public int Held { get; internal set; }

    /// <summary>Public members of the type answer for the Java class of that name.</summary>
    public void Register(string name, Type standIn) => classes[name] = standIn;

    public JavaHandle Class(string name) => new(this, Find(name), null);

    public JavaHandle New(string name, params object?[] arguments)
    {
        var type = Find(name);
        var values = Array.ConvertAll(arguments, argument => argument is JavaHandle handle ? handle.Target : argument);
        try
        {
            return new JavaHandle(this, type, Activator.CreateInstance(type, values));
        }
        catch (MissingMethodException failure)
        {
            throw new JavaException($"{name} cannot be made from {arguments.Length} such arguments", failure);
        }
    }

    private Type Find(string name) => classes.TryGetValue(name, out var type) ? type : throw new JavaException($"No Java class {name}");
}

using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Copies the public members of a tree's components, turning references inside the tree into references inside its copy.</summary>
internal sealed class TreeCopier
{
    private static readonly ConcurrentDictionary<Type, Member[]> membersOf = new();
    private static readonly ConcurrentDictionary<Type, Func<object, TreeCopier, object>?> copiersOf = new();

    private static readonly MethodInfo cloneMethod =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;

    private readonly Dictionary<object, object> counterparts = new(ReferenceEqualityComparer.Instance);
    private readonly List<(Component From, Component To)> components = [];

    private sealed record Member(Func<object, object?> Read, Action<object, object?> Write);

    public static Component Make(Component original) =>
        (Component)Activator.CreateInstance(original.GetType(), nonPublic: true)!;

    public void Pair(SceneObject from, SceneObject to) => counterparts[from] = to;

    public void Pair(Component from, Component to)
    {
        counterparts[from] = to;
        components.Add((from, to));
    }

    public void CopyMembers()
    {
        foreach (var (from, to) in components)
        {
            foreach (var member in membersOf.GetOrAdd(from.GetType(), MembersOf))
                member.Write(to, Counterpart(member.Read(from)));
            to.Enabled = from.Enabled;
        }
    }

    private object? Counterpart(object? value)
    {
        if (value is null or string)
            return value;
        if (counterparts.TryGetValue(value, out var known))
            return known;
        var copy = copiersOf.GetOrAdd(value.GetType(), CopierOf);
        return copy is null ? value : copy(value, this);
    }

    /// <summary>How values of a type are copied; none for what the copy shares with its template: pictures, sounds, settings.</summary>
    private static Func<object, TreeCopier, object>? CopierOf(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || typeof(IMortal).IsAssignableFrom(type) || typeof(Delegate).IsAssignableFrom(type))
            return null;
        if (type == typeof(BoundEvent))
            return static (value, copier) => ((BoundEvent)value).CopyFor(inner => copier.Counterpart(inner)!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(BoundEvent<>))
        {
            var copyFor = type.GetMethod(nameof(BoundEvent.CopyFor), BindingFlags.Instance | BindingFlags.NonPublic)!;
            return (value, copier) => copyFor.Invoke(value, [(Func<object, object>)(inner => copier.Counterpart(inner)!)])!;
        }
        if (type.IsArray)
            return static (value, copier) => copier.CopyArray((Array)value);
        // A list written as [a, b] for a read-only member has a type without a name; an array serves as well.
        if (typeof(IList).IsAssignableFrom(type) && type.IsDefined(typeof(CompilerGeneratedAttribute)))
            return static (value, copier) => copier.CopyReadOnlyList((IList)value);
        if (typeof(IDictionary).IsAssignableFrom(type) && type.GetConstructor([]) is not null)
            return static (value, copier) => copier.CopyMap((IDictionary)value);
        if (typeof(IList).IsAssignableFrom(type) && type.GetConstructor([]) is not null)
            return static (value, copier) => copier.CopyList((IList)value);
        return IsRecord(type) ? static (value, copier) => copier.CopyRecord(value) : null;
    }

    private Array CopyArray(Array original)
    {
        var copy = (Array)original.Clone();
        if (copy.Rank == 1 && !original.GetType().GetElementType()!.IsPrimitive)
        {
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Counterpart(copy.GetValue(i)), i);
        }
        return copy;
    }

    private Array CopyReadOnlyList(IList original)
    {
        var copy = Array.CreateInstance(original.GetType().GetGenericArguments()[0], original.Count);
        for (var i = 0; i < copy.Length; i++)
            copy.SetValue(Counterpart(original[i]), i);
        return copy;
    }

    private IList CopyList(IList original)
    {
        var copy = (IList)Activator.CreateInstance(original.GetType())!;
        foreach (var item in original)
            copy.Add(Counterpart(item));
        return copy;
    }

    private IDictionary CopyMap(IDictionary original)
    {
        var copy = (IDictionary)Activator.CreateInstance(original.GetType())!;
        foreach (DictionaryEntry entry in original)
            copy.Add(Counterpart(entry.Key)!, Counterpart(entry.Value));
        return copy;
    }

    private object CopyRecord(object original)
    {
        var copy = cloneMethod.Invoke(original, null)!;
        counterparts[original] = copy;
        foreach (var field in FieldsOf(original.GetType()))
        {
            var value = field.GetValue(copy);
            var other = Counterpart(value);
            if (!ReferenceEquals(value, other))
                field.SetValue(copy, other);
        }
        return copy;
    }

    private static bool IsRecord(Type type) =>
        type.Namespace?.StartsWith("System") != true && (type.IsValueType || type.GetMethod("<Clone>$") is not null);

    private static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (!field.FieldType.IsPrimitive && field.FieldType != typeof(string))
                    yield return field;
            }
        }
    }

    private static Member[] MembersOf(Type type)
    {
        const BindingFlags open = BindingFlags.Instance | BindingFlags.Public;
        var fields = type.GetFields(open)
            .Where(field => !field.IsInitOnly)
            .Select(field => new Member(field.GetValue, field.SetValue));
        var properties = type.GetProperties(open)
            .Where(property => property is { GetMethod.IsPublic: true, SetMethod.IsPublic: true }
                && property.GetIndexParameters().Length == 0
                && property.Name is not (nameof(Component.Object) or nameof(Component.Enabled)))
            .Select(property => (Property: property, Field: property.DeclaringType!.GetField(
                $"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic)))
            // Those that compute something may need the ones that only hold it.
            .OrderBy(it => it.Field is null)
            .Select(it => it.Field is { } field && it.Property.SetMethod!.IsDefined(typeof(CompilerGeneratedAttribute))
                // Accessors called by reflection are compiled anew, two for each property: the first copy would take long.
                ? new Member(field.GetValue, field.SetValue)
                : new Member(it.Property.GetValue, it.Property.SetValue));
        return [.. fields, .. properties];
    }
}

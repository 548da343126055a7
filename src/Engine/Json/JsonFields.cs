/*
 * Turns objects into JSON and back by reflection, as the recursive core of Json.Write and
 * Json.Read. Both directions go by the declared type and split it into plain values, lists, small
 * number tuples and records. FieldsOf picks and orders a record's fields for both, so what is
 * written can be found again. Writing fills gaps with defaults, while reading starts from a
 * field's current value and keeps it when the text lacks the field or has another kind of value
 * there.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Engine;

/// <summary>Walks the public fields of an object for <see cref="Json"/>.</summary>
internal static class JsonFields
{
    /// <summary>Missing records are written out with defaults; a type that holds itself would never end.</summary>
    private const int MaxDepth = 12;

    /// <summary>
    /// Reflection runs once for a type and the array is then shared by later calls, so nobody may
    /// change it.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];

    /// <summary>
    /// Names has one letter for each number, in the order in which Take gives and Make expects
    /// them. All three must stay in step.
    /// </summary>
    private static readonly Dictionary<Type, (string Names, Func<object, float[]> Take, Func<float[], object> Make)> tuples = new()
    {
        [typeof(Color)] = ("rgba", it => it is Color c ? [c.R, c.G, c.B, c.A] : [], n => new Color(n[0], n[1], n[2], n[3])),
        [typeof(Vector2)] = ("xy", it => it is Vector2 v ? [v.X, v.Y] : [], n => new Vector2(n[0], n[1])),
        [typeof(Vector3)] = ("xyz", it => it is Vector3 v ? [v.X, v.Y, v.Z] : [], n => new Vector3(n[0], n[1], n[2])),
        [typeof(Quaternion)] = ("xyzw", it => it is Quaternion q ? [q.X, q.Y, q.Z, q.W] : [], n => new Quaternion(n[0], n[1], n[2], n[3])),
    };

    /// <summary>
    /// A record is walked by its declared type: a subclass object in a field of the base type is
    /// written without the subclass's own fields. A null record reaches the last case and is
    /// written as a new one.
    /// </summary>
    public static void Write(Utf8JsonWriter json, object? value, Type type)
    {
        switch (value)
        {
            case null when type == typeof(string): json.WriteStringValue(""); break;
            case string text: json.WriteStringValue(text); break;
            case bool flag: json.WriteBooleanValue(flag); break;
            case float number: json.WriteNumberValue(float.IsFinite(number) ? number : 0); break; // JSON has no infinity
            case double number: json.WriteNumberValue(double.IsFinite(number) ? number : 0); break;
            case ulong number: json.WriteNumberValue(number); break;
            // A char goes out as its code, 'A' as 65. The ulong case stands apart because its
            // upper half does not fit into Int64.
            case Enum or char or byte or sbyte or short or ushort or int or uint or long:
                json.WriteNumberValue(Convert.ToInt64(value));
                break;
            case null when ElementOf(type) is not null: json.WriteStartArray(); json.WriteEndArray(); break;
            case IList list: WriteList(json, list, ElementOf(type)!); break;
            default: WriteRecord(json, value ?? New(type), type); break;
        }
    }

    private static void WriteList(Utf8JsonWriter json, IList list, Type element)
    {
        json.WriteStartArray();
        foreach (var item in list)
            Write(json, item, element);
        json.WriteEndArray();
    }

    private static void WriteRecord(Utf8JsonWriter json, object value, Type type)
    {
        json.WriteStartObject();
        if (tuples.TryGetValue(type, out var tuple))
        {
            foreach (var (name, number) in tuple.Names.Zip(tuple.Take(value)))
                json.WriteNumber(name.ToString(), float.IsFinite(number) ? number : 0);
        }
        else
        {
            (value as IJsonForm)?.BeforeWriting();
            foreach (var field in FieldsOf(type))
            {
                // The root's fields are written at depth 1, and arrays count as a level too. An
                // object at depth 12 still gets its plain fields, but no lists, tuples or records.
                // The check comes before the name, since a name without a value would be
                // malformed.
                if (json.CurrentDepth >= MaxDepth && !IsPlain(field.FieldType))
                    continue;
                json.WritePropertyName(field.Name);
                Write(json, field.GetValue(value), field.FieldType);
            }
        }
        json.WriteEndObject();
    }

    /// <summary>Gives the value that the element describes, or <paramref name="old"/> when it is of another kind.</summary>
    public static object? Read(JsonElement json, Type type, object? old) => json.ValueKind switch
    {
        JsonValueKind.String => type == typeof(string) ? json.GetString() : old,
        JsonValueKind.True or JsonValueKind.False => type == typeof(bool) ? json.GetBoolean() : old,
        JsonValueKind.Number => ReadNumber(json, type) ?? old,
        JsonValueKind.Array => ElementOf(type) is { } element ? ReadList(json, type, element) : old,
        JsonValueKind.Object => IsPlain(type) || ElementOf(type) is not null ? old : ReadRecord(json, type, old ?? New(type)),
        _ => old,
    };

    private static object? ReadNumber(JsonElement json, Type type)
    {
        // Goes through the underlying number, so a value without a named member is accepted. One
        // that does not fit gives null, and Read keeps the old value.
        if (type.IsEnum)
            return ReadNumber(json, Enum.GetUnderlyingType(type)) is { } number ? Enum.ToObject(type, number) : null;
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Single => json.GetSingle(),
            TypeCode.Double => json.GetDouble(),
            TypeCode.UInt64 => json.TryGetUInt64(out var large) ? large : null,
            TypeCode.Int32 when json.TryGetInt32(out var whole) => whole,
            >= TypeCode.Char and <= TypeCode.Int64 => Whole(json.GetDouble(), type),
            _ => null,
        };
    }

    /// <summary>
    /// For an int, 3.7 fails TryGetInt32 and is cut to 3 here; ChangeType alone would round it to
    /// 4. For a byte, 300 overflows, and null lets Read keep the old value. A char needs the cast,
    /// as ChangeType refuses to make one from a double.
    /// </summary>
    private static object? Whole(double number, Type type)
    {
        try
        {
            return type == typeof(char) ? (char)(ushort)number : Convert.ChangeType(Math.Truncate(number), type);
        }
        catch (OverflowException)
        {
            return null;
        }
    }

    private static IList ReadList(JsonElement json, Type type, Type element)
    {
        var count = json.GetArrayLength();
        var list = type.IsArray ? Array.CreateInstance(element, count) : (IList)Activator.CreateInstance(type)!;
        var index = 0;
        foreach (var item in json.EnumerateArray())
        {
            // The list is built anew, so elements start blank and not from the old list. An
            // element of the wrong kind still takes its place: [1, "x", 3] becomes 1, 0, 3 in a
            // list of int.
            var value = Read(item, element, Blank(element));
            if (type.IsArray)
                list[index++] = value;
            else
                list.Add(value);
        }
        return list;
    }

    private static object ReadRecord(JsonElement json, Type type, object target)
    {
        if (tuples.TryGetValue(type, out var tuple))
        {
            // Starts from the present numbers, so {"y": 5} read over the vector (1, 2, 3) gives
            // (1, 5, 3).
            var numbers = tuple.Take(target);
            for (var i = 0; i < numbers.Length; i++)
                if (json.TryGetProperty(tuple.Names.AsSpan(i, 1), out var number) && number.ValueKind == JsonValueKind.Number)
                    numbers[i] = number.GetSingle();
            return tuple.Make(numbers);
        }
        // An object of a class is filled in place. A struct is filled in its box, so the change
        // reaches the owner only when the returned object is stored, as SetValue does here for
        // nested records.
        foreach (var field in FieldsOf(type))
            if (json.TryGetProperty(field.Name, out var member))
                field.SetValue(target, Read(member, field.FieldType, field.GetValue(target)));
        (target as IJsonForm)?.AfterReading();
        return target;
    }

    /// <summary>An object as its plain constructor makes it; without such a constructor, all of it zero.</summary>
    public static object New(Type type) =>
        type.IsValueType || type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is not null
            ? Activator.CreateInstance(type, nonPublic: true)!
            : RuntimeHelpers.GetUninitializedObject(type);

    private static object? Blank(Type type) => type == typeof(string) ? "" : type.IsValueType ? New(type) : null;

    /// <summary>
    /// GetFields promises no order, hence the sort: fields of base classes first, then by metadata
    /// token within a class.
    /// </summary>
    private static FieldInfo[] FieldsOf(Type type) => fields.GetOrAdd(type, static type =>
    [
        .. type.GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => !field.IsInitOnly && !field.IsDefined(typeof(NonSerializedAttribute)) && IsData(field.FieldType))
            .OrderBy(field => Depth(field.DeclaringType!)).ThenBy(field => field.MetadataToken),
    ]);

    private static int Depth(Type type) => type.BaseType is { } below ? Depth(below) + 1 : 0;

    private static bool IsPlain(Type type) => type.IsPrimitive || type.IsEnum || type == typeof(string);

    /// <summary>
    /// Lists may hold plain values or records but not further lists, so a List&lt;int[]&gt; field
    /// is left out.
    /// </summary>
    private static bool IsData(Type type)
    {
        if (IsPlain(type))
            return true;
        if (ElementOf(type) is { } element)
            return ElementOf(element) is null && IsData(element);
        return !type.IsAbstract && type != typeof(object) && Nullable.GetUnderlyingType(type) is null
            && !typeof(Delegate).IsAssignableFrom(type) && !typeof(IEnumerable).IsAssignableFrom(type) && !typeof(IMortal).IsAssignableFrom(type);
    }

    /// <summary>
    /// Only one-dimensional arrays and List&lt;&gt; itself count as lists; a class derived from
    /// List&lt;&gt; gives null here and is refused by IsData as an IEnumerable.
    /// </summary>
    private static Type? ElementOf(Type type) =>
        type.IsSZArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;
}

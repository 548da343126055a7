/*
 * Keeps a list of on-screen rows in which the name serves as the key. DisplayValue rewrites the
 * row of that name or, if there is none, has AddDisplayRowToList copy the template, place the copy
 * and append it. An empty name or value leaves DisplayValue without effect.
 */
using System.Numerics;

namespace Duvanto;

/// <summary>Shows named values on the screen, one below the other. It begins with what the device is.</summary>
public sealed class DebugDisplayerScript : Component
{
    public SceneObject? parentForRows;
    public SceneObject? rowTemplate;
    public Vector3 rowsBaseOffset;

    /// <summary>From row to row.</summary>
    public Vector3 rowsOffset;

    public List<DebugRowScript> currRowsList = [];

    protected override void OnStart()
    {
        DisplayValue("Model", Device.Model);
        DisplayValue("Type", Device.Kind.ToString());
        DisplayValue("Name", Device.Name);
    }

    public void DisplayValue(string name, string value)
    {
        if (string.IsNullOrEmpty(name) || string.IsNullOrEmpty(value))
            return;
        if (Find(name) is { } row)
            row.SetValue(value);
        else
            AddDisplayRowToList(name, value);
    }

    public bool NameExists(string name) => !string.IsNullOrEmpty(name) && Find(name) is not null;

    public DebugRowScript? AddDisplayRowToList(string name, string value)
    {
        // Unlike DisplayValue, this refuses a name that is already shown, and it accepts an empty
        // value.
        if (string.IsNullOrEmpty(name) || NameExists(name) || rowTemplate.OrNone() is not { } template)
            return null;
        var it = template.Copy(parentForRows.OrNone());
        if (parentForRows.Exists())
            (it.LocalScale, it.LocalRotation) = (Vector3.One, Rotation.None);
        // The list's length is the new row's index, so the row is placed before it is appended.
        // With a step of (0, -40, 0) the third row lands 80 below the base offset.
        it.LocalPosition = rowsBaseOffset + rowsOffset * currRowsList.Count;
        if (it.Get<DebugRowScript>() is not { } row)
            return null;
        row.SetNameValue(name, value);
        currRowsList.Add(row);
        return row;
    }

    /// <summary>
    /// A row that no longer exists is passed over but keeps its entry, so its name can be added
    /// again, further down.
    /// </summary>
    private DebugRowScript? Find(string name) => currRowsList.Find(row => row.Exists() && row.GetName() == name);
}

using System.Numerics;
using System.Runtime.InteropServices;

namespace Duvanto;

/// <summary>The objects that descriptions can name.</summary>
public partial class OrientationControllerScript
{
    public List<ObjMapInfo> objMapsList = [];

    private bool loadedStartProperties;

    private delegate void EntryChange(ref ObjMapInfo entry, SceneObject it);

    public bool objsListLoaded { get; private set; }

    /// <summary>Maps further objects by their names, and lays out.</summary>
    public void LoadObjsList(List<SceneObject?> objs)
    {
        var added = objs.Select((it, i) => (it, name: it.OrNone() is { Name.Length: > 0 } named ? named.Name : $"Element{i}"))
            .Where(entry => entry.it.Exists())
            .Select(entry => new ObjMapInfo { obj = entry.it, name = entry.name });
        LoadObjsList([.. objMapsList, .. added]);
    }

    /// <summary>Maps these objects in place of all others, and lays out.</summary>
    public void LoadObjsList(List<ObjMapInfo> maps)
    {
        objMapsList = [.. maps];
        objsListLoaded = true;
        LoadSettings(force: true);
        ApplyPositions(animateObjs, 0, callPostReOrientEvents: false, callOnStartEvents: false, 0, 0);
    }

    /// <summary>Puts the objects back to where the scene had placed them.</summary>
    public void ApplyStartParams()
    {
        if (!settingsLoaded || !loadedStartProperties)
            return;
        foreach (var entry in objMapsList)
        {
            // What was mapped later has none.
            if (entry.obj.OrNone() is not { } it || entry.startScale == Vector3.Zero)
                continue;
            it.LocalPosition = entry.startPosition;
            it.LocalScale = entry.startScale;
            it.LocalRotation = Rotation.AboutZ(entry.startRotation);
        }
    }

    private void NoteStartProperties()
    {
        ChangeEach((ref entry, it) => (entry.startPosition, entry.startScale, entry.startRotation) =
            (it.LocalPosition, it.LocalScale, Rotation.AngleAboutZ(it.LocalRotation)));
        loadedStartProperties = true;
    }

    private void NameObjects() => ChangeEach((ref entry, it) =>
    {
        if (string.IsNullOrEmpty(entry.name))
            entry.name = it.Name;
    });

    private void ChangeEach(EntryChange change)
    {
        foreach (ref var entry in CollectionsMarshal.AsSpan(objMapsList))
        {
            if (entry.obj.OrNone() is { } it)
                change(ref entry, it);
        }
    }
}

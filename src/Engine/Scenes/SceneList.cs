namespace Engine;

/// <summary>The scenes that can be loaded, and those that are.</summary>
public sealed class SceneList
{
    private readonly List<(string Name, Action<Scene> Build)> defined = [];
    private readonly List<Scene> loaded = [];
    private readonly Queue<SceneLoad> loading = new();
    private readonly List<Scene> leaving = [];
    private Scene? building;
    private Scene? active;

    internal SceneList() => Permanent = new Scene("Permanent", -1) { IsLive = true, IsLoaded = true };

    public IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>Holds what survives every scene load. In no list and no count, and never unloaded.</summary>
    public Scene Permanent { get; }

    /// <summary>Where new objects go. The permanent scene as long as none is loaded.</summary>
    public Scene Active
    {
        get => active ?? Permanent;
        set => active = loaded.Contains(value) ? value : active;
    }

    /// <summary>The names that can be loaded, by build index.</summary>
    public IReadOnlyList<string> Defined => defined.ConvertAll(scene => scene.Name);

    internal Scene Home => building ?? Active;

    internal IEnumerable<Scene> Everywhere => loaded.Append(Permanent);

    /// <summary>Names a scene and the builder that makes its objects. Its hooks run when the builder has returned.</summary>
    public int Define(string name, Action<Scene> build)
    {
        if (IndexOf(name) >= 0)
            throw new ArgumentException($"There is a scene {name} already.");
        defined.Add((name, build));
        return defined.Count - 1;
    }

    public int IndexOf(string name) => defined.FindIndex(scene => scene.Name == name);

    public Scene? ByName(string name) => loaded.Find(scene => scene.Name == name);

    /// <summary>Loads a scene beside the loaded ones.</summary>
    public SceneLoad LoadBeside(string name) => Ask(new SceneLoad(name, alone: false));

    /// <summary>Loads a scene in place of all loaded ones.</summary>
    public SceneLoad LoadAlone(string name) => Ask(new SceneLoad(name, alone: true));

    /// <summary>Takes the scene away at the end of this frame. Answers whether it was loaded.</summary>
    public bool Unload(int buildIndex)
    {
        // A scene loaded twice is unloaded twice.
        if (loaded.Find(scene => scene.BuildIndex == buildIndex && !leaving.Contains(scene)) is { } scene)
            leaving.Add(scene);
        return loaded.Exists(scene => scene.BuildIndex == buildIndex);
    }

    /// <summary>Moves a top-level object to another scene.</summary>
    public void Move(SceneObject root, Scene scene)
    {
        if (root.Parent is not null)
            Log.Error($"{root} isn't at the top level and can't be moved to scene {scene}.");
        else if (!scene.IsLoaded && scene != building)
            Log.Error($"Scene {scene} isn't loaded: {root} can't be moved to it.");
        else if (root.Scene != scene)
            root.MoveToTop(scene);
    }

    /// <summary>Loads were asked for and have not been carried out.</summary>
    public bool IsLoading => loading.Count > 0;

    /// <summary>One load a frame, so that several scenes don't stall it together.</summary>
    internal void CarryLoads()
    {
        if (!loading.TryDequeue(out var load))
            return;
        var index = IndexOf(load.SceneName);
        if (index >= 0)
        {
            if (load.Alone)
                Remove([.. loaded]);
            load.Scene = Build(index);
        }
        load.Progress = 1;
        load.IsDone = true;
    }

    internal void CarryUnloads()
    {
        if (leaving.Count == 0)
            return;
        Scene[] scenes = [.. leaving];
        leaving.Clear();
        Remove(scenes);
    }

    internal void RemoveAll()
    {
        Remove([.. loaded]);
        Empty(Permanent);
    }

    private SceneLoad Ask(SceneLoad load)
    {
        if (IndexOf(load.SceneName) < 0)
            Log.Error($"There is no scene {load.SceneName}.");
        loading.Enqueue(load);
        return load;
    }

    private Scene Build(int index)
    {
        var (name, build) = defined[index];
        var scene = new Scene(name, index);
        building = scene;
        // What the builder marks as surviving must wait for its hooks as well.
        Permanent.IsLive = false;
        try
        {
            build(scene);
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"Scene {name}, builder");
        }
        building = null;
        loaded.Add(scene);
        active ??= scene;
        scene.IsLoaded = true;
        scene.IsLive = Permanent.IsLive = true;
        Life.Refresh([.. Permanent.Roots, .. scene.Roots]);
        return scene;
    }

    internal static void Empty(Scene scene)
    {
        // What the last hooks still make there never comes to life and goes along.
        scene.IsLive = false;
        while (scene.Roots.Count > 0)
            Destruction.Remove([.. scene.Roots]);
    }

    private void Remove(Scene[] scenes)
    {
        foreach (var scene in scenes)
        {
            Empty(scene);
            scene.IsLoaded = false;
            loaded.Remove(scene);
            if (active == scene)
                active = loaded.FirstOrDefault();
        }
    }
}

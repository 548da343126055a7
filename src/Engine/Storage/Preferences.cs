using System.Text.Json;

namespace Engine;

/// <summary>Small values that survive the run. Each key holds a whole number, a number or a text; asked for as another kind it counts as absent.</summary>
public sealed class Preferences
{
    private readonly Dictionary<string, object> values = [];
    private readonly string path;
    private readonly string copyPath;
    private volatile bool changed;

    /// <summary>The last of the workers that write, one after another.</summary>
    private Task worker = Task.CompletedTask;

    /// <param name="folder">Where the file lives; it need not exist yet.</param>
    public Preferences(string folder)
    {
        path = Path.Combine(folder, "preferences.json");
        copyPath = Path.Combine(folder, "preferences.copy.json");
        if (File.Exists(path))
        {
            if (TryRead(path))
                return;
            SetAside();
        }
        // It is missing, too, when the run that set it aside was killed before it saved.
        if (!File.Exists(copyPath))
            return;
        changed = TryRead(copyPath);
        if (!changed)
            Log.Error("Preferences: neither the file nor its copy can be read. All settings and statistics begin anew.");
    }

    public int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public float GetFloat(string key, float fallback = 0) => Get(key, fallback);

    public string GetText(string key, string fallback = "") => Get(key, fallback);

    public void SetInt(string key, int value) => Set(key, value);

    /// <summary>Infinity and what is no number become 0: JSON can't hold them.</summary>
    public void SetFloat(string key, float value) => Set(key, float.IsFinite(value) ? value : 0);

    public void SetText(string key, string value) => Set(key, value);

    public bool Has(string key) => values.ContainsKey(key);

    public void Delete(string key) => changed |= values.Remove(key);

    /// <summary>Writes what has changed to disk. The engine does it too, on focus loss and at quit.</summary>
    public void Save()
    {
        Finish();
        if (changed)
            WriteFiles(Take());
    }

    /// <summary>The same in the next frame and by a worker, for moments in which things move on the screen.</summary>
    public void SaveSoon() => World.Current.MainThread.Post(() =>
    {
        if (!changed)
            return;
        var content = Take();
        worker = worker.ContinueWith(_ => WriteFiles(content), TaskScheduler.Default);
    });

    /// <summary>Returns when no worker writes any more.</summary>
    internal void Finish() => worker.Wait();

    private byte[] Take()
    {
        changed = false;
        return Write();
    }

    private void WriteFiles(byte[] content)
    {
        try
        {
            WholeFile.Write(path, content);
            // The twin makes up for a file that something else damaged.
            WholeFile.Write(copyPath, content, throughToDisk: false);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            changed = true;
            Log.Failure(failure, "Saving the preferences");
        }
    }

    private T Get<T>(string key, T fallback) => values.TryGetValue(key, out var value) && value is T it ? it : fallback;

    private void Set(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value))
            return;
        values[key] = value;
        changed = true;
    }

    private bool TryRead(string from)
    {
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(from));
            Read(document.RootElement, "int", value => value.GetInt32());
            // What could not be written again counts as damage, too.
            Read(document.RootElement, "float", value =>
                value.GetSingle() is var number && float.IsFinite(number) ? number : throw new FormatException("A number is too large."));
            Read(document.RootElement, "text", value => value.GetString() ?? throw new FormatException("A text is missing."));
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException
            or InvalidOperationException or FormatException or KeyNotFoundException)
        {
            Log.Warning($"Preferences: {from} cannot be read: {failure.Message}");
            values.Clear();
            return false;
        }
    }

    private void Read(JsonElement root, string kind, Func<JsonElement, object> value)
    {
        foreach (var member in root.GetProperty(kind).EnumerateObject())
            values[member.Name] = value(member.Value);
    }

    private byte[] Write()
    {
        using var content = new MemoryStream();
        using (var json = new Utf8JsonWriter(content, Json.WriterOptions with { Indented = true }))
        {
            json.WriteStartObject();
            Write<int>(json, "int", json.WriteNumber);
            Write<float>(json, "float", json.WriteNumber);
            Write<string>(json, "text", json.WriteString);
            json.WriteEndObject();
        }
        return content.ToArray();
    }

    private void Write<T>(Utf8JsonWriter json, string kind, Action<string, T> write)
    {
        json.WriteStartObject(kind);
        foreach (var (key, value) in values)
            if (value is T it)
                write(key, it);
        json.WriteEndObject();
    }

    private void SetAside()
    {
        try
        {
            File.Move(path, path + ".damaged", overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Preferences: the damaged file stays where it is: {failure.Message}");
        }
    }
}

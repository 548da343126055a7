using System.Text.Json;

namespace Engine;

/// <summary>Small values that survive the run. Each key holds a whole number, a number or a text; asked for as another kind it counts as absent.</summary>
public sealed class Preferences
{
    private readonly Dictionary<string, object> values;
    private readonly string path;
    private readonly string copyPath;
    private volatile bool changed;

    /// <summary>What was last read or written here. Only what differs from it is saved: the program can run twice, and the file hold newer values.</summary>
    private Dictionary<string, object> saved;

    /// <summary>The last of the workers that write, one after another.</summary>
    private Task worker = Task.CompletedTask;

    /// <param name="folder">Where the file lives; it need not exist yet.</param>
    public Preferences(string folder)
    {
        path = Path.Combine(folder, "preferences.json");
        copyPath = Path.Combine(folder, "preferences.copy.json");
        Dictionary<string, object>? found = null;
        if (File.Exists(path))
        {
            found = Read(path);
            if (found is null)
                SetAside();
        }
        // It is missing, too, when the run that set it aside was killed before it saved.
        if (found is null && File.Exists(copyPath))
        {
            found = Read(copyPath);
            changed = found is not null;
            if (!changed)
                Log.Error("Preferences: neither the file nor its copy can be read. All settings and statistics begin anew.");
        }
        saved = found ?? [];
        values = new(saved);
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

    private Dictionary<string, object> Take()
    {
        changed = false;
        return new(values);
    }

    private void WriteFiles(Dictionary<string, object> now)
    {
        try
        {
            var content = Write(WithOthers(now));
            WholeFile.Write(path, content);
            // The twin makes up for a file that something else damaged.
            WholeFile.Write(copyPath, content, throughToDisk: false);
            saved = now;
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

    /// <summary>What the file holds by now, with this run's changes.</summary>
    private Dictionary<string, object> WithOthers(Dictionary<string, object> now)
    {
        if (!File.Exists(path) || Read(path) is not { } all)
            return now;
        foreach (var key in saved.Keys.Except(now.Keys))
            all.Remove(key);
        foreach (var (key, value) in now.Except(saved))
            all[key] = value;
        return all;
    }

    private static Dictionary<string, object>? Read(string from)
    {
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(from));
            var values = new Dictionary<string, object>();
            Read("int", value => value.GetInt32());
            // What could not be written again counts as damage, too.
            Read("float", value =>
                value.GetSingle() is var number && float.IsFinite(number) ? number : throw new FormatException("A number is too large."));
            Read("text", value => value.GetString() ?? throw new FormatException("A text is missing."));
            return values;

            void Read(string kind, Func<JsonElement, object> value)
            {
                foreach (var member in document.RootElement.GetProperty(kind).EnumerateObject())
                    values[member.Name] = value(member.Value);
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException
            or InvalidOperationException or FormatException or KeyNotFoundException)
        {
            Log.Warning($"Preferences: {from} cannot be read: {failure.Message}");
            return null;
        }
    }

    private static byte[] Write(Dictionary<string, object> values)
    {
        using var content = new MemoryStream();
        using (var json = new Utf8JsonWriter(content, Json.WriterOptions with { Indented = true }))
        {
            json.WriteStartObject();
            Write<int>("int", json.WriteNumber);
            Write<float>("float", json.WriteNumber);
            Write<string>("text", json.WriteString);
            json.WriteEndObject();

            void Write<T>(string kind, Action<string, T> write)
            {
                json.WriteStartObject(kind);
                foreach (var (key, value) in values)
                    if (value is T it)
                        write(key, it);
                json.WriteEndObject();
            }
        }
        return content.ToArray();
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

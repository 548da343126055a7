using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Phone;

/// <summary>
/// What one of the phone's services keeps between runs, in a file of its own in the data folder. Workers write it, so that nothing on the
/// screen waits. An unreadable file is set aside.
/// </summary>
internal sealed class KeptFile<T> where T : new()
{
    private static readonly JsonSerializerOptions form = new()
    {
        WriteIndented = true,
        Converters = { new JsonStringEnumConverter() },
        RespectNullableAnnotations = true,
    };

    private readonly string path;
    private readonly bool isPrivate;
    private readonly Lazy<T> value;
    private Task writing = Task.CompletedTask;

    /// <param name="name">Of the file.</param>
    /// <param name="isPrivate">No other user of this computer may read it.</param>
    public KeptFile(string name, bool isPrivate = false)
    {
        this.isPrivate = isPrivate;
        path = Path.Combine(Device.DataFolder, "services", name);
        value = new Lazy<T>(Load);
    }

    /// <summary>Read when it is first asked for: the program starts without it.</summary>
    public T Value => value.Value;

    /// <summary>Does what takes long the first time. For a worker.</summary>
    public void Prepare()
    {
        _ = Value;
        JsonSerializer.Serialize(new T(), form);
    }

    public void Save()
    {
        var text = JsonSerializer.Serialize(Value, form);
        writing = writing.ContinueWith(_ => Write(text), TaskScheduler.Default);
    }

    /// <summary>Returns when all is on the disk.</summary>
    public void Finish() => writing.Wait();

    private T Load()
    {
        try
        {
            if (File.Exists(path))
                return JsonSerializer.Deserialize<T>(File.ReadAllText(path), form) ?? new T();
        }
        catch (Exception failure) when (failure is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The phone can't read {path}: {failure.Message}");
            if (failure is JsonException)
                SetAside();
        }
        return new T();
    }

    private void SetAside()
    {
        try
        {
            File.Move(path, path + ".unreadable", overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The phone can't set {path} aside: {failure.Message}");
        }
    }

    private void Write(string text)
    {
        try
        {
            WholeFile.Write(path, Encoding.UTF8.GetBytes(text), isPrivate: isPrivate);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Failure(failure, $"Keeping {Path.GetFileName(path)}");
        }
    }
}

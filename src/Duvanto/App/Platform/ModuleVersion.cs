namespace Duvanto;

/// <summary>The version of a module that came with the game: the text asset of its name.</summary>
internal static class ModuleVersion
{
    public static string? Read(string resource)
    {
        if (Resources.Text(resource) is { } text)
            return text;
        Log.Warning($"{resource} resource is missing.");
        return null;
    }
}

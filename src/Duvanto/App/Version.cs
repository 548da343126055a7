namespace Utils.Version;

/// <summary>The build's version, from a text asset.</summary>
public static class Version
{
    public static string? Name => Resources.Text("Version")?.TrimEnd();
}

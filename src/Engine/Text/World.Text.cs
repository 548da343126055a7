namespace Engine;

public sealed partial class World
{
    private Fonts? fonts;

    public Fonts Fonts => fonts ??= new Fonts(Path.Combine(Options.AssetsFolder ?? NearestAssets(), "Fonts"));

    /// <summary>Beside the program, or in the project's folder when it is started from there.</summary>
    private static string NearestAssets()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            var assets = Path.Combine(folder.FullName, "assets");
            if (Directory.Exists(Path.Combine(assets, "Fonts")))
                return assets;
        }
        throw new DirectoryNotFoundException("The folder \"assets\" is missing.");
    }
}

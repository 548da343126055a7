namespace Engine;

public sealed partial class World
{
    public Fonts Fonts =>
        field ??= new Fonts(Path.Combine(Options.AssetsFolder ?? ResourceStore.FindAssets(), "Fonts"), Device.Language);
}

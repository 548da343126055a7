namespace Engine;

public sealed partial class World
{
    public FontStore Fonts =>
        field ??= new FontStore(Path.Combine(Options.AssetsFolder ?? ResourceStore.FindAssets(), "Fonts"), Device.Language);
}

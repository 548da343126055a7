using Duvanto;
using Engine.Desktop;

StartOptions options;
try
{
    options = StartOptions.Read(args);
}
catch (ArgumentException failure)
{
    Console.Error.WriteLine($"{failure.Message}\nOptions: --scene NAME, --data DIR");
    return 2;
}

Log.Threshold = LogLevel.Warning;
using var world = new World(new WorldOptions { Product = "Duvanto", DataFolder = options.DataFolder });
world.Device.Version = Utils.Version.Version.Name ?? world.Device.Version;
Scenes.Define("Services", _ => AppServices.Build());
Scenes.Define(GalleryScene.Name, GalleryScene.Build);
Scenes.LoadBeside("Services");
Scenes.LoadBeside(options.Scene ?? GalleryScene.Name);
DesktopHost.Run(world);
return 0;

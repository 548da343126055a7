using Engine.Desktop;
using Phone;
using QuilloSDK.Internal;

StartOptions options;
try
{
    options = StartOptions.Read(args);
}
catch (ArgumentException failure)
{
    Console.Error.WriteLine($"{failure.Message}\nOptions: --scene NAME, --data DIR, --screenshots DIR, --phone, --log LEVEL, --sdk Offline|Android|iOS");
    return 2;
}

Log.Threshold = options.LogLevel;
try
{
    // Before anything logs: that goes through the platform, too.
    if (options.Sdk is not null)
        QuilloPlatform.Current = QuilloPlatform.Choose(options.Sdk);
}
catch (NotSupportedException failure)
{
    Console.Error.WriteLine(failure.Message);
    return 2;
}

AppServices.PrepareFirstCalls();
using var world = new World(new WorldOptions { Product = "Duvanto", DataFolder = options.DataFolder });
world.Device.Version = Utils.Version.Version.Name ?? world.Device.Version;
AppServices.ReadAhead();
DesktopPhone.Bring(options.HasPhone);
GameScenes.Define(options.Scene);
if (Scenes.IndexOf(options.Scene) < 0)
{
    Console.Error.WriteLine($"There is no scene {options.Scene}. There are: {string.Join(", ", Scenes.Defined)}{(options.HasPhone ? "" : ", and more with --phone")}");
    return 2;
}
if (options.ScreenshotFolder is { } screenshots)
    ScreenshotTool.Build(screenshots);
if (SceneNames.MenuSet.Contains(options.Scene))
{
    Scenes.LoadBeside(GameScenes.First);
}
else
{
    Scenes.LoadBeside(GameScenes.Services);
    Scenes.LoadBeside(options.Scene);
}
return DesktopHost.RunProgram(world, icon: "Pictures/Logo/emblem");

using Engine.Desktop;
using Phone;
using QuilloAlpha.TicTacToe;
using QuilloSDK.Internal;
using QuilloTester;

// --scene NAME starts with a scene of one of the samples, --data DIR keeps the settings in that folder,
// --log shows what the players and the host of a match tell each other, --sdk Android|iOS plays online, too.
if (args.FirstOrDefault(argument => argument.StartsWith("--") && argument is not ("--scene" or "--data" or "--log" or "--sdk")) is { } unknown)
{
    Console.Error.WriteLine($"There is no option {unknown}.\nOptions: --scene NAME, --data DIR, --log, --sdk Offline|Android|iOS");
    return 2;
}
if (!args.Contains("--log"))
    Log.Threshold = LogLevel.Error;
var scene = Option("--scene") ?? ChoiceScene.Name;
try
{
    if (Option("--sdk") is { } sdk)
        QuilloPlatform.Current = QuilloPlatform.Choose(sdk);
}
catch (NotSupportedException failure)
{
    Console.Error.WriteLine(failure.Message);
    return 2;
}

using var world = new World(new WorldOptions { Product = "Duvanto Samples", DataFolder = Option("--data") });
DesktopPhone.Bring(servesMaker: false);

Scenes.Define(ChoiceScene.Name, _ => ChoiceScene.Build());
SampleScenes<TicTacToe>.Define(scene);
SampleScenes<Tester>.Define(scene);
if (Scenes.IndexOf(scene) < 0)
{
    Console.Error.WriteLine($"There is no scene {scene}. There are: {string.Join(", ", Scenes.Defined)}");
    return 2;
}

Scenes.LoadBeside(
    SampleScenes<TicTacToe>.Has(scene) ? SampleScenes<TicTacToe>.Loader
    : SampleScenes<Tester>.Has(scene) ? SampleScenes<Tester>.Loader
    : scene);
return DesktopHost.RunProgram(world, icon: "Pictures/Logo/emblem");

string? Option(string name) => args.SkipWhile(argument => argument != name).ElementAtOrDefault(1);

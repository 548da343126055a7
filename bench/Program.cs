using Bench;
using BenchmarkDotNet.Running;
using QuilloSDK.Internal;

// dotnet run -c Release --project bench -- --filter '*'
// dotnet run -c Release --project bench -- search      compares the computer's moves with those of the plain search
// dotnet run -c Release --project bench -- frame       one frame by stopwatch
// dotnet run -c Release --project bench -- motion      one frame in which 52 discs fly, beside one in which they lie still
// dotnet run -c Release --project bench -- cards       every frame in which 52 cards are dealt
// dotnet run -c Release --project bench -- match       every frame of two whole matches, from the start menu to the summary and back
// dotnet run -c Release --project bench -- match phone the same with all that a phone brings: advertisements, analytics, notifications
// dotnet run -c Release --project bench -- match Android  or iOS: the same on that platform's multiplayer SDK
// dotnet run -c Release --project bench -- menus       every screen of the menus, opened for the first time
if (args is ["search", .. var rest])
    return SearchComparison.Run(matches: rest is [var count] ? int.Parse(count) : 40) ? 0 : 1;
if (args is ["frame"])
{
    Frame.Run();
    return 0;
}
if (args is ["motion"])
{
    Motion.Run();
    return 0;
}
if (args is ["cards"])
{
    Cards.Run();
    return 0;
}
if (args is ["match", .. var words])
{
    string[] platforms = ["Android", "iOS"];
    if (words.Intersect(platforms).SingleOrDefault() is { } platform)
        QuilloPlatform.Current = QuilloPlatform.Choose(platform);
    string[] opponents = [.. words.Except(["phone", .. platforms])];
    WholeMatch.Run(opponents is [] ? ["Person", "Computer"] : opponents, words.Contains("phone"), pace: 4, longest: 5);
    return 0;
}
if (args is ["menus"])
{
    Menus.Run(pace: 4, longest: 2);
    return 0;
}
BenchmarkSwitcher.FromAssembly(typeof(SearchComparison).Assembly).Run(args);
return 0;

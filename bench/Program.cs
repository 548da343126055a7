using Bench;
using BenchmarkDotNet.Running;

// dotnet run -c Release --project bench -- --filter '*'
// dotnet run -c Release --project bench -- search      compares the computer's moves with those of the plain search
if (args is ["search", .. var rest])
    return SearchComparison.Run(matches: rest is [var count] ? int.Parse(count) : 40) ? 0 : 1;
BenchmarkSwitcher.FromAssembly(typeof(SearchComparison).Assembly).Run(args);
return 0;

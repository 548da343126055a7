using Xunit.Sdk;
using Xunit.v3;

// The game's single instances are static: one world at a time.
[assembly: Parallelization(Mode = ParallelMode.None)]

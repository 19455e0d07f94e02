using BenchmarkDotNet.Running;
using KAVRO.Bench;

// dotnet run --project tests/Bench -- scenes      (also: loads, tour)
// dotnet run -c Release --project tests/Bench -- --filter '*Interface*'
//
// On one core of a server of 2023 (milliseconds; only the home makes garbage, 40 bytes a frame for what comes and goes in it):
//   World     steady frame 0.09, lively frame 0.18, ten minutes of nothing 1.4
//   Draw      home 0.10, way 0.06
//   Interface still 0.01, pointed 0.05, dragged 0.04
//   Home      steady frame 0.07
//   Window    first picture 760, with drawing in software
switch (args)
{
    case ["scenes"]:
        return SceneBench.MeasureAll() ? 0 : 1;
    case ["scene", var name]:
        return SceneBench.Measure(name) ? 0 : 1;
    case ["loads"]:
        return LoadBench.MeasureAll() ? 0 : 1;
    case ["load", var scene, var cache]:
        LoadBench.Load(scene, cache);
        return 0;
    case ["tour"]:
        return LoadBench.Tour() ? 0 : 1;
    default:
        BenchmarkSwitcher.FromAssembly(typeof(SceneBench).Assembly).Run(args);
        return 0;
}

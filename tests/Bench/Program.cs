using BenchmarkDotNet.Running;

// dotnet run -c Release --project tests/Bench -- --filter '*Interface*'
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);

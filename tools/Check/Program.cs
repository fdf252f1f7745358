// Loads every asset and prints what is wrong, a line each with file and line: dotnet run --project tools/Check
using Engine;
using EliminateModule;
using MatchGame;

ComponentTypes.Add(typeof(EliminateItem).Assembly);
ComponentTypes.Add(typeof(EliminateDemo).Assembly);
var assets = new Assets();
var faults = AssetCheck.Run(assets);
foreach (string fault in faults) Console.WriteLine(fault);
Console.WriteLine($"{assets.Templates().Count()} templates, {faults.Count} faults");
return faults.Count == 0 ? 0 : 1;

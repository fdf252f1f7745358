using Engine;
using Levels;

// Writes all levels to assets/ and checks them: dotnet run --project tools/Levels
var folder = Path.Combine(AssetFolder.Standard.Path!, "eliminate", "level", "main");
Directory.CreateDirectory(folder);

var faults = 0;
for (var number = 1; number <= LevelBook.Levels.Count; number++)
{
    var design = LevelBook.Levels[number - 1];
    File.WriteAllText(Path.Combine(folder, $"{number}.txt"), design.Text);
    var found = LevelCheck.FaultsOf(design.Text).ToList();
    faults += found.Count;
    Console.WriteLine($"{number,3}  {design.Difficulty,-9}  {design.Idea}{(found.Count == 0 ? $" ({LevelCheck.OpeningMoves(design.Text):0} moves to choose from)" : "")}");
    foreach (var fault in found)
        Console.WriteLine($"     FAULT: {fault}");
}
return faults == 0 ? 0 : 1;

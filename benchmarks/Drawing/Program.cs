using Engine;

// Draws the same crowd of sprites through scene objects and through a bare loop of another library, by turns, and counts
// what a moving scene allocates. Ends with code 1 when a limit is broken.
//   dotnet run -c Release --project benchmarks/Drawing
const int rounds = 8;
const float mostTimes = 1.3f, mostBytes = 100;

using var screen = new OwnScreen();
var sheets = new SpriteSheets(AssetFolder.Standard);
sheets.Prepare(Crowd.Scale);

// Others use the machine too, so the fastest round of each side counts.
double own = double.MaxValue, bare = double.MaxValue;
for (int round = 0; round < rounds; round++)
{
    double objects = SceneCrowd.Measure(sheets), loop = BareCrowd.Measure(sheets);
    (own, bare) = (Math.Min(own, objects), Math.Min(bare, loop));
    Console.WriteLine($"{Crowd.Count} sprites: {objects:0.00} ms through scene objects, {loop:0.00} ms in a bare loop");
}
double ratio = own / bare;
double bytes = SceneCrowd.CountBytes(sheets, out int runs);
Console.WriteLine($"Fastest: {own:0.00} ms against {bare:0.00} ms, {ratio:0.00} times as long (at most {mostTimes}); {bytes:0} bytes for each of {runs} batches (at most {mostBytes})");
return ratio <= mostTimes && bytes <= mostBytes ? 0 : 1;

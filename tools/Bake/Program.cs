// Reads all drawings while the game is built, so that it needn't when it starts. The build calls it: see src/Game/Game.csproj.
if (args is not [var folder, var file])
{
    Console.Error.WriteLine("usage: ASSETS OUT");
    return 2;
}
try
{
    Engine.BakedDrawings.Bake(folder, file, static problem => Console.WriteLine(problem.Replace(": ", ": warning: ")));
    return 0;
}
catch (InvalidDataException problem)
{
    Console.WriteLine($"Bake: error: {problem.Message}");
    return 1;
}

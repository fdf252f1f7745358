using Engine;

// Makes of the drawings, while the game is built, what it needn't make when it starts. The build calls it: see src/Game/Game.csproj and src/Desktop/Desktop.csproj.
switch (args)
{
    case [var folder, var file]:
        try
        {
            BakedDrawings.Bake(folder, file, static problem => Console.WriteLine(problem.Replace(": ", ": warning: ")));
            return 0;
        }
        catch (InvalidDataException problem)
        {
            Console.WriteLine($"Bake: error: {problem.Message}");
            return 1;
        }
    case [var folder, var key, var icon]:
        ProgramIcon.Write(new AssetFolder(folder).Sprites, key, icon);
        return 0;
    default:
        Console.Error.WriteLine("usage: ASSETS OUT, or ASSETS PICTURE OUT.ico");
        return 2;
}

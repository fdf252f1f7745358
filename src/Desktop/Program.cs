using Engine;
using Engine.Desktop;
using MatchGame;

try
{
    var options = HostOptions.Parse(args);
    // All pictures are looked up while the window opens.
    _ = Task.Run(static () => AssetFolder.Standard.Sprites);
    using var window = new GameWindow("Match Game", options.Size);
    var scene = new Scene(options.Seed ?? Environment.TickCount);
    var host = new Host(scene, window);

    // The game starts here, in place of this.
    ShortScene.Open(scene);

    host.Run(options);
    return 0;
}
catch (HostException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

using Engine;
using Engine.Desktop;
using MatchGame;

try
{
    var options = HostOptions.Parse(args);
    using var window = new GameWindow("Match Game", options.Size);
    var scene = new Scene(options.Seed ?? Environment.TickCount);

    // The first thing that the player sees; the game itself starts here in its place.
    var show = new ShortScene(scene);

    new Host(scene, window, show.Paint).Run(options);
    return 0;
}
catch (HostException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

using System.Diagnostics;
using Engine;
using Engine.Desktop;
using MatchGame;
using UIFramework;

NativeHeap.Spare();
try
{
    SystemLibraries.Check();
    if (!AssetFolder.Exists) throw new HostException($"The game's folder 'assets' is missing. It belongs here: {AppContext.BaseDirectory}");
    if (!Play(HostOptions.Parse(args))) return 0;
    using var next = Process.Start(Environment.ProcessPath!, args);
    next.WaitForExit();
    return next.ExitCode;
}
catch (HostException problem)
{
    Console.Error.WriteLine(problem.Message);
    if (OperatingSystem.IsWindows() && !problem.IsSeen) GameWindow.ShowMessage("Kilnwood", problem.Message); // there is no console
    return 1;
}

// Returns whether the game wants to start again.
static bool Play(HostOptions options)
{
    // A picture for a developer may be taken while somebody plays.
    using var only = options.Shot is null ? new OnlyGame() : null;

    // While the window opens, all pictures are looked up and the first screen is read.
    var assets = new Assets();
    _ = Task.Run(static () => AssetFolder.Standard.Sprites);
    _ = Task.Run(() =>
    {
        if (options.Level > 0) EliminateDemo.Prepare(assets);
        else
        {
            StartGame.Prepare(assets);
            StartGame.PrepareMore(assets);
        }
    });
    var saved = OpenSaves();
    using var window = new GameWindow("Kilnwood", options.Size);
    var scene = new Scene(options.Seed ?? Environment.TickCount) { Assets = assets };
    var host = new Host(scene, window) { Icon = "art/specials/colorball" };

    Device.Current.Preferences = saved;
    only?.ListenForOthers(window.ComeToFront);

    if (options.Date is { } date) Device.Current.Time = new OtherTime(date);
    using var server = new OwnServer(Device.Current.Time);
    Device.Current.Server = server.Address;

    if (options.Level > 0) EliminateDemo.Open(scene, options.Level); // a level designer's way to one level
    else StartGame.Open(scene, options.Testers);

    host.Run(options);
    saved.FlushNow(); // after all that the game does when it quits
    return scene.Application.RestartAsked;
}

// Without them the player would begin anew, or play on with an older copy, and lose what is newer.
static PreferencesFile OpenSaves()
{
    while (true)
    {
        try
        {
            return new PreferencesFile();
        }
        catch (IOException fault)
        {
            string problem = $"Your saved game can't be opened.\nAnother program may be using it, such as a backup.\n\n{fault.Message}";
            if (!GameWindow.AsksToTryAgain("Kilnwood", problem)) throw new HostException(problem) { IsSeen = true };
        }
    }
}

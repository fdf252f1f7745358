// Prints contact sheets: what the game draws, side by side on one PNG, for a critical look.
// A new command is one line in this table.
Command[] commands =
[
    new("art", "PATTERN... OUT.png [--size 72] [--grey] [--back ink|cream|lawn]", "SVG pictures below assets/art, at real and at double size", ArtSheet.Run),
];

var command = commands.FirstOrDefault(c => c.Name == args.FirstOrDefault());
if (command == null)
{
    foreach (var c in commands) Console.Error.WriteLine($"{c.Name} {c.Usage}\n    {c.Purpose}");
    return 2;
}
try
{
    command.Run(new Arguments(args.Skip(1)));
    return 0;
}
catch (UsageException e)
{
    Console.Error.WriteLine($"{e.Message}\nusage: {command.Name} {command.Usage}");
    return 2;
}

sealed record Command(string Name, string Usage, string Purpose, Action<Arguments> Run);

// Prints contact sheets: what the game draws, side by side on one PNG, for a critical look.
// A new command is one line in this table.
const string moments = "[--times 0,0.1,0.2 | --frames 8 [--until SECONDS]] [--size 160] [--units 1.1] [--screen] [--grey] [--language DE]";
// The name is matched exactly, the usage is printed behind it, and Run gets the arguments without
// the name. The commands with moments share one usage text, so an option added to Moments has to
// be added to that constant too.
Command[] commands =
[
    new("art", "PATTERN... OUT.png [--size 72] [--grey] [--back ink|cream|lawn]", "SVG pictures, at real and at double size", ArtSheet.Run),
    new("template", $"PATTERN... OUT.png {moments}", "templates as they are, or at several moments", TemplateSheet.Templates),
    new("form", "NAME... OUT.png [--size 360] [--language all|DE,FR] [--level 30] [--init \"24\"] [--call Init,Animation] [--after 0,0.1,1] [--touch \"0.5:651,1204\"] [--save KEY=JSON]",
        "forms in the game of a player of that level; --init gives what their Init (or the methods of --call) takes (- for nothing), --save what was saved before, --touch is as with levels", FormSheet.Run),
    new("effect", $"PATTERN... OUT.png {moments}", "effects from beginning to end", TemplateSheet.Effects),
    new("clip", $"STATE-PATTERN... OUT.png [--on TEMPLATE] {moments}", "an animator's states on a template", TemplateSheet.Clips),
    new("level", $"NUMBER|DRAWING.txt|TEXT.level... OUT.png [--times 0,1,2 | --frames 4 [--until SECONDS]] [--size 360] [--language DE] [--hard | --super] [--again] [--moves 3] [--win] [--play] [--touch \"1.5:651,1204 2:84,1206\"]",
        "levels as they begin and go on; --again leaves out the tutorial, --play makes moves, --touch is a second and a place on the screen's 720 x 1280 from its upper left corner, or two to drag", LevelSheet.Run),
    new("special", "h|hb|x1... OUT.png [--times 0,0.1,0.2 | --frames 10 [--until SECONDS]] [--size 360]", "specials that fire, alone or in pairs, by their characters in a drawn board", SpecialSheet.Run),
    new("skeleton", $"KEY CLIP-PATTERN... OUT.png [--skin NAME] [--wear DRAWING] [--down UNITS] {moments}", "a skeleton's clips", SkeletonSheet.Run),
];

// Without arguments FirstOrDefault gives null, which equals no name, so an empty call lists the
// commands just as an unknown name does.
var command = commands.FirstOrDefault(c => c.Name == args.FirstOrDefault());
if (command == null)
{
    foreach (var c in commands) Console.Error.WriteLine($"{c.Name} {c.Usage}\n    {c.Purpose}");
    // Wrong use returns 2, here and below, and success 0, so a script can tell them apart.
    return 2;
}
try
{
    // The command's own name is skipped; left in, it would count as one of the names.
    command.Run(new Arguments(args.Skip(1)));
    return 0;
}
catch (Exception e) when (e is UsageException or IOException or UnauthorizedAccessException)
{
    // The message's own full stop is trimmed because one is added: "too few names" and "Too few
    // names." both end in a single stop before the usage. Exceptions of other kinds aren't caught
    // and keep their stack trace.
    Console.Error.WriteLine($"{e.Message.TrimEnd('.')}. Usage: {command.Name} {command.Usage}");
    return 2;
}

sealed record Command(string Name, string Usage, string Purpose, Action<Arguments> Run);

// Loads every asset and prints what is wrong, a line each with file and line: dotnet run --project tools/Check
// With "missing" it lists the board's templates that the code knows by name and nobody has made yet.
using System.Reflection;
using System.Text.RegularExpressions;
using Engine;
using EliminateModule;
using MatchGame;

ComponentTypes.Add(typeof(EliminateItem).Assembly);
ComponentTypes.Add(typeof(EliminateDemo).Assembly);
var assets = new Assets();
if (args is ["missing"])
{
    var made = assets.Templates("templates").Select(key => key[(key.LastIndexOf('/') + 1)..]).ToHashSet();
    var names = typeof(EliminateConstant).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral).Select(field => field.GetRawConstantValue()).OfType<string>();
    string[] neverAsked = [EliminateConstant.PARTICLE_EXCHANGE_HIT_END, EliminateConstant.PARTICLE_FINALE, EliminateConstant.ITEM_JIGSAW]; // two beginnings of other names; a picture that stands in no cell
    var icons = Enum.GetValues<EliminateItemType>().Select(type => EliminateConstant.TargetIcon(type, false)).Where(path => path.Length > 0 && !assets.Has<SceneObject>(path));
    foreach (string name in names.Where(name => Regex.IsMatch(name, "^e[a-z]*_") && !made.Contains(name)).Except(neverAsked).Concat(icons).Distinct().Order(StringComparer.Ordinal)) Console.WriteLine(name);
    return 0;
}

var faults = AssetCheck.Run(assets);
foreach (string fault in faults) Console.WriteLine(fault);
Console.WriteLine($"{assets.Templates().Count()} templates, {faults.Count} faults");
return faults.Count == 0 ? 0 : 1;

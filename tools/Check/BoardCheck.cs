using System.Reflection;
using System.Text.RegularExpressions;
using Engine;
using EliminateModule;

/// <summary>The board asks for templates by names that stand in its code: each must have been made.</summary>
internal static class BoardCheck
{
    // Two beginnings of other names; a picture that stands in no cell.
    private static readonly string[] neverAsked = [EliminateConstant.PARTICLE_EXCHANGE_HIT_END, EliminateConstant.PARTICLE_FINALE, EliminateConstant.ITEM_JIGSAW];

    public static IEnumerable<string> Run(Assets assets)
    {
        var made = assets.Templates("templates").Select(key => key[(key.LastIndexOf('/') + 1)..]).ToHashSet();
        var names = from field in typeof(EliminateConstant).GetFields(BindingFlags.Public | BindingFlags.Static)
                    where field.IsLiteral && field.GetRawConstantValue() is string name && Regex.IsMatch(name, "^e[a-z]*_") && !made.Contains(name) && !neverAsked.Contains(name)
                    select $"{FileFor(field.Name)}: There is no template '{field.GetRawConstantValue()}' ({field.Name}).";
        var icons = from type in Enum.GetValues<EliminateItemType>()
                    let path = EliminateConstant.TargetIcon(type, false)
                    where path.Length > 0 && !assets.Has<SceneObject>(path)
                    select $"assets/eliminate/items.xml: There is no picture '{path["eliminate/items/".Length..]}' of the goal {type}.";
        return names.Concat(icons);
    }

    /// <summary>Where its like stand.</summary>
    private static string FileFor(string constant) => "assets/templates/" + constant[..constant.IndexOf('_')] switch
    {
        "ITEM" => "pieces.xml, or blocks.xml for what fills several cells",
        "FLY" => "copies.xml",
        "PARTICLE" => "effects.xml",
        _ => "",
    };
}

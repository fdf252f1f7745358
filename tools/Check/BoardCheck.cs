/*
 * Compares the names that the board's code uses with the templates, pictures and sounds in the
 * assets. Run joins four sequences of finished messages: constants without a template, goals
 * without a picture, pieces that don't fit their Obstacles kind, and sounds without a row or a
 * clip. The sequences are mostly lazy, so much of the work is done only while the caller
 * enumerates them. Templates are compared by the last part of their key, without the folder.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Engine;
using EliminateModule;

/// <summary>What the board's code names must stand in the assets, and the other way round.</summary>
public static class BoardCheck
{
    // Two beginnings of other names; a picture that stands in no cell.
    private static readonly string[] neverAsked = [EliminateConstant.PARTICLE_EXCHANGE_HIT_END, EliminateConstant.PARTICLE_FINALE, EliminateConstant.ITEM_JIGSAW];

    public static IEnumerable<string> Run(Assets assets)
    {
        var made = assets.Templates("templates").Select(key => key[(key.LastIndexOf('/') + 1)..]).ToHashSet();
        // Only string constants that begin with an e, perhaps more small letters, and an
        // underscore are taken for names of templates; IsLiteral leaves out static fields that
        // aren't const.
        var names = from field in typeof(EliminateConstant).GetFields(BindingFlags.Public | BindingFlags.Static)
                    where field.IsLiteral && field.GetRawConstantValue() is string name && Regex.IsMatch(name, "^e[a-z]*_") && !made.Contains(name) && !neverAsked.Contains(name)
                    select $"{FileFor(field.Name)}: There is no template '{field.GetRawConstantValue()}' ({field.Name}).";
        // An empty path means that the type has no picture as a goal. The message cuts off
        // "eliminate/items/" by its length, so TargetIcon's paths must begin with it.
        var icons = from type in Enum.GetValues<EliminateItemType>()
                    let path = EliminateConstant.TargetIcon(type, false)
                    where path.Length > 0 && !assets.Has<SceneObject>(path)
                    select $"assets/eliminate/items.xml: There is no picture '{path["eliminate/items/".Length..]}' of the goal {type}.";
        return names.Concat(icons).Concat(Pieces(assets)).Concat(Sounds(assets));
    }

    private static IEnumerable<string> Pieces(Assets assets)
    {
        // Made into a list because it is gone through twice: first for all the pictures shown,
        // then piece by piece.
        var pieces = assets.Templates("templates").Select(key => (Key: key, Name: key[(key.LastIndexOf('/') + 1)..])).Where(piece => piece.Name.StartsWith("e_", StringComparison.Ordinal))
            .Select(piece => (piece.Key, piece.Name, Item: assets.Load<SceneObject>(piece.Key)?.Get<EliminateItem>())).ToList();
        // Collected over all pieces, so that a picture which another piece shows isn't reported
        // below.
        var shown = pieces.SelectMany(piece => piece.Item?.lifeSprites ?? []).Select(picture => picture?.Name).ToHashSet();
        foreach (var (key, name, item) in pieces)
        {
            // A template may begin with e_ and hold no EliminateItem; then there is nothing to
            // compare.
            if (item is null) continue;
            var kind = Obstacles.Of(item.itemType);
            if (kind.Template != name && kind.BabyTemplate != name)
                yield return $"{key}: Its type is {item.itemType}, but no public Kinds in src/Eliminate/Obstacles name it as the Template of that.";
            else if (kind is { Icon.Length: > 0, Behaviour: null, CountSound: EliminateSoundType.HeartBeat } && item.matchInfluence is [not EliminateItemType.None, ..]
                && (kind.Effect(isDying: true, 0).Length == 0 || kind.Sound(0).Sound == EliminateSoundType.None))
                yield return $"{key}: Its last hit is not seen or not heard: its Kinds in src/Eliminate/Obstacles need a HitEffect and a HitSound.";
            // Reports a piece that can be neither matched nor double-tapped, restricts what
            // destroys it, and names None first in matchInfluence. The list patterns need a first
            // element, so an empty list never leads to this fault.
            if (key.StartsWith("templates/pieces/", StringComparison.Ordinal) && kind.Icon.Length > 0 && item is { layer: EliminateLayer.Middle, enableMatch: false, enableDoubleTap: false, destroyRestrictType: [not EliminateItemType.None, ..], matchInfluence: [EliminateItemType.None, ..] })
                yield return $"{key}: No match beside it hits it: it needs a splash.";
            // Looks at the last life picture: if it is "x_3" and an "x_4" exists that no piece
            // shows, a life is missing. Only a single digit right after the underscore counts, so
            // "x_12" is passed over.
            if (item.lifeSprites is [.., { } first] && Regex.Match(first.Name, @"^(.*_)(\d)$") is { Success: true } parts
                && $"{parts.Groups[1]}{int.Parse(parts.Groups[2].Value) + 1}" is var next && assets.Has<Sprite>(next) && !shown.Contains(next))
                yield return $"{key}: Nothing shows {next}: it needs more lives.";
        }
    }

    private static IEnumerable<string> Sounds(Assets assets)
    {
        var rows = SoundTable.Read(assets).ToList();
        foreach (var row in rows.Where(row => !assets.Has<AudioClip>(row.Clip)))
            yield return $"assets/Audios/sounds.csv: {row.Name} plays {row.File}, and there is no such file.";
        // Skip(1) leaves out the sound with the lowest value. A row may add a slash and more to
        // the name: "Hit/2" serves for "Hit".
        foreach (string name in Enum.GetNames<EliminateSoundType>().Skip(1).Except(rows.Select(row => row.Name.Split('/')[0])))
            yield return $"assets/Audios/sounds.csv: There is no row {name}.";
    }

    /// <summary>Where its like stand.</summary>
    private static string FileFor(string constant) => "assets/templates/" + constant.Split('_')[0] switch
    {
        "ITEM" => "pieces.xml, or blocks.xml for what fills several cells",
        "FLY" => "copies.xml",
        "PARTICLE" => "effects.xml",
        _ => "",
    };
}

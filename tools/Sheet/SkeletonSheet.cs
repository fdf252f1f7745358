/*
 * Draws the clips of one skeleton that match the patterns, a box for each, with its moments spread
 * over the clip's own length. The first name is the skeleton's key, the last the output file, and
 * those between are patterns. Moments calls back to build a new skeleton in each clip's scene.
 */
using System.Globalization;
using System.IO.Enumeration;
using Engine;

// The clips of a skeleton, each played once, also in clothes: a drawing whose parts bear the names of the skeleton's.
static class SkeletonSheet
{
    public static void Run(Arguments arguments)
    {
        using var moments = new Moments(arguments, units: 2.8f, frames: 8);
        // Read as a float of its own, because the plain number option refuses 0 and negative
        // values.
        float down = arguments.Option("--down", "0", static text => float.Parse(text, CultureInfo.InvariantCulture));
        string skin = arguments.Option("--skin", "");
        string clothes = arguments.Option("--wear", "");
        bool grey = arguments.Flag("--grey");
        var names = arguments.Names(3);
        var data = moments.Assets.Load<SkeletonData>(names[0]) ?? throw new UsageException($"there is no skeleton {names[0]}");
        var clips = data.Clips.Where(clip => names.Skip(1).SkipLast(1).Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, clip.Name))).ToList();
        if (clips.Count == 0) throw new UsageException($"it has no such clip; it has {string.Join(' ', data.Clips.Select(clip => clip.Name))}");

        // Only the number of moments matters for the width, and it doesn't depend on the length,
        // so any length will do.
        var sheet = moments.Sheet(moments.Times(1).Length);
        foreach (var (clip, length) in clips)
            moments.Add(sheet, clip, moments.Times(length), _ =>
            {
                var skeleton = new SceneObject("skeleton") { LocalPosition = new(0, -down, 0) }.Add(new Skeleton { Data = data, StartingClip = clip, Skin = skin == "" ? null : skin });
                if (clothes != "") skeleton.Wear(Clothes(clothes));
            });
        sheet.Save(names[^1], grey);

        SkeletonSkin Clothes(string drawing)
        {
            var worn = new SkeletonSkin(drawing);
            // Parts that the drawing lacks are left out of the skin.
            foreach (string part in data.PartNames)
                if (moments.Assets.Has<Sprite>($"{drawing}#{part}")) worn.Set(part, new SkeletonAttachment(moments.Assets.Load<Sprite>($"{drawing}#{part}")));
            return worn;
        }
    }
}

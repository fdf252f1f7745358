using Engine;

namespace EliminateModule.Tests;

public class PieceTemplateTests
{
    static PieceTemplateTests() => ComponentTypes.Add(typeof(EliminateItem).Assembly);

    [Fact]
    public void Every_piece_is_the_type_that_asks_for_it_and_has_an_entry_for_each_life()
    {
        var assets = new Assets();
        var wrong = new List<string>();
        foreach (string key in (string[])[.. assets.Templates("templates/pieces"), .. assets.Templates("templates/blocks")])
        {
            var item = assets.Load<SceneObject>(key)!.Get<EliminateItem>()!;
            string name = item.Object.Name;
            if (EliminateConstant.GetItemAssetName(item.itemType, false) != name && EliminateConstant.GetItemAssetName(item.itemType, true) != name)
                wrong.Add($"{name} is a {item.itemType}");
            Array[] lists = [item.destroyRestrictType, item.matchInfluence, item.propInfluence, item.targetType, item.flyType, item.stepAdd, item.enableDye!, item.stopLineInfluence, item.freezeGrassSpread];
            if (lists.Any(list => list.Length < item.totalLifeCount)) wrong.Add($"{name} lacks entries for some of its lives");
        }
        Assert.Empty(wrong);
    }
}

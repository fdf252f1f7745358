using Engine;
using MatchGame;
using UIFramework;

/// <summary>The endless treasure with one chain. The back key doesn't close it.</summary>
public sealed class EndlessTreasureA : TreasureForm
{
    public SceneObject[] _ItemPos = [];

    public override void OnClose() => CloseHint.Show(_Close);

    private protected override TreasureChain[] MakeChains() => [new(this, 1, _Parent, _ItemPos, ProConst.EndlessTreasureItemA1, "Texture/EndlessTreasure/QVT_wjbz_ui")];
}

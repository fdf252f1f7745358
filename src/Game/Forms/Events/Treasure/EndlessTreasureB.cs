using Engine;
using MatchGame;
using UIFramework;

/// <summary>The endless treasure with two chains, from which the player takes as he likes.</summary>
public sealed class EndlessTreasureB : TreasureForm
{
    public SceneObject[] _ItemPos1 = [];
    public SceneObject[] _ItemPos2 = [];

    public override void OnClose() => Leave();

    private protected override TreasureChain[] MakeChains() =>
        [new(this, 1, _Parent, _ItemPos1, ProConst.EndlessTreasureItemB2), new(this, 2, _Parent, _ItemPos2, ProConst.EndlessTreasureItemB1)];
}

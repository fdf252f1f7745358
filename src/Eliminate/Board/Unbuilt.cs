// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
namespace EliminateModule;

public sealed partial class EliminatePage
{
    // Merged pictures of covers that spread over many cells
    private void InitialOverlayRoots() => grassRoot = new("grassRoot", backgroundShow) { Position = gridsRoot.Position };
    public void RefreshGrassShow() { }
    public void RefreshVirusShow() { }
    public void RefreshPlasticineShow() { }
    public void RefreshJamShow() { }
    public void PlayVirusSpreadAnimation(EliminateGrid? virusGrid) { }
    public void PlayPlasticineSpreadAnimation(EliminateGrid? plasticineGrid) { }

    // Later mechanics: jigsaws, belts, wind
    public void CollectOneJigsawPiece(EliminateItem jigsawItem) { }
    public int GetJigsawLeftCount() => 0;
    public bool IsSomethingFlying() => false;
    public bool Convey() => false;
    public bool WindWave() => false;
}

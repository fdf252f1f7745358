// Mechanics that no level uses yet: their members stand here so that others can call them, and do nothing.
#pragma warning disable IDE0060, CA1822
namespace EliminateModule;

public sealed partial class EliminatePage
{
    public void CollectOneJigsawPiece(EliminateItem jigsawItem) { }
    public int GetJigsawLeftCount() => 0;
    public bool IsSomethingFlying() => false;
}

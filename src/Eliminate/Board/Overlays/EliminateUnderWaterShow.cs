using Engine;

namespace EliminateModule;

/// <summary>A corner of a pond, and of the ice on it. Either is drawn whatever the other one shows.</summary>
public sealed class EliminateUnderWaterShow : Component
{
    // Set by the template: children with the parts of a corner.
    public Surface? water;
    public Surface? ice;

    public void SetUnderWater(int state) => water?.Set(state);

    public void HideUnderWater() => water?.HideAll();

    public void SetUnderIce(int state) => ice?.Set(state);

    public void HideUnderIce() => ice?.HideAll();

    public sealed class Surface : CornerShow
    {
        internal void Set(int state) => Show(state);
    }
}

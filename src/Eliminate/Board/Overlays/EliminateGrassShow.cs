namespace EliminateModule;

/// <summary>A corner of the lawn.</summary>
public sealed class EliminateGrassShow : CornerShow
{
    public void SetGrass(int state)
    {
        Show(state);
        Object.SetActive(true);
    }
}

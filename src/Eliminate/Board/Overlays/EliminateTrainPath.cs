namespace EliminateModule;

/// <summary>A corner of a path or of jam. These count the cells the other way round: 1 upper right, 2 upper left, 4 lower right, 8 lower left.</summary>
public class EliminateTrainPath : CornerShow
{
    private int state;

    public int GetState() => state;

    public void SetShow(int state)
    {
        this.state = state;
        Show((state & 8) >> 3 | (state & 4) >> 1 | (state & 1) << 2 | (state & 2) << 2);
    }
}

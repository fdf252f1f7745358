using Engine;

namespace EliminateModule;

/// <summary>Shows and hides parts of an effect some time after it was switched on.</summary>
public sealed class EliminateDelayShowAndHide : Component, IUpdate
{
    public ElimianteShowHideNode[] nodes = [];

    private const float Never = -100, Fired = -200;

    private float[] delays = [];

    protected override void OnEnable()
    {
        delays = Array.ConvertAll(nodes, node => node.delay);
        foreach (var node in nodes) Switch(node, false);
    }

    void IUpdate.Update()
    {
        for (int i = 0; i < delays.Length; i++)
        {
            if (delays[i] < Never) continue;
            if (delays[i] < 0)
            {
                Switch(nodes[i], true);
                delays[i] = Fired;
            }
            else delays[i] -= Scene.Clock.StepTime;
        }
    }

    private static void Switch(ElimianteShowHideNode node, bool fired)
    {
        foreach (var item in node.show) item?.SetActive(fired);
        foreach (var item in node.hide) item?.SetActive(!fired);
    }
}

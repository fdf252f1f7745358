using Engine;

namespace EliminateModule;

/// <summary>The bear in a doughnut: it has one of several looks, and waves now and then.</summary>
public sealed class EliminateDoughnutBear : Component, IUpdate
{
    private const float waveThreshold = 5;
    private const float WaveLength = 1.8f;

    private float waveLeftTime;
    private int skinIndex;

    public int GetSkinIndex() => skinIndex;

    protected override void OnEnable()
    {
        waveLeftTime = waveThreshold;
        if (Get<Skeleton>() is not { Data: { } data } animator) return;
        skinIndex = Scene.ShowRandom.Below(data.Skins.Count);
        Dress(animator, skinIndex);
    }

    /// <summary>Gives a skeleton like this one the same look.</summary>
    internal static void Dress(Skeleton animator, int skinIndex)
    {
        animator.Skin = animator.Data!.Skins[skinIndex];
        animator.Initialize();
    }

    void IUpdate.Update()
    {
        if (waveLeftTime > 0)
        {
            waveLeftTime -= Scene.Clock.StepTime;
            return;
        }
        waveLeftTime = waveThreshold;
        if (Scene.ShowRandom.Below(2) == 0 || Get<Skeleton>() is not { } animator) return;
        animator.Set(0, "wave", false);
        animator.Queue(0, "idle", true, WaveLength);
    }
}

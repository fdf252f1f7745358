using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Moles in their holes. As many look out as the item has lives; those that wait do something else now and then.</summary>
public sealed class EliminateWhackAMole : Component, IUpdate
{
    // Set by the template. Each mole has the clips named here.
    public Skeleton[] moles = [];
    public Animator[] holes = [];
    public string showName = "jump";
    public string hideName = "leave";
    public string defaultIdleName = "idle";
    public string variedIdleName = "idle2";

    /// <summary>Least and most seconds between two varied idles: of each mole, or one entry for all.</summary>
    public Vector2[] variedIdleCircle = [];

    // Made with the component: the first life is told before it starts.
    private readonly float[] idleCircleTimeLeft = [float.MaxValue, float.MaxValue, float.MaxValue, float.MaxValue];
    private readonly float[] changeAnimaForbidTimeLeft = new float[4];

    protected override void OnStart() => SetIdleCircleTime(-1);

    /// <param name="index">The mole; below 0 all of them.</param>
    public void SetIdleCircleTime(int index)
    {
        for (int i = 0; i < moles.Length; i++)
        {
            if (index >= 0 && index != i) continue;
            var (least, most) = variedIdleCircle[i < variedIdleCircle.Length ? i : 0] is var circle ? (circle.X, circle.Y) : default;
            idleCircleTimeLeft[i] = least < most ? Scene.ShowRandom.Between(least, most) : least;
        }
    }

    void IUpdate.Update()
    {
        bool shouldResetCircle = false;
        for (int i = 0; i < moles.Length; i++)
        {
            idleCircleTimeLeft[i] -= Scene.Clock.StepTime;
            changeAnimaForbidTimeLeft[i] -= Scene.Clock.StepTime;
            if (idleCircleTimeLeft[i] >= 0) continue;
            if ((moles[i].Current(1) ?? moles[i].Current(0)) == defaultIdleName && changeAnimaForbidTimeLeft[i] <= 0) Play(i, variedIdleName, thenIdle: true);
            if (variedIdleCircle.Length > 1) SetIdleCircleTime(i);
            else shouldResetCircle = true;
        }
        if (shouldResetCircle) SetIdleCircleTime(-1);
    }

    /// <summary>Lets the moles up to that one look out, and the others hide. With a manager one sees them hit.</summary>
    public void ChangeLife(int life, EliminateManager? manager)
    {
        for (int i = 0; i < moles.Length; i++)
        {
            bool isDown = moles[i].Current(0) == hideName;
            if (isDown == i > life) continue;
            Play(i, isDown ? showName : hideName, thenIdle: isDown);
            if (i < holes.Length) holes[i].Play(isDown ? "show" : "hide");
            if (!isDown) manager?.ShowBaseParticle(EliminateConstant.PARTICLE_WHACK_A_MOLE_HIDE, moles[i].Object.Position);
        }
    }

    private void Play(int index, string clip, bool thenIdle)
    {
        float length = moles[index].Data?.Clips.FirstOrDefault(one => one.Name == clip).Length ?? 0;
        moles[index].Set(0, clip, false);
        if (thenIdle) moles[index].Queue(1, defaultIdleName, true, length);
        changeAnimaForbidTimeLeft[index] = length;
    }
}

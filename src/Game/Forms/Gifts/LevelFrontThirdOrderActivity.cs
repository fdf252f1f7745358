using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The jar of the winning streak, in the windows from which a level begins.</summary>
public sealed class LevelFrontThirdOrderActivity : BaseItem
{
    private const float FillTime = 0.5f;

    private static readonly float[] fills = [0, 0.34f, 0.67f, 1];

    /// <summary>One for each stage, the empty one first.</summary>
    public SceneObject[] jarList = [];
    public Image schedule = null!;

    /// <summary>What the stages bring, on the gauge; from the first stage on.</summary>
    public SceneObject[] rewardList = [];
    public SceneObject _ExclamationMark = null!;

    /// <summary>Shines while the jar fills.</summary>
    public SceneObject effect_Third_Order_Activity = null!;

    /// <param name="Animation">Whether the gauge moves to the stage from the one before.</param>
    public void Stage(ThirdOrderActivityStageEnum stageEnum, bool Animation)
    {
        var old = ServiceMgr.Get<ThirdOrderActivityServices>().GetAnimation();
        schedule.Object.KillTweens();
        effect_Third_Order_Activity.SetActive(false);
        for (int i = 0; i < jarList.Length; i++) jarList[i].SetActive(i == (int)stageEnum);
        for (int i = 0; i < rewardList.Length; i++) StreakRewards.Show(rewardList[i], (ThirdOrderActivityStageEnum)(i + 1));
        schedule.FillAmount = GetFillAmount(stageEnum);
        if (Animation && stageEnum != old) Fill(GetFillAmount(old), jarList[(int)stageEnum]);
        RigisterButtonObjectEvent(_ExclamationMark, _ => UIMgr.GetInstance().ShowUIForms<ThirdOrderActivityUIForm>()?.Init());
    }

    private static float GetFillAmount(ThirdOrderActivityStageEnum stage) => fills.ElementAtOrDefault((int)stage);

    private void Fill(float from, SceneObject jar)
    {
        float to = schedule.FillAmount;
        schedule.FillAmount = from;
        effect_Third_Order_Activity.SetActive(true);
        new Sequence(schedule.Object)
            .Append(Tween.Number(from, to, FillTime, value => schedule.FillAmount = value, schedule.Object))
            .Call(() => effect_Third_Order_Activity.SetActive(false));
        jar.KillTweens();
        jar.LocalScale = Vector3.One;
        new Sequence(jar).Append(jar.ScaleTo(new Vector3(1.15f, 0.85f, 1), 0.1f)).Append(jar.ScaleTo(new Vector3(0.92f, 1.12f, 1), 0.14f)).Append(jar.ScaleTo(1, 0.16f));
    }
}

using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Who goes on to the next rock, and who doesn't.</summary>
public sealed partial class MagmaUIForm
{
    private const float Patience = 0.7f, NextDelay = 0.05f, HopTime = 0.4f, HopHeight = 100, CountTime = 1, LidTime = 0.26f;

    /// <summary>As long as more than so many are left, three fall at a time, then two.</summary>
    private const int Many = 9;

    private static int Fallen(MagmaActivityData data) => data.Falling[data.level] > Many ? 3 : 2;

    private void VictoryCollectAnimations(MagmaActivityData magmaActivityData, MagmaActivityData oldMagmaActivityData)
    {
        int level = magmaActivityData.level, left = oldMagmaActivityData.level;
        Tween.Number(left, level, CountTime, ShowLevel, _LevelNum.Object).Then(_effect_huoshan_guanka.Play);
        Tween.Number(oldMagmaActivityData.Falling[left], magmaActivityData.Falling[level], CountTime, ShowPlayers, _PlayerNum.Object);

        int survivors = Math.Max(1, headItems.Count - Fallen(magmaActivityData));
        for (int i = 0; i < survivors; i++) Rise(headItems[i], level, i, i);
        for (int i = survivors; i < headItems.Count; i++) Fall(headItems[i], level, headItems.Count - 1 - i, survivors);
        if (left > 0) new Sequence(Object).Interval(0.2f * survivors).Call(_rock[left - 1].Falling);
        if (!atTop) return;
        new Sequence(Object).Interval(Patience + NextDelay * survivors + HopTime).Call(OpenChest);
        new Sequence(Object).Interval(0.2f * headItems.Count + 1).Call(ShowReward);
    }

    /// <summary>The player is among those who fall; the others go on without them.</summary>
    private void FailCollectAnimations(MagmaActivityData magmaActivityData, MagmaActivityData oldMagmaActivityData)
    {
        int left = oldMagmaActivityData.level, fallen = Math.Min(Fallen(magmaActivityData), headItems.Count), survivors = headItems.Count - fallen;
        for (int i = 0; i < fallen; i++) Fall(headItems[i], left, i, survivors);
        for (int i = fallen; i < headItems.Count; i++) Rise(headItems[i], left + 1, i - fallen, i - fallen);
        if (left > 0) new Sequence(Object).Interval(Patience + NextDelay * survivors).Call(_rock[left - 1].Falling);
    }

    private void Rise(MagmaHeadItem head, int level, int place, int order)
    {
        float delay = Patience + NextDelay * order;
        Hop(head, _rockPos[level].Children[place], delay);
        head.Victory(delay);
    }

    private void Fall(MagmaHeadItem head, int level, int place, int order)
    {
        float delay = Patience + NextDelay * order;
        Hop(head, _Falling[level].Children[place], delay);
        head.Failure(delay);
    }

    private static void Hop(MagmaHeadItem head, SceneObject place, float delay)
    {
        var from = head.Object.LocalPosition;
        var to = head.Object.Parent!.ToLocal(place.Position);
        Vector3[] curve = [from, new((from.X + to.X) / 2, (from.Y + to.Y) / 2 + HopHeight, 0), to];
        Tween.Number(0, 1, HopTime, way => head.Object.LocalPosition = CreatCurvePoints.GetPos(curve, way), head.Object).Ease(Ease.InOutQuad).Delay(delay);
    }

    private void OpenChest()
    {
        SoundMgr.GetInstance().PlayAudioEffect("chest_open");
        _Chest.Play("open");
        new Sequence(_Summit).Interval(LidTime).Call(() => _Summit.SetActive(true));
    }

    private void ShowReward()
    {
        if (UIMgr.GetInstance().ShowUIForms<MagmaRewardUIForm>() is { } reward)
        {
            var next = _Action;
            reward.Hold(TakeOver());
            reward.Init(() =>
            {
                Climb.End();
                next?.Invoke();
            });
        }
        CloseUIForm();
    }
}

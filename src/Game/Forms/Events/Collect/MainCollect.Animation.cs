using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// What a won level has brought: the pieces fly to the bar, the bar fills stage by stage, the gifts are shown, and the next stage's gift
/// pops up in its place. Whatever happens, the home screen goes on afterwards.
/// </summary>
public sealed partial class MainCollect
{
    private const float FillTime = 1;

    /// <summary>Seconds for which a full bar is seen before its gift comes.</summary>
    private const float FullTime = 0.4f;

    /// <summary>Of the stages that this pass shows as done.</summary>
    private readonly List<int> Reward = [];

    public ParticleSystem _effect_reward_feichu = null!;
    public ParticleSystem _effect_item_beiji = null!;
    public ParticleSystem _effect_item_collect = null!;
    public ParticleSystem _effect_item_beiji2 = null!;

    /// <summary>Lies over the whole screen; flights run on it.</summary>
    public SceneObject _CollegeMask = null!;

    /// <summary>The next stage's gift on its way: "collect_new", "reward_new".</summary>
    public Animator _RewardItem = null!;
    public CollectRewardItem _newProp = null!;
    public SceneObject _newChest = null!;

    /// <summary>The pieces on their way: "collect_pop_up", "match_collect".</summary>
    public Animator _CollectItem = null!;
    public Image _CollectImage = null!;
    public Text _CollectItemNum = null!;
    public SceneObject _target = null!;
    public SceneObject _targetReward = null!;

    /// <summary>The pieces fly past these.</summary>
    public SceneObject[] _pos2 = [];

    /// <summary>Pulls at the way of the next gift.</summary>
    public SceneObject _rewardPos = null!;

    private static OrderedDictionary<int, int> Stages => Collection.CollectionProgress;

    /// <summary>A won level may have brought something.</summary>
    public void CollectAnimation()
    {
        if (Collection.CollectNum <= 0 || Stages.Count == 0)
        {
            Finish();
            return;
        }
        _RewardItem.Object.SetActive(false);
        _CollectItem.Object.SetActive(true);
        _CollegeMask.SetActive(true);
        _CollectImage.Sprite = _element.Sprite;
        _CollectItemNum.Content = $"{Collection.CollectNum}";
        var pieces = _CollectItem.Object;
        pieces.LocalPosition = default;
        Say("CollectElements");
        _CollectItem.Play("collect_pop_up");
        Vector3[] way = [.. _pos2.Append(_target).Select(point => _CollegeMask.ToLocal(point.Position) with { Z = 0 })];
        new Sequence(Object).Interval(0.5f).Call(() => _CollectItem.Play("match_collect"))
            .Append(pieces.MoveAlong(way, 0.45f, local: true))
            .Call(() =>
            {
                Say("CollectElementsFlyTarget");
                _CollegeMask.SetActive(false);
                _effect_item_beiji.Play();
                MainCollectAnimation();
            });
    }

    private static void Say(string sound, float delay = 0) => SoundMgr.GetInstance().PlayAudioEffect(sound, delay);

    private static void Finish() => ServiceMgr.Get<HomeScreenProcessServices>().IconAanimation();

    /// <summary>Shows what is left: one stage that is done gets a form of its own, several share one.</summary>
    private void MainCollectAnimation()
    {
        Reward.Clear();
        foreach (var (stage, num) in Stages)
            if (Collection.GetStage(stage) is { } row && num >= row.Collect) Reward.Add(row.Gift);
        if (Stages.Count > 0) ShowReward(Collection.GetStage(Stages.GetAt(0).Key)!.Gift, animation: false);
        if (Reward.Count == 1) CollectSingleAnimation(Reward[0]);
        else FillStages();
    }

    private void CollectSingleAnimation(int gift) => Fill(() =>
    {
        _effect_reward_feichu.Play();
        _targetReward.SetActive(false);
        var box = _Chest.ActiveSelf ? _Chest.Get<Image>()!.Sprite : null;
        Open<RewardUIForm2>(form => form.Init(gift, Shown, "", box), Shown);

        void Shown()
        {
            Stages.RemoveAt(0);
            if (IsOpen) ShowNextGift();
            else End();
        }
    });

    /// <summary>The bar runs through all stages; the gifts come together at the end.</summary>
    private void FillStages()
    {
        if (Stages.Count == 0)
        {
            if (Reward.Count == 0) Finish();
            else Open<CollectRewardUIForm>(form => form.Init(_rewardParent.Object, Reward, End), End);
            return;
        }
        Fill(() =>
        {
            Stages.RemoveAt(0);
            if (Stages.Count == 0)
            {
                FillStages();
                return;
            }
            _effect_reward_feichu.Play();
            PlayEffect(_rewardParent, "collect_smaller", () =>
            {
                Say("CollectRewardShow");
                ShowReward(Collection.GetStage(Stages.GetAt(0).Key)!.Gift, animation: true);
                FillStages();
            });
        });
    }

    /// <summary>Fills the bar for the first stage that is left. It begins anew after each stage but the very last.</summary>
    private void Fill(Action next)
    {
        var (stage, num) = Stages.GetAt(0);
        int target = Collection.GetStage(stage)!.Collect;
        Say("progress_bar_fill");
        Say("progress_bar_fill", 0.25f);
        new Sequence(Object).Append(Tween.Number(_progress.Value * target, num, FillTime, value => ShowProgress(value, target), Object)).Interval(num >= target ? FullTime : 0).Call(() =>
        {
            if (num >= target && Collection.GetStage(stage + 1) is { } following) ShowProgress(0, following.Collect);
            next();
        });
    }

    /// <summary>The next stage's gift appears at the bar's end and hops into its place.</summary>
    private void ShowNextGift()
    {
        if (Collection.GetStage(Collection.GetCollectActivityDate().index) is not { } stage)
        {
            End();
            return;
        }
        CollectGift.Show(stage.Gift, _newProp, _newChest);
        _CollectItem.Object.SetActive(false);
        _RewardItem.Object.SetActive(true);
        _CollegeMask.SetActive(true);
        _effect_item_collect.Play();
        Say("CollectReward", 0.2f);
        var gift = _RewardItem.Object;
        gift.LocalPosition = default;
        _RewardItem.Play("collect_new");
        Vector3[] curve = [gift.Position, _rewardPos.Position, _targetReward.Position];
        new Sequence(Object).Interval(0.5f).Call(() => _RewardItem.Play("reward_new"))
            .Append(Tween.Number(0, 1, 0.5f, way => gift.Position = CreatCurvePoints.GetPos(curve, way), gift).Ease(Ease.InOutQuad))
            .Call(() =>
            {
                _targetReward.SetActive(true);
                _effect_item_beiji2.Play();
                _CollegeMask.SetActive(false);
                ShowReward(stage.Gift, animation: false);
                MainCollectAnimation();
            });
    }

    /// <summary>After a gift. With the last one the collection is over, and everybody hears of it only now.</summary>
    private void End()
    {
        _targetReward.SetActive(true);
        if (!IsOpen) MessageCenter.Tell(ProConst.MESSAGE_COLLECT_CLOSE);
        Finish();
    }

    /// <param name="otherwise">When there is no such form.</param>
    private static void Open<T>(Action<T> show, Action otherwise) where T : BaseUIForm
    {
        if (UIMgr.GetInstance().ShowUIForms<T>() is { } form) show(form);
        else otherwise();
    }

    private void PlayEffect(Animator animator, string state, Action callback)
    {
        animator.Play(state);
        new Sequence(Object).Interval(animator.StateLength).Call(callback);
    }
}

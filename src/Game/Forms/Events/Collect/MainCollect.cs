/*
 * Keeps the collection's entry on the main screen up to date and hides it while no collection is
 * open. Messages drive it: two of them run Init, which sets everything at once from the stored
 * progress, and a third starts CollectAnimation, which moves the same bar and gift step by step.
 * Both ways draw through ShowProgress and ShowReward.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The collection on the main screen: the piece, how full the stage is, its gift, and the time left.</summary>
public sealed partial class MainCollect : BaseItem
{
    private int countdown;

    /// <summary>All that is seen of it.</summary>
    public SceneObject _Body = null!;

    /// <summary>Opens the collection.</summary>
    public SceneObject _Button = null!;
    public Slider _progress = null!;
    public Text _progressText = null!;
    public Image _element = null!;
    public Text _EndTime = null!;

    /// <summary>The gift: "collect_smaller" takes it away, "collect_large" brings the next.</summary>
    public Animator _rewardParent = null!;
    public CollectRewardItem _Prop = null!;
    public SceneObject _Chest = null!;

    private static CollectActivityServices Collection => ServiceMgr.Get<CollectActivityServices>();

    private static bool IsOpen => Collection.GetCollectActivityDate().collectActivityEnum == CollectActivityEnum.Open;

    public override void Init()
    {
        var data = Collection.GetCollectActivityDate();
        _Body.SetActive(IsOpen);
        // Stands before the return so that the countdown is also renewed when the collection is
        // closed, then with a default end time.
        TimeMgr.GetInstance().ShowTimeLeft(ref countdown, _EndTime, IsOpen ? data.EndTime : default, CountdownEnum.UpperLimitDay);
        if (!IsOpen || Collection.GetStage(data.index) is not { } stage) return;
        _element.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/CollectActivity/Match{data.id}");
        ShowProgress(data.Num, stage.Collect);
        ShowReward(stage.Gift, animation: false);
    }

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_MAIN_COLLECT_INIT, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_COLLECT_CLOSE, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_MAIN_COLLECT_ANIMATION_START, _ => CollectAnimation());
        OnClick(_Button, static () => UIMgr.GetInstance().ShowUIForms<CollectUIForm>()?.Init());
    }

    /// <summary>
    /// Takes a fraction because the filling bar passes values in between: 7.8 of 20 reads 7/20
    /// while the slider stands at 0.39. Fill multiplies the slider's value by the target to learn
    /// where to begin, so it must stay this share.
    /// </summary>
    private void ShowProgress(float num, int target)
    {
        _progressText.Content = $"{(int)num}/{target}";
        _progress.Value = num / target;
    }

    private void ShowReward(int gift, bool animation)
    {
        bool single = CollectGift.Show(gift, _Prop, _Chest);
        // Only a single thing grows into place; a chest gets "rest" even when animation is asked
        // for.
        _rewardParent.Play(single && animation ? "collect_large" : "rest");
    }
}

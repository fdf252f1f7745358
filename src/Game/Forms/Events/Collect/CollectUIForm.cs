using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The collection: what to collect, how far the stage is, and all stages one above the other.</summary>
public sealed class CollectUIForm : BaseUIForm
{
    private const int ColourTitle = 2621, SpecialTitle = 2624, HarvestFrom = 2;
    private int timeid;

    public Language _failTitle = null!;
    public SceneObject _Close = null!;
    public Slider _progress = null!;
    public Text _progressText = null!;

    /// <summary>The piece.</summary>
    public Image _element = null!;

    /// <summary>Leads to what the collection is about.</summary>
    public SceneObject _detailed = null!;
    public SlideList _SlideList = null!;
    public Text _ClockText = null!;
    public CollectRewardItem _Prop = null!;
    public SceneObject _Chest = null!;
    public CollectLook _look = null!;

    /// <summary>What has been brought in. It lies where the first stages have their gifts until they are done.</summary>
    public SceneObject[] _Harvest = [];

    public void Init()
    {
        var collection = ServiceMgr.Get<CollectActivityServices>();
        var data = collection.GetCollectActivityDate();
        if (collection.GetStage(data.index) is not { } stage)
        {
            CloseUIForm(); // it has ended under the player's finger
            return;
        }
        _look.Show(data.id);
        if (data.index < HarvestFrom) foreach (var part in _Harvest) part.SetActive(false);
        _failTitle.LauguageID = CollectActivityServices.IsColour(data.id) ? ColourTitle : SpecialTitle;
        _element.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/CollectActivity/Match{data.id}");
        CollectGift.Show(stage.Gift, _Prop, _Chest);
        Tween.Number(0, data.Num, 0.5f, num =>
        {
            _progressText.Content = $"{(int)num}/{stage.Collect}";
            _progress.Value = num / stage.Collect;
        }, _progress.Object).Ease(Ease.OutQuad);
        TimeMgr.GetInstance().ShowTimeLeft(ref timeid, _ClockText, data.EndTime, CountdownEnum.UpperLimitDay);
        _SlideList.mCount = (uint)data.tabulation.Count;
        _SlideList.Init();
        UpdateSortingLayer();
        SpecifiedLevelLocation(data.index);
        Grow();
    }

    /// <summary>The stage that is being filled stands in the middle, as far as the list reaches.</summary>
    public void SpecifiedLevelLocation(int index)
    {
        var list = _SlideList.Object;
        float room = list.Parent!.Area!.Height, all = list.Area!.Height;
        float place = room / 2 - _SlideList.GetPos((uint)index).Y;
        list.LocalPosition = list.LocalPosition with { Y = Math.Clamp(place, Math.Min(room - all, 0), 0) };
        _SlideList.UpdateSlideList();
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(timeid);
        _progress.Object.KillTweens();
    }

    public override void OnClose() => CloseUIForm();

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_COLLECT_CLOSE, _ => OnClose());
        OnClick(_Close, OnClose);
        OnClick(_detailed, () => UIMgr.GetInstance().ShowUIForms<CollectIntroduceUIForm>()?.Init(playLevelFrontUIForm: true));
    }

    /// <summary>The stages come up one after the other, as a plant grows.</summary>
    private void Grow()
    {
        float delay = 0;
        foreach (var row in _SlideList.Object.Children.Where(static row => row.ActiveSelf).OrderBy(static row => row.LocalPosition.Y))
        {
            var size = row.LocalScale;
            row.LocalScale = new Vector3(0, 0, 1);
            new Sequence(row).Interval(delay += 0.05f).Append(row.ScaleTo(size, 0.22f).Ease(Ease.OutBack));
        }
    }
}

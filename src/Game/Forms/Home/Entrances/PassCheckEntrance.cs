using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The season pass on the home screen: the time left, the step under way, and how many presents wait.</summary>
public sealed class PassCheckEntrance : BaseItem
{
    private const float FillTime = 0.5f;

    /// <summary>What the bar shows, and the badges behind it.</summary>
    private PassCheckStage stage;
    private int badge, steps, countdownId;

    public SceneObject _Entrance = null!;
    public Text _Timing = null!;

    /// <summary>In place of the time when it is over.</summary>
    public SceneObject _EndTiming = null!;
    public PassCheckIconAni m_passCheckIconAni = null!;
    public Slider m_ProgressBar = null!;

    /// <summary>How many presents wait.</summary>
    public SceneObject m_numberbg = null!;
    public Text m_numberbgText = null!;

    private static PassCheckServices Pass => ServiceMgr.Get<PassCheckServices>();

    private static PassCheckServicesData Data => Pass.m_passCheckServicesData;

    public override void Init()
    {
        _Entrance.SetActive(Data.passCheckServicesEnum != PassCheckServicesEnum.None);
        TimeLeft.Show(ref countdownId, _Timing, _EndTiming, Pass.IsEnd() ? default : Data.endDateTime);
        (badge, stage) = (Data.obtainBadge, Pass.GetStage(Data.obtainBadge));
        steps = Reached(stage);
        ShowFill(stage.Start, stage.Index);
        ShowPresents();
    }

    protected override void OnCreate()
    {
        Init();
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_ITEM_COLLECT, _ => MessageUpdate());
        OnClick(_Entrance, OnButton);
        Pass.Saved += ShowPresents;
    }

    protected override void OnDestroy()
    {
        Pass.Saved -= ShowPresents;
        base.OnDestroy();
    }

    private static int Reached(PassCheckStage stage) => stage.Index == PassCheckStage.Bank ? PassCheckServices.Steps.Count : stage.Index;

    private void ShowPresents()
    {
        int waiting = CountPresents();
        m_numberbg.SetActive(waiting > 0);
        m_numberbgText.Content = $"{waiting}";
    }

    /// <summary>Of the steps that the bar has filled. The first one has nothing behind the paid pass but the pass itself.</summary>
    private int CountPresents()
    {
        if (Data.first || !Pass.IsOpen() && !Pass.IsEnd()) return 0;
        int count = 0;
        for (int i = 0; i < steps; i++)
        {
            if (!Data.claim[i]) count++;
            if (Data.vip && i > 0 && !Data.claimVIP[i]) count++;
        }
        return count;
    }

    private void OnButton()
    {
        if (Pass.IsOpen()) UIMgr.GetInstance().ShowUIForms<PassCheckUIForm>()?.Init();
        else if (Pass.IsEnd()) UIMgr.GetInstance().ShowUIForms<PassCheckEndUIForm>()?.Init();
    }

    /// <summary>After a level its badges fly here, and the bar fills.</summary>
    private void MessageUpdate()
    {
        Pass.GetItemCollect(out int num, out bool isDouble);
        if (num <= 0 || !Pass.IsOpen())
        {
            Answer();
            return;
        }
        m_passCheckIconAni.CreatFly(ProConst.MESSAGE_PASSCHECK_ITEM_COLLECT, num, isDouble, () =>
        {
            var way = Pass.GetStageProgressBar(stage, Data.obtainBadge - badge);
            (badge, stage) = (Data.obtainBadge, Pass.GetStage(Data.obtainBadge));
            var filling = new Sequence(Object);
            foreach (var part in way)
                filling.Append(Tween.Number(part.min, part.max, FillTime, badges => ShowFill(badges, part.index))).Call(() =>
                {
                    if (part.index == PassCheckStage.Bank || part.max != Pass.SizeOf(part.index)) return;
                    steps = Math.Max(steps, part.index + 1);
                    ShowPresents();
                });
            filling.Call(Answer);
        }, isAudio: true);
    }

    /// <summary>The other entrances' part of the way home may go on.</summary>
    private static void Answer() => SendMessage(ProConst.MESSAGE_MAIN_ICON_SERVICES);

    private void ShowFill(float badges, int step) => m_ProgressBar.Value = badges / Pass.SizeOf(step);
}

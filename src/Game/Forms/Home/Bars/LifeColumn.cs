using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Shows the player's lives and when the next one comes, or how long they are unlimited.</summary>
public sealed class LifeColumn : BaseItem
{
    private const int Full = 401;

    private int _UnlimitedTagCount;

    public Text _Text = null!;
    public Text _TimeText = null!;

    /// <summary>Leads to more lives. The shop has none.</summary>
    public SceneObject? _Btn;
    public Image _BG = null!;

    /// <summary>The backgrounds.</summary>
    public Sprite? _UnlimitedLife;
    public Sprite? _Life;

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static int Seen => GameData.GetInstance().GetSeen(GameDataEnum.LIFE);

    public override void Init()
    {
        RigisterButtonObjectEvent(_Btn, _ => OnButton());
        InitLife();
        ReceiveMessage(ProConst.MESSAGE_UPDATE_DATA_LIFE, UpdateLife);
        ReceiveMessage(ProConst.MESSAGE_UPDATE_DATA_LIFE_UNLIMITRD, UpdateUnlimitedLife);
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE, UpdateLife);
    }

    public void InitLife()
    {
        float left = GetUnlimitedLife();
        if (left <= 0)
        {
            ShowLives();
            return;
        }
        Clock.ClearTimer(_UnlimitedTagCount);
        _UnlimitedTagCount = Clock.SetCountdown(left, _TimeText, CountdownEnum.UpperLimitMinute);
        _Text.Content = "";
        _BG.Sprite = _UnlimitedLife;
    }

    public void UpdateLife(object? obj) => InitLife();

    public void UpdateUnlimitedLife(object? obj) => InitLife();

    /// <summary>The time to the next life.</summary>
    public void LifeTime()
    {
        Clock.ClearTimer(_UnlimitedTagCount);
        if (Seen >= ServiceMgr.Get<LifeServices>().m_MaxLife) Show(Full, _TimeText);
        else Clock.ShowTimeLeft(ref _UnlimitedTagCount, _TimeText, ServiceMgr.Get<LifeServices>().NextLife, CountdownEnum.UpperLimitMinute);
    }

    /// <summary>Whole seconds of unlimited lives that are left, of those that have arrived.</summary>
    public static float GetUnlimitedLife() => (int)Clock.GetTimeLeft(GameData.GetInstance().GetKnownEnd(GameDataEnum.UNLIMITEDLIFE), GameData.LongestTime).TotalSeconds;

    /// <summary>The number from before the last loss, until <see cref="ShowLoss"/>.</summary>
    public void ShowBefore()
    {
        if (GetUnlimitedLife() <= 0) _Text.Content = Math.Min(Seen + 1, ServiceMgr.Get<LifeServices>().m_MaxLife).ToString();
    }

    public void ShowLoss()
    {
        InitLife();
        var heart = _BG.Object;
        heart.KillTweens();
        new Sequence(heart).Append(heart.ScaleTo(1.3f, 0.1f)).Append(heart.ScaleTo(1, 0.3f).Ease(Ease.OutBack));
    }

    public void OnButton()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        var forms = UIMgr.GetInstance();
        if (GetUnlimitedLife() > 0) forms.ShowUIForms<UnlimitedMoreLivesUIForm>()?.UnlimitedInit();
        else if (ServiceMgr.Get<LifeServices>().IsFull) forms.ShowUIForms<UnlimitedMoreLivesUIForm>()?.FullLivesInit();
        else forms.ShowUIForms<MoreLivesUIForm>();
    }

    protected override void OnCreate() => Init();

    private void ShowLives()
    {
        _Text.Content = Seen.ToString();
        LifeTime();
        _BG.Sprite = _Life;
    }
}

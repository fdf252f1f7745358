using Engine;
using MatchGame;
using UIFramework;

/// <summary>Tells that lives are full, or how long they are unlimited.</summary>
public sealed class UnlimitedMoreLivesUIForm : WindowForm
{
    private int _tagCount;

    public Text _TimeText = null!;

    /// <summary>That the lives are full.</summary>
    public SceneObject _Content = null!;
    public SceneObject _Continue = null!;
    public SceneObject _UnlimitedLife = null!;
    public SceneObject _FullLife = null!;
    public SceneObject _Close = null!;

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(_tagCount);
    }

    /// <summary>Closes by itself when the time is over.</summary>
    public void UnlimitedInit()
    {
        Show(unlimited: true);
        var end = GameData.GetInstance().GetData<LifeData>(GameDataEnum.UNLIMITEDLIFE)!.UnlimitedTime;
        TimeMgr.GetInstance().ShowTimeLeft(ref _tagCount, _TimeText, end, CountdownEnum.UpperLimitMinute, CloseUIForm);
    }

    public void FullLivesInit() => Show(unlimited: false);

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Continue, _ => OnClose());
    }

    private void Show(bool unlimited)
    {
        _UnlimitedLife.SetActive(unlimited);
        _FullLife.SetActive(!unlimited);
        _TimeText.Object.SetActive(unlimited);
        _Content.SetActive(!unlimited);
    }
}

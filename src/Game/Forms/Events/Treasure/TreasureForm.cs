using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of the forms that show the endless treasure. It closes when nothing is left to take.</summary>
public abstract class TreasureForm : BaseUIForm
{
    private int countdown;

    /// <summary>Holds the cells.</summary>
    public SceneObject _Parent = null!;
    public Text _Timing = null!;
    public SceneObject _Close = null!;

    internal IReadOnlyList<TreasureChain> Chains => field ??= MakeChains();

    private static EndlessTreasureServices Treasure => ServiceMgr.Get<EndlessTreasureServices>();

    public void Init()
    {
        foreach (var chain in Chains) chain.Show();
        TimeMgr.GetInstance().ShowTimeLeft(ref countdown, _Timing, Treasure.GetEndDateTime(), CountdownEnum.UpperLimitDay);
    }

    public override void Display()
    {
        base.Display();
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(countdown);
        foreach (var chain in Chains) chain.Hide();
        Treasure.HideUIFrom();
    }

    private protected abstract TreasureChain[] MakeChains();

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => Leave());
        ReceiveMessage(ProConst.MESSAGE_ENDLESS_TREASURE_RECEIVE, Receive);
    }

    protected void Leave()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    /// <param name="value">The number of the chain whose first present has been taken.</param>
    private void Receive(object? value)
    {
        if (Object.ActiveSelf) Chains.FirstOrDefault(chain => chain.Number == value as int?)?.MoveUp(whenEmpty: CloseIfEmpty);
    }

    private void CloseIfEmpty()
    {
        if (Chains.All(static chain => chain.IsEmpty)) CloseUIForm();
    }
}

using Engine;
using MatchGame;
using UIFramework;

/// <summary>Asks whether to give up the running level, and warns once of what else that would cost.</summary>
public sealed class LevelQuitUIForm : LevelForm
{
    public SceneObject _Play = null!;
    public Text _LifeNum = null!;

    /// <summary>The plain question.</summary>
    public SceneObject _UI1 = null!;

    /// <summary>The warning.</summary>
    public LevelResurreclCollectTips _UI2 = null!;

    public void Init(int lv)
    {
        Dress(TypeOf(lv));
        _LifeNum.Content = LifeCost;
    }

    public override void Display()
    {
        base.Display();
        _UI1.SetActive(true);
        _UI2.Object.SetActive(false);
        OnClick(_Play, Quit);
        RigisterButtonObjectEvent(_Close, _ => OnClose());
    }

    public override void OnClose()
    {
        Say("UI_Btn");
        CloseUIForm();
    }

    private void Quit()
    {
        if (_UI2.Init(pd: _UI1.ActiveSelf))
        {
            _UI1.SetActive(false);
            return;
        }
        ServiceMgr.Get<EliminateServices>().GiveUp(isQuit: true);
        CloseUIForm();
    }
}

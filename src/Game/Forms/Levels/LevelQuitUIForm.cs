using Engine;
using MatchGame;
using UIFramework;

/// <summary>Asks whether to give up the running level, and warns once of what else that would cost.</summary>
public class LevelQuitUIForm : LevelForm
{
    public SceneObject _Play = null!;
    public Text _LifeNum = null!;

    /// <summary>One of the two is seen, with the words that belong to it.</summary>
    public SceneObject _LifeLost = null!;
    public Image _LifeKept = null!;
    public SceneObject _Cost = null!;

    /// <summary>The plain question.</summary>
    public SceneObject _UI1 = null!;

    /// <summary>The warning.</summary>
    public LevelResurreclCollectTips _UI2 = null!;

    /// <summary>The bear on the ribbon; it comes down to warn.</summary>
    public SceneObject[] above = [];

    /// <summary>The player has closed the window, and leaves not only the level.</summary>
    internal bool ClosesGame
    {
        get;
        set
        {
            field = value;
            Write(_Title, value ? 156 : 151);
        }
    }

    public virtual void Init(int lv)
    {
        Dress(TypeOf(lv));
        _LifeNum.Content = LifeCost;
        _LifeLost.SetActive(LosesLife);
        ShowKept(_LifeKept);
        Write(_Cost, LosesLife ? 152 : 153);
    }

    public override void Display()
    {
        base.Display();
        ClosesGame = false;
        _UI2.Object.SetActive(false);
        ShowQuestion(true);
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
        if (JustOpened || Scene.Pointers.IsHasty) return; // a second click was meant for what the first one has covered
        if (_UI2.Init(pd: _UI1.ActiveSelf))
        {
            ShowQuestion(false);
            BeginAnew();
            return;
        }
        if (ClosesGame)
        {
            Scene.Application.Quit();
            return;
        }
        ServiceMgr.Get<EliminateServices>().GiveUp(isQuit: true);
        CloseUIForm();
    }

    protected void ShowQuestion(bool shown)
    {
        _UI1.SetActive(shown);
        foreach (var part in above) part.SetActive(shown);
    }
}

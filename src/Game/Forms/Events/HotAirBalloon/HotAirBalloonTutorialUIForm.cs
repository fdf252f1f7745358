using Engine;
using MatchGame;
using UIFramework;

/// <summary>How the balloon race works. It lies over the standings.</summary>
public sealed class HotAirBalloonTutorialUIForm : BaseUIForm
{
    private static readonly float[] ways = [0, 0.33f, 0.66f];

    /// <summary>How many of the three races are won.</summary>
    public Image _Slider = null!;
    public SceneObject _Btn = null!;

    public void Init(Action? action)
    {
        _Slider.FillAmount = ways[ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData().Stage];
        RigisterButtonObjectEvent(_Btn, _ => OnClose());
    }

    public override void OnClose() => CloseUIForm();
}

using Engine;
using MatchGame;
using UIFramework;

/// <summary>Invites the player to a balloon race.</summary>
public sealed class HotAirBalloonStartUIForm : EventWindow
{
    private static readonly int[] texts = [3302, 3304, 3305];
    private const int NoConnection = 823;

    public SceneObject _play = null!;
    public SceneObject _Close = null!;
    public Language _Text = null!;

    /// <summary>Where the race goes: treetops, clouds or stars.</summary>
    public Image _BG = null!;
    public Sprite[] _BGSpr = [];

    /// <summary>Where it lies behind its window: each race is about a higher part of it.</summary>
    public float[] _BGHeight = [];

    /// <summary>What there is to win, in its box.</summary>
    public Image _Box = null!;
    public Sprite[] _BoxSpr = [];

    /// <summary>While a group is looked for.</summary>
    public SceneObject _GlobalLoading = null!;

    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    /// <param name="action">What follows when the player has seen enough of the race.</param>
    public void Init(Action? action)
    {
        var race = Race.GetHotAirBalloonData();
        _Text.LauguageID = texts[race.Stage];
        _BG.Sprite = _BGSpr[race.Stage];
        _BG.Object.LocalPosition = _BG.Object.LocalPosition with { Y = _BGHeight[race.Stage] };
        _Box.Sprite = _BoxSpr[race.Stage];
        SetBusy(false);
        Begin(race.endTime, action);
        OnClick(_Close, OnClose);
        OnPlay(_play, static () => Race.State == HotAirBalloonEnum.NotJoined, Join);
    }

    private void SetBusy(bool busy)
    {
        _play.SetActive(!busy);
        _GlobalLoading.SetActive(busy);
    }

    private void Join()
    {
        SetBusy(true);
        Race.Joined(Joined, () =>
        {
            SetBusy(false);
            if (!Object.ActiveInHierarchy) return;
            OnClose();
            UIMgr.GetInstance().ShowUIForms<ErrorPromptUIForm>()?.Init(NoConnection, "");
        });
    }

    private void Joined()
    {
        // The button stays away: the window is seen to go. Whoever has left meanwhile finds the race at its entrance.
        if (!Object.ActiveInHierarchy) return;
        if (UIMgr.GetInstance().ShowUIForms<HotAirBalloonUIForm>() is { } standings)
        {
            standings.Hold(TakeOver());
            standings.Init(Next);
            standings.Animation();
        }
        CloseUIForm();
    }
}

/*
 * Picks which of three panels the level window shows for the balloon race, going by the race's
 * state, and hides itself when none fits. Init fills the panels and wires both buttons. Joining
 * leads to the standings and from there back into a fresh level window; receiving claims the prize
 * and then runs the caller's closing action.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The race in the window before a level: an invitation, the standings or a prize.</summary>
public sealed class HotAirBalloonLevelFrontItem : BaseItem
{
    private const int NoConnection = 823;

    /// <summary>The invitation, the prize and the standings.</summary>
    public SceneObject _Bg1 = null!;
    public SceneObject _Bg2 = null!;
    public SceneObject _Bg3 = null!;
    public SceneObject _Join = null!;
    public Language _Invitation = null!;
    public HeadItem _Own = null!;
    public SceneObject _Receive = null!;
    public Image _Box = null!;

    /// <summary>By stage.</summary>
    public Sprite[] _BoxSprite = [];
    public HotAirBalloonLevelFrontHeadItem[] _Head = [];
    public Language _Title = null!;

    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    /// <param name="action">Closes the window.</param>
    /// <returns>Whether there is anything to show.</returns>
    public bool Init(Action action)
    {
        var race = Race.GetHotAirBalloonData();
        // Null covers the rest, such as an open race outside a new level or a race that ended
        // without a win; all panels then go off and Init returns false.
        var shown = Race.State switch
        {
            HotAirBalloonEnum.NotJoined => _Bg1,
            HotAirBalloonEnum.Open when TemporaryData.Current.InNewLevel => _Bg3, // only new levels count
            HotAirBalloonEnum.Receive when Race.IsWon => _Bg2,
            _ => null,
        };
        Object.SetActive(shown is not null);
        foreach (var part in (SceneObject[])[_Bg1, _Bg2, _Bg3]) part.SetActive(part == shown);
        if (shown is null) return false;

        // The stage indexes three-entry text tables, so it must be 0 to 2, and _BoxSprite needs a
        // sprite for it.
        _Title.LauguageID = HotAirBalloonUIForm.titles[race.Stage];
        _Invitation.LauguageID = HotAirBalloonUIForm.invitations[race.Stage];
        _Box.Sprite = _BoxSprite[race.Stage];
        _Own.Init(redDot: false);
        OnClick(_Join, () =>
        {
            if (Race.State == HotAirBalloonEnum.NotJoined) Join(action);
            else Object.SetActive(false); // time was up under this window
        });
        OnClick(_Receive, () =>
        {
            HotAirBalloonPrize.Claim(_Box.Sprite);
            action();
        });
        var members = race.PersonHotAirBalloonData;
        // The scene's slots set the limit: spare ones are hidden, and members beyond the last slot
        // don't appear.
        for (int i = 0; i < _Head.Length; i++)
        {
            _Head[i].Object.SetActive(i < members.Count);
            if (i < members.Count) _Head[i].Init(members.GetAt(i).Key, Race.Target, members.GetAt(i).Value);
        }
        return true;
    }

    /// <summary>The standings first, then the level again with the boosters that were chosen.</summary>
    private void Join(Action close) => Race.Joined(() =>
    {
        if (!Object.ActiveInHierarchy || UIMgr.GetInstance().ShowUIForms<HotAirBalloonUIForm>() is not { } standings) return;
        // Read into an array now, because close() ends this window before the callback below needs
        // the choice.
        var chosen = Object.GetInParents<LevelFrontUIForm>()!.PropList.Where(static prop => prop.IsChosen).ToArray();
        standings.Init(() =>
        {
            if (UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>() is not { } window) return;
            window.Init(TemporaryData.Current.InLevel, null);
            // Chosen again after Init has set up the reopened window.
            foreach (var prop in chosen) prop.Choose();
        });
        standings.Animation();
        close();
    }, static () => UIMgr.GetInstance().ShowUIForms<ErrorPromptUIForm>()?.Init(NoConnection, ""));
}

using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Decides which forms open by themselves on the home screen, and in which order. Each waits until the one before has closed, with
/// all that it opened.
/// </summary>
public sealed partial class PopUpServices
{
    private const int RoomAfterLevel = 1, Room = 2;

    private readonly List<PopUpData> _List = [];
    private readonly List<PopUpData> _PrepareList = [];
    private string _Position = "";
    private int _PopupNum;
    private HandOver? waiting;
    private bool lacksAnswer;

    /// <summary>The server has answered since the last choice, which was made without what it brings: <see cref="ProConst.ANSWER_LONG_MAP"/> is due.</summary>
    public bool HasAnswer => lacksAnswer && TimeMgr.GetInstance().IsServerTime();

    public void AddPopUp(string[] positions, int priority, Func<string, bool> judge, Action<string> turnOn, bool mustPopUp)
    {
        foreach (string position in positions) _List.Add(new PopUpData(priority, position, judge, turnOn, mustPopUp));
    }

    /// <summary>Chooses anew what is to open there. What was left from before is forgotten.</summary>
    public void InitPopUp(string position)
    {
        GameData.GetInstance().ArriveAll(); // the home screen is free, so nothing flies any more
        if (position != ProConst.UPDATE_LONG_MAP) lacksAnswer = !TimeMgr.GetInstance().IsServerTime();
        _Position = position;
        _PopupNum = position == ProConst.LONG_MAP ? RoomAfterLevel : Room;
        _PrepareList.Clear();
        foreach (var row in _List)
        {
            if (row.Position != position || !IsDue(row)) continue;
            if (!row.HasRoom && _PopupNum-- <= 0) continue;
            _PrepareList.Add(row);
        }
        var ordered = _PrepareList.OrderByDescending(row => row.Priority).ToArray();
        _PrepareList.Clear();
        _PrepareList.AddRange(ordered);
    }

    /// <summary>
    /// Opens the next one as soon as nothing lies over the home screen. Who was opened from here need not call: its end leads on.
    /// </summary>
    public void NextPopUp()
    {
        if (_PrepareList.Count == 0 || waiting is { Waits: true }) return;
        if (WaitsForTop()) return;
        var row = _PrepareList[0];
        _PrepareList.RemoveAt(0);
        try
        {
            row.TurnOn(_Position);
            if (_PrepareList.Count > 0 && waiting is not { Waits: true }) WaitsForTop();
        }
        catch (Exception fault)
        {
            Log.Error(fault);
            NextPopUp();
        }
    }

    /// <summary>How many are still to open.</summary>
    public int GetPrepareList() => _PrepareList.Count;

    public void ClearPopUp() => _PrepareList.Clear();

    private static bool IsDue(PopUpData row)
    {
        try
        {
            return row.Judge(row.Position);
        }
        catch (Exception fault)
        {
            Log.Error(fault);
            return false;
        }
    }

    /// <returns>Whether something lies over the home screen. The next one then opens when that has closed.</returns>
    private bool WaitsForTop()
    {
        var forms = UIMgr.GetInstance();
        if (forms.CurrentShowUIFormsTop() is not { } top || forms.CurrentShowUIFormsTopName() == ProConst.MAIN_UI_FROMS) return false;
        var held = top.TakeOver();
        // One step later: a form may open another one as soon as it has closed.
        waiting = new HandOver(() => Scene.Current.Post(new HandOver(NextPopUp).Run));
        var next = waiting;
        top.Hold(held is null ? next : new HandOver(() =>
        {
            held.Run();
            next.Run();
        }));
        return true;
    }
}

using System.Numerics;
using MatchGame;
using UIFramework;

/// <summary>The scrolling map.</summary>
public sealed partial class LogonUIForm
{
    /// <summary>By number of the landscape, upwards from 0.</summary>
    private readonly Dictionary<int, MapMinMaxLevel> _MapMinMaxLevelDic = [];

    /// <summary>By number of the template, from 1.</summary>
    private readonly Dictionary<int, MapItem> _TestItemdic = [];

    private MapWay way = null!;

    public MapView _Map = null!;

    /// <summary>Something opens in a moment, and nothing else should.</summary>
    public bool Busy => _Map.Walks;

    /// <summary>A landscape that has come into reach learns its levels.</summary>
    public void MessageMapRefreshPage(object? value)
    {
        if (value is not MessageMapPage page) return;
        if (!_MapMinMaxLevelDic.TryGetValue(page.id, out var range))
        {
            var (first, last) = way.LevelsOn(page.id);
            _MapMinMaxLevelDic[page.id] = range = new MapMinMaxLevel(first, last);
        }
        var land = page.obj.Get<MapItem>()!;
        land.Init(range.MinLevel, page.mMaxIndex, page.mMaxShowCount);
        land.ShowRound(page.id / ProConst.LEVEL_MAP_ITEM.Count);
        _Map.RaiseMark();
        SendMessage(ProConst.MESSAGE_REVISE_SORT_ORDER);
    }

    /// <summary>Takes a landscape once, to learn where its levels are.</summary>
    private void GetTestItemList(int n)
    {
        string name = $"Map{n}";
        if (ObjectPoolMgr.GetInstance().TakeTemplate(name, Object) is not { } page) return;
        _TestItemdic[n] = page.Get<MapItem>()!;
        ObjectPoolMgr.GetInstance().SaveTemplate(name, page);
    }

    private void OpenMap()
    {
        for (int n = 1; n <= ProConst.LEVEL_MAP_ITEM.Count; n++) GetTestItemList(n);
        ReceiveMessage(ProConst.MESSAGE_MAP_REFRESH_PAGE, MessageMapRefreshPage);
        ReceiveMessage(ProConst.MESSAGE_MAP_BACK_MAP, BackMap);
        ReceiveMessage(ProConst.MESSAGE_MAP_MOVE_AVATAR, MoveAvatar);
        ReceiveMessage(ProConst.MESSAGE_MAP_RETURN_CYRRENT_LEVEL, value => ReturnTo(value as int? ?? _Map.Level));
        ReceiveMessage(ProConst.MESSAGE_MAIN_COLLECT_ANIMATION_START, _ => GoOn());

        way = new MapWay([.. _TestItemdic.Values.Select(PlacesOn)], _TestItemdic[1].GetChildHigh());
        _Map.Open(way, Current);
        ServiceMgr.Get<HomeScreenProcessServices>().AfterWalk = _Map.AfterWalk;
    }

    /// <summary>A newly won level gets its star first.</summary>
    private void ReturnTo(int level)
    {
        if (WonStar.IsWon && level == _Map.Level && level + 1 == Current) _Map.ShowWon();
        else _Map.LookAt(level);
    }

    /// <summary>The coins of a win have landed: the mark walks on beside the entrances, but not behind a window that opens by itself.</summary>
    private void GoOn()
    {
        if (_Map.Level < Current) _Map.WalkTo(Current, static () => { }, hidden: static () => !IsFree);
    }

    private static Vector2[] PlacesOn(MapItem landscape) => [.. Enumerable.Range(0, landscape.LevelBtnCount).Select(n =>
    {
        var place = landscape.GetChildVector(n);
        return new Vector2(place.X, place.Y);
    })];

    private sealed record MapMinMaxLevel(int MinLevel, int MaxLevel);
}

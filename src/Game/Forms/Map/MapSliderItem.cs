using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A place in the map's list: it takes the landscape that belongs there from the pool and gives back the one before.</summary>
public sealed class MapSliderItem : BaseSliderItem
{
    private string _crrStr = "";
    private SceneObject? page;

    public override void Init(int id, int mMaxIndex, int mMaxShowCount)
    {
        if (page is not null) ObjectPoolMgr.GetInstance().SaveTemplate(_crrStr, page);
        Object.Name = id.ToString();
        _crrStr = ProConst.LEVEL_MAP_ITEM[id % ProConst.LEVEL_MAP_ITEM.Count];
        page = ObjectPoolMgr.GetInstance().TakeTemplate(_crrStr, Object);
        if (id == mMaxIndex) Object.SetAsFirstSibling();
        else Object.SetAsLastSibling();
        if (page is not null) SendMessage(ProConst.MESSAGE_MAP_REFRESH_PAGE, new MessageMapPage(id, mMaxIndex, mMaxShowCount, page));
    }
}

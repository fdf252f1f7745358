/*
 * Loads the saved tag, or draws one if there is none, and reports it. Init has to run before
 * anybody asks for the tag, which is None until then.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Which of the test groups the player belongs to: drawn once, for good.</summary>
public sealed class ABCDTagServices
{
    public ABCDTagEnum _DataABCDTag { get; private set; }

    public void Init()
    {
        _DataABCDTag = DataMgr.GetObjectData<ABCDTagEnum>(ProConst.Data_ABCD_TAG);
        if (_DataABCDTag == ABCDTagEnum.None)
        {
            _DataABCDTag = (ABCDTagEnum)Scene.Current.Random.Between((int)ABCDTagEnum.A, (int)ABCDTagEnum.End);
            // Saved at once, so that later runs find it.
            DataMgr.SaveObjectData(ProConst.Data_ABCD_TAG, _DataABCDTag);
        }
        Tracker.This.TrackUserCategory($"{_DataABCDTag}");
    }

    public ABCDTagEnum GetTagEnum() => _DataABCDTag;
}

using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A level's button on the map.</summary>
public sealed class MapLevelBtn : BaseSliderItem
{
    private int _lv;

    public Text _LvText = null!;
    public SceneObject _LvBtn = null!;
    public Image[] _LvStar = [];

    public override void Init(int level, int maxIndex, int maxShowCount) => _lv = level;
}

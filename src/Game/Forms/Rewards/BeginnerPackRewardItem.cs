using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A cell of the starter pack.</summary>
public sealed class BeginnerPackRewardItem : Component
{
    public Image image = null!;
    public Text text = null!;

    public void Init(string sprite, int num, GameDataEnum gameDataEnum)
    {
        image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(sprite);
        Unit.BeginnerPackItemUnit(text, gameDataEnum, num);
    }
}

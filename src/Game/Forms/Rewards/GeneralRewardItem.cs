using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A cell that shows a thing and how many of it, or for how long it is unlimited.</summary>
public class GeneralRewardItem : Component
{
    public Image image = null!;
    public Text text = null!;

    /// <summary>The badge of what is unlimited for a time.</summary>
    public SceneObject limitless = null!;
    public Text limitlessText = null!;

    /// <summary>Stand behind the text.</summary>
    public SceneObject[] banner = [];

    public void Init(string sprite, int num, GameDataEnum gameDataEnum)
    {
        image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(sprite);
        Unit.CollegeItemUnit(text, limitless, limitlessText, gameDataEnum, num, banner);
    }
}

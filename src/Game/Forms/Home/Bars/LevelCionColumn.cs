using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The coins on a form around a level: its button opens the shop over it.</summary>
public sealed class LevelCionColumn : CionColumn
{
    public SceneObject _button = null!;

    public override void Init()
    {
        base.Init();
        OnClick(_button, static () => UIMgr.GetInstance().ShowShopUI(nameof(LevelCionColumn), inLevelShop: true));
    }
}

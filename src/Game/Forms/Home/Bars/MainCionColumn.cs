using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The coins on the main screen: its button turns to the shop.</summary>
public sealed class MainCionColumn : CionColumn
{
    public SceneObject _button = null!;

    public override void Init()
    {
        base.Init();
        OnClick(_button, static () => SendMessage(ProConst.MESSAGE_MAP_SHOP));
    }
}

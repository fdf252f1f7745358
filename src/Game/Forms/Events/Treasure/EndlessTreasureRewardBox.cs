using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>In place of more things than a present has room for. A tap shows what is inside.</summary>
public sealed class EndlessTreasureRewardBox : BaseItem
{
    private int gift;

    public SceneObject _Btn = null!;

    public void Init(int reward) => gift = reward;

    protected override void OnCreate() => RigisterButtonObjectEvent(_Btn, _ => PreviewUIForm.ShowBox(_Btn, gift));
}

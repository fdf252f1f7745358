using Engine;
using UIFramework;

/// <summary>Leads into the team's house. There are no teams yet: only testers see it.</summary>
public sealed class EnterTeamUIForm : WindowForm
{
    public SceneObject _Btn = null!;

    protected override void OnCreate() => RigisterButtonObjectEvent(_Btn, _ => OnClose());
}

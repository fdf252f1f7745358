using Engine;

/// <summary>Tells how the season pass works.</summary>
public sealed class PassCheckLuminaryUIForm : PassCheckWindow
{
    public SceneObject m_btn = null!;

    public void Init() => RigisterButtonObjectEvent(m_btn, _ => OnClose());
}

/*
 * Wires two buttons when the window is created: one only closes it, the other closes it first and
 * then quits the application.
 */
using Engine;
using UIFramework;

/// <summary>Asks whether to leave the game.</summary>
public sealed class GameQuitUIForm : WindowForm
{
    public SceneObject _Close = null!;
    public SceneObject _Play = null!;

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Play, _ =>
        {
            OnClose();
            Scene.Application.Quit();
        });
    }
}

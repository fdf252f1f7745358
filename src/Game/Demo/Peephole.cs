using Engine;

namespace MatchGame;

/// <summary>Held, it shows what lies behind the window that it belongs to.</summary>
public sealed class Peephole : Component, IPointerDown, IPointerUp
{
    private DemoWindow Window => Object.Parent!.Get<DemoWindow>()!;

    public void OnPointerDown(PointerEvent pointer) => Window.LetSee(behind: true);

    public void OnPointerUp(PointerEvent pointer) => Window.LetSee(behind: false);
}

using Engine;

namespace UIFramework;

/// <summary>A manager's place in the scene: it is called every step there and owns the manager's routines.</summary>
internal sealed class Holder : Component, IUpdate
{
    private Action? step;

    public static Holder Make(string name, Action? step = null)
    {
        var holder = new SceneObject(name).Add<Holder>();
        holder.step = step;
        return holder;
    }

    void IUpdate.Update() => step?.Invoke();
}

using Engine;

namespace EliminateModule;

/// <summary>Begins in one of several states, at any moment of it, so that copies side by side don't move as one.</summary>
public sealed class EliminateRandomAnimation : Component
{
    public string[] stateNames = [];

    protected override void OnCreate()
    {
        if (stateNames.Length > 0) Get<Animator>()?.Play(Scene.ShowRandom.Pick(stateNames), Scene.ShowRandom.Unit());
    }
}

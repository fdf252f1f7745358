using Engine;

namespace EliminateModule;

/// <summary>What whoever draws levels has chosen for the level editor. The game itself never asks.</summary>
public sealed class EliminateUserSetting : Component
{
    public Color gridBackgroundColor;
}

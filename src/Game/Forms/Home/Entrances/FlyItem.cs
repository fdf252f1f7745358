using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>One icon on its way to an entrance.</summary>
/// <param name="flyItem">The copy that flies.</param>
/// <param name="orgnicPos">Where its curve begins.</param>
/// <param name="delyFlyTime">Seconds until it is seen.</param>
public sealed record FlyItem(SceneObject flyItem, Vector3 orgnicPos, float delyFlyTime);

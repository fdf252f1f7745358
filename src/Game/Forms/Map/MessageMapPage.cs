using Engine;

namespace MatchGame;

/// <summary>A landscape of the map has come into reach and wants to know its levels.</summary>
/// <param name="id">Counted from 0, upwards.</param>
/// <param name="mMaxIndex">The list's highest landscape now.</param>
/// <param name="mMaxShowCount">How many landscapes the list keeps.</param>
/// <param name="obj">The copy that shows it.</param>
public sealed record MessageMapPage(int id, int mMaxIndex, int mMaxShowCount, SceneObject obj);

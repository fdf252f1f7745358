using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>An arrow of a lesson's step and what it points at.</summary>
public sealed class ArrowParent : ITemplateData
{
    public SceneObject arrowObject = null!;

    /// <summary>From the target's place.</summary>
    public Vector3 offset;

    /// <summary>The target's name.</summary>
    public string guideGameObj = "";
}

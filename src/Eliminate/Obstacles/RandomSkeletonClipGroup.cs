using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Clips that belong together.</summary>
public sealed class RandomSkeletonClipGroup : ITemplateData
{
    public string[] clips = [];

    /// <summary>Goes on after them.</summary>
    public string defaultClip = "";

    /// <summary>Least and most seconds until the next group.</summary>
    public Vector2 timeGap;

    public bool infinite = true;

    /// <summary>How often it comes, unless it is infinite.</summary>
    public int playTimes = 1;
}

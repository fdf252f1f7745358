/*
 * Offers public fields and properties for TemplateTests to write from XML and read back.
 * Attributes find them whatever the case of the first letter: lives sets Lives.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>A component with a value of each kind that templates can write.</summary>
public sealed class Sample : Component
{
    public int Lives;
    public float? speed;
    public string Title { get; set; } = "";
    public bool enableFall;
    public LogLevel level;
    public LogLevel[] perLife = [];
    public Vector2 offset;
    public List<Vector3> points = [];
    public Color Color { get; set; }
    public Curve? curve;
    public Gradient? gradient;
    public SceneObject? show;
    public SceneObject?[]? stages;
    public Sample? other;
    public SceneObject? template;
    public string[] texts = [];
    public Range? range;
    public List<Range> ranges = [];
    /// <summary>
    /// A type that templates can't express, there to provoke the fault that says so.
    /// </summary>
    public Thread? unwritable;
    public string? file;

    /// <summary>
    /// Comes from a child element, or from one element per entry in ranges. What is left out keeps
    /// its default: to='4' alone gives (0, 4).
    /// </summary>
    public sealed class Range : ITemplateData
    {
        public int from;
        public int to;
        public string[] names = [];
    }
}

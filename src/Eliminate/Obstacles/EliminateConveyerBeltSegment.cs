using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A stretch of a belt with an arrow on it. While the belt rests, the arrow stands at a place of its own on the way.</summary>
public sealed class EliminateConveyerBeltSegment : ITemplateData
{
    // Set by the template. The distances only tell how far along the way the arrow rests.
    public bool besier;
    public SceneObject? startPoint;
    public SceneObject? endPoint;

    /// <summary>The point that bends a curve.</summary>
    public SceneObject? stayPoint;

    public float startToStayDistance = 1;
    public float stayToEndDistance = 1;
    public float startAngle;
    public float endAngle;
    public SceneObject? arrow;

    private Vector2[] pathPoints = [];
    private int[] pascalTriangle = [];

    public float StartToStayRate => startToStayDistance / (startToStayDistance + stayToEndDistance);

    public float StayToEndRate => 1 - StartToStayRate;

    /// <summary>The segment stands where it will stay.</summary>
    public void Initialize()
    {
        SceneObject?[] points = besier ? [startPoint, stayPoint, endPoint] : [startPoint, endPoint];
        pathPoints = Array.ConvertAll(points, point => new Vector2(point!.Position.X, point.Position.Y));
        pascalTriangle = EliminateUtility.CountPascalTriangle(pathPoints.Length);
    }

    public void Rest(SceneObject arrow) => Place(arrow, StartToStayRate);

    /// <param name="arrow">Any arrow of the belt.</param>
    /// <param name="rate">0 at the start, 1 at the end.</param>
    public void Place(SceneObject arrow, float rate)
    {
        arrow.Position = new Vector3(EliminateUtility.GetBesierPoint(pascalTriangle, pathPoints, rate), 0);
        arrow.Angle = startAngle + (endAngle - startAngle) * rate;
    }
}

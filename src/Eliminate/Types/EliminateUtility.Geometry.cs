using System.Numerics;
using Engine;

namespace EliminateModule;

public static partial class EliminateUtility
{
    public static EliminateDirection OppositeDirection(EliminateDirection direction) => direction switch
    {
        EliminateDirection.Up => EliminateDirection.Down,
        EliminateDirection.Down => EliminateDirection.Up,
        EliminateDirection.Left => EliminateDirection.Right,
        EliminateDirection.Right => EliminateDirection.Left,
        _ => EliminateDirection.None,
    };

    /// <summary>Puts the object at that place of its parent, upright and in its own size.</summary>
    internal static void Rest(this SceneObject item, Vector3 localPosition = default) =>
        (item.LocalPosition, item.LocalAngles, item.LocalScale) = (localPosition, Vector3.Zero, Vector3.One);

    /// <summary>The row of Pascal's triangle with that many numbers: how much each point of a curve weighs.</summary>
    public static int[] CountPascalTriangle(int length)
    {
        var row = new int[length];
        for (int i = 0; i < length; i++)
        {
            row[i] = 1;
            for (int k = i - 1; k > 0; k--) row[k] += row[k - 1];
        }
        return row;
    }

    /// <summary>The place on the Bézier curve through any number of control points.</summary>
    public static Vector2 GetBesierPoint(int[]? pascalTriangle, Vector2[] pathPoints, float rate)
    {
        int last = pathPoints.Length - 1;
        pascalTriangle ??= CountPascalTriangle(pathPoints.Length);
        var sum = Vector2.Zero;
        for (int k = 0; k <= last; k++)
            sum += pathPoints[k] * (pascalTriangle[k] * MathF.Pow(rate, k) * MathF.Pow(1 - rate, last - k));
        return sum;
    }
}

namespace EliminateModule;

/// <summary>The cells that a special hits: how far each lies above and to the right of the centre, after how many seconds it is hit, and how hard it is pushed.</summary>
internal sealed record BlastPattern(int[,] Offsets, float[] Delays, float[] Waves)
{
    public int Count => Delays.Length;

    public static BlastPattern Of(params IEnumerable<(int Up, int Right, float Delay, float Wave)> cells)
    {
        var list = cells.ToList();
        var offsets = new int[list.Count, 2];
        for (int i = 0; i < list.Count; i++) (offsets[i, 0], offsets[i, 1]) = (list[i].Up, list[i].Right);
        return new BlastPattern(offsets, [.. list.Select(cell => cell.Delay)], [.. list.Select(cell => cell.Wave)]);
    }

    /// <summary>A square around the centre, from the top left on.</summary>
    /// <param name="delays">By the distance up or down, then by the distance to a side.</param>
    /// <param name="waves">By the distance up or down, then from left to right.</param>
    public static BlastPattern Square(float[,] delays, float[,] waves)
    {
        int radius = delays.GetLength(0) - 1;
        var span = Enumerable.Range(-radius, 2 * radius + 1);
        return Of(from down in span from right in span select (-down, right, delays[Math.Abs(down), Math.Abs(right)], waves[Math.Abs(down), right + radius]));
    }
}

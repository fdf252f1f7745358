using Engine;

namespace MatchGame;

/// <summary>Where the cells of a gift stand: one arrangement for each number of things. More than the template has are set in rows.</summary>
internal static class RewardLayout
{
    private const int Columns = 4;
    private const float Width = 160, Height = 170, Scale = 0.72f;

    /// <returns>A place for each thing.</returns>
    public static IReadOnlyList<SceneObject> Places(IReadOnlyList<SceneObject> layouts, int count)
    {
        for (int i = 0; i < layouts.Count; i++) layouts[i].SetActive(i + 1 == count);
        if (count <= layouts.Count) return [.. layouts[count - 1].Children.Take(count)];
        var rows = new SceneObject($"{count}", layouts[^1].Parent!);
        int last = (count - 1) / Columns;
        for (int i = 0; i < count; i++)
        {
            int row = i / Columns, inRow = row == last ? count - row * Columns : Columns;
            var place = new SceneObject($"{i}", rows) { LocalPosition = new((i % Columns - (inRow - 1) / 2f) * Width, (last / 2f - row) * Height - 100, 0), LocalScale = new(Scale, Scale, 1) };
            place.Add(new RewardItemData { _SequentialOrderOfOccurrence = i, _FlyOutInSequence = i });
        }
        return rows.Children;
    }
}

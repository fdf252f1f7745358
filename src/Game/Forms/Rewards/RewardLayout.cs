using Engine;

namespace MatchGame;

/// <summary>
/// Where the cells of a gift stand: one arrangement for each number of things. More than the template has are set in rows below the first,
/// which stands on the light as always.
/// </summary>
internal static class RewardLayout
{
    private const int Columns = 4, MostColumns = 5, Rows = 3;
    private const float Width = 650, Top = -190, Height = 122, Scale = 0.62f, FirstTop = 36, FirstScale = 1.4f;

    /// <returns>A place for each thing.</returns>
    public static IReadOnlyList<SceneObject> Places(IReadOnlyList<SceneObject> layouts, int count)
    {
        for (int i = 0; i < layouts.Count; i++) layouts[i].SetActive(i + 1 == count);
        if (count <= layouts.Count) return [.. layouts[count - 1].Children.Take(count)];
        var parent = layouts[^1].Parent!;
        if (parent.Find($"{count}") is { } made) return made.Children;
        var places = new SceneObject($"{count}", parent);
        AddPlace(places, 0, FirstTop, FirstScale);
        int rest = count - 1, columns = rest <= Columns * Rows ? Columns : MostColumns;
        for (int i = 0; i < rest; i++)
        {
            int row = i / columns, inRow = Math.Min(columns, rest - row * columns);
            AddPlace(places, (i % columns - (inRow - 1) / 2f) * Width / columns, Top - row * Height, Scale);
        }
        return places.Children;
    }

    private static void AddPlace(SceneObject places, float x, float y, float scale)
    {
        int order = places.Children.Count;
        var place = new SceneObject($"{order}", places) { LocalPosition = new(x, y, 0), LocalScale = new(scale, scale, 1) };
        place.Add(new RewardItemData { _SequentialOrderOfOccurrence = order, _FlyOutInSequence = order });
    }
}

using SkiaSharp;

namespace Engine;

/// <summary>Lays pictures onto sheets in rows, the highest first.</summary>
internal static class SheetLayout
{
    public const int Side = 4096;

    /// <summary>Clear pixels about each picture, so that none shines into its neighbour, also when it is drawn small.</summary>
    public const int Border = 4;

    private const int LargestShared = Side / 4;

    public static IEnumerable<(SheetTexture Sheet, T Picture, SKRectI Place)> Arrange<T>(IEnumerable<(T Picture, SKSizeI Size, bool Alone)> pictures)
    {
        var shared = new List<(T Picture, SKSizeI Size)>();
        foreach (var (picture, size, alone) in pictures)
        {
            if (alone || size.Width > LargestShared || size.Height > LargestShared)
                yield return (new SheetTexture(size.Width, size.Height) { Repeats = alone }, picture, SKRectI.Create(size));
            else
                shared.Add((picture, size));
        }

        var sheet = new List<(T, SKRectI)>();
        int x = 0, y = 0, row = 0;
        foreach (var (picture, size) in shared.OrderByDescending(item => item.Size.Height))
        {
            int width = size.Width + 2 * Border, height = size.Height + 2 * Border;
            if (x + width > Side) (x, y, row) = (0, y + row, 0);
            if (y + height > Side)
            {
                foreach (var item in Finish()) yield return item;
                (x, y, row) = (0, 0, 0);
            }
            sheet.Add((picture, SKRectI.Create(x + Border, y + Border, size.Width, size.Height)));
            x += width;
            row = Math.Max(row, height);
        }
        foreach (var item in Finish()) yield return item;

        List<(SheetTexture, T, SKRectI)> Finish()
        {
            if (sheet.Count == 0) return [];
            var texture = new SheetTexture(sheet.Max(item => item.Item2.Right) + Border, sheet.Max(item => item.Item2.Bottom) + Border);
            var done = sheet.Select(item => (texture, item.Item1, item.Item2)).ToList();
            sheet.Clear();
            return done;
        }
    }
}

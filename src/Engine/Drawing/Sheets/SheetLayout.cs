/*
 * Sizes each picture in pixels, then gives it a fixed place. Those that repeat or are too large
 * get a borderless sheet of their own; the others are sorted and packed left to right. The loop
 * and its local function share one cursor, which starts anew with each sheet.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Lays pictures onto sheets in rows, the highest first.</summary>
internal static class SheetLayout
{
    public const int Side = 4096;

    /// <summary>Clear pixels about each picture, so that none shines into its neighbour, also when it is drawn small.</summary>
    public const int Border = 4;

    private const int LargestShared = Side / 4;

    /// <summary>World units to pixels of a screen of the game's own size.</summary>
    private const float PixelsPerUnit = Screen.Width / 720f;

    public static List<SheetTexture> Arrange(List<PictureSource> pictures)
    {
        var sheets = new List<SheetTexture>();
        var shared = new List<(PictureSource Source, int Width, int Height)>();
        foreach (var source in pictures)
        {
            var size = source.Size * source.Rule.Units * source.Rule.Largest * PixelsPerUnit;
            // The 0.01 absorbs rounding errors: 64.005 gives 64 pixels, not 65.
            int width = (int)MathF.Ceiling(size.X - 0.01f), height = (int)MathF.Ceiling(size.Y - 0.01f);
            if (source.Rule.Repeats || width > LargestShared || height > LargestShared)
                sheets.Add(new SheetTexture(width, height, [new SheetPicture(source, SKRectI.Create(width, height))]) { Repeats = source.Rule.Repeats, Wanted = source.Rule.First });
            else
                shared.Add((source, width, height));
        }

        // Sort isn't stable, so the key settles equal heights and the layout doesn't depend on the
        // order of the input.
        shared.Sort(static (one, other) => one.Height != other.Height ? other.Height - one.Height : string.CompareOrdinal(one.Source.Key, other.Source.Key));
        var sheet = new List<SheetPicture>();
        int x = 0, y = 0, row = 0, right = 0;
        foreach (var (source, width, height) in shared)
        {
            // Three pictures 1024 wide take 3096 with borders; a fourth would end at 4128, so it
            // starts a row.
            if (x + width + 2 * Border > Side) (x, y, row) = (0, y + row, 0);
            // Heights never grow, so this happens only at the start of a row, where row is 0 and y
            // the bottom of the last.
            if (y + height + 2 * Border > Side) Finish();
            sheet.Add(new SheetPicture(source, SKRectI.Create(x + Border, y + Border, width, height)));
            x += width + 2 * Border;
            right = Math.Max(right, x);
            row = Math.Max(row, height + 2 * Border);
        }
        if (sheet.Count > 0) Finish();
        return sheets;

        void Finish()
        {
            sheets.Add(new SheetTexture(right, y + row, sheet));
            sheet = [];
            (x, y, row, right) = (0, 0, 0, 0);
        }
    }
}

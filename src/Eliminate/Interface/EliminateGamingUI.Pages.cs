using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The sign of a level of several pages: a little map of each. Those that wait show where the missing things lie.</summary>
public sealed partial class EliminateGamingUI
{
    private static readonly Color played = Color.Parse("#ffc93a"), waiting = Color.Parse("#8f9ae6"), missing = Color.Parse("#ffffff");

    // Set by the template.
    public SceneObject? pagesSign;
    public SceneObject[] pageMaps = [];

    /// <summary>None when nothing comes after this page.</summary>
    public SceneObject? WaitingPages => manager.IsLastPage() ? null : pagesSign;

    public void ShowPages(EliminatePage[] pages, EliminatePage current)
    {
        pagesSign!.SetActive(pages.Length > 1);
        if (pages.Length == 1) return;
        foreach (var (map, page) in pageMaps.Zip(pages))
        {
            map.Find("done")!.SetActive(page.PageIndex < current.PageIndex);
            Draw(map.Find("cells")!, [.. page.GetGrids().OfType<EliminateGrid>()], page.PageIndex > current.PageIndex);
        }
    }

    private void Draw(SceneObject map, EliminateGrid[] cells, bool waits)
    {
        foreach (var old in map.Children.Skip(1).ToArray()) old.Destroy();
        var pattern = map.Children[0];
        var middle = new Vector2(cells.Min(static cell => cell.wIndex) + cells.Max(static cell => cell.wIndex), cells.Min(static cell => cell.hIndex) + cells.Max(static cell => cell.hIndex)) / 2;
        foreach (var (cell, holds) in cells.Select(cell => (Cell: cell, Holds: waits && manager.mover!.Missing([cell]).Any())).OrderBy(static dot => dot.Holds))
        {
            var dot = pattern.Copy(map);
            dot.Area!.AnchoredPosition = (new Vector2(cell.wIndex, cell.hIndex) - middle) * pattern.Area!.Width / 2; // round ones that overlap make one soft shape
            dot.Get<Image>()!.Color = holds ? missing : waits ? waiting : played;
            dot.SetActive(true);
        }
    }
}

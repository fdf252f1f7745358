using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The first presents of a chain as cells in their places. When the first is taken the others move up, and the next one appears.</summary>
/// <param name="cell">The pool's name of a cell.</param>
/// <param name="skin">The ground of the cell in a place, without the place's number from 1; null where all look alike.</param>
internal sealed class TreasureChain(BaseUIForm form, int number, SceneObject parent, SceneObject[] places, string cell, string? skin = null)
{
    private const float MoveTime = 0.2f;

    private readonly List<EndlessTreasureItem> nodes = [];
    private IReadOnlyList<EndlessTreasureData> links = [];
    private bool moves;

    public int Number => number;

    public bool IsEmpty => nodes.Count == 0;

    public void Show()
    {
        Hide();
        links = ServiceMgr.Get<EndlessTreasureServices>().GetEndlessTreasureDataList(number) ?? [];
        for (int i = 0; i < Math.Min(links.Count, places.Length); i++) AddItem(i)?.EnterAnimation(0.08f * i + 0.05f);
        form.UpdateSortingLayer();
    }

    public void Hide()
    {
        // Touches are kept away from the moment in which a present is taken until the chain has moved up.
        if (moves || nodes.Exists(static node => node.IsTaken)) Free();
        foreach (var node in nodes) node.PutAway(cell);
        nodes.Clear();
    }

    public void MoveUp(Action whenEmpty)
    {
        moves = true;
        var taken = nodes[0];
        new Sequence(taken.Object).Append(taken.Object.ScaleTo(0, MoveTime)).Call(() =>
        {
            nodes.RemoveAt(0);
            taken.PutAway(cell);
            for (int i = 0; i < nodes.Count; i++)
            {
                SetSkin(nodes[i], i);
                nodes[i].Object.LocalMoveTo(places[i].LocalPosition, MoveTime).Ease(Ease.OutBack);
            }
            if (IsEmpty)
            {
                Free();
                whenEmpty();
                return;
            }
            nodes[0].Lead();
            new Sequence(parent).Interval(MoveTime).Call(Refill);
        });
    }

    private void Refill()
    {
        if (!moves) return;
        if (nodes.Count < links.Count) AddItem(nodes.Count)?.EnterAnimation(0);
        form.UpdateSortingLayer();
        Free();
    }

    private void Free()
    {
        moves = false;
        OccludeUIForm.Close(nameof(TreasureChain));
    }

    private EndlessTreasureItem? AddItem(int index)
    {
        if (ObjectPoolMgr.GetInstance().TakeTemplate(cell, parent, places[index].LocalPosition)?.Get<EndlessTreasureItem>() is not { } item) return null;
        nodes.Add(item);
        item.Init(number, links[index].id, locked: index > 0);
        SetSkin(item, index);
        return item;
    }

    private void SetSkin(EndlessTreasureItem item, int index)
    {
        if (skin is not null) item._BG.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"{skin}{index + 1}");
    }
}

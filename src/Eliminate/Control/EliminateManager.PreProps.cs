using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Specials that the host gives: before the level, from an event, for a video. They are placed when the board is next still.</summary>
public sealed partial class EliminateManager
{
    private List<EliminateItemType> preSendProps = [];
    private ActivityPropSendShowStyle activityPropSendShowStyle;
    private EliminateItemType[] activitySendProps = [];
    private int preSendPropCount;

    public void SetPreProps(PrePropType[]? preProps, bool watched, ActivityPropSendShowStyle style, PrePropType[]? activityProps)
    {
        (preSendProps, preSendPropCount, activityPropSendShowStyle, activitySendProps) = ([], 0, ActivityPropSendShowStyle.None, []);
        if (style != ActivityPropSendShowStyle.None && activityProps is { Length: > 0 })
        {
            activityPropSendShowStyle = style;
            activitySendProps = [.. PrePropTypeToItemType(activityProps)];
            preSendPropCount = activitySendProps.Length;
        }
        if (preProps is { Length: > 0 }) preSendProps = PrePropTypeToItemType(preProps);
        if (watched) preSendProps.AddRange(DrawVideoBonus());
        preSendProps = reactions!.SortPrePropTypes(preSendProps);
        preSendPropCount += preSendProps.Count;
    }

    private EliminateItemType[] DrawVideoBonus()
    {
        int draw = Scene.Random.Between(1, 90);
        return draw switch
        {
            <= 30 => [EliminateItemType.Bomb, EliminateItemType.Bomb],
            <= 60 => [EliminateItemType.Missle, draw % 2 == 0 ? EliminateItemType.Horizon : EliminateItemType.Vertical],
            _ => [EliminateItemType.Exchange],
        };
    }

    public List<EliminateItemType> PrePropTypeToItemType(PrePropType[] props)
    {
        var types = new List<EliminateItemType>();
        foreach (var prop in props)
            if (prop != PrePropType.None)
                types.Add(prop switch
                {
                    PrePropType.Bomb => EliminateItemType.Bomb,
                    PrePropType.Missle => EliminateItemType.Missle,
                    PrePropType.Exchange => EliminateItemType.Exchange,
                    _ => Scene.Random.Below(2) == 1 ? EliminateItemType.Horizon : EliminateItemType.Vertical,
                });
        return types;
    }

    /// <summary>Places what waits, if the board offers enough cells; colour balls keep a cell apart while they can.</summary>
    private bool SetPreProps(bool shouldDelay)
    {
        if (preSendPropCount == 0 || ShouldTutoral()) return false;
        if (rules!.GetCanGenerateGrids(preSendPropCount) is not { } found || found.Length < preSendPropCount) return false;

        var candidates = found.ToList();
        var nearBall = new HashSet<EliminateGrid>();
        foreach (var grid in Cells)
            if (grid.GetMatchItem()?.itemType == EliminateItemType.Exchange) KeepClear(grid);

        if (activityPropSendShowStyle != ActivityPropSendShowStyle.None)
        {
            var cells = Array.ConvertAll(activitySendProps, type => type == EliminateItemType.Exchange ? TakeForBall() : Take(candidates[0]));
            enableInteraction = false;
            reactions!.ActivitySendProp(activityPropSendShowStyle, activitySendProps, cells);
        }
        if (preSendProps.Count > 0)
        {
            var cells = new EliminateGrid?[preSendProps.Count];
            var aside = new List<EliminateGrid>();
            for (int i = 0; i < cells.Length; i++)
                if (preSendProps[i] == EliminateItemType.Exchange) cells[i] = TakeForBall();
                else aside.Add(Take(candidates[0]));
            for (int i = 0; i < cells.Length; i++)
            {
                if (cells[i] is not null) continue;
                int pick = Scene.Random.Below(aside.Count);
                cells[i] = aside[pick];
                aside.RemoveAt(pick);
            }
            reactions!.StartRoutine(reactions.SetPreProps(cells!, [.. preSendProps], silence: false));
        }
        (preSendPropCount, preSendProps, activityPropSendShowStyle, activitySendProps) = (0, [], ActivityPropSendShowStyle.None, []);
        return true;

        EliminateGrid Take(EliminateGrid grid)
        {
            candidates.Remove(grid);
            return grid;
        }

        EliminateGrid TakeForBall()
        {
            var grid = Take(candidates.Find(candidate => !nearBall.Contains(candidate)) ?? candidates[0]);
            KeepClear(grid);
            return grid;
        }

        void KeepClear(EliminateGrid grid)
        {
            nearBall.Add(grid);
            nearBall.UnionWith(EliminateGrid.Sides.Select(grid.Neighbor).OfType<EliminateGrid>());
        }
    }

    /// <summary>The basket's specials land on their cells.</summary>
    public void BasketPropToGrid(EliminateGrid missleGrid, EliminateGrid? bombGrid, EliminateGrid? exchangeGrid)
    {
        List<(EliminateGrid Cell, EliminateItemType Type)> props = [(missleGrid, EliminateItemType.Missle)];
        if (bombGrid is not null) props.Add((bombGrid, EliminateItemType.Bomb));
        if (exchangeGrid is not null) props.Add((exchangeGrid, EliminateItemType.Exchange));
        reactions!.StartRoutine(reactions.SetPreProps([.. props.Select(prop => prop.Cell)], [.. props.Select(prop => prop.Type)], silence: true));
    }

    /// <summary>With few moves left the host may offer a video for a special; it hears where on the screen the last one was made.</summary>
    public void TryOpenVideoPropChest(EliminateGrid syntheticGrid)
    {
        if (gamingUI is null || gamingUI.InteractionCountDown >= openVideoPropChestInteractionCountDown || isWin) return;
        var (page, place) = (currentPage, baseCamera!.WorldToScreen(syntheticGrid.Object.Position));
        Scene.Post(() => // the reaction that made the special is still running
        {
            if (currentPage == page) OpenVideoPropChest?.Invoke(place);
        });
    }

    public void VideoPropToGrid(PrePropType[] props, Vector2 startScreenPosition)
    {
        if (!isShowing) return;
        var types = PrePropTypeToItemType(props);
        if (isPageMove)
        {
            preSendProps.AddRange(types); // the cells in sight are leaving
            preSendPropCount += types.Count;
        }
        else if (rules!.GetCanGenerateGrids(types.Count) is { Length: > 0 } cells) reactions!.VideoPropToGrid(cells, [.. types], startScreenPosition);
    }
}

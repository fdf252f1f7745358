using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Specials that the host gives: before the level, from an event, for a video. They are placed when the board is next still.</summary>
public sealed partial class EliminateManager
{
    private List<EliminateItemType> preSendProps = [];
    private ActivityPropSendShowStyle activityPropSendShowStyle;
    private EliminateItemType[] activitySendProps = [];
    private int openVideoPropChestInteractionCountDown = 10;

    internal int preSendPropCount => preSendProps.Count + activitySendProps.Length;

    public void SetPreProps(PrePropType[]? preProps, bool watched, ActivityPropSendShowStyle style, PrePropType[]? activityProps)
    {
        ForgetPreProps();
        if (!isShowing) return; // the level did not start
        if (style != ActivityPropSendShowStyle.None && activityProps is { Length: > 0 })
        {
            activityPropSendShowStyle = style;
            activitySendProps = [.. PrePropTypeToItemType(activityProps)];
        }
        if (preProps is { Length: > 0 }) preSendProps = PrePropTypeToItemType(preProps);
        if (watched) preSendProps.AddRange(DrawVideoBonus());
        preSendProps = reactions!.SortPrePropTypes(preSendProps);
    }

    private void ForgetPreProps() => (preSendProps, activityPropSendShowStyle, activitySendProps) = ([], ActivityPropSendShowStyle.None, []);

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

    /// <summary>They come as soon as the board is still: nothing else should begin before.</summary>
    internal bool PresentsCome => PlacesForPresents() is not null;

    /// <summary>None when nothing waits, a lesson comes first or the board offers too few.</summary>
    private EliminateGrid[]? PlacesForPresents() =>
        preSendPropCount > 0 && !ShouldTutoral() && rules!.GetCanGenerateGrids(preSendPropCount) is { } found && found.Length >= preSendPropCount ? found : null;

    /// <summary>Places what waits; colour balls keep a cell apart while they can.</summary>
    private bool SetPreProps(bool shouldDelay)
    {
        if (PlacesForPresents() is not { } found) return false;

        var places = new PropPlaces([.. found], Cells);
        if (activityPropSendShowStyle != ActivityPropSendShowStyle.None)
        {
            enableInteraction = false;
            reactions!.ActivitySendProp(activityPropSendShowStyle, activitySendProps, Array.ConvertAll(activitySendProps, places.Take));
        }
        if (preSendProps.Count > 0)
        {
            var cells = preSendProps.ConvertAll(places.Take);
            var mixed = cells.Where((_, i) => preSendProps[i] != EliminateItemType.Exchange).ToList();
            for (int i = 0; i < cells.Count; i++)
                if (preSendProps[i] != EliminateItemType.Exchange) cells[i] = Scene.Random.TakeAny(mixed);
            reactions!.StartRoutine(reactions.SetPreProps([.. cells], [.. preSendProps], silence: false));
        }
        ForgetPreProps();
        return true;
    }

    /// <summary>Hands out the cells for specials, the best first. Colour balls keep a cell apart while they can.</summary>
    private sealed class PropPlaces(List<EliminateGrid> free, IEnumerable<EliminateGrid> board)
    {
        private readonly HashSet<EliminateGrid> nearBalls = [.. board.Where(cell => cell.GetMatchItem()?.itemType == EliminateItemType.Exchange).SelectMany(Around)];

        public EliminateGrid Take(EliminateItemType special)
        {
            bool isBall = special == EliminateItemType.Exchange;
            var taken = (isBall ? free.Find(cell => !nearBalls.Contains(cell)) : null) ?? free[0];
            free.Remove(taken);
            if (isBall) nearBalls.UnionWith(Around(taken));
            return taken;
        }

        private static IEnumerable<EliminateGrid> Around(EliminateGrid cell) => EliminateGrid.Sides.Select(cell.Neighbor).OfType<EliminateGrid>().Append(cell);
    }

    /// <summary>The basket's specials land on their cells.</summary>
    public void BasketPropToGrid(EliminateGrid? missleGrid, EliminateGrid? bombGrid, EliminateGrid? exchangeGrid)
    {
        (EliminateGrid? Cell, EliminateItemType Type)[] all =
            [(missleGrid, EliminateItemType.Missle), (bombGrid, EliminateItemType.Bomb), (exchangeGrid, EliminateItemType.Exchange)];
        var props = Array.FindAll(all, prop => prop.Cell is not null);
        reactions!.StartRoutine(reactions.SetPreProps(Array.ConvertAll(props, prop => prop.Cell!), Array.ConvertAll(props, prop => prop.Type), silence: true));
    }

    /// <summary>With few moves left the host may offer a video for a special; it hears where on the screen the last one was made.</summary>
    public void TryOpenVideoPropChest(EliminateGrid syntheticGrid)
    {
        if (State.Moves >= openVideoPropChestInteractionCountDown || isWin) return;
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
        if (isPageMove) preSendProps.AddRange(types); // the cells in sight are leaving
        else if (rules!.GetCanGenerateGrids(types.Count) is { Length: > 0 } cells) reactions!.VideoPropToGrid(cells, [.. types], startScreenPosition);
    }
}

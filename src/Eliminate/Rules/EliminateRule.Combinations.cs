/*
 * Decides which reaction two swapped pieces or a tapped one set off. Combine looks for a pair
 * first, then for the tapped or target piece alone, then for its partner alone. ChooseColour comes
 * last, since it fills in the colour a ball clears and can still cancel the reaction.
 * GetGridsMaxMatchType supplies that colour from the current board when no partner decides it.
 */
using Engine;
using static EliminateModule.EliminateItemType;
using static EliminateModule.EliminateReactType;

namespace EliminateModule;

/// <summary>What specials set off, alone and in pairs.</summary>
public sealed partial class EliminateRule
{
    /// <summary>What a swap sets off besides matches, or a double tap on <paramref name="toItem"/>.</summary>
    public EliminateReactInfo Combine(EliminateItem? toItem, EliminateItem? fromItem)
    {
        var reaction = new EliminateReactInfo();
        // A missing or busy target piece ends it here, even if the partner is a special that could
        // go off alone.
        if (toItem is null || toItem.IsItemBusy()) return reaction;
        var to = toItem.GetItemType();
        // A busy partner counts as None, so it can't form a pair, but the target piece can still
        // go off by itself.
        var from = fromItem is null || fromItem.IsItemBusy() ? None : fromItem.GetItemType();

        if (Pair(to, from) is var pair and not none)
        {
            // A colour ball carries the reaction, else the type that comes first.
            bool toCarries = to == Exchange || (from != Exchange && to < from);
            (reaction.reactType, reaction.propItem, reaction.mixItem) = toCarries ? (pair, toItem, fromItem) : (pair, fromItem, toItem);
        }
        else if (Alone(to) is var alone and not none)
            (reaction.reactType, reaction.propItem, reaction.mixItem) = (alone, toItem, to == Exchange ? fromItem : null);
        else if (Alone(from) is var other and not none)
            (reaction.reactType, reaction.propItem, reaction.mixItem) = (other, fromItem, from == Exchange ? toItem : null);
        ChooseColour(reaction);
        return reaction;
    }

    /// <summary>
    /// Sorting the two first lets each pair be listed once: (Bomb, Missle) becomes (Missle, Bomb)
    /// and gives bombMissle. This rests on the enum order Missle, then Vertical and Horizon, then
    /// Bomb, then Exchange.
    /// </summary>
    private static EliminateReactType Pair(EliminateItemType one, EliminateItemType other) => (one < other ? (one, other) : (other, one)) switch
    {
        (Missle, Missle) => trippleMissle,
        (Missle, Vertical) => verticalMissle,
        (Missle, Horizon) => horizonMissle,
        (Missle, Bomb) => bombMissle,
        (Missle, Exchange) => missleBall,
        (Vertical or Horizon, Vertical or Horizon) => cross,
        (Vertical or Horizon, Bomb) => lineBomb,
        (Vertical or Horizon, Exchange) => lineBall,
        (Bomb, Bomb) => bigBomb,
        (Bomb, Exchange) => bombBall,
        (Exchange, Exchange) => ruinBall,
        _ => none,
    };

    private static EliminateReactType Alone(EliminateItemType special) => special switch
    {
        Missle => missle,
        Vertical => vertical,
        Horizon => horizon,
        Bomb => bomb,
        Exchange => exchangeBall,
        _ => none,
    };

    /// <summary>A colour ball takes its partner's colour, or the most frequent one when the partner has none to give.</summary>
    private void ChooseColour(EliminateReactInfo reaction)
    {
        switch (reaction.reactType)
        {
            case exchangeBall when reaction.mixItem is { } partner:
                var type = partner.GetItemType();
                // A partner that is neither a colour nor a mini-game piece cancels the reaction,
                // so the ball isn't spent on it.
                if (type.IsColour() || IsMiniGameItemType(type)) reaction.exchangeType = type;
                else reaction.reactType = none;
                break;
            case exchangeBall:
                reaction.exchangeType = GetGridsMaxMatchType();
                break;
            case missleBall or lineBall or bombBall:
                reaction.exchangeType = GetGridsMaxMatchType();
                // These pairs need a colour to work on, so without one on the board nothing goes
                // off.
                if (reaction.exchangeType == None) reaction.reactType = none;
                break;
        }
    }

    /// <summary>The colour with the most uncovered pieces; of several, the one met first from the bottom.</summary>
    public EliminateItemType GetGridsMaxMatchType()
    {
        if (manager.GetCurrentGrids() is not { } grids) return None;
        var types = ColoursOn(grids, stackalloc EliminateItemType[matchTypes.Length]);
        if (types.Length == 0)
        {
            Log.Error("【当前格子无可匹配元素，估计全被销毁了】");
            return None;
        }
        Span<int> counts = stackalloc int[matchTypes.Length];
        // Counts are kept by position in types, not by enum value. A covered piece is left out, so
        // a listed colour may end with 0.
        foreach (var grid in grids)
            if (grid?.GetMatchItem() is { } piece && types.IndexOf(piece.GetItemType()) is >= 0 and var type && grid.GetTopCoverItem() is null) counts[type]++;
        int most = 0;
        for (int i = 1; i < types.Length; i++)
            if (counts[i] > counts[most]) most = i;
        return types[most];
    }
}

/*
 * Judges by counting hits whether one reaction would clear the targets. ExistsClearingReaction
 * tries lines and neighbouring pairs wherever they lie, while ClearingMove tries only taps and
 * swaps that are open and returns the first that clears. Both need CanJudge to succeed first,
 * because it fills the maps of colours and specials that the trials read. Each trial starts with
 * Begin, gathers hits through AlmostChainReaction or HitColour and ends in AlmostJudge. FindPieces
 * doesn't reset its fields, so an instance serves one state of the board.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>
/// Tries reactions on maps of the board: it counts how often each cell would be hit, and judges from that whether every target piece
/// would go. What it can't foresee it takes for not done.
/// </summary>
internal sealed partial class Foresight(EliminateGrid?[,] grids, EliminateManager manager)
{
    private const int Height = CellSet.Height, Width = CellSet.Width;
    /// <summary>
    /// Marks a type of which one piece can bring several, so that no count of it is too low.
    /// </summary>
    private const int Unlimited = int.MaxValue;

    private EliminateItemType mostNormalType = Match1;
    private int mostNormalCount;
    /// <summary>
    /// One bit per cell, at h * Width + w, for the match pieces of mostNormalType.
    /// </summary>
    private UInt128 mostNormalGrids;
    private readonly EliminateItemType[] propGrids = new EliminateItemType[Height * Width];

    // The reaction that is tried.
    private int[] gridReactionCount = [];
    /// <summary>
    /// Starts as grassDone and grows with each cell that a reaction carrying grass passes.
    /// </summary>
    private UInt128 grassSpread;
    /// <summary>
    /// Cells whose special has had its turn. A further hit there still counts but sets nothing off,
    /// which is what ends the chain.
    /// </summary>
    private UInt128 reacted;
    private int missileCount;

    public bool ExistsClearingReaction() => CanJudge() && (LinesClear() || SwapsClear());

    /// <summary>The tap on a special, or else a swap of one, that clears them.</summary>
    /// <param name="swaps">Which pieces can be swapped, and to which sides.</param>
    public EliminateHintInfo? ClearingMove(SwapMap swaps)
    {
        var taps = new List<EliminateGrid>();
        var pairs = new List<(EliminateGrid From, EliminateGrid To)>();
        foreach (var cell in grids)
        {
            if (cell is null) continue;
            if (IsSpecial(cell) && cell.GetTopCoverItem() is null && cell.CanDoubleTap()) taps.Add(cell);
            // Two of the four sides are enough: each pair of neighbours is met once, from the
            // lower or left one or from its partner, but not from both.
            foreach (var side in (ReadOnlySpan<EliminateDirection>)[EliminateDirection.Up, EliminateDirection.Right])
                if (swaps[side].Has(cell) && cell.Neighbor(side) is { } from && (IsSpecial(cell) || IsSpecial(from))) pairs.Add((from, cell));
        }
        stacksFall = true;
        // Judging comes after the search for moves, so a board without a special to move skips it.
        if (taps.Count + pairs.Count == 0 || !CanJudge()) return null;
        if (taps.Find(TapClears) is { } tap) return new() { otherGrids = [tap] };
        int found = pairs.FindIndex(pair => SwapClears(pair.To.hIndex, pair.To.wIndex, pair.From.hIndex, pair.From.wIndex));
        return found < 0 ? null : new() { switchFromGrid = pairs[found].From, switchToGrid = pairs[found].To, otherGrids = [pairs[found].To] };

        static bool IsSpecial(EliminateGrid cell) => cell.GetMatchItem()?.GetItemType().IsSpecial() == true;
    }

    /// <summary>False where the board leaves open what becomes of a target.</summary>
    private bool CanJudge()
    {
        if (!EnoughOnBoard()) return false;
        FindPieces();
        return RegisterTargets();
    }

    /// <summary>Whether as many target pieces stand on the page as are still wanted.</summary>
    private bool EnoughOnBoard()
    {
        var targets = Array.ConvertAll(manager.State.Targets ?? [], target => target.Type);
        var counts = new Dictionary<EliminateItemType, int>();
        // Only wanted types get an entry, so TryGetValue below passes over all other pieces.
        foreach (var type in targets) counts[type] = 0;
        foreach (var grid in grids)
            foreach (var part in grid?.items ?? [])
            {
                if (part is null) continue;
                var type = Target((part.itemController ?? part).itemType);
                // Unlimited has to stay as it is: adding 1 to int.MaxValue would wrap to a
                // negative count and fail the comparison below.
                if (counts.TryGetValue(type, out int count)) counts[type] = count == Unlimited || Obstacles.Of(type).BringsSeveral ? Unlimited : count + 1;
            }
        // Targets that are foreseen by growing or by covers pass without a count. For the others,
        // 4 counted of 5 wanted gives false.
        return Array.TrueForAll(targets, type => Obstacles.Of(type).Foreseen is Foreseen.ByGrowing or Foreseen.ByCovers || counts[type] >= Wanted(type));
    }

    /// <summary>
    /// A type with its own PartsLeft is measured by what is left on the current page, the others by
    /// what the level still needs.
    /// </summary>
    private int Wanted(EliminateItemType type) => Obstacles.Of(type).PartsLeft?.Invoke(manager.GetCurrentPage()!) ?? manager.State.Needed(type);

    /// <summary>The target that a type counts for, if the level has it.</summary>
    private static EliminateItemType Target(EliminateItemType type)
    {
        type = Obstacles.CountedAs(type);
        return Obstacles.Of(type).PartOf is not None and var whole ? whole : type;
    }

    /// <summary>
    /// The counts take in items of every layer, but the bits only a cell's match piece, so
    /// mostNormalCount can exceed the bits in mostNormalGrids.
    /// </summary>
    private void FindPieces()
    {
        var colours = new UInt128[(int)Match6 + 1];
        int[] counts = new int[(int)Match6 + 1];
        foreach (var grid in grids)
        {
            if (grid is null) continue;
            foreach (var item in grid.items)
                if (item?.GetItemType() is >= Match1 and <= Match6 and var colour) counts[(int)colour]++;
            int cell = grid.hIndex * Width + grid.wIndex;
            switch (grid.GetMatchItem()?.GetItemType())
            {
                case >= Match1 and <= Match6 and var colour: colours[(int)colour] |= UInt128.One << cell; break;
                case >= Missle and <= Exchange and var special: propGrids[cell] = special; break;
            }
        }
        // Only a higher count replaces the leader, so with 7 of Match2 and 7 of Match4, Match2
        // stays.
        for (int colour = (int)Match1; colour <= (int)Match6; colour++)
            if (counts[colour] > mostNormalCount) (mostNormalType, mostNormalCount) = ((EliminateItemType)colour, counts[colour]);
        mostNormalGrids = colours[(int)mostNormalType];
    }

    /// <summary>As if a special cleared a whole row or column, wherever the next one may come from.</summary>
    private bool LinesClear()
    {
        for (int h = 0; h < Height; h++)
            if (LineClears(h, h + 1, 0, Width)) return true;
        for (int w = 0; w < Width; w++)
            if (LineClears(0, Height, w, w + 1)) return true;
        return false;
    }

    /// <summary>
    /// Lower bounds are included, upper ones are not: row 3 is (3, 4, 0, Width). Grass in one cell
    /// of the line is enough for the whole line to carry it, so it is looked up before the reaction
    /// starts.
    /// </summary>
    private bool LineClears(int boundHDown, int boundHUp, int boundWLeft, int boundWRight)
    {
        Begin();
        bool existGrass = false;
        for (int h = boundHDown; h < boundHUp; h++)
            for (int w = boundWLeft; w < boundWRight; w++) existGrass |= grassDone.Has(h, w);
        AlmostChainReaction(boundHDown, boundHUp, boundWLeft, boundWRight, existGrass);
        return AlmostJudge();
    }

    private void Begin() => (gridReactionCount, grassSpread, reacted, missileCount) = (new int[Height * Width], grassDone, 0, 0);

    /// <summary>A colour ball takes its colour from its partner, so nobody is told to tap it.</summary>
    private bool TapClears(EliminateGrid cell)
    {
        var (h, w) = (cell.hIndex, cell.wIndex);
        if (propGrids[h * Width + w] == Exchange) return false;
        Begin();
        AlmostChainReaction(h, h + 1, w, w + 1, grassDone.Has(h, w));
        // A Horizon is hit once by the 1x1 rectangle and once by its own row, which makes 2, and 1
        // is left. A Missle goes from 1 to 0.
        gridReactionCount[h * Width + w]--; // the finger is no hit
        return AlmostJudge();
    }

    private bool SwapsClear()
    {
        for (int h = 0; h < Height; h++)
            for (int w = 0; w < Width; w++)
                if (SwapClears(h, w, h + 1, w) || SwapClears(h, w, h, w + 1)) return true;
        return false;
    }

    private bool SwapClears(int h, int w, int otherH, int otherW)
    {
        // The loops in SwapsClear run over the upper and right edge, and such pairs end here,
        // before the array is read.
        if (otherH >= Height || otherW >= Width || grids[h, w]?.GetMatchItem() is not { } piece || grids[otherH, otherW]?.GetMatchItem() is not { } other) return false;
        Begin();
        // Both specials are used up by the combination, so the chain must not set them off singly
        // as well.
        reacted = CellSet.Of(h, w) | CellSet.Of(otherH, otherW);
        bool existGrass = (grassDone & reacted) != 0;
        var reaction = manager.Combine(piece, other);
        switch (reaction.reactType)
        {
            case EliminateReactType.trippleMissle:
                missileCount = 3;
                break;
            case EliminateReactType.bigBomb:
                // Nine by nine cells around the first piece, cut at the edges: for h = 0 the rows
                // 0 to 4 are hit.
                AlmostChainReaction(h - 4, h + 5, w - 4, w + 5, existGrass);
                break;
            case EliminateReactType.lineBomb:
                // Three full columns first, then the three rows only to their left and right, so
                // that the crossing is hit once. For w = 4 that is columns 3 to 5, then 0 to 2,
                // then 6 onwards.
                AlmostChainReaction(0, Height, w - 1, w + 2, existGrass);
                AlmostChainReaction(h - 1, h + 2, 0, w - 1, existGrass);
                AlmostChainReaction(h - 1, h + 2, w + 2, Width, existGrass);
                break;
            case EliminateReactType.exchangeBall:
                HitColour(reaction.exchangeType, existGrass);
                break;
            case EliminateReactType.missleBall:
                missileCount = mostNormalCount;
                HitColour(mostNormalType, existGrass);
                break;
            case EliminateReactType.ruinBall or EliminateReactType.lineBall or EliminateReactType.bombBall:
                AlmostChainReaction(0, Height, 0, Width, existGrass);
                break;
            // Plain matches, single specials other than the colour ball, and pairs such as cross
            // are not tried out and count as not clearing.
            default:
                return false;
        }
        return AlmostJudge();
    }

    /// <summary>
    /// Adds one hit per cell that targetTypeGrids gives this colour. It sets off no specials and
    /// leaves reacted alone.
    /// </summary>
    private void HitColour(EliminateItemType colour, bool existGrass)
    {
        for (int cell = 0; cell < targetTypeGrids.Length; cell++)
        {
            if (targetTypeGrids[cell] != colour) continue;
            gridReactionCount[cell]++;
            if (existGrass) grassSpread |= UInt128.One << cell;
        }
    }

    /// <summary>Hits each cell of a rectangle once, and then what the specials in it reach.</summary>
    private void AlmostChainReaction(int boundHDown, int boundHUp, int boundWLeft, int boundWRight, bool existGrass)
    {
        // Specials wait here until the whole rectangle is hit and marked, so they can't set off
        // one another's cells in it again.
        var fired = new List<(int HDown, int HUp, int WLeft, int WRight, bool Grass)>();
        for (int h = Math.Max(boundHDown, 0); h < Math.Min(boundHUp, Height); h++)
            for (int w = Math.Max(boundWLeft, 0); w < Math.Min(boundWRight, Width); w++)
            {
                int cell = h * Width + w;
                if (existGrass) grassSpread |= CellSet.Of(h, w);
                gridReactionCount[cell]++;
                if (reacted.Has(cell)) continue;
                reacted |= CellSet.Of(h, w);
                // Read after the spread above, so a special carries grass on if its reaction
                // brought it or its own cell had it.
                bool grass = grassSpread.Has(cell);
                switch (propGrids[cell])
                {
                    case Missle: missileCount++; break;
                    case Vertical: fired.Add((0, Height, w, w + 1, grass)); break;
                    case Horizon: fired.Add((h, h + 1, 0, Width, grass)); break;
                    case Bomb: fired.Add((h - 2, h + 3, w - 2, w + 3, grass)); break;
                    case Exchange:
                        // A ball caught in a chain has no partner, so it hits the most frequent
                        // colour. The loop empties a copy of the bits.
                        for (var hit = mostNormalGrids; hit != 0;) gridReactionCount[hit.TakeFirst()]++;
                        break;
                }
            }
        // A Bomb at row 2, column 1 reaches rows 0 to 4 and columns 0 to 3, as column -1 is cut
        // off. Each cell enters reacted once, so the recursion ends.
        foreach (var (hDown, hUp, wLeft, wRight, grass) in fired) AlmostChainReaction(hDown, hUp, wLeft, wRight, grass);
    }
}

namespace Levels.Playing;

/// <summary>Plays as somebody does who knows the game but looks no further than one move. Levels get their moves by one who overlooks half of them.</summary>
/// <param name="overlooks">The share of the moves that it doesn't see, from 0 to 1.</param>
internal sealed class GoodPlayer(int seed, double overlooks = 0) : Player(seed)
{
    private const double Overlooked = 1000; // taken only when nothing else is left

    public override Move? Choose(LevelInPlay game)
    {
        var view = new BoardView(game);
        Move? best = null;
        double bestWorth = double.MinValue;
        foreach (var move in Allowed(game))
        {
            if (!view.DoesSomething(move)) continue;
            double worth = view.Worth(move) + Dice.Unit();
            if (overlooks > 0 && Dice.Unit() < overlooks) worth -= Overlooked;
            if (worth > bestWorth) (best, bestWorth) = (move, worth);
        }
        return best;
    }
}

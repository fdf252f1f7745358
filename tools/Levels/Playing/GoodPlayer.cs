using EliminateModule;

namespace Levels.Playing;

/// <summary>Plays as somebody does who knows the game but looks no further than one move: the levels are tuned to it.</summary>
internal sealed class GoodPlayer(int seed) : Player(seed)
{
    public override Move? Choose(LevelInPlay game)
    {
        var view = new BoardView(game);
        Move? best = null;
        double bestWorth = double.MinValue;
        foreach (var move in Allowed(game))
        {
            if (!view.DoesSomething(move)) continue;
            double worth = view.Worth(move) + Dice.Unit();
            if (worth > bestWorth) (best, bestWorth) = (move, worth);
        }
        return best;
    }
}

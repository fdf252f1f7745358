namespace Levels.Playing;

/// <summary>Tries anything the board allows; now and then also swaps that do nothing.</summary>
internal sealed class RandomPlayer(int seed) : Player(seed)
{
    public override Move? Choose(LevelInPlay game)
    {
        var view = new BoardView(game);
        var moves = Allowed(game).ToList();
        var useful = moves.FindAll(view.DoesSomething);
        if (useful.Count > 0 && Dice.Below(10) > 0) moves = useful;
        if (moves.Count == 0) return null;
        var move = Dice.Pick(moves);
        return move.To is not null && Dice.Below(2) == 0 ? new(move.To, move.From) : move;
    }
}

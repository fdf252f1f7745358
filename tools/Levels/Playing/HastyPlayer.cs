namespace Levels.Playing;

/// <summary>Takes any move that does something: who wins a level with it won it by luck.</summary>
internal sealed class HastyPlayer(int seed) : Player(seed)
{
    public override Move? Choose(LevelInPlay game)
    {
        var view = new BoardView(game);
        var moves = Allowed(game).Where(view.DoesSomething).ToList();
        return moves.Count == 0 ? null : Dice.Pick(moves);
    }
}

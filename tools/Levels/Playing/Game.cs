using Engine;
using EliminateModule;

namespace Levels.Playing;

/// <summary>One whole game by an automatic player. It throws when the board breaks a promise.</summary>
/// <param name="level">From 1.</param>
/// <param name="seed">Of the board and of the player.</param>
/// <param name="good">Or a random player.</param>
/// <param name="moreMoves">Than the level gives; then it is over when the targets are met.</param>
/// <param name="strategy">How the board leans, and how much.</param>
/// <param name="beginner">A good player who sees one move in four.</param>
/// <param name="text">Another level than that of the book.</param>
internal sealed class Game(int level, int seed, bool good, int moreMoves = 0, (DynamicStrategy, int) strategy = default, bool beginner = false, string? text = null)
{
    private const int MostMoves = 1000;

    public int Level => level;

    public int Seed => seed;

    public bool IsGood => good;

    public (DynamicStrategy Kind, int Level) Strategy => strategy;

    /// <summary>Every second random player doesn't wait for the board.</summary>
    public bool IsHasty => !good && seed % 2 == 0;

    public int Moves { get; private set; }

    public int MovesLeft { get; private set; }

    public int Score { get; private set; }

    public int Stars { get; private set; }

    /// <summary>What a win is worth to the player.</summary>
    public int Coins { get; private set; }

    public bool Won { get; private set; }

    public long Steps { get; private set; }

    public int LongestWait { get; private set; }

    /// <summary>The share of the cells that waited for a piece in vain, before each move that the board was still for.</summary>
    public List<double> Empty { get; } = [];

    /// <summary>What became of the specials that the strategy wished for.</summary>
    public EliminateStrategyGeneratePropInforItem[] Wishes { get; private set; } = [];

    /// <summary>The last move, for a report.</summary>
    public string LastMove { get; private set; } = "none";

    /// <summary>What the board was after each move.</summary>
    public List<ulong> Digests { get; } = [];

    /// <param name="watch">Told of the level in play before each move; the move follows in <see cref="LastMove"/>.</param>
    /// <param name="begun">Told of the level before its first step.</param>
    /// <param name="prepare">Gets the scene before anything is in it.</param>
    public Game Play(Action<LevelInPlay, Move>? watch = null, Action<LevelInPlay>? begun = null, Action<Scene>? prepare = null)
    {
        using var game = text is null
            ? new LevelInPlay(level, seed, attempt: good ? 1 : 2, prepare, strategy) { SkipsBonusTime = moreMoves > 0 }
            : new LevelInPlay(text, seed, prepare);
        game.Board.AddSteps(moreMoves);
        begun?.Invoke(game);
        var haste = new RandomSource((ulong)seed);
        if (!good) game.Board.SetPreProps([PrePropType.Bomb, PrePropType.Line, PrePropType.Missle, PrePropType.Exchange], seed % 3 == 0, ActivityPropSendShowStyle.None, null);
        Player player = good ? new GoodPlayer(seed, beginner ? 0.75 : 0) : new RandomPlayer(seed);
        game.Settle();
        while (!game.HasEnded)
        {
            if (game.IsWaiting)
            {
                game.Learn();
                if (game.HasEnded) break;
                Check(game);
                Empty.Add((double)game.Cells.Count(cell => cell.CanFallTo(EliminateLayer.Middle)) / game.Cells.Count());
            }
            if (!good && haste.Below(8) == 0) UseHelp(game, haste);
            if (player.Choose(game) is not { } move)
            {
                game.Step(); // in which the board tells that it has no room for a move
                if (game is { IsWaiting: true, HasEnded: false }) throw new PlayFault($"{Hint(game)}:\n{BoardReport.Busy(game)}");
                game.Settle();
                continue;
            }
            LastMove = $"{++Moves}: {move}";
            watch?.Invoke(game, move);
            game.Touch(move);
            if (!IsHasty || haste.Below(5) == 0) game.Settle();
            else game.Step(haste.Below(60));
            Digests.Add(game.Digest());
            if (Moves > MostMoves) throw new PlayFault("the game never ends");
        }
        End(game);
        return this;
    }

    /// <summary>A prop, on any cell if it needs one, or a present of specials.</summary>
    private void UseHelp(LevelInPlay game, RandomSource dice)
    {
        foreach (var type in Enum.GetValues<PropType>()) game.Board.ChangePropCount(type, 9, 0);
        var bar = game.Manager.gamingUI!;
        (string Name, Action Use)[] helps =
        [
            ("hammer", bar.OnHammerClicked),
            ("row", bar.OnHorizonClicked),
            ("column", bar.OnVerticalClicked),
            ("shuffle", bar.OnShuffleClicked),
            ("present", () => game.Board.PresentVideoProp([PrePropType.Bomb, PrePropType.Exchange], new(500, 500))),
        ];
        var help = dice.Pick(helps);
        help.Use();
        LastMove = $"{Moves}: {help.Name}";
        if (game.Manager.IsUIPropSelected())
        {
            var cell = dice.Pick(game.Cells.ToList());
            LastMove += $" on {Move.Place(cell)}";
            game.Touch(new(cell, null));
        }
        if (!IsHasty || dice.Below(3) == 0) game.Settle();
        else game.Step(dice.Below(90));
    }

    /// <summary>Why a player has nothing to do: its own fault or the board's.</summary>
    public static string Hint(LevelInPlay game) => game.Manager.rules!.FindMostHint() is not { } hint ? "no move is left and nothing is reshuffled"
        : $"the player finds no move, but the board would show {new Move(hint.switchFromGrid ?? hint.otherGrids![0], hint.switchToGrid)}";

    private void End(LevelInPlay game)
    {
        LongestWait = game.LongestWait;
        (Won, Steps, MovesLeft) = (game.Heard.BonusTimes > 0, game.Scene.Clock.Steps, game.Board.GetInteractionLeftCount());
        game.Board.Score(out _, out int score, out int stars);
        (Score, Stars, Coins) = (score, stars, game.Heard.Coins);
        Wishes = game.Board.GetDynamicStrategyPropExcuteState();
        if (game.SkipsBonusTime) return;
        game.Step(120); // nothing may be told twice
        var heard = game.Heard;
        if ((heard.Wins, heard.BonusTimes, heard.Losses, heard.TooManyReshuffles) is not ((1, 1, 0, 0) or (0, 0, 1, 0) or (0, 0, 0, 1)))
            throw new PlayFault($"the host heard of {heard.BonusTimes} bonus times, {heard.Wins} wins, {heard.Losses} losses and {heard.TooManyReshuffles} times of too many reshuffles");
        // The end of the winning move comes with the win.
        if (heard.Moves != game.Board.GetInteractionUsedCount()) throw new PlayFault($"{game.Board.GetInteractionUsedCount()} moves were spent, and {heard.Moves} ended");
    }

    private static void Check(LevelInPlay game)
    {
        if (BoardReport.Faults(game) is { Count: > 0 } faults) throw new PlayFault($"{string.Join('\n', faults)}\n{BoardReport.Drawing(game)}");
        if (game.Heard.Moves != game.Board.GetInteractionUsedCount()) throw new PlayFault($"{game.Board.GetInteractionUsedCount()} moves were spent, and {game.Heard.Moves} ended");
    }
}

/*
 * Shows whole levels at several moments, either by number or from a file. For each level Run hands
 * Moments a callback that sets up the board, opens the level and starts routines on it; Moments
 * then steps the scene and takes the pictures. Change alters the moves and targets once the board
 * is ready, and Play goes on making moves for as long as the scene is stepped.
 */
using Engine;
using EliminateModule;
using MatchGame;
using UIFramework;

// Whole levels, also in the middle of things.
static class LevelSheet
{
    const float Ready = 1.4f; // when the board takes its first move

    public static void Run(Arguments arguments)
    {
        // With a stage the width comes from the screen, so the units given here play no part.
        using var moments = new Moments(arguments, units: 0, frames: 1, stage: true);
        bool grey = arguments.Flag("--grey"), again = arguments.Flag("--again"), win = arguments.Flag("--win"), play = arguments.Flag("--play");
        // With --super, --hard isn't asked for and stays on the list, where Names rejects it: the
        // two exclude each other.
        var difficulty = arguments.Flag("--super") ? LevelDifficulty.SuperHard : arguments.Flag("--hard") ? LevelDifficulty.Hard : LevelDifficulty.Normal;
        // The largest number means that --moves wasn't given, and Change then leaves the moves
        // alone.
        int moves = arguments.Option("--moves", int.MaxValue);
        var touches = new Touches(arguments);
        var names = arguments.Names(2);
        var times = moments.Times(2);
        var sheet = moments.Sheet(times.Length);
        foreach (string level in names.SkipLast(1))
            moments.Add(sheet, Path.GetFileNameWithoutExtension(level), times, scene =>
            {
                var board = Eliminate.instance;
                board.InitialEliminate(null);
                board.AddGetLocalizationTextEvent(LanguageMgr.GetInstance().GetLanguageStr);
                bool drawn = File.Exists(level);
                // A .level file is passed on as it stands; any other file is read as a drawing and
                // turned into level text.
                if (drawn) board.SetLoadLevelABData(_ => level.EndsWith(".level") ? File.ReadAllText(level) : Arguments.Read("drawing", level, static file => Draw(File.ReadAllLines(file))));
                bool numbered = int.TryParse(level, out int number);
                board.SetBackground(LevelPlaces.Behind(number, difficulty));
                // A name that is neither a number nor a file fails before the board is asked. A
                // drawn level is shown with what TryParse left in number, which is 0 for a name
                // such as jam.txt.
                if ((!numbered && !drawn) || board.Show(number, again ? 2 : 1, difficulty) != LoadingState.OK)
                    throw new UsageException($"there is no level {level}");
                var player = touches.Begin(scene);
                player.StartRoutine(Change(board, moves, win));
                if (play) player.StartRoutine(Play(board.GetManager()));
            });
        sheet.Save(names[^1], grey);
    }

    // The board as tests draw it, after lines such as "j = Random Jam" for characters of its own.
    static string Draw(string[] lines)
    {
        // Lines with = are the legend and all others the board. From "j = Random Jam" comes the
        // character j with the two types Random and Jam.
        var legend = lines.Where(line => line.Contains('=')).Select(line => line.Split('=', StringSplitOptions.TrimEntries));
        return new LevelBuilder(30).Target(EliminateItemType.Match1, 30).Page(string.Join('\n', lines.Where(line => !line.Contains('='))), page =>
        {
            foreach (var entry in legend) page.Legend(entry[0][0], Array.ConvertAll(entry[1].Split(' '), Enum.Parse<EliminateItemType>));
        }).ToText();
    }

    static IEnumerator<Wait> Change(Eliminate board, int moves, bool win)
    {
        yield return Wait.Seconds(Ready);
        // AddSteps takes a difference: with 20 moves left and 3 wanted it gets -17.
        if (moves != int.MaxValue) board.AddSteps(moves - board.GetCurrentStepCount());
        if (!win) yield break;
        // Each target is changed by the negative of its own count, so one that stands at 12 gets
        // -12.
        foreach (var type in board.GetManager().gamingUI!.GetTargetItemTypes()!)
            board.GetManager().FreshTarget(type, -board.GetManager().TargetCount(type, true), false);
    }

    // The move that the board would show, and every special that lies about by itself.
    static IEnumerator<Wait> Play(EliminateManager board)
    {
        for (; ; )
        {
            // Waiting comes first in the loop, so that the continue below also lets time pass
            // instead of spinning within one step.
            yield return Wait.Seconds(0.2f);
            if (!board.IsPlayersTurn() || board.ShouldTutoral()) continue;
            var hint = board.rules!.FindMostHint() ?? board.rules.FindHintWithHeldPieces();
            // A swap goes before a tap; a special is tapped only when no hint names both of its
            // grids.
            if (hint?.switchFromGrid is { } from && hint.switchToGrid is { } to) board.TrySwitch(from, to, false);
            else if (board.GetCurrentGrids()!.OfType<EliminateGrid>().FirstOrDefault(grid => grid.CanDoubleTap()) is { } special) board.TryDoubleTap(special);
        }
    }
}

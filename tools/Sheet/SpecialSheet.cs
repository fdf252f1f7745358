using EliminateModule;

// Specials from the swap or tap on, on a board that is full of other pieces.
static class SpecialSheet
{
    const float Ready = 1.6f; // when the board takes its first move

    // A pair by its characters in a drawn board, as "hb"; the first is dragged onto the second. A single one is tapped.
    public static void Run(Arguments arguments)
    {
        using var moments = new Moments(arguments, units: 0, frames: 10, stage: true);
        bool grey = arguments.Flag("--grey");
        var names = arguments.Names(2);
        var times = moments.Times(2);
        var sheet = moments.Sheet(times.Length);
        foreach (string specials in names.SkipLast(1))
            moments.Add(sheet, specials, times, scene =>
            {
                if (specials.Length is < 1 or > 2) throw new UsageException($"'{specials}' is neither a special nor a pair");
                string level = Arguments.Read("special", specials, static specials => new LevelBuilder(20).Target(EliminateItemType.Match1, 99).Page($"""
                    121212121
                    343434343
                    121212121
                    343534343
                    5252{specials.PadRight(2, '5')}525
                    343434343
                    121212121
                    343434343
                    121212121
                    """, page => page.Spawn(EliminateItemType.Match1, EliminateItemType.Match2, EliminateItemType.Match3, EliminateItemType.Match4, EliminateItemType.Match5)).ToText());
                var board = Eliminate.instance;
                board.InitialEliminate(null);
                board.SetLoadLevelABData(_ => level);
                if (board.Show(1, 2, LevelDifficulty.Normal) != LoadingState.OK) throw new UsageException($"no board can be drawn with '{specials}'");
                for (int steps = 0; steps < Ready * 60; steps++) scene.Step();
                var manager = board.GetManager();
                var grids = manager.GetCurrentGrids()!;
                if (specials.Length == 1) manager.TryDoubleTap(grids[4, 4]!);
                else manager.TrySwitch(grids[4, 4]!, grids[4, 5]!, false);
            });
        sheet.Save(names[^1], grey);
    }
}

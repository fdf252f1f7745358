/*
 * Plays the main levels one after another with random moves and checks that each ends exactly once
 * and does not hang. Play steps the scene, watches for a standstill and checks the cells at rest;
 * now and then it lets Act make one move. The scene is seeded with the level's number, and Act
 * draws from that same source of chance.
 */
using Engine;

namespace EliminateModule.Tests;

/// <summary>Whole levels with all their parts, played at random and without waiting for the board.</summary>
public class HastyPlayTests
{
    /// <summary>
    /// Both limits count steps, at sixty to the second: ten minutes for a level, and forty seconds
    /// without the board coming to rest.
    /// </summary>
    private const int LongestLevel = 10 * 60 * 60;
    private const int LongestMove = 40 * 60;

    private static readonly Assets assets = new();

    [Fact]
    public void Every_level_ends_and_holds_nothing_back()
    {
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        // Stops at the first number without a level, so levels after a gap in the numbering would
        // not be played.
        for (int level = 1; assets.Has<string>($"eliminate/level/main/{level}"); level++) Play(level);
    }

    private static void Play(int level)
    {
        var scene = new Scene(level) { Assets = assets };
        var board = Eliminate.instance;
        board.InitialEliminate(null);
        int ended = 0, busy = 0;
        // Winning and losing raise the same counter, so the final check for 1 also catches a level
        // that ends twice or both ways.
        board.AddGameWinnedEvent(_ => ended++);
        board.AddGameLosedEvent((_, _) => ended++);
        Assert.Equal(LoadingState.OK, board.Show(level, 2, LevelDifficulty.Normal));
        var manager = board.GetManager();
        for (int step = 0; ended == 0; step++)
        {
            Assert.True(step < LongestLevel && busy < LongestMove, $"Level {level} hangs.");
            scene.Step();
            // The opening, a change of page and the celebration of a win leave busy as it is,
            // though they still count towards LongestLevel.
            if (manager.isWin || manager.isPageMove || manager.startForbidCountDown > 0) continue;
            busy = manager.lastStateIsIdle ? 0 : busy + 1;
            var cells = manager.GetCurrentGrids()!.OfType<EliminateGrid>().ToList();
            // Only a board truly at rest is checked: a lock left on a cell, or a piece left hidden
            // or shining, would mean that something was not given back.
            if (busy == 0 && !manager.mover!.IsSomethingFalling(false) && !manager.IsRefreshing())
                Assert.All(cells, cell => Assert.True(cell.MissleLockCount() == 0 && cell.GetMatchItem() is null or { exchangeShine: false, Object.ActiveSelf: true }));
            // Every 17th step, whether or not pieces still move.
            if (step % 17 == 0 && manager.GetInteractionCountDown() > 0 && !manager.State.IsAsGoodAsWon) Act(manager, cells, scene.Random);
        }
        // One more second, in which a second ending would still be counted.
        for (int i = 0; i < 60; i++) scene.Step();
        Assert.Equal(1, ended);
        board.Close();
        scene.Step();
    }

    private static void Act(EliminateManager manager, List<EliminateGrid> cells, RandomSource random)
    {
        // One idle turn in twelve goes to a booster. A hammer drawn for a cell it may not hit does
        // nothing that turn.
        if (manager.lastStateIsIdle && random.Below(12) == 0)
        {
            var cell = random.Pick(cells);
            int booster = random.Below(4);
            if (booster == 0 && manager.CanHammerHit(cell)) manager.HammerButtonEvent(cell);
            else if (booster == 1) manager.HorizonButtonEvent(cell, null);
            else if (booster == 2) manager.VerticalButtonEvent(cell, null);
            else if (booster == 3) manager.ShuffleButtonEvent();
            return;
        }
        // Pieces that react without a partner, which Combine tells when given null as the second.
        var specials = cells.FindAll(cell => cell.CanSwitch() && manager.Combine(cell.GetMatchItem(), null).reactType != EliminateReactType.none);
        if (specials.Count > 0 && random.Below(2) == 0)
        {
            var special = random.Pick(specials);
            var partners = cells.FindAll(cell => manager.IsSwitch(special, cell));
            if (partners.Count > 0 && random.Below(2) == 0) manager.TrySwitch(special, random.Pick(partners), false);
            else manager.TryDoubleTap(special);
        }
        else if (manager.rules!.FindMostHint() is { switchFromGrid: { } from, switchToGrid: { } to }) manager.TrySwitch(from, to, false);
    }
}

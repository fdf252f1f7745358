/*
 * Checks the levels of the book and the tools that design and judge them. Some tests walk
 * LevelBook.Levels and hold each level against the assets, the game's own matching rules or games
 * played through LevelInPlay. Others build small levels with LevelBuilder or PictureLevel and
 * expect LevelCheck, Publishing or the drawing reader to name a certain fault. The tests that loop
 * over the book collect their findings and assert at the end, so that one run shows each level
 * that fails.
 */
using Engine;
using Levels;
using Levels.Judging;
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class LevelBookTests
{
    [Fact]
    public void EveryLevelCanBePlayedAndStandsInTheAssets()
    {
        Assert.Equal(LevelBook.Levels.Select(level => level.Idea), LevelBook.Designs.Select(design => design.Idea)); // each where its number lets one look for it
        var assets = new Assets();
        // Where they differ, run tools/Levels again.
        Assert.All(LevelBook.Levels.Index(), level => Assert.Equal(level.Item.Text, assets.Load<string>($"eliminate/level/main/{level.Index + 1}")));
        // The levels are checked in parallel, so the order of the listed faults can differ between
        // runs. Each one carries its level's idea to be found by.
        Assert.Empty(LevelBook.Levels.AsParallel().SelectMany(level => level.Faults.Select(fault => $"{level.Idea}: {fault}")));
    }

    [Fact]
    public void WhatPlayersGetToKnowComesBack() => Assert.Empty(Variety.Faults(LevelBook.Levels));

    /// <summary>The check has small rules of its own, to judge many boards quickly. These are the game's, which show no covered piece.</summary>
    [Fact]
    public void EveryPageStartsWithoutAMatchAndWithAMoveToShow()
    {
        var faults = new List<string>();
        foreach (var (index, design) in LevelBook.Levels.Index())
            foreach (var level in EliminateLevelCoverData.ToCoverData(design.Text)!.subLevels)
                for (int page = 0; page < level.pages.Length; page++)
                    for (int seed = 0; seed < 3; seed++)
                    {
                        // A page is dealt from three seeds, since a start that is good for one
                        // seed may hold a match or lack a move for another.
                        var board = new TestBoard(level, seed, page);
                        if (board.Rules.MatchSynthetic(false).Count > 0) faults.Add($"Level {index + 1}, page {page} starts with a match:\n{board}");
                        if (board.Rules.FindMostHint() is null) faults.Add($"Level {index + 1}, page {page} starts with no move to show:\n{board}");
                    }
        Assert.Empty(faults);
    }

    /// <summary>Later steps use what the first one made. The game leaves out those for which it has gone.</summary>
    [Fact]
    public void LessonsCanBeFollowedToTheirEnd()
    {
        string faults = "";
        foreach (var (index, design) in LevelBook.Levels.Index())
        {
            // Only the first page of the first variant is looked at. With fewer than two steps
            // there is no later step to lose.
            int steps = EliminateLevelCoverData.ToCoverData(design.Text)!.subLevels[0].pages[0].tutoralData.waves.Length;
            if (steps < 2) continue;
            // Declared outside the seed loop, so it adds up the steps of all ten games.
            int followed = 0;
            for (int seed = 1; seed <= 10; seed++)
            {
                using var game = new LevelInPlay(index + 1, seed, attempt: 1);
                // Steps count from 0, and the first one is left out here. A lesson of 3 steps must
                // therefore report steps 1 and 2 in each of ten games, 20 in all.
                game.Board.AddOnTutoralFinishEvent(step => followed += step > 0 ? 1 : 0);
                game.Settle();
                game.Learn();
            }
            faults += followed == 10 * (steps - 1) ? "" : $"Level {index + 1}: {followed} further steps in ten lessons of {steps}\n";
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void TheFirstColourBallCollectsWhatItsLevelWants() => Assert.All(Enumerable.Range(1, 10), seed =>
    {
        using var game = new LevelInPlay(5, seed, attempt: 1);
        game.Settle();
        // The lesson's own hint is played, so the next hint shows what it makes of the resulting
        // board: an Exchange to be swapped with a Match2, which must also be a target of the
        // level.
        var makesBall = game.Manager.tutoral!.TutoralHintInfo()!;
        game.Play(new(makesBall.switchFromGrid!, makesBall.switchToGrid));
        var usesBall = game.Manager.tutoral.TutoralHintInfo()!;
        Assert.Equal([Exchange, Match2], [usesBall.switchFromGrid!.GetMatchItem()!.itemType, usesBall.switchToGrid!.GetMatchItem()!.itemType]);
        Assert.True(game.Manager.IsTarget(Match2));
    });

    /// <summary>Where no first move hits what a lesson speaks of, it only tells.</summary>
    [Theory]
    [InlineData("c...\n....\n....", true)]
    [InlineData("c...\n....\n....\nwwww", true, ".>>>\n>>>>\n>>>>\n....")] // pieces match on a belt as elsewhere
    [InlineData("cccc\nwwww\n....\n....", false)]
    [InlineData("cccc\niiii\n....\n....", false)] // what is frozen matches, but hits nothing beside it
    public void ALessonAsksForAMoveThatHitsWhatItSpeaksOf(string drawing, bool asks, string belts = "....")
    {
        // The drawing reader refuses a letter that the drawing lacks, so only the words in use are
        // passed on. "c...\n....\n...." leaves "4 c=coin".
        string filling = string.Join(' ', ((string[])["4", "c=coin", "w=crate1", "i=ice1"]).Where(word => word.Length == 1 || drawing.Contains(word[0])));
        var level = new LevelBuilder(10);
        PictureLevel.Design(drawing, filling, page => page.Belts(belts))(level, Curriculum.Of(Coin));
        var page = level.Build().pages[0];
        var lesson = Assert.Single(page.tutoralData.waves);
        // A lesson without cells to touch only tells, and then there is no line to look at.
        Assert.Equal(asks, lesson.interactGridsH.Length > 0);
        if (!asks) return;
        var line = lesson.showGridsH.Zip(lesson.showGridsW).Skip(1).Take(3); // after the piece that comes
        // One of the three matching cells must touch the coin along a row or column. A diagonal
        // neighbour is at distance 2 and doesn't count.
        Assert.Contains(line, place => page.grids.Any(cell => cell.items.Any(item => item.itemType == Coin) && Math.Abs(cell.hIndex - place.First) + Math.Abs(cell.wIndex - place.Second) == 1));
    }

    [Theory]
    [InlineData("111\n234", 0, "start with a match")]
    [InlineData("1234\n3412", 0, "start without a move")]
    [InlineData("1213\n2.32\n1..4", 3, "3 ObstacleFive to collect, but 0 are there")]
    public void TheCheckFindsWhatIsWrong(string board, int stones, string fault)
    {
        // Without stones the target is 0 Match1, so the expected fault comes from the drawing and
        // not from the target.
        var level = new LevelBuilder(10).Page(board, page => page.Spawn(Match1, Match2)).Target(stones > 0 ? ObstacleFive : Match1, stones);
        Assert.Contains(LevelCheck.FaultsOf(level.ToText()), found => found.Contains(fault));
    }

    [Fact]
    public void TheCheckFindsChestsThatNothingOpens()
    {
        var level = new LevelBuilder(10);
        // Pieces 1, 2, 3 and 5 fall, so the yellow chest lacks its Match4. The single finding
        // shows that the red one is not complained about.
        PictureLevel.Design("....\n....\nry..", "1235 r=red1 y=yellow1", null)(level, null);
        Assert.Equal("page 0: a chest opens for Match4 only, and none falls", Assert.Single(LevelCheck.FaultsOf(level.ToText())));
    }

    /// <summary>A hard level is none that can't be won.</summary>
    [Fact]
    public void WhatNobodyCanWinIsNotPublished()
    {
        // A real level serves as the control: it passes as it is, then fails once with a single
        // move and once with a design that wants 2000 pieces.
        var hard = LevelBook.Levels.Last(level => level.Difficulty == LevelDifficulty.SuperHard);
        var endless = new LevelDesign("endless", "here", (level, _) => level.Page(string.Join('\n', Enumerable.Repeat("......", 6)), page => page.Spawn(Match1, Match2, Match3, Match4)).Target(Match1, 2000));
        Assert.Empty(Publishing.FaultsOf([hard]));
        Assert.EndsWith("its 1 moves have won no game", Assert.Single(Publishing.FaultsOf([hard with { Moves = 1 }])));
        Assert.Contains("here: never won", Publishing.FaultsOf([hard with { Design = endless }]));
    }

    /// <summary>
    /// The first drawing has a second line one cell short, the second explains a letter that it
    /// never draws. The call with the builder is inside the assertion, so a refusal counts whether
    /// it comes on reading the drawing or on applying it.
    /// </summary>
    [Theory]
    [InlineData("...\n..", "4", "'..' is not as long")]
    [InlineData("...\n...", "4 c=crate1", "'c' of '4 c=crate1' is not in the drawing")]
    public void ADrawingWithASlipIsRefused(string drawing, string filling, string fault) =>
        Assert.StartsWith(fault, Assert.Throws<ArgumentException>(() => PictureLevel.Design(drawing, filling, null)(new LevelBuilder(1), null)).Message);

    [Fact]
    public void TheCheckFindsCellsThatNothingFeeds()
    {
        // Row 0 is the last line of the drawing. The wall on its upper side cuts it off from the
        // two rows above.
        var level = new LevelBuilder(10)
            .Page("...\n...\n...", page => page.Spawn(Match1, Match2, Match3).Wall(EliminateDirection.Up, 0, 0, 2))
            .Target(Match1, 3);
        Assert.Contains("page 0: nothing can fall into row 0, column 0", LevelCheck.FaultsOf(level.ToText()));
    }

    [Theory]
    [InlineData(Grass)]
    [InlineData(CoverGrass)]
    [InlineData(GrassPackHorizon1)]
    public void TheCheckFindsWhatABeltWouldBury(EliminateItemType growth)
    {
        // The growth is put in the upper line, directly above the first cell of the belt that
        // fills the lower one.
        var level = new LevelBuilder(10).Page("123\n231", page => page.Put(growth, "x . .\n. . .").Belts(". . .\n> > >")).Target(Match1, 3);
        Assert.Contains("page 0: lawn or ivy beside a belt", LevelCheck.FaultsOf(level.ToText()));
    }
}

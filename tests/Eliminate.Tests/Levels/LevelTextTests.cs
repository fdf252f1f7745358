/*
 * Checks the text format of levels in both directions, from the cover record down to single items,
 * spawners and portals. Everything builds a level with all kinds of records for the round trip,
 * and its text is also cut and altered to look for crashes. Cell and Level are short valid texts
 * that other tests extend or spoil at one place. Reading must end in data or in a
 * LevelDataException that names the damaged record. Further tests pin the defaults of missing
 * fields, what writers drop, and how random types are drawn.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class LevelTextTests
{
    [Fact]
    public void EveryRecordSurvivesWritingAndReading()
    {
        var written = Everything();
        var text = EliminateLevelCoverData.ToCoverString(written);
        var read = EliminateLevelCoverData.ToCoverData(text)!;

        Assert.Equivalent(written, read, strict: true);
        // Writing again must give the same text, which also catches differences that the
        // comparison of objects might not see.
        Assert.Equal(text, EliminateLevelCoverData.ToCoverString(read));
    }

    [Fact]
    public void DamagedTextIsRefusedOrReadButNeverCrashes()
    {
        var text = EliminateLevelCoverData.ToCoverString(Everything());
        // At each position the text is cut once and has its character replaced by eleven others,
        // mostly separators and digits, so damage reaches each field of each record.
        for (var i = 0; i < text.Length; i++)
        {
            ReadOrRefuse(text[..i]);
            foreach (var wrong in "9zZ-*+~`$(#")
                ReadOrRefuse(text[..i] + wrong + text[(i + 1)..]);
        }

        static void ReadOrRefuse(string damaged)
        {
            try
            {
                // The result is dropped, since data and null are both fine here. Only
                // LevelDataException is caught, so an exception of another kind, such as an index
                // out of range, fails the test.
                EliminateLevelCoverData.ToCoverData(damaged);
            }
            catch (LevelDataException fault)
            {
                Assert.NotEmpty(fault.Record);
            }
        }
    }

    /// <summary>
    /// The two letters are column and row as letter digits: ab is column 0, row 1.
    /// </summary>
    private const string Cell = "ab~~~1~~~~~~0";
    /// <summary>
    /// A page of width j (9) and height m (12) with one cell, then the target (5 of type 1), 20
    /// moves and three scores. It ends in an open field, so tests can append the optional ones.
    /// </summary>
    private const string Level = "jm=" + Cell + "=======_1=5_20_1+2+3_";

    /// <summary>
    /// Each row spoils one thing. For example, ja puts a cell in column 9 of a page whose last
    /// column is 8, the page with two equal cells has one place filled twice, and 7+8_5 gives two
    /// types a single weight.
    /// </summary>
    [Theory]
    [InlineData("EliminateLevelCoverData", "jm========_1=5_20_1+2+3_")]
    [InlineData("EliminateLevelData", "_1=5_20_1+2+3_**")]
    [InlineData("EliminateLevelData", "jm========_1=5_20__**")]
    [InlineData("EliminateLevelData", "jm========_1=5_-2_1_**")]
    [InlineData("EliminateLevelData", Level + "__1+1+1+1+1+1+1**")]
    [InlineData("EliminateLevelData", Level + "___7+8_5**")]
    [InlineData("EliminateTargetData", "jm========_9999=5_20_1_**")]
    [InlineData("EliminatePageData", "jm=======_1=5_20_1_**")]
    [InlineData("EliminatePageData", "jm=" + Cell + "|" + Cell + "=======_1=5_20_1_**")]
    [InlineData("EliminateGridData", "jm=ja~~~1~~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateGridData", "jm=ab~~~5~~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateGridData", "jm=ab~cccc```~bbbb```~1~~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateGridData", "jm=ab~j```~b```~1~~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateGridData", "jm=ab~~~1~~$4$$$1~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateItemData", "jm=ab~~~1~-1$0aa0$0$$$$$~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateItemData", "jm=ab~~~1~20$0aa0$0$$$ab$a$~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateItemData", "jm=ab~~~1~20$0aa0$0$$$$$$$999999999~~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminateSpwanData", "jm=ab~~~1~~$1$1(2$5$1$-1(-1$-1(-1$00~~~~0=======_1=5_20_1_**")]
    [InlineData("EliminatePortalData", "jm=ab~~~1~~~~11zz1~~0=======_1=5_20_1_**")]
    public void DamageIsReportedInTheRecordsName(string record, string text)
    {
        var fault = Assert.Throws<LevelDataException>(() => EliminateLevelCoverData.ToCoverData(text));
        // The name is that of the record in which the damage lies: a bad cell is reported as
        // EliminateGridData, not as the page or level around it.
        Assert.Equal(record, fault.Record);
    }

    /// <summary>
    /// These texts have slips much like those refused above, yet they must still load with their
    /// one cell. A path may have columns left over, for instance, but not rows.
    /// </summary>
    [Theory]
    [InlineData(Level + "**\r\n")]
    [InlineData("zz=" + Cell + "=======_1=5_20_1_**")] // a width above nine
    [InlineData("jm=" + Cell + "===1`2`3~5====_1=5_20_1_**")] // random pieces without a rate
    [InlineData("jm=" + Cell + "====`````00ma4===_1=5_20_1_**")] // a hint above the board
    [InlineData("jm=ab~~~1~20$0aa0$0$$$a$abc$~~~~~0=======_1=5_20_1_**")] // a path with columns left over
    [InlineData("jm=" + Cell + "=======_1=5_20_1_12=1|2==3=1=1|2=**")] // rules without rates
    [InlineData("jm=" + Cell + "=======_1=5_20_1_______7+8_5**")] // bottles
    [InlineData(Level + "*b*b")] // a variant that nobody asks for
    public void WhatThePlayNeverMissesMayBeMissing(string text) =>
        Assert.Single(EliminateLevelCoverData.ToCoverData(text)!.subLevels[0].pages[0].grids);

    /// <summary>
    /// The size alone must lead to the ordinary refusal, not to a failure of memory or stack.
    /// </summary>
    [Fact]
    public void HugeTextIsRefused() =>
        Assert.Throws<LevelDataException>(() => EliminateLevelCoverData.ToCoverData(new string('`', 50_000_000)));

    [Fact]
    public void MissingFieldsTakeTheirDefaults()
    {
        // The text ends before the optional fields, so all of these values are defaults.
        var level = EliminateLevelData.ToLevelData(Level);
        Assert.True(level.preView);
        Assert.Equal([1, 1, 1, 1, 1, 1], level.dyeRates);
        Assert.Empty(level.missleHitTypes);
        Assert.False(level.useDyeRate);

        level = EliminateLevelData.ToLevelData(Level + "_0_3+4_7+8_5+5");
        Assert.False(level.preView);
        // A short list is filled up with zeros to six entries, unlike a missing one, which gives
        // six ones.
        Assert.Equal([3, 4, 0, 0, 0, 0], level.dyeRates);
        Assert.Equal([Missle, Vertical], level.missleHitTypes);
        // The text stops before this field, and each of the two types gets 100.
        Assert.Equal([100, 100], level.missleHitTargetWeights);

        // Types without weights don't count, nor does a tutorial of one character.
        Assert.Empty(EliminateLevelData.ToLevelData(Level + "___7+8_").missleHitTypes);
        Assert.Empty(EliminatePageData.ToPageData("jm=====x===", 4).tutoralData.waves);
        // A page that names no direction moves Up.
        Assert.Equal(EliminateDirection.Up, EliminatePageData.ToPageData("jm========", 4).moveDirection);

        // The text ends with the slot rates, so life count and type state after them take their
        // defaults, and the two given rates are filled up to six.
        var item = EliminateItemData.ToItemData("1$0aa0$0$$$$$$10(20", 8);
        Assert.Equal([10, 20, 0, 0, 0, 0], item.slotRates);
        Assert.Equal(-1, item.lifeCount);
        Assert.Equal(541147266, item.typeState);
    }

    [Fact]
    public void WritersLeaveOutWhatMeansNothing()
    {
        // Starts from a valid level and then sets only values that the writers drop or change.
        var level = EliminateLevelData.ToLevelData(Level);
        // An emptied list is not the same as a missing field: it comes back as five ones and a
        // zero.
        level.dyeRates = [];
        // The first entry names no type to destroy and is dropped, so only the one for Cookie1
        // returns.
        level.generateDatas = [new(), new() { destroyType = Cookie1, mustTypes = [Bomb] }];
        // The controller of type None is dropped. A life count of 0 is not kept either and is read
        // as -1.
        level.pages[0].itemControllers = [new() { itemType = None }, new() { itemType = Penguin, lifeCount = 0 }];
        // The star separates the parts of a cover text, so it can't stay inside a tutorial's
        // words. The square brackets go as well.
        level.pages[0].tutoralData.waves = [new() { info = "Swap [these] two*" }];

        var read = EliminateLevelData.ToLevelData(EliminateLevelData.ToLevelString(level));

        Assert.Equal([1, 1, 1, 1, 1, 0], read.dyeRates);
        Assert.Equal(Cookie1, Assert.Single(read.generateDatas).destroyType);
        Assert.Equal(-1, Assert.Single(read.pages[0].itemControllers).lifeCount);
        Assert.Equal("Swap these two", read.pages[0].tutoralData.waves[0].info);

        Assert.NotEmpty(EliminateLevelCoverData.ToCoverString(Cover(20)));
        // Twenty variants are the most that can be written. One more gives an empty text instead
        // of an exception, so callers have to look at the result.
        Assert.Empty(EliminateLevelCoverData.ToCoverString(Cover(21)));

        EliminateLevelCoverData Cover(int subLevels) => new() { subLevels = Enumerable.Repeat(level, subLevels).ToArray() };
    }

    [Fact]
    public void SpawnersTakeTheSlotOfTheirDirection()
    {
        // The text names Left (2) first and Up (0) second, but each spawner lands in the slot with
        // its direction's number. Slots 1 and 3 stay at None.
        var grid = EliminateGridData.ToGridData("ab~~~1~~$2$$$0`$0$$$1~~~~0", 6);
        Assert.Equal(
            [EliminateDirection.Up, EliminateDirection.None, EliminateDirection.Left, EliminateDirection.None],
            grid.spawners.Select(spawner => spawner.direction));
        // The first spawner's last field is 0, which switches this off. Slot 1 was not in the text
        // and shows the default, true.
        Assert.False(grid.spawners[2].breakTripple);
        Assert.True(grid.spawners[1].breakTripple);
    }

    /// <summary>
    /// Lower case covers 0 to 25 and upper case 26 to 51, so these four are the ends of both
    /// ranges.
    /// </summary>
    [Theory]
    [InlineData(0, 'a')]
    [InlineData(25, 'z')]
    [InlineData(26, 'A')]
    [InlineData(51, 'Z')]
    public void LetterDigits(int number, char word)
    {
        Assert.Equal(word, EliminateUtility.NumberToWord(number));
        Assert.Equal(number, EliminateUtility.WordToNumber(word));
    }

    [Fact]
    public void RandomTypesFollowTheirRates()
    {
        // The first type whose running total reaches the draw wins. The totals are 0, 5 and 10:
        // draw 0 gives Match1 despite its rate of 0, draws 1 to 5 give Match2 and 6 to 10 give
        // Match3.
        var table = new EliminateRandomItemData { randomTypes = [Match1, Match2, Match3], randomRates = [0, 5, 5] };
        var free = new Dictionary<EliminateItemType, bool>();
        var expected = new[] { Match1, Match2, Match2, Match2, Match2, Match2, Match3, Match3, Match3, Match3, Match3 };
        Assert.Equal(expected, Enumerable.Range(0, 11).Select(draw => table.GetRandomType(free, _ => draw)));

        // The values of the set mean nothing.
        free = new() { [Match1] = false, [Match2] = true };
        // The keys are the types to leave out, whatever their values say. Without Match1 and
        // Match2 only Match3 remains.
        Assert.Equal(Match3, table.GetRandomType(free, _ => 0));
        free[Match3] = true;
        // With all types left out the draw still gives one, Match1, rather than None.
        Assert.Equal(Match1, table.GetRandomType(free, _ => 0));
    }

    /// <summary>A level in which every field of every record says something.</summary>
    private static EliminateLevelCoverData Everything()
    {
        // Shared by several records below, as are page and level. That does no harm, because the
        // round trip compares values and not references.
        var listener = new EliminateItemData { itemType = PenguinListener, gridH = 3, gridW = 4, controllerType = Penguin };
        // Values differ from the defaults where they can, so that a field forgotten by writer or
        // reader shows up. Row 11 is the last of the page's 12, the weight is negative, and the
        // type state needs more than 32 bits.
        var grid = new EliminateGridData
        {
            wIndex = 3,
            hIndex = 11,
            direction = EliminateDirection.Left,
            items =
            [
                new() { itemType = Train, gridH = 11, gridW = 3, isFilthy = true, tails = [listener], pathH = [11, 10], pathW = [3, 3], slotRates = [1, 2, 3, 4, 5, 6], lifeCount = 3, typeState = 1L << 38 },
                new() { itemType = Collector, isRandomItem = true, collectData = new() { collectType = Acorn, count = 7, width = 3, height = 4 } },
            ],
            varyType = Match2,
            weight = -4,
            portal = new() { direction = EliminateDirection.Down, outDirection = EliminateDirection.Up, outterGridH = 2, outterGridW = 8, visible = true },
        };
        grid.nextGridsH[1].nexts = [10, 10, -1];
        grid.nextGridsW[1].nexts = [3, 4, -1];
        // The index has to equal the direction's number, since the reader sorts spawners by it.
        // Under another index this one would come back in a different slot and the comparison
        // would fail.
        grid.spawners[1] = new()
        {
            centernTypes = [Bomb, Match1],
            direction = EliminateDirection.Down,
            itemTypes = [Match1, CoverIce1],
            rates = [10, 2],
            breakTripple = false,
            mustExistThresholds = [-1, 3],
            sameTimeThresholds = [-1, 8],
            lessThanTargetCounts = [false, true],
            showSpawnTypes = [CoverIce1],
        };
        grid.exits[2] = new() { direction = EliminateDirection.Left, outTypes = [DoughNut] };
        grid.clapBoards[0] = new() { direction = EliminateDirection.Up, gridH = 11, gridW = 3, nextGridH = 12, nextGridW = 3 };
        // The second cell has only its place, so a plain cell is written too. The wind table has
        // 12 rows of 9, the size of the page.
        var page = new EliminatePageData
        {
            width = 9,
            height = 12,
            grids = [grid, new() { wIndex = 0, hIndex = 0 }],
            itemControllers = [new() { itemType = Penguin, gridH = 3, gridW = 4, itemListeners = [listener, listener] }],
            wind = new()
            {
                existWind = true,
                isJustShow = true,
                timeInterval = 2.5f,
                H0 = Enumerable.Range(0, 12).Select(_ => new EliminateWaveWidth { W = Enumerable.Repeat(EliminateDirection.Right, 9).ToArray() }).ToArray(),
            },
            randomItem = new() { randomTypes = [Match1, Match5], randomRates = [10, 20] },
            tutoralData = new()
            {
                waves =
                [
                    new() { interactGridsH = [1, 2], interactGridsW = [3, 3], showGridsH = [1], showGridsW = [5], info = "102", isInOrder = true, infoH = 9, infoW = 4 },
                    new() { enableTap = true, uiProp = PropType.Hammer, target = 1, missleGridH = [4], missleGridW = [7] },
                ],
            },
            targets = [new() { targetType = Grass, Count = 30 }],
            connectToPrePage = 1,
            moveDirection = EliminateDirection.Right,
        };
        var level = new EliminateLevelData
        {
            pages = [page, page],
            targets = [new() { targetType = Grass, Count = 60 }, new() { targetType = Match1, Count = 20 }],
            countDown = 25,
            scores = [100, 200, 300],
            generateDatas = [new() { destroyType = Cookie1, samePlaceTypes = [Match1], samePlaceRates = [1], mustTypes = [Bomb], mayCount = 2, mayTypes = [Missle, Horizon], mayRates = [3, 4] }],
            preView = false,
            dyeRates = [1, 2, 3, 4, 5, 6],
            missleHitTypes = [Grass],
            missleHitWeights = [-20],
            useDyeRate = true,
            magicBottleTargetTypes = [Cookie1],
            magicBottleTargetWeights = [9],
            missleHitTargetWeights = [50],
        };
        // Play count 1 leads to variant 0 and play count 2 to variant 1.
        return new() { subLevels = [level, level], times = [1, 2], index = [0, 1] };
    }
}

using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// The potter's year, from the tiled stove to the dragon kiln: what was learnt before, two or three things at a time.
internal static partial class LevelBook
{
    private static LevelDesign[] Pottery =>
    [
        Level("A tiled stove with logs in its mouth", level => level
            .Page("""
                - - - - - . . - -
                - - . . . . . - -
                - . . t t t . . -
                . . t t . t t . .
                . t t . . . t t .
                . t . A B A . t .
                . t . B C B . t .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours).Legend('t', EliminateItemType.Random, CeramicTile))
            .Target(CeramicTile, 15)
            .Target(ObstacleFive, 6)),

        Level("An old coin with a square hole, and four purses full of small change", level => level
            .Scores(1, 2000, 3200) // coins bring no points
            .Page("""
                - - . . . . . - -
                - . . $ ? $ . . -
                . . . . . . . . .
                . $ . - - - . $ .
                . ? . - - - . ? .
                . $ . - - - . $ .
                . . . . . . . . .
                - . . $ ? $ . . -
                - - . . . . . - -
                """, page => page.Legend('$', Coin).Legend('?', MysteryBag1).Random(NoYellow).Spawn([.. NoYellow.Select(colour => new SpawnEntry(colour, 10)), new(Coin, 20, AtMost: 16)])
                .Portal((6, 3), (2, 3), visible: false).Portal((6, 4), (2, 4), visible: false).Portal((6, 5), (2, 5), visible: false))
            .Generate(new() { destroyType = MysteryBag1, mustTypes = [Coin, Coin, Coin, Coin, Coin] })
            .Target(Coin, 0)),

        Level("A beehive with three crates of honey", level => level
            .Page("""
                - - - . . - - -
                - - . 1 . . - -
                - . 1 2 1 . . -
                . . . . . . . .
                . 0 0 H H 0 0 .
                . 0 0 . . 0 0 .
                . H . 0 0 . H .
                . . . 0 0 . . .
                - . . . . . . -
                """, page => page.Spawn(FourColours).Random(FourColours).Legend('H', Generator3)
                .Block(Bottles, 4, 1).Block(Bottles, 4, 5).Block(Bottles, 2, 3))
            .Target(Bottles, 12)
            .Target(Match6, 12)),

        Level("A teapot pours its pieces over a tray of cups", level => level
            .Page("""
                - - - - . - - - -
                - - . . . . . - -
                . - . . . . . . .
                . . . . . . . - .
                - . . . . . . . .
                - - . . . . . - -
                - - - - - - - - -
                . . . . . . . . .
                . 0 0 . 0 . 0 0 .
                . 0 0 . 0 . 0 0 .
                . . . . . . . . .
                """, page =>
                {
                    page.Spawn(FourColours).Random(FourColours).Shape(Linker, """
                        . . . . . . . . .
                        . . . . . . . . .
                        . . . . . . . . .
                        . . . . . . . . .
                        . . . . . . . . .
                        . . . . . . . . .
                        . . . . . . . . .
                        . . . . . . . . .
                        . x x . x . x x .
                        . x x . x . x x .
                        . . . . . . . . .
                        """);
                    foreach (var (column, bottom) in ((int[])[7, 6, 5, 5, 5, 5, 5, 6, 6]).Index())
                        page.Portal((bottom, column), (3, column));
                })
            .Target(Linker, 10)),

        Level("A railway bridge over a frozen river", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                0 0 0 0 0 0 0 0 0
                - - - - - - - - -
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . i i i i i . .
                i i i i I i i i i
                """, page =>
                {
                    page.Spawn(FiveColours).Train(6, 0, (6, 1), (6, 2), (6, 3), (6, 4), (6, 5), (6, 6), (6, 7), (6, 8));
                    for (var column = 0; column < 9; column++)
                        page.SpawnAt(4, column, [.. FiveColours.Select(colour => new SpawnEntry(colour, 10))]);
                })
            .Target(Train, 1)
            .Target(CoverIce1, 14)),

        Level("Two potter's wheels turn against each other, and pots ride on them past their colours", level => level
            .Page("""
                . . . . . . . . .
                . . R . . . B . .
                . Q . . . . . Y .
                . . . . V . . . .
                . . . . - . . . .
                . . . . V . . . .
                . Y . . . . . Q .
                . . B . . . R . .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Legend('R', ObstacleColorRed2).Legend('Q', ObstacleColorGreen2).Legend('B', ObstacleColorCyan2).Legend('Y', ObstacleColorYellow2).Legend('V', ObstacleColorPupple2)
                .Belts("""
                . . . . . . . . .
                . > > > > > > v .
                . ^ . . . . . v .
                . ^ . v < < . v .
                . ^ . v - ^ . v .
                . ^ . > > ^ . v .
                . ^ . . . . . v .
                . ^ < < < < < < .
                . . . . . . . . .
                """))
            .Target(ObstacleColor, 10)),

        Level("A four-leaved clover that turns green, with moles in two of its leaves", level => level
            .Page("""
                - . . . - . . . -
                . . . . - . . . .
                . . . . . . 0 0 .
                . . . . . . 0 0 .
                - - . . s . . - -
                . 0 0 . . . . . .
                . 0 0 . . . . . .
                . . . . - . . . .
                - . . . - . . . -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .Block(WhackAMole, 6, 6).Block(WhackAMole, 3, 1)
                .Portal((5, 0), (3, 0), visible: false).Portal((5, 8), (3, 8), visible: false))
            .Target(Grass, 68)
            .Target(WhackAMole, 8)),

        Level("A windmill whose right sails fill while the wind blows", level => level
            .Page("""
                . . . - - - - . .
                . c k . - - . c .
                - . k . - . k k .
                - - . 1 . . . . -
                - - - 2 1 . - - -
                - . . 1 . . . - -
                . k k . - . k . -
                . c . - - . k c .
                . . - - - - . . .
                """, page => page.Spawn(FiveColours).SpawnAt(3, 1, [.. FiveColours.Select(colour => new SpawnEntry(colour, 10))])
                .Wind(8, """
                > > > - - - - > >
                > > > > - - > > >
                - > > > - > > > >
                - - > > > > > > -
                - - - > > > - - -
                - > > > > > > - -
                > > > > - > > > -
                > > > - - > > > >
                > > - - - - > > >
                """))
            .Target(Cookie2, 12)),

        Level("A round glass of goldfish, with drops that burst all around", level => level
            .Page("""
                - . . . . . . . -
                - - . . w . . - -
                - . . . . . . . -
                . . . . . . . . .
                . . b f b f b . .
                . . f b b b f . .
                . . . w . w . . .
                - . . . . . . . -
                - - . . . . . - -
                """, page => page
                .Spawn([.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(WaterBalloon, 6, AtMost: 6)])
                .Legend('b', FishBowlEmpty2, UnderGrass1).Legend('f', FishBowlWithFish2, UnderGrass1))
            .Target(UnderGrass1, 10)),

        Level("An amphora in two firings: first its clay, then its glaze", level => level
            .Page("""
                - - . . 1 . . - -
                - - - 1 2 1 - - -
                . . . . . . . . .
                . - . . p . . - .
                . . . p p p . . .
                - . . p . p . . -
                - - . . . . . - -
                - - - . . . - - -
                - - . . . . . - -
                """, page => page.Spawn(FiveColours).Legend('p', EliminateItemType.Random, Tile).Target(Tile, 6))
            .Page("""
                - - . . . . . - -
                - - - . . . - - -
                t . . . . . . . t
                . - t . t . t - .
                . . . t . t . . .
                - . t . t . t . -
                - - . . . . . - -
                - - - . . . - - -
                - - . . t . . - -
                """, page => page.Spawn(FiveColours).TakesPiecesAlong().Legend('t', EliminateItemType.Random, CeramicTile).Target(CeramicTile, 11))
            .Target(Tile, 6)
            .Target(CeramicTile, 11)),

        Level("The dragon kiln climbs the hill: its fire rises past two walls of bricks", level => level
            .Page("""
                - - - - - . t . t
                - - - - . . . t .
                - - - . . C . . t
                - - . t 1 . C . .
                - . C 1 2 1 . C -
                . . . C . t . - -
                t . . . C . - - -
                . t . . . - - - -
                t . t . - - - - -
                """, page => page.Flow("""
                - - - - - ^ ^ ^ ^
                - - - - ^ ^ ^ ^ ^
                - - - ^ ^ ^ ^ ^ ^
                - - ^ ^ ^ ^ ^ ^ ^
                - ^ ^ ^ ^ ^ ^ ^ -
                ^ ^ ^ ^ ^ ^ ^ - -
                ^ ^ ^ ^ ^ ^ - - -
                ^ ^ ^ ^ ^ - - - -
                ^ ^ ^ ^ - - - - -
                """).Spawn(FiveColours).Legend('t', EliminateItemType.Random, CeramicTile))
            .Target(CeramicTile, 10)
            .Target(ObstacleFive, 6)),
    ];
}

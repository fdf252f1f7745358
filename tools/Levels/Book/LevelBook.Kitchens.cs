using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// In the bear's kitchen: hives, ovens, trunks, pails and tins, and what comes out of them.
internal static partial class LevelBook
{
    private static LevelDesign[] Kitchens =>
    [
        Level("Honey for breakfast: only the hives have orange pieces", level => level
            .Page("""
                - . . . . . -
                . . . . . . .
                . . H 1 H . .
                . . 1 2 1 . .
                . . . H . . .
                . A . . . A .
                . A A A A A .
                - . . . . . -
                """, page => page.Spawn(FourColours).Random(FourColours).Legend('H', Generator3)
                .TeachSwap(Lessons.Hive, (5, 3), (4, 3), (4, 2), (4, 4), (3, 3), (5, 2), (5, 4)))
            .Target(Match6, 10)
            .Target(ObstacleFive, 7)),

        Level("The bear bakes: doughnuts behind the planks of his ovens, cookies in their boxes", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . . k k k . . .
                . 0 0 . k . 0 0 .
                . 0 0 . . . 0 0 .
                . 1 2 1 C . . . .
                . . 1 . . . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours).Legend('C', CookieBox).Block(BearGenerator, 4, 1).Block(BearGenerator, 4, 6)
                .Exits([0, 1, 2, 3, 4, 5, 6, 7, 8], DoughNut)
                .TeachSwap(Lessons.Planks, (1, 2), (2, 2), (2, 1), (2, 3), (3, 1), (3, 2), (4, 1), (4, 2), (3, 6), (3, 7), (4, 6), (4, 7)))
            .Target(DoughNut, 6)
            .Target(Cookie2, 7)),

        Level("A hot day: pails full of popsicles, and soap bubbles in the air", level => level
            .Page("""
                . . . . . . . .
                . . . . . . . .
                . . P . . P . .
                . . . 1 . . . .
                S k 1 2 1 . k S
                . k k P P k k .
                . . . . . . . .
                - . . . . . . -
                """, page => page.Spawn(FiveColours).Legend('P', PopsicleBucket).Legend('S', BubbleMachine)
                .TeachSwap(Lessons.Pails, (4, 3), (3, 3), (3, 2), (3, 4), (3, 0), (3, 7), (2, 3), (2, 4), (5, 2), (5, 5)))
            .Target(Popsicle, 9)
            .Target(Cookie2, 6)),

        Level("Tins in tins: in the last ones are fish biscuits", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . 0 0 1 0 0 . .
                . . 0 0 1 0 0 . .
                . . . . 2 . . . .
                . A A . 1 . A A .
                . A . . . . . A .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours).Block(FishBiscuitBox, 5, 2).Block(FishBiscuitBox, 5, 5)
                .TeachSwap(Lessons.Tins, (2, 4), (3, 4), (4, 4), (5, 4), (4, 2), (4, 3), (5, 2), (5, 3), (4, 5), (4, 6), (5, 5), (5, 6)))
            .Target(FishBiscuit, 8)
            .Target(ObstacleFive, 6)),

        Level("Spring cleaning: a trunk full of mats that all want to lie about, and bundles of laundry", level => level
            .Page("""
                - . . . . . . -
                0 0 . . . . 0 0
                0 0 . . . . 0 0
                . . u 0 0 u . .
                . . u 0 0 u . .
                . . 1 2 1 . . .
                . . . 1 . . . .
                - . . . . . . -
                """, page => page.Spawn(FiveColours).Block(IceGenerator, 4, 3).Block(Diaper5, 6, 0).Block(Diaper5, 6, 6)
                .TeachSwap(Lessons.Trunk, (1, 3), (2, 3), (2, 2), (2, 4), (3, 3), (3, 4), (4, 3), (4, 4)))
            .Target(IceGenerator, 1)
            .Target(UnderGrass1, 4)),

        Level("The fruit machine pays in specials", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . 0 0 0 . . .
                . . . 0 0 0 . . .
                . . . 1 2 1 . . .
                A B A . 1 . A B A
                C B A . . . A B C
                """, page => page.Spawn(FiveColours).Block(Slots, 4, 3, slots => slots.slotRates = [3, 3, 3, 2, 1, 24])
                .TeachSwap(Lessons.FruitMachine, (1, 4), (2, 4), (2, 3), (2, 5), (3, 3), (3, 4), (3, 5), (4, 3), (4, 4), (4, 5)))
            .Target(ObstacleFive, 12)),

        Level("Breakfast is laid: a jar that breaks spoils all around it", level => level
            .Page("""
                - . . . . . . . -
                . . J . ? . J . .
                . J J . M . J J .
                A A A A A A A A A
                . A . . . . . A .
                . A . 1 2 1 . A .
                . A . . 1 . . A .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours).Legend('J', JamJar).Legend('M', MagicBottle).Legend('?', MysteryBag1)
                .TeachSwap(Lessons.JamJars, (1, 4), (2, 4), (2, 3), (2, 5), (6, 2), (6, 4), (6, 6), (5, 1), (5, 2), (5, 4), (5, 6), (5, 7)))
            .Generate(new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] })
            .Target(ObstacleFive, 15)
            .Target(JamJar, 6)),

        Level("Harvest festival: rockets that fly when they have enough of their colour", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . . . 1 . . . .
                0 . . 1 2 1 . . 0
                0 . . . . . . . 0
                C B A A A A A B C
                0 0 A . . . A 0 0
                """, page => page.Spawn(FiveColours)
                .Rocket(CollectRocketRedDown, 6, 3, 0).Rocket(CollectRocketBlueDown, 6, 3, 8)
                .Rocket(CollectRocketYellowRight, 8, 0, 0).Rocket(CollectRocketGreenLeft, 8, 0, 7)
                .TeachSwap(Lessons.Rockets, (4, 4), (3, 4), (3, 3), (3, 5), (2, 0), (3, 0), (2, 8), (3, 8), (0, 0), (0, 1), (0, 7), (0, 8)))
            .Target(ObstacleFive, 11)),
    ];
}

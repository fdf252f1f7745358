using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>What the game shows, in the order in which players get to know it: something new every six to eight levels.</summary>
internal static class Curriculum
{
    private static readonly (Thing Thing, EliminateItemType[] Types)[] obstacles =
    [
        (new("cookies", 6), [Cookie1, Cookie2, Cookie3]),
        (new("ice", 8), [CoverIce1, CoverIce2]),
        (new("lawn", 11), [Grass]),
        (new("chains", 12), [Locker]),
        (new("carpet", 14), [UnderGrass1, UnderGrass2]),
        (new("doughnuts", 16), [DoughNut]),
        (new("crates", 17), [ObstacleOne, ObstacleTwo, ObstacleThree, ObstacleFour, ObstacleFive]),
        (new("turf", 24, Lessons.Turf), [GrassPackHorizon1, GrassPackHorizon2, GrassPackHorizon3, GrassPackHorizon4, GrassPackHorizon5,
            GrassPackVertical1, GrassPackVertical2, GrassPackVertical3, GrassPackVertical4, GrassPackVertical5]),
        (new("mud", 28, Lessons.Mud), [Filth]),
        (new("more moves", 35, Lessons.MoreMoves), [Step1, Step2, Step3, Step4, Step5]),
        (new("ivy", 54), [CoverGrass, CoverGrass2]),
        (new("chests", 58), [ObstacleColorRed1, ObstacleColorRed2, ObstacleColorRed3, ObstacleColorGreen1, ObstacleColorGreen2, ObstacleColorGreen3,
            ObstacleColorCyan1, ObstacleColorCyan2, ObstacleColorCyan3, ObstacleColorYellow1, ObstacleColorYellow2, ObstacleColorYellow3,
            ObstacleColorPupple1, ObstacleColorPupple2, ObstacleColorPupple3]),
        (new("coconuts", 64), [Coconut1, Coconut2, Coconut3]),
        (new("acorns", 68, Lessons.Acorn), [Acorn]),
        (new("clay", 72, Lessons.Clay), [Tile]),
        (new("water balloons", 76), [WaterBalloon]),
        (new("honey", 81), [Bottles]),
        (new("cups", 81), [Linker]),
        (new("coins", 90, Lessons.Coin), [Coin]),
        (new("glaze", 93, Lessons.Glaze), [CeramicTile]),
        (new("eggs", 99, Lessons.Egg), [Chicken]),
        (new("shells", 106, Lessons.Shell), [Shell]),
        (new("belts", 113), [ConveyerBelt]),
        (new("trains", 121, Lessons.Railway), [Train]),
        (new("ice cream", 127), [Icecream]),
        (new("lamps", 127), [Bulb]),
        (new("hives", 134, Lessons.Hive), [Generator3]),
        (new("gems", 141, Lessons.Gem), [GemStone1, GemStone2]),
        (new("ovens", 148, Lessons.Planks), [BearGenerator]),
        (new("cookie boxes", 148), [CookieBox]),
        (new("pails", 161, Lessons.Pails), [PopsicleBucket]),
        (new("soap", 161), [BubbleMachine]),
        (new("tins", 168, Lessons.Tins), [FishBiscuitBox, FishBiscuitBoxHorizon, FishBiscuitBoxVertical, FishBiscuit]),
        (new("trunks", 175, Lessons.Trunk), [IceGenerator]),
        (new("laundry", 175), [Diaper1, Diaper2, Diaper3, Diaper4, Diaper5, Diaper6]),
        (new("flowers", 182, Lessons.Flower), [Flower]),
        (new("fruit machines", 189, Lessons.FruitMachine), [Slots]),
        (new("gargoyles", 195, Lessons.Gargoyle), [DevilAngel]),
        (new("jam", 201), [JamJar, Jam]),
        (new("bags", 201), [MysteryBag1, MysteryBag2, MysteryBag3, MysteryBag4, MysteryBag5]),
        (new("magic bottles", 201), [MagicBottle]),
        (new("moles", 208, Lessons.Moles), [WhackAMole]),
        (new("goldfish", 215, Lessons.FishBowls), [FishBowlEmpty1, FishBowlEmpty2, FishBowlEmpty3, FishBowlEmpty4, FishBowlEmpty5, FishBowlWithFish1, FishBowlWithFish2, FishBowlWithFish3, FishBowlWithFish4, FishBowlWithFish5]),
        (new("phonographs", 222, Lessons.Phonographs), [Phonograph, PhonographLeft, PhonographUp, PhonographDown]),
        (new("pearls", 229, Lessons.Pearl), [Scallop, ScallopFold]),
        (new("jigsaws", 241, Lessons.Jigsaw), [Jigsaw, JigsawBox]),
        (new("pandas", 248, Lessons.Panda), [DoughNut1]),
        (new("rockets", 255, Lessons.Rockets), [CollectRocket, .. Enumerable.Range((int)CollectRocketRedUp, 20).Select(type => (EliminateItemType)type)]),
        (new("sweets", 262, Lessons.Sweets), [CandyStripeHardUp, CandyStripeHardDown, CandyStripeHardLeft, CandyStripeHardRight, CandyStripeSoftUp, CandyStripeSoftDown, CandyStripeSoftLeft, CandyStripeSoftRight]),
        (new("penguins", 268, Lessons.Penguin), [Penguin]),
        (new("ropes", 274, Lessons.Rope), [Locker1, Locker2]),
        (new("barrels", 281, Lessons.Barrel), [MoveBox1, MoveBox2, MoveBox3, MoveBox4, MoveBox5]),
        (new("kennels", 287, Lessons.Kennel), [DogBox1, DogBox2, DogBox3, DogBox4, DogBox5]),
        (new("moss", 293, Lessons.Moss), [Virus, VirusSpawner]),
        (new("lemonade", 300, Lessons.Lemonade), [Coke]),
        (new("flying saucers", 307, Lessons.Saucer), [UFO]),
        (new("jugs", 314, Lessons.Jug), [HardBottles]),
        (new("wafers", 321, Lessons.Wafer), [WaferBiscuits]),
        (new("blankets", 327, Lessons.Blanket), [Collector]),
        (new("jelly bears", 333, Lessons.JellyBear), [Letter1x2, Letter2x4, Letter3x6, Letter2x1, Letter4x2, Letter6x3]),
        (new("popcorn", 340, Lessons.Popcorn), [Popcorn]),
        (new("piggy banks", 347, Lessons.PiggyBank), [PiggyBank]),
        (new("cannons", 354, Lessons.Cannon), [ShooterUp4, ShooterDown4, ShooterLeft4, ShooterRight4]),
        (new("bags of paint", 361, Lessons.PaintBag), [DyeBag]),
    ];

    private static readonly Thing
        portals = new("portals", 41), pages = new("pages", 47), rising = new("rising boards", 74), walls = new("walls", 18), wind = new("wind", 118);

    private static readonly Dictionary<EliminateItemType, Thing> byType =
        obstacles.SelectMany(obstacle => obstacle.Types.Select(type => (type, obstacle.Thing))).ToDictionary(pair => pair.type, pair => pair.Thing);

    public static IEnumerable<Thing> Things => [.. obstacles.Select(obstacle => obstacle.Thing), portals, pages, rising, walls, wind];

    public static Thing? Of(EliminateItemType type) => byType.GetValueOrDefault(type);

    /// <summary>All that stands on its boards or falls into them.</summary>
    public static IEnumerable<EliminateItemType> TypesOf(LevelDesign design) => design.Plain.pages.SelectMany(page =>
        page.grids.SelectMany(cell => cell.items.Select(item => item.itemType).Concat(cell.spawners.SelectMany(spawner => spawner.itemTypes)))
            .Concat(page.itemControllers.Select(item => item.itemType))).Distinct();

    public static HashSet<Thing> ThingsOf(LevelDesign design)
    {
        var level = design.Plain;
        var cells = level.pages.SelectMany(page => page.grids).ToList();
        HashSet<Thing> things = [.. TypesOf(design).Select(Of).OfType<Thing>()];
        if (cells.Exists(cell => cell.portal is { direction: not EliminateDirection.None, visible: true })) things.Add(portals);
        if (level.pages.Length > 1) things.Add(pages);
        if (cells.Exists(cell => cell.direction != EliminateDirection.Down)) things.Add(rising);
        if (cells.Exists(cell => cell.clapBoards.Any(wall => wall.direction != EliminateDirection.None))) things.Add(walls);
        if (level.pages.Any(page => page.wind is { existWind: true, isJustShow: false })) things.Add(wind);
        return things;
    }
}

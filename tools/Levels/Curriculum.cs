using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>What the game shows, roughly in the order in which players get to know it: something new every six to eight levels.</summary>
internal static class Curriculum
{
    private static readonly (Thing Thing, EliminateItemType[] Types)[] obstacles =
    [
        (new("cookies"), [Cookie1, Cookie2, Cookie3]),
        (new("ice"), [CoverIce1, CoverIce2]),
        (new("lawn"), [Grass]),
        (new("chains"), [Locker]),
        (new("carpet"), [UnderGrass1, UnderGrass2]),
        (new("doughnuts"), [DoughNut]),
        (new("crates"), [ObstacleOne, ObstacleTwo, ObstacleThree, ObstacleFour, ObstacleFive]),
        (new("turf", Lessons.Turf), [GrassPackHorizon1, GrassPackHorizon2, GrassPackHorizon3, GrassPackHorizon4, GrassPackHorizon5,
            GrassPackVertical1, GrassPackVertical2, GrassPackVertical3, GrassPackVertical4, GrassPackVertical5]),
        (new("mud", Lessons.Mud), [Filth]),
        (new("more moves", Lessons.MoreMoves), [Step1, Step2, Step3, Step4, Step5]),
        (new("ivy"), [CoverGrass, CoverGrass2]),
        (new("chests"), [ObstacleColorRed1, ObstacleColorRed2, ObstacleColorRed3, ObstacleColorGreen1, ObstacleColorGreen2, ObstacleColorGreen3,
            ObstacleColorCyan1, ObstacleColorCyan2, ObstacleColorCyan3, ObstacleColorYellow1, ObstacleColorYellow2, ObstacleColorYellow3,
            ObstacleColorPupple1, ObstacleColorPupple2, ObstacleColorPupple3]),
        (new("coconuts"), [Coconut1, Coconut2, Coconut3]),
        (new("acorns", Lessons.Acorn), [Acorn]),
        (new("clay", Lessons.Clay), [Tile]),
        (new("water balloons"), [WaterBalloon]),
        (new("honey"), [Bottles]),
        (new("cups"), [Linker]),
        (new("coins", Lessons.Coin), [Coin]),
        (new("glaze", Lessons.Glaze), [CeramicTile]),
        (new("eggs", Lessons.Egg), [Chicken]),
        (new("shells", Lessons.Shell), [Shell]),
        (new("belts"), [ConveyerBelt]),
        (new("trains", Lessons.Railway), [Train]),
        (new("ice cream"), [Icecream]),
        (new("lamps"), [Bulb]),
        (new("hives", Lessons.Hive), [Generator3]),
        (new("gems", Lessons.Gem), [GemStone1, GemStone2]),
        (new("ovens", Lessons.Planks), [BearGenerator]),
        (new("cookie boxes", Lessons.CookieBox), [CookieBox]),
        (new("pails", Lessons.Pails), [PopsicleBucket]),
        (new("soap", Lessons.Soap), [BubbleMachine]),
        (new("tins", Lessons.Tins), [FishBiscuitBox, FishBiscuitBoxHorizon, FishBiscuitBoxVertical, FishBiscuit]),
        (new("trunks", Lessons.Trunk), [IceGenerator]),
        (new("laundry", Lessons.Laundry), [Diaper1, Diaper2, Diaper3, Diaper4, Diaper5, Diaper6]),
        (new("flowers", Lessons.Flower), [Flower]),
        (new("fruit machines", Lessons.FruitMachine), [Slots]),
        (new("gargoyles", Lessons.Gargoyle), [DevilAngel]),
        (new("jam"), [JamJar, Jam]),
        (new("bags", Lessons.Bag), [MysteryBag1, MysteryBag2, MysteryBag3, MysteryBag4, MysteryBag5]),
        (new("magic bottles", Lessons.MagicBottle), [MagicBottle]),
        (new("moles", Lessons.Moles), [WhackAMole]),
        (new("goldfish", Lessons.FishBowls), [FishBowlEmpty1, FishBowlEmpty2, FishBowlEmpty3, FishBowlEmpty4, FishBowlEmpty5, FishBowlWithFish1, FishBowlWithFish2, FishBowlWithFish3, FishBowlWithFish4, FishBowlWithFish5]),
        (new("phonographs", Lessons.Phonographs), [Phonograph, PhonographLeft, PhonographUp, PhonographDown]),
        (new("pearls", Lessons.Pearl), [Scallop, ScallopFold]),
        (new("jigsaws", Lessons.Jigsaw), [Jigsaw, JigsawBox]),
        (new("pandas", Lessons.Panda), [DoughNut1]),
        (new("rockets", Lessons.Rockets), [CollectRocket, .. Enumerable.Range((int)CollectRocketRedUp, 20).Select(type => (EliminateItemType)type)]),
        (new("sweets", Lessons.Sweets), [CandyStripeHardUp, CandyStripeHardDown, CandyStripeHardLeft, CandyStripeHardRight, CandyStripeSoftUp, CandyStripeSoftDown, CandyStripeSoftLeft, CandyStripeSoftRight]),
        (new("penguins", Lessons.Penguin), [Penguin]),
        (new("ropes", Lessons.Rope), [Locker1, Locker2]),
        (new("barrels", Lessons.Barrel), [MoveBox1, MoveBox2, MoveBox3, MoveBox4, MoveBox5]),
        (new("kennels", Lessons.Kennel), [DogBox1, DogBox2, DogBox3, DogBox4, DogBox5]),
        (new("moss", Lessons.Moss), [Virus, VirusSpawner]),
        (new("lemonade", Lessons.Lemonade), [Coke]),
        (new("flying saucers", Lessons.Saucer), [UFO]),
        (new("jugs", Lessons.Jug), [HardBottles]),
        (new("wafers", Lessons.Wafer), [WaferBiscuits]),
        (new("blankets", Lessons.Blanket), [Collector]),
        (new("jelly bears", Lessons.JellyBear), [Letter1x2, Letter2x4, Letter3x6, Letter2x1, Letter4x2, Letter6x3]),
        (new("popcorn", Lessons.Popcorn), [Popcorn]),
        (new("piggy banks", Lessons.PiggyBank), [PiggyBank]),
        (new("cannons", Lessons.Cannon), [ShooterUp4, ShooterDown4, ShooterLeft4, ShooterRight4]),
        (new("bags of paint", Lessons.PaintBag), [DyeBag]),
    ];

    private static readonly Thing
        portals = new("portals"), pages = new("pages"), rising = new("rising boards"), walls = new("walls"), wind = new("wind");

    private static readonly Dictionary<EliminateItemType, Thing> byType =
        obstacles.SelectMany(obstacle => obstacle.Types.Select(type => (type, obstacle.Thing))).ToDictionary(pair => pair.type, pair => pair.Thing);

    public static IEnumerable<Thing> Things => [.. obstacles.Select(obstacle => obstacle.Thing), portals, pages, rising, walls, wind];

    public static Thing? Of(EliminateItemType type) => byType.GetValueOrDefault(type);

    /// <summary>All that stands on its boards or falls into them.</summary>
    public static IEnumerable<EliminateItemType> TypesOf(LevelDesign design) => design.Plain.pages.SelectMany(page =>
        page.grids.SelectMany(cell => cell.items.Select(item => item.itemType).Concat(cell.spawners.SelectMany(spawner => spawner.itemTypes)))
            .Concat(page.itemControllers.Select(item => item.itemType))).Distinct();

    public static IEnumerable<EliminateItemType> Untaught(LevelDesign design) =>
        TypesOf(design).Where(type => type is > EliminateItemType.Exchange and not EliminateItemType.Random && Of(type) is null);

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

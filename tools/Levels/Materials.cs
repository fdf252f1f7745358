using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>What the parts of a picture may be made of, by the words that <see cref="PictureLevel"/> uses.</summary>
internal static class Materials
{
    /// <summary>In one cell. What covers pieces or lies below them gets a random piece unless something else stands there.</summary>
    private static readonly Dictionary<string, EliminateItemType> items = new()
    {
        ["1"] = Match1, ["2"] = Match2, ["3"] = Match3, ["4"] = Match4, ["5"] = Match5, // for one below a coat: a frozen drop is "3+ice1"
        ["crate1"] = ObstacleOne, ["crate2"] = ObstacleTwo, ["crate3"] = ObstacleThree, ["crate4"] = ObstacleFour, ["crate5"] = ObstacleFive,
        ["cookie1"] = Cookie1, ["cookie2"] = Cookie2, ["cookie3"] = Cookie3,
        ["nut1"] = Coconut1, ["nut2"] = Coconut2, ["nut3"] = Coconut3, ["acorn"] = Acorn, ["egg"] = Chicken, ["shell"] = Shell, ["gem1"] = GemStone1, ["gem2"] = GemStone2,
        ["flower"] = Flower, ["pearl"] = Scallop, ["oyster"] = ScallopFold, ["jam"] = JamJar, ["popcorn"] = Popcorn, ["piggy"] = PiggyBank,
        ["hive"] = Generator3, ["pail"] = PopsicleBucket, ["soap"] = BubbleMachine, ["cookiebox"] = CookieBox, ["bottle"] = MagicBottle, ["bag"] = MysteryBag1,
        ["red1"] = ObstacleColorRed1, ["red2"] = ObstacleColorRed2, ["red3"] = ObstacleColorRed3,
        ["green1"] = ObstacleColorGreen1, ["green2"] = ObstacleColorGreen2, ["green3"] = ObstacleColorGreen3,
        ["blue1"] = ObstacleColorCyan1, ["blue2"] = ObstacleColorCyan2, ["blue3"] = ObstacleColorCyan3,
        ["yellow1"] = ObstacleColorYellow1, ["yellow2"] = ObstacleColorYellow2, ["yellow3"] = ObstacleColorYellow3,
        ["purple1"] = ObstacleColorPupple1, ["purple2"] = ObstacleColorPupple2, ["purple3"] = ObstacleColorPupple3,
        ["barrel1"] = MoveBox1, ["barrel2"] = MoveBox2, ["barrel3"] = MoveBox3,
        ["kennel1"] = DogBox1, ["kennel2"] = DogBox2, ["kennel3"] = DogBox3,
        ["mosspot"] = VirusSpawner, ["gargoyle"] = DevilAngel, ["mud"] = Filth, ["block"] = PlaceHolder,
        ["gunup"] = ShooterUp4, ["gundown"] = ShooterDown4, ["gunleft"] = ShooterLeft4, ["gunright"] = ShooterRight4,
        ["bowl1"] = FishBowlEmpty1, ["bowl2"] = FishBowlEmpty2, ["bowl3"] = FishBowlEmpty3, ["fish1"] = FishBowlWithFish1, ["fish2"] = FishBowlWithFish2, ["fish3"] = FishBowlWithFish3,
        ["drop"] = WaterBalloon, ["coin"] = Coin, ["moves1"] = Step1, ["moves3"] = Step3, ["doughnut"] = DoughNut, ["panda"] = DoughNut1, ["box"] = JigsawBox,
        ["dyebag"] = DyeBag, ["missile"] = Missle, ["row"] = Horizon, ["column"] = Vertical, ["bomb"] = Bomb, ["ball"] = Exchange,
    };

    private static readonly Dictionary<string, EliminateItemType> coats = new()
    {
        ["ice1"] = CoverIce1, ["ice2"] = CoverIce2, ["chain"] = Locker, ["rope1"] = Locker1, ["rope2"] = Locker2, ["ivy1"] = CoverGrass, ["ivy2"] = CoverGrass2,
        ["clay"] = Tile, ["moss"] = Virus, ["carpet1"] = UnderGrass1, ["carpet2"] = UnderGrass2, ["glaze"] = CeramicTile, ["lawn"] = Grass, ["jamspot"] = Jam,
        ["bear1x2"] = Letter1x2, ["bear2x1"] = Letter2x1, ["bear2x4"] = Letter2x4, ["bear4x2"] = Letter4x2, ["bear3x6"] = Letter3x6, ["bear6x3"] = Letter6x3,
    };

    /// <summary>Over several cells: as many of them as the marked cells have room for.</summary>
    private static readonly Dictionary<string, EliminateItemType> blocks = new()
    {
        ["honey"] = Bottles, ["jugs"] = HardBottles, ["scoops"] = Icecream, ["lemonade"] = Coke, ["saucer"] = UFO, ["machine"] = Slots, ["lamps"] = Bulb, ["penguin"] = Penguin,
        ["moles"] = WhackAMole, ["trunk"] = IceGenerator, ["oven"] = BearGenerator, ["tin"] = FishBiscuitBox, ["widetin"] = FishBiscuitBoxHorizon, ["talltin"] = FishBiscuitBoxVertical,
        ["talllaundry"] = Diaper2, ["laundry"] = Diaper5,
        ["turf1"] = GrassPackHorizon1, ["turf2"] = GrassPackHorizon2, ["turf3"] = GrassPackHorizon3, ["turf5"] = GrassPackHorizon5, ["standingturf3"] = GrassPackVertical3,
    };

    /// <summary>One over all marked cells, whatever their shape.</summary>
    private static readonly Dictionary<string, EliminateItemType> shapes = new() { ["cups"] = Linker, ["wafer"] = WaferBiscuits };

    /// <summary>No piece is there until some fall in, such as below a wall from side to side.</summary>
    private const string Dry = "dry";

    public static EliminateItemType? Block(string word) => blocks.TryGetValue(word, out var type) ? type : null;

    public static EliminateItemType? Shape(string word) => shapes.TryGetValue(word, out var type) ? type : null;

    /// <summary>Of whatever size.</summary>
    public static EliminateItemType[] Types(string words) => (Block(words) ?? Shape(words)) is { } type ? [type] : Items(words);

    /// <summary>Such as "cookie2+ice1".</summary>
    public static EliminateItemType[] Items(string words)
    {
        string[] names = words.Split('+');
        IEnumerable<EliminateItemType> piece = names.Contains(Dry) ? [] : names.Where(items.ContainsKey).Select(name => items[name]).DefaultIfEmpty(EliminateItemType.Random);
        return [.. piece, .. names.Where(name => name != Dry && !items.ContainsKey(name)).Select(name => coats.TryGetValue(name, out var coat) ? coat : throw new ArgumentException($"Nothing is called '{name}'."))];
    }
}

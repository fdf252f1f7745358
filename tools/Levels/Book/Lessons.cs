/*
 * Gives names to the text numbers of the lessons, so that a level design can write Lessons.Wind,
 * as the kite picture does in its call of Tell, instead of a bare "631". The class holds constants
 * only and has no state.
 */
namespace Levels;

/// <summary>What the levels teach: the numbers of the words in assets/Excel/Language*_Sheet1.csv.</summary>
internal static class Lessons
{
    /// <summary>
    /// The values are strings of digits and have to agree with the numbers in the language table;
    /// the compiler can't notice a wrong one. They are grouped by subject, not by number: Bomb is
    /// "650" between Corner "608" and SpecialPair "609", and "603" has no name here. So a new
    /// number can't be worked out from its neighbours; look for one that no other constant uses.
    /// </summary>
    public const string
        Swap = "601", Goal = "602", Lanterns = "683",
        FourInLine = "604", LineBlast = "605", Square = "606", Rocket = "607", Corner = "608", Bomb = "650", SpecialPair = "609", FiveInLine = "610", ColourBall = "611",
        Cookie = "612", DarkCookie = "681", Ice = "613", Lawn = "614", Chain = "615", Carpet = "616", Doughnut = "617", Stone = "618", Wall = "619", Portal = "620", Ledge = "684",
        NextPage = "621", Hedge = "622", PaintPot = "623", Coconut = "624", WaterBalloon = "625", Rising = "626",
        CratesAndCups = "627", ScoopsAndLamps = "628", Railway = "629",
        Belt = "630", Wind = "631", Jigsaw = "640", FishBowls = "641", Phonographs = "642", Moles = "643", MolesReturn = "682",
        Hive = "632", Planks = "633", Pails = "634", Tins = "635", Trunk = "636", FruitMachine = "637", JamJars = "638", Rockets = "639",
        Acorn = "651", Clay = "652", Glaze = "653", Egg = "654", Shell = "655", Gem = "656", Flower = "657", Pearl = "658", Coin = "659",
        Penguin = "660", Rope = "661", Barrel = "662", Kennel = "663", Moss = "664", Lemonade = "665", Saucer = "666", Jug = "667",
        Wafer = "668", Blanket = "669", JellyBear = "670", Popcorn = "671", PiggyBank = "672", Cannon = "673", Panda = "674", Sweets = "675",
        Mud = "676", Gargoyle = "677", Turf = "678", MoreMoves = "679", PaintBag = "680",
        Soap = "685", Laundry = "686", MagicBottle = "687", Bag = "688", CookieBox = "689";
}

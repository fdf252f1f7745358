namespace EliminateModule;

/// <summary>All that can stand on the board. Each obstacle tells in its own file what it is; a new one is added here.</summary>
public static class Obstacles
{
    private static readonly Dictionary<EliminateItemType, ItemKind>[] families =
    [
        ColourPieces.Kinds, SpecialPieces.Kinds, PlainObstacles.Kinds, AcornObstacle.Kinds, BearGeneratorObstacle.Kinds,
        BottlesObstacle.Kinds, BoxObstacle.Kinds, BubbleMachineObstacle.Kinds, BulbObstacle.Kinds, CandyStripeObstacle.Kinds,
        CeramicTileObstacle.Kinds, ChickenObstacle.Kinds, ClapBoardObstacle.Kinds, CoconutObstacle.Kinds, CoinObstacle.Kinds,
        CokeObstacle.Kinds, CollectRocketObstacle.Kinds, CollectorObstacle.Kinds, ColourBoxObstacle.Kinds, ConveyerBeltObstacle.Kinds,
        CookieBoxObstacle.Kinds, CookieObstacle.Kinds, CoverGrassObstacle.Kinds, CoverIceObstacle.Kinds,
        CrateObstacle.Kinds, DiaperObstacle.Kinds,
        DoughnutObstacle.Kinds, DyeBagObstacle.Kinds, FishBiscuitObstacle.Kinds, FishBowlObstacle.Kinds, FlowerObstacle.Kinds,
        GemStoneObstacle.Kinds, GeneratorObstacle.Kinds, GrassObstacle.Kinds, GrassPackObstacle.Kinds, IceGeneratorObstacle.Kinds,
        IcecreamObstacle.Kinds, JamObstacle.Kinds, JigsawObstacle.Kinds, LetterObstacle.Kinds, LinkerObstacle.Kinds, LockerObstacle.Kinds,
        MagicBottleObstacle.Kinds, MiniGamePieces.Kinds, MysteryBagObstacle.Kinds, PenguinObstacle.Kinds, PhonographObstacle.Kinds,
        PiggyBankObstacle.Kinds, PlasticineObstacle.Kinds, PopcornObstacle.Kinds, PopsicleObstacle.Kinds, ScallopObstacle.Kinds,
        ShellObstacle.Kinds, ShooterObstacle.Kinds, SlotsObstacle.Kinds, StepObstacle.Kinds, TileObstacle.Kinds,
        TrainObstacle.Kinds, UFOObstacle.Kinds, UnderGrassObstacle.Kinds, UnderIceObstacle.Kinds, VirusObstacle.Kinds,
        WaferBiscuitsObstacle.Kinds, WaterBalloonObstacle.Kinds, WhackAMoleObstacle.Kinds,
    ];

    private static readonly ItemKind unknown = new();

    private static readonly ItemKind[] kinds =
        Array.ConvertAll(Enum.GetValues<EliminateItemType>(), type => Array.Find(families, family => family.ContainsKey(type))?[type] ?? unknown);

    /// <summary>All that match among themselves without being a colour.</summary>
    public static readonly EliminateItemType[] MatchingAlike = Array.FindAll(Enum.GetValues<EliminateItemType>(), type => Of(type).MatchesAlike);

    public static ItemKind Of(EliminateItemType type) => (uint)type < kinds.Length ? kinds[(int)type] : unknown;

    /// <summary>Several types may count as one target; this is the one that stands for all of them.</summary>
    public static EliminateItemType CountedAs(EliminateItemType type) => Of(type).CountedAs is not EliminateItemType.None and var main ? main : type;
}

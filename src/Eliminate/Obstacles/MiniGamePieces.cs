using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Pieces of the care mini game. They match like colours.</summary>
internal static class MiniGamePieces
{
    private static readonly ItemKind miniGameToy = new() { CountedAs = MiniGameToyBear };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [MiniGameSoap] = new() { Template = ITEM_MINI_GAME_SOAP, Icon = "care/soap" },
        [MiniGameTowel] = new() { Template = ITEM_MINI_GAME_TOWEL, Icon = "care/towel" },
        [MiniGameCloth] = new() { Template = ITEM_MINI_GAME_CLOTH, Icon = "care/cloth" },
        [MiniGameUnicorn] = new() { Template = ITEM_MINI_GAME_UNICORN, Icon = "care/unicorn" },
        [MiniGameDiaper] = new() { Template = ITEM_MINI_GAME_DIAPER, Icon = "care/diaper" },
        [MiniGameBottle] = new() { Template = ITEM_MINI_GAME_BOTTLE, Icon = "care/bottle" },
        [MiniGameClothBearHat] = new() { Template = ITEM_MINI_GAME_CLOTH_BEAR_HAT, Icon = "care/cb_hat" },
        [MiniGameClothBearBody] = new() { Template = ITEM_MINI_GAME_CLOTH_BEAR_BODY, Icon = "care/cb_body" },
        [MiniGameClothBearSocks] = new() { Template = ITEM_MINI_GAME_CLOTH_BEAR_SOCKS, Icon = "care/cb_socks" },
        [MiniGameToyBear] = miniGameToy with { Template = ITEM_MINI_GAME_TOY_BEAR, Icon = "care/t_bear" },
        [MiniGameToyPanda] = miniGameToy with { Template = ITEM_MINI_GAME_TOY_PANDA, Icon = "care/t_panda" },
        [MiniGameToyCar] = miniGameToy with { Template = ITEM_MINI_GAME_TOY_CAR, Icon = "care/t_car" },
        [MiniGameToyDoughnut] = miniGameToy with { Template = ITEM_MINI_GAME_TOY_DOUGHNUT, Icon = "care/t_doughnut" },
        [MiniGameToyRabbit] = miniGameToy with { Template = ITEM_MINI_GAME_TOY_RABBIT, Icon = "care/t_rabbit" },
        [MiniGameToyGiftBox] = miniGameToy with { Template = ITEM_MINI_GAME_TOY_GIFT_BOX, Icon = "care/t_giftbox" },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_MINI_GAME_SOAP = "em_soap";
    public const string ITEM_MINI_GAME_TOWEL = "em_towel";
    public const string ITEM_MINI_GAME_CLOTH = "em_cloth";
    public const string ITEM_MINI_GAME_UNICORN = "em_unicorn";
    public const string ITEM_MINI_GAME_DIAPER = "em_diaper";
    public const string ITEM_MINI_GAME_BOTTLE = "em_bottle";
    public const string ITEM_MINI_GAME_CLOTH_BEAR_HAT = "em_cb_hat";
    public const string ITEM_MINI_GAME_CLOTH_BEAR_BODY = "em_cb_body";
    public const string ITEM_MINI_GAME_CLOTH_BEAR_SOCKS = "em_cb_socks";
    public const string ITEM_MINI_GAME_TOY_BEAR = "em_t_bear";
    public const string ITEM_MINI_GAME_TOY_PANDA = "em_t_panda";
    public const string ITEM_MINI_GAME_TOY_CAR = "em_t_car";
    public const string ITEM_MINI_GAME_TOY_DOUGHNUT = "em_t_doughnut";
    public const string ITEM_MINI_GAME_TOY_RABBIT = "em_t_rabbit";
    public const string ITEM_MINI_GAME_TOY_GIFT_BOX = "em_t_giftbox";
}

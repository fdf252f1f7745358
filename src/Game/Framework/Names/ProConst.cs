/*
 * Gathers the strings for forms, pooled templates, fonts and the home screen's queue, so that
 * callers share one constant instead of repeating a literal. Template names work as keys of
 * ObjectPoolMgr: Registered first ties a name to an asset path, then TakeTemplate and SaveTemplate
 * look up that same name. A name that wasn't registered gives an error in the log, and null when a
 * copy is asked for. The compiler copies a const into the code that uses it, so an assembly built
 * separately must be rebuilt after a change.
 */
namespace UIFramework;

/// <summary>The names that parts of the game know each other by. Saved data, assets and analytics depend on them: spellings stay as they are.</summary>
public static partial class ProConst
{
    // Forms
    public const string MAIN_UI_FROMS = "MainUIForm";
    public const string LOGON_UI_FROMS = "LogonUIForm";
    public const string LEVEL_FRONT_UI_FROMS = "LevelFrontUIForm";
    public const string LEVEL_WIN_UI_FROMS = "LevelWinUIForm";
    public const string LEVEL_RESURRECL_UI_FROMS = "LevelResurreclUIForm";
    public const string LEVEL_RESTART_UI_FROMS = "LevelRestartUIForm";
    public const string LEVEL_QUIT_UI_FROMS = "LevelQuitUIForm";
    public const string LEVEL_ARROW_UI_FROMS = "LevelArrowUIForm";
    /// <summary>
    /// The constant starts with LEVEL_ but the value doesn't, so a form's name can't be worked out
    /// from its constant.
    /// </summary>
    public const string LEVEL_SHOP_UI_FROMS = "ShopUIForm";
    public const string LEVEL_MORE_LIVES_UI_FROMS = "MoreLivesUIForm";
    public const string LEVEL_UNLIMITED_MORE_LIVES_UI_FROMS = "UnlimitedMoreLivesUIForm";
    public const string LEVEL_REWARD_UI_FROMS = "RewardUIForm";
    public const string LEVEL_COIN_WIN_UI_FROMS = "LevelCoinWinUIForm";
    public const string LEVEL_LOAGING_UI_FROMS = "LoagingUIForm";
    public const string LEVEL_LEVEL_LOAGING_UI_FROMS = "LevelLoagingUIForm";
    public const string SETTING_LANGUAGE_UI_FROMS = "LanguageUIForm";
    public const string GM_UI_FROMS = "GMUIForm";
    public const string REWARD_ANIMATION_UI_FROMS = "RewardAnimationUIForm";
    public const string PRIVACY_POLICY_UI_FROMS = "PrivacyPolicyUIForm";

    // Pooled templates
    public const string SHOP_BIG_ITEM1 = "ShopBigItem1";
    public const string SHOP_BIG_ITEM2 = "ShopBigItem2";
    /// <summary>
    /// Also the beginning of the two names above. The pool compares whole keys, so all three have
    /// separate pools.
    /// </summary>
    public const string SHOP_BIG_ITEM = "ShopBigItem";
    public const string SHOP_SMALL_ITEM = "ShopSmallItem";
    public const string SHOP_PASS_CHECK_ITEM = "PassCheckShopItem";
    public const string Reward_Item = "RewardItem";
    public const string ITEM_SHOW = "RewardItemShow";
    public const string COIN_ROTATE_IMAGE = "CoinRotateImage";
    public const string COIN_ROTATE_IMAGE_SHADOW = "CoinRotateImageShadow";
    /// <summary>
    /// Lower case counts here: the pool's dictionary tells "fly_coin" from "Fly_Coin".
    /// </summary>
    public const string Fly_Coin = "fly_coin";
    public const string Prompt_Text = "PromptText";
    /// <summary>
    /// SoundMgr registers this name in its constructor, takes a copy for each sound it plays and
    /// puts it back once that is silent.
    /// </summary>
    public const string SOUND = "Sound";
    public const string PreviewRewardItem = "PreviewRewardItem";
    public const string CollectRewardItem = "CollectRewardItem";
    public const string PassCheckPreviewItem = "PassCheckPreviewItem";
    public const string BeginnerPackItem = "BeginnerPackItem";
    public const string EndlessTreasureItemA1 = "EndlessTreasureItemA1";
    public const string EndlessTreasureItemA2 = "EndlessTreasureItemA2";
    public const string EndlessTreasureItemB1 = "EndlessTreasureItemB1";
    public const string EndlessTreasureItemB2 = "EndlessTreasureItemB2";
    public const string EndlessTreasureRewardItem = "EndlessTreasureRewardItem";
    public const string EndlessTreasureRewardBox = "EndlessTreasureRewardBox";
    public const string LeaderboardItem = "LeaderboardItem";
    public const string LeaderboardTeamItem = "LeaderboardTeamItem";
    public const string PASS_CHECK_TITLE = "PassCheckTitle";
    public const string PASS_CHECK_BOX = "PassCheckBox";
    public const string PASS_CHECK_BOUNS_BANK = "PassCheckBounsBank";
    public const string CompetitionItem = "CompetitionItem";
    public const string PassCheckRewardItem = "PassCheckRewardItem";
    public const string IndividualCompetitionItem = "IndividualCompetitionItem";

    // Fonts
    public const string FONT_FONT_UI_PATH = "Font/font_ui";
    public const string FONT_AGU_BLACK_PATH = "Font/font_title";

    // Places in the home screen's queue of pop-ups
    public const string INIT_LONG_MAP = "InitLongMap";
    public const string ANSWER_LONG_MAP = "AnswerLongMap";
    public const string LONG_MAP = "LongMap";
    public const string UPDATE_LONG_MAP = "UpdateLongMap";

    /// <summary>
    /// A list can't be const, so this one is made at run time and is read-only to callers. Indexes
    /// start at 0: index 0 gives "Map1", index 3 gives "Map4", and index 4 throws.
    /// </summary>
    public static readonly IReadOnlyList<string> LEVEL_MAP_ITEM = ["Map1", "Map2", "Map3", "Map4"];
}

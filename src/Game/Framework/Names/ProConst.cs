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
    public const string SHOP_BIG_ITEM = "ShopBigItem";
    public const string SHOP_SMALL_ITEM = "ShopSmallItem";
    public const string SHOP_PASS_CHECK_ITEM = "PassCheckShopItem";
    public const string Reward_Item = "RewardItem";
    public const string ITEM_SHOW = "RewardItemShow";
    public const string COIN_ROTATE_IMAGE = "CoinRotateImage";
    public const string COIN_ROTATE_IMAGE_SHADOW = "CoinRotateImageShadow";
    public const string Fly_Coin = "fly_coin";
    public const string Prompt_Text = "PromptText";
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
    public const string PASS_CHECK_TITLE = "PassCheckTitle";
    public const string PASS_CHECK_BOX = "PassCheckBox";
    public const string PASS_CHECK_BOUNS_BANK = "PassCheckBounsBank";
    public const string CompetitionItem = "CompetitionItem";
    public const string PassCheckRewardItem = "PassCheckRewardItem";
    public const string IndividualCompetitionItem = "IndividualCompetitionItem";

    // Messages
    public const string MESSAGE_MAP_REFRESH_PAGE = "Message_Map_Refresh_Page";
    public const string MESSAGE_MAP_RETURN_CYRRENT_LEVEL = "Message_Map_return_current_level";
    public const string MESSAGE_MAP_BACK_MAP = "Message_Map_Back_Map";
    public const string MESSAGE_MAP_MOVE_AVATAR = "Message_Map_Move_Avatar";
    public const string MESSAGE_MAP_SPECIFIED_LEVEL_AVATAR = "Message_Map_Specified_Level_Avatar";
    public const string MESSAGE_MAP_REFRESH_BYTTEN = "Message_Map_Refresh_Butten"; // followed by a level number in decimal
    public const string MESSAGE_MAP_SHOP = "Message_Map_Shop";
    public const string MESSAGE_MAP_HOME = "Message_Map_Home";
    public const string MESSAGE_MAP_SETTING = "Message_Map_Setting";
    public const string MESSAGE_REVISE_SORT_ORDER = "Message_Revise_Sort_Order";
    public const string MESSAGE_UPDATE_DATA_LIFE = "Message_Updata_Data_Life";
    public const string MESSAGE_UPDATE_DATA_LIFE_UNLIMITRD = "Message_Updata_Data_Life_Unlimited";
    public const string MESSAGE_UPDATE_DATA_GOLD = "Message_Updata_Data_Gold";
    public const string MESSAGE_UPDATE_DATA_PROP = "MESSAGE_UPDATE_DATA_PROP";
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_1 = "Message_Update_Data_Level_Front_1";
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_2 = "Message_Update_Data_Level_Front_2";
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_3 = "Message_Update_Data_Level_Front_3";
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_1 = "Message_Update_Data_Level_Front_Unlimited_1";
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_2 = "Message_Update_Data_Level_Front_Unlimited_2";
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_3 = "Message_Update_Data_Level_Front_Unlimited_3";
    public const string MESSAGE_UPDATE_DATA_HAMMER = "Message_Update_Data_Hammer";
    public const string MESSAGE_UPDATE_DATA_HORIZ = "Message_Update_Data_Horiz";
    public const string MESSAGE_UPDATE_DATA_VERT = "Message_Update_Data_Vert";
    public const string MESSAGE_UPDATE_DATA_DICE = "Message_Update_Data_Dice";
    public const string MESSAGE_UPDATE_REMOVE_ADS = "Message_Update_Data_Remove_Ads";
    public const string MESSAGE_UPDATE_SOUND = "Message_Update_Sound";
    public const string MESSAGE_UPDATE_MUSIC = "Message_Update_Music";
    public const string MESSAGE_UPDATE_LAUGUAGE = "Update_Lauguage";
    public const string MESSAGE_MAIN_END_DRAG_ITEM = "Update_Main_End_Drag_Item";
    public const string MESSAGE_MAIN_DRAG_ITEM_SHOW = "Update_Main_Drag_Item_show";
    public const string MESSAGE_MAIN_DRAG_ITEM_HIDE = "Update_Main_Drag_Item_hide";
    public const string MESSAGE_TIME_CORRECTED = "Message_Time_Corrected";
    public const string MESSAGE_DAY_CHANGED = "MESSAGE_DAY_CHANGED";
    public const string MESSAGE_FINISH_ELIMINATE_GAME = "MESSAGE_FINISH_ELIMINATE_GAME";
    public const string TURNTABLE_ACTIVITY_UPDATE = "Turntable_Activity_Update";
    public const string TURNTABLE_ACTIVITY_FREENUM = "Turntable_Activity_FreeNum";
    public const string MAIN_UI_FORM_DISPKAY = "MainUIForm_Display";
    public const string AD_LOAD_SUCCEEDED = "OnAdLoadSucceeded";
    public const string BEGINNER_PACK_ENTRANCE = "Beginner_Pack_Entrance";
    public const string FREE_ADVERTISONG_ENTRANCE = "Free_Advertising_Entrance";
    public const string MESSAGE_UPDATE_SHOW = "Message_Update_Show";
    public const string MESSAGE_UPDATE_LEVEL_CHEST = "Message_Update_Level_Chest";
    public const string MESSAGE_STRATR_LEVEL_CHEST = "Message_Stratr_Level_Chest";
    public const string MESSAGE_UPDATE_STAR_CHEST = "Message_Update_Star_Chest";
    public const string MESSAGE_STRATR_STAR_CHEST = "Message_Stratr_Star_Chest";
    public const string MESSAGE_MYSTERY_BOX = "Message_Mystery_Box";
    public const string MESSAGE_REMOVE_ADS = "Message_Remove_Ads";
    public const string MESSAGE_REMOVE_ADS_BUY = "Message_Remove_Ads_Buy";
    public const string MESSAGE_ENDLESS_TREASURE_RECEIVE = "Message_Endless_Treasure_Receive";
    public const string MESSAGE_ENDLESS_TREASURE_CHANGE_STATE = "Message_Endless_Treasure_Change_State";
    public const string MESSAGE_ENDLESS_TREASURE_CHANGE_REDDOTG = "Message_Endless_Treasure_Change_RedDotg";
    public const string MESSAGE_UPDATE_LEADERBOARD = "Message_Update_Leaderboard";
    public const string MESSAGE_UPDATE_VICTORY = "Message_Update_Victory";
    public const string MESSAGE_UPDATE_FAIL = "Message_Update_Fail";
    public const string MESSAGE_UPDATE_END_GAME = "Message_Update_End_Game";
    public const string MESSAGE_UPDATE_PAG = "Message_Update_Pag";
    public const string MESSAGE_UPDATE_COIN_CONSUMPTION = "Message_Update_Coin_Consumption";
    public const string MESSAGE_UPDATE_ENTER_GAME = "Message_Update_Enter_Game";
    public const string MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME = "Message_Update_Level_Strategy_Consume";
    public const string MESSAGE_MAIN_ICON_SERVICES = "Message_Main_Icon_Services";
    public const string MESSAGE_MAIN_ICON_SERVICES_END = "Message_Main_Icon_Services_end";
    public const string MESSAGE_MAIN_COLLECT_INIT = "Message_Main_Collect_Init";
    public const string MESSAGE_MAIN_COLLECT_ANIMATION_START = "Message_Main_Collect_Animation_Start";
    public const string MESSAGE_MAIN_COLLECT_ANIMATION = "Message_Main_Collect_Animation";
    public const string MESSAGE_MAIN_COLLECT_END = "Message_Main_Collect_End";
    public const string MESSAGE_COLLECT_CLOSE = "Data_Collect_Close";
    public const string MESSAGE_HEAD_SELECTED = "Message_Head_Selected";
    public const string MESSAGE_HEAD_UPDATE = "Message_Head_Update";
    public const string MESSAGE_NAME_UPDATE = "Message_Name_Update";
    public const string MESSAGE_PASSCHECK_UPDATE = "Messag_PassCheck_UpDate";
    public const string MESSAGE_PASSCHECK_ANIMATION = "Messag_PassCheck_Animation"; // followed by a season-pass tier id in decimal (-1 for the bonus bank)
    public const string MESSAGE_PASSCHECK_REFRESHDATA = "Messag_PassCheck_RefreshData"; // followed by a season-pass tier id in decimal
    public const string MESSAGE_PASSCHECK_Vip = "Message_PassCheck_Vip";
    public const string MESSAGE_PASSCHECK_ITEM_COLLECT = "Message_PassCheck_Item_collect";
    public const string MESSAGE_UPDATE_PAG_FAIL = "Message_Update_fail";
    public const string MESSAGE_GUIDE_NEXT = "Message_Guide_Next";
    public const string MESSAGE_INDIVIDUAL_COMPETITION = "Message_Individual_Competition";
    public const string MESSAGE_INDIVIDUAL_COMPETITION_Collect = "Message_Individual_Competition_Collect";
    public const string MESSAGE_HOT_AIR_BALLOON_COLLECT = "Message_Hot_Air_Balloon_Collect";
    public const string MESSAGE_HOT_AIR_BALLOON_UPDATE = "Message_Hot_Air_Balloon_Update";
    public const string MESSAGE_MAGMA_UPDATE = "Message_Magma_Update";
    public const string MESSAGE_UPDATE_RESURRECTION = "Message_Update_Resurrection";

    // Fonts
    public const string FONT_FONT_UI_PATH = "Font/font_ui";
    public const string FONT_AGU_BLACK_PATH = "Font/font_title";

    // Places in the home screen's queue of pop-ups
    public const string INIT_LONG_MAP = "InitLongMap";
    public const string LONG_MAP = "LongMap";
    public const string UPDATE_LONG_MAP = "UpdateLongMap";

    public static readonly IReadOnlyList<string> LEVEL_MAP_ITEM = ["Map1", "Map2", "Map3", "Map4"];
}

namespace UIFramework;

/// <summary>
/// What parts of the game tell each other through the <see cref="MessageCenter"/>. Beside each stands what it carries, who sends it and
/// who listens.
/// </summary>
public static partial class ProConst
{
    /// <summary>Carries MessageMapPage. MapSliderItem → LogonUIForm</summary>
    public const string MESSAGE_MAP_REFRESH_PAGE = "Message_Map_Refresh_Page";

    /// <summary>Carries the level, or nothing. HomeScreenProcessServices, MapAvatarBtn → LogonUIForm</summary>
    public const string MESSAGE_MAP_RETURN_CYRRENT_LEVEL = "Message_Map_return_current_level";

    /// <summary>HomeScreenProcessServices → LogonUIForm</summary>
    public const string MESSAGE_MAP_BACK_MAP = "Message_Map_Back_Map";

    /// <summary>PopUpServices → LogonUIForm</summary>
    public const string MESSAGE_MAP_MOVE_AVATAR = "Message_Map_Move_Avatar";

    /// <summary>IndividualCompetitionStartUIForm → nobody</summary>
    public const string MESSAGE_MAP_SPECIFIED_LEVEL_AVATAR = "Message_Map_Specified_Level_Avatar";

    /// <summary>Carries the level, whose number also ends its name. AllLevelData, HomeScreenProcessServices → MapLevelBtn</summary>
    public const string MESSAGE_MAP_REFRESH_BYTTEN = "Message_Map_Refresh_Butten";

    /// <summary>MainCionColumn → MainUIForm</summary>
    public const string MESSAGE_MAP_SHOP = "Message_Map_Shop";

    /// <summary>GuideMrg → MainUIForm</summary>
    public const string MESSAGE_MAP_HOME = "Message_Map_Home";

    /// <summary>LogonUIForm → MainUIForm</summary>
    public const string MESSAGE_MAP_SETTING = "Message_Map_Setting";

    /// <summary>FlightForm, LogonUIForm, ShopUIForm → MainUIForm</summary>
    public const string MESSAGE_REVISE_SORT_ORDER = "Message_Revise_Sort_Order";

    /// <summary>Carries the change or the new count. GameData → LifeColumn, LifeServices, MoreLivesUIForm</summary>
    public const string MESSAGE_UPDATE_DATA_LIFE = "Message_Updata_Data_Life";

    /// <summary>GameData → LifeColumn, LifeServices</summary>
    public const string MESSAGE_UPDATE_DATA_LIFE_UNLIMITRD = "Message_Updata_Data_Life_Unlimited";

    /// <summary>Carries the new count. GameData → CionColumn</summary>
    public const string MESSAGE_UPDATE_DATA_GOLD = "Message_Updata_Data_Gold";

    /// <summary>Carries GameDataChangedData. GameData → StartGame</summary>
    public const string MESSAGE_UPDATE_DATA_PROP = "MESSAGE_UPDATE_DATA_PROP";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm, LevelFrontProp, UnlimitedProps</summary>
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_1 = "Message_Update_Data_Level_Front_1";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm, LevelFrontProp, UnlimitedProps</summary>
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_2 = "Message_Update_Data_Level_Front_2";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm, LevelFrontProp, UnlimitedProps</summary>
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_3 = "Message_Update_Data_Level_Front_3";

    /// <summary>Carries DateTime: the end. GameData → LevelArrowUIForm, LevelFrontProp</summary>
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_1 = "Message_Update_Data_Level_Front_Unlimited_1";

    /// <summary>Carries DateTime: the end. GameData → LevelArrowUIForm, LevelFrontProp</summary>
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_2 = "Message_Update_Data_Level_Front_Unlimited_2";

    /// <summary>Carries DateTime: the end. GameData → LevelArrowUIForm, LevelFrontProp</summary>
    public const string MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_3 = "Message_Update_Data_Level_Front_Unlimited_3";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm</summary>
    public const string MESSAGE_UPDATE_DATA_HAMMER = "Message_Update_Data_Hammer";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm</summary>
    public const string MESSAGE_UPDATE_DATA_HORIZ = "Message_Update_Data_Horiz";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm</summary>
    public const string MESSAGE_UPDATE_DATA_VERT = "Message_Update_Data_Vert";

    /// <summary>Carries the new count. GameData → LevelArrowUIForm</summary>
    public const string MESSAGE_UPDATE_DATA_DICE = "Message_Update_Data_Dice";

    /// <summary>Carries true. GameData → RemoveAdsServices</summary>
    public const string MESSAGE_UPDATE_REMOVE_ADS = "Message_Update_Data_Remove_Ads";

    /// <summary>SoundMgr → SettingsUIForm</summary>
    public const string MESSAGE_UPDATE_SOUND = "Message_Update_Sound";

    /// <summary>SoundMgr → SettingsUIForm</summary>
    public const string MESSAGE_UPDATE_MUSIC = "Message_Update_Music";

    /// <summary>LanguageMgr → Language, LanguageBtn, LifeColumn, LogonUIForm, SettingsUIForm, ShopUIForm</summary>
    public const string MESSAGE_UPDATE_LAUGUAGE = "Update_Lauguage";

    /// <summary>Carries the page. Navigation → LeaderboardUIForm, MainCounters, PlayerRecord, ShopUIForm, StartGame</summary>
    public const string MESSAGE_MAIN_END_DRAG_ITEM = "Update_Main_End_Drag_Item";

    /// <summary>Carries the slot. MainUIForm → nobody</summary>
    public const string MESSAGE_MAIN_DRAG_ITEM_SHOW = "Update_Main_Drag_Item_show";

    /// <summary>Carries the slot. MainUIForm → nobody</summary>
    public const string MESSAGE_MAIN_DRAG_ITEM_HIDE = "Update_Main_Drag_Item_hide";

    /// <summary>
    /// TimeMgr → BeginnerPackServices, FreeAdvertisingServices, LevelResurreclServices, TurntableActivityServices, VipServices,
    /// WinCoinADSServices
    /// </summary>
    public const string MESSAGE_TIME_CORRECTED = "Message_Time_Corrected";

    /// <summary>Reserved: nobody uses it.</summary>
    public const string MESSAGE_DAY_CHANGED = "MESSAGE_DAY_CHANGED";

    /// <summary>Carries EliminateGameFinishData. EliminateServices → StartGame</summary>
    public const string MESSAGE_FINISH_ELIMINATE_GAME = "MESSAGE_FINISH_ELIMINATE_GAME";

    /// <summary>TurntableActivityServices → TurntableActivityEntrance, TurntableActivityUIForm</summary>
    public const string TURNTABLE_ACTIVITY_UPDATE = "Turntable_Activity_Update";

    /// <summary>Carries turns left. TurntableActivityServices → TurntableActivityEntrance</summary>
    public const string TURNTABLE_ACTIVITY_FREENUM = "Turntable_Activity_FreeNum";

    /// <summary>MainUIForm → EndlessTreasureEntrance, MysteryBoxEntrance, TurntableActivityEntrance</summary>
    public const string MAIN_UI_FORM_DISPKAY = "MainUIForm_Display";

    /// <summary>Carries the page. AdvertisingServices → MoreLivesUIForm, TurntableActivityEntrance, TurntableActivityUIForm</summary>
    public const string AD_LOAD_SUCCEEDED = "OnAdLoadSucceeded";

    /// <summary>BeginnerPackServices → BeginnerPackEntrance</summary>
    public const string BEGINNER_PACK_ENTRANCE = "Beginner_Pack_Entrance";

    /// <summary>FreeAdvertisingServices → FreeAdvertisingEntrance</summary>
    public const string FREE_ADVERTISONG_ENTRANCE = "Free_Advertising_Entrance";

    /// <summary>ShopOffer → ShopUIForm</summary>
    public const string MESSAGE_UPDATE_SHOW = "Message_Update_Show";

    /// <summary>PopUpServices → LevelChestEntrance</summary>
    public const string MESSAGE_UPDATE_LEVEL_CHEST = "Message_Update_Level_Chest";

    /// <summary>nobody → LevelChestEntrance</summary>
    public const string MESSAGE_STRATR_LEVEL_CHEST = "Message_Stratr_Level_Chest";

    /// <summary>HomeScreenProcessServices → StarChestEntrance</summary>
    public const string MESSAGE_UPDATE_STAR_CHEST = "Message_Update_Star_Chest";

    /// <summary>StarChestServices → StarChestEntrance</summary>
    public const string MESSAGE_STRATR_STAR_CHEST = "Message_Stratr_Star_Chest";

    /// <summary>LogonUIForm → MysteryBoxEntrance</summary>
    public const string MESSAGE_MYSTERY_BOX = "Message_Mystery_Box";

    /// <summary>RemoveAdsServices → RemoveAdsEntrance, RemoveAdsWinUIForm, ShopUIForm</summary>
    public const string MESSAGE_REMOVE_ADS = "Message_Remove_Ads";

    /// <summary>Reserved: nobody uses it.</summary>
    public const string MESSAGE_REMOVE_ADS_BUY = "Message_Remove_Ads_Buy";

    /// <summary>Carries the chain. EndlessTreasureItem → TreasureForm</summary>
    public const string MESSAGE_ENDLESS_TREASURE_RECEIVE = "Message_Endless_Treasure_Receive";

    /// <summary>EndlessTreasureServices → EndlessTreasureEntrance</summary>
    public const string MESSAGE_ENDLESS_TREASURE_CHANGE_STATE = "Message_Endless_Treasure_Change_State";

    /// <summary>EndlessTreasureServices → EndlessTreasureEntrance</summary>
    public const string MESSAGE_ENDLESS_TREASURE_CHANGE_REDDOTG = "Message_Endless_Treasure_Change_RedDotg";

    /// <summary>Account, LeaderboardInterfaceService, LoagingUIForm, MainUIForm, PassCheckServices → LeaderboardUIForm</summary>
    public const string MESSAGE_UPDATE_LEADERBOARD = "Message_Update_Leaderboard";

    /// <summary>
    /// Carries EliminateData. EliminateServices → CollectActivityServices, DailyBonusServices, HotAirBalloonScervices,
    /// IndividualCompetitionServices, LevelStrategyServices, MagmaActivityServices, PassCheckServices, ResurrectionServices,
    /// TurntableActivityServices
    /// </summary>
    public const string MESSAGE_UPDATE_VICTORY = "Message_Update_Victory";

    /// <summary>
    /// Carries EliminateFailData, or whether the level was new. EliminateServices → HotAirBalloonScervices,
    /// IndividualCompetitionServices, LevelStrategyServices, MagmaActivityServices, ResurrectionServices
    /// </summary>
    public const string MESSAGE_UPDATE_FAIL = "Message_Update_Fail";

    /// <summary>The goals are met, and bonus time begins. EliminateServices → CollectActivityServices, HotAirBalloonScervices</summary>
    public const string MESSAGE_GOALS_MET = "Message_Goals_Met";

    /// <summary>The level can't be lost any more: its goals are met, or it couldn't be shown. EliminateServices → HotAirBalloonScervices, MagmaActivityServices</summary>
    public const string MESSAGE_LEVEL_SAFE = "Message_Level_Safe";

    /// <summary>StartGame → LevelStrategyServices</summary>
    public const string MESSAGE_UPDATE_END_GAME = "Message_Update_End_Game";

    /// <summary>Carries PurchaseDetail. PurchaseTrack → LevelResurreclServices, LevelStrategyServices</summary>
    public const string MESSAGE_UPDATE_PAG = "Message_Update_Pag";

    /// <summary>Carries the change, below 0. GameData → LevelStrategyServices</summary>
    public const string MESSAGE_UPDATE_COIN_CONSUMPTION = "Message_Update_Coin_Consumption";

    /// <summary>
    /// Carries whether the level is new. EliminateServices → CollectActivityServices, HotAirBalloonScervices, LevelResurreclServices,
    /// LevelStrategyServices, MagmaActivityServices
    /// </summary>
    public const string MESSAGE_UPDATE_ENTER_GAME = "Message_Update_Enter_Game";

    /// <summary>
    /// Carries LevelStrategyEndEnum. EliminateServices, LevelResurreclUIForm, PurchaseTrack, ResurrectionActivityItem →
    /// LevelStrategyServices
    /// </summary>
    public const string MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME = "Message_Update_Level_Strategy_Consume";

    /// <summary>
    /// HotAirBalloonEntrance, IndividualCompetitionEntrance, PassCheckEntrance, StarChestEntrance → IndividualCompetitionEntrance,
    /// MainIconServices
    /// </summary>
    public const string MESSAGE_MAIN_ICON_SERVICES = "Message_Main_Icon_Services";

    /// <summary>MainIconServices → HomeScreenProcessServices</summary>
    public const string MESSAGE_MAIN_ICON_SERVICES_END = "Message_Main_Icon_Services_end";

    /// <summary>CollectActivityServices, LogonUIForm → LogonUIForm, MainCollect</summary>
    public const string MESSAGE_MAIN_COLLECT_INIT = "Message_Main_Collect_Init";

    /// <summary>HomeScreenProcessServices → MainCollect</summary>
    public const string MESSAGE_MAIN_COLLECT_ANIMATION_START = "Message_Main_Collect_Animation_Start";

    /// <summary>Reserved: nobody uses it.</summary>
    public const string MESSAGE_MAIN_COLLECT_ANIMATION = "Message_Main_Collect_Animation";

    /// <summary>Reserved: nobody uses it.</summary>
    public const string MESSAGE_MAIN_COLLECT_END = "Message_Main_Collect_End";

    /// <summary>CollectActivityServices, MainCollect → CollectIntroduceUIForm, CollectUIForm, LogonUIForm, MainCollect</summary>
    public const string MESSAGE_COLLECT_CLOSE = "Data_Collect_Close";

    /// <summary>Carries the picture's name. HeadItem → HeadItem, HeadUIForm</summary>
    public const string MESSAGE_HEAD_SELECTED = "Message_Head_Selected";

    /// <summary>HeadServices → HeadItem</summary>
    public const string MESSAGE_HEAD_UPDATE = "Message_Head_Update";

    /// <summary>Account → NameItem, SettingsUIForm</summary>
    public const string MESSAGE_NAME_UPDATE = "Message_Name_Update";

    /// <summary>
    /// PassCheckServices, VipServices → HeadItem, LifeServices, PassCheckBounsBank, PassCheckBox, PassCheckEntrance, PassCheckLivesItem,
    /// PassCheckUIForm, PassCheckWindow, ShopUIForm
    /// </summary>
    public const string MESSAGE_PASSCHECK_UPDATE = "Messag_PassCheck_UpDate";

    /// <summary>
    /// Carries PassCheckServicesData; a tier's number, or -1 for the bank, ends its name. PassCheckUIForm → PassCheckBounsBank,
    /// PassCheckBox
    /// </summary>
    public const string MESSAGE_PASSCHECK_ANIMATION = "Messag_PassCheck_Animation";

    /// <summary>Carries PassCheckServicesData; a tier's number ends its name. PassCheckUIForm → PassCheckBox</summary>
    public const string MESSAGE_PASSCHECK_REFRESHDATA = "Messag_PassCheck_RefreshData";

    /// <summary>Reserved: nobody uses it.</summary>
    public const string MESSAGE_PASSCHECK_Vip = "Message_PassCheck_Vip";

    /// <summary>HomeScreenProcessServices → PassCheckEntrance</summary>
    public const string MESSAGE_PASSCHECK_ITEM_COLLECT = "Message_PassCheck_Item_collect";

    /// <summary>Carries ProductDetail. InAppPurchaseServices → nobody</summary>
    public const string MESSAGE_UPDATE_PAG_FAIL = "Message_Update_fail";

    /// <summary>PassCheckUIForm → GuideItem</summary>
    public const string MESSAGE_GUIDE_NEXT = "Message_Guide_Next";

    /// <summary>IndividualCompetitionServices → IndividualCompetitionEntrance, IndividualCompetitionUIForm</summary>
    public const string MESSAGE_INDIVIDUAL_COMPETITION = "Message_Individual_Competition";

    /// <summary>HomeScreenProcessServices → IndividualCompetitionEntrance</summary>
    public const string MESSAGE_INDIVIDUAL_COMPETITION_Collect = "Message_Individual_Competition_Collect";

    /// <summary>HomeScreenProcessServices → HotAirBalloonEntrance</summary>
    public const string MESSAGE_HOT_AIR_BALLOON_COLLECT = "Message_Hot_Air_Balloon_Collect";

    /// <summary>HotAirBalloonScervices → HotAirBalloonEntrance</summary>
    public const string MESSAGE_HOT_AIR_BALLOON_UPDATE = "Message_Hot_Air_Balloon_Update";

    /// <summary>MagmaActivityServices → MagmaEntrance</summary>
    public const string MESSAGE_MAGMA_UPDATE = "Message_Magma_Update";

    /// <summary>Carries whether the player went on. LevelResurreclUIForm → LevelStrategyServices</summary>
    public const string MESSAGE_UPDATE_RESURRECTION = "Message_Update_Resurrection";
}

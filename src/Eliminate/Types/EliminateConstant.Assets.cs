namespace EliminateModule;

// Templates that belong to no item type.
public static partial class EliminateConstant
{
    // Module objects
    public const string UI_WHOLE = "eui";
    public const string UI_EFFECT_POP = "e_pop";
    public const string ACTIVITY_SEND_PROP = "e_act";
    public const string ACTIVITY_SEND_RPOP_TAIL = "e_actt";
    public const string FUNCTION_MOVER = "e_mover";
    public const string FUNCTION_TUTORAL = "e_tuto";
    public const string FUNCTION_SOUND = "e_sound";
    public const string FUNCTION_GRAB_PASS = "e_grab";
    public const string BaseCamera = "e_camera";
    public const string DynamicStrategyData = "e_dynamic";
    public const string PreloadList = "epreload";

    // Cells and backgrounds
    public const string GRID_BACKGROUND = "e_grid";
    public const string GRID_PORTALIN = "e_porin";
    public const string GRID_PORTALOUT = "e_porout";
    public const string GRID_SPOUT = "e_spout";
    public const string GRID_HATCH = "e_hatch";
    public const string GRID_GAP = "e_gap";
    public const string GRID_WIND = "e_wind";
    public const string GRID_WIND_SIGN = "e_windsign";
    public const string GRID_SPAWNER = "e_spawn";
    public const string GRID_DYE = "e_griddye";
    public const string GRID_EXIT = "e_exit";
    public const string LEVEL_BACKGROUND = "e_bg";
    public const string LEVEL_BACKGROUND_COVER = "e_bgc";
    public const string BACKGROUND_GRIDS_STATIC = "e_bgstatic";
    public const string BACKGROUND_PAGE_GRIDS = "e_bgpage";

    // Paths and area overlays
    public const string TRAIN_PATH = "e_tpath";
    public const string TRAIN_PATH_MERGE = "e_tpathm";
    public const string TRAIN_FLOAT = "e_trainf";
    public const string TRAIN_PATH_SHRINK_ANIMATION = "e_tpath_ani";
    public const string LINKER_PATH_SHOW = "e_link_path";
    public const string LINKER_PATH_MERGE = "e_link_merge";
    public const string JAM_PART_SHOW = "e_jam_show";
    public const string JAM_MERGE = "e_jam_merge";
    public const string WAFER_BISCUITS_PART_SHOW = "e_waferb_show";
    public const string WAFER_BISCUITS_MERGE = "e_waferb_merge";
    public const string WAFER_BISCUITS_DECAL = "e_waferbd_decal";
    public const string WAFER_BISCUITS_DECAL_MASK = "e_waferbd_mask";
    public const string WAFER_BISCUITS_DESTROY_MERGE = "e_waferbd_merge";
    public const string WAFER_BISCUITS_DESTROY_ITEM_MASK = "e_waferbd_show";
    public const string ITEM_COLLECTOR_DECAL = "e_coll_decal";
    public const string GRASS_SHOW = "e_gsss";
    public const string GRASS_MERGE = "e_grassm";
    public const string GRASS_FRONT = "e_grass_front";
    public const string VIRUS_SHOW = "e_virus_show";
    public const string VIRUS_NERGE_SHOW = "e_virus_mshow";
    public const string PLASTICINE_SHOW = "e_plast_show";
    public const string PLASTICINE_MERGE_SHOW = "e_plast_mshow";
    public const string CONVEYER_BELT_SHOW = "e_conbs";
    public const string CONVEYER_BELT_MERGE_SHOW = "e_conbm";
    public const string CONVEYER_BELT_MOVE_ARROW = "e_conba";
    public const string JIGSAW_CONTROLLER = "e_jigsawc";

    // Other board objects
    public const string VIRUS_SPREAD_ANIMATION = "e_virus_ani";
    public const string PLASTICINE_SPREAD_ANIMATION = "e_plast_ani";
    public const string BUBBLE_MACHINE_BUBBLE = "e_bmb";
    public const string PARTICLE_TWO_LINES = "ef_two_lines";
    public const string PARTICLE_TWO_MISSLES = "ef_two_missles";
    public const string STEP_TO_PROP = "ef_steprop";
    public const string ITEM_FISH = "e_fish";

    // Flying missiles
    public const string FLY_PLAIN = "e_plain_fly";
    public const string NORMAL_FLY_MISSLE = "e_mis_fly";
    public const string BOMB_FLY_MISSLE = "e_misb_fly";
    public const string LINE_FLY_MISSLE = "e_misl_fly";
    public const string SEND_FLY_MISSLE = "e_missd_fly";
    public const string GENERATE_FLY_MISSLE = "e_missg_fly";

    // Baby target copies
    public const string BABY_TARGET_FLY_MATCH1 = "eb_match1";
    public const string BABY_TARGET_FLY_MATCH2 = "eb_match2";
    public const string BABY_TARGET_FLY_MATCH3 = "eb_match3";
    public const string BABY_TARGET_FLY_MATCH4 = "eb_match4";
    public const string BABY_TARGET_FLY_MATCH5 = "eb_match5";
    public const string BABY_TARGET_FLY_MATCH6 = "eb_match6";
    public const string BABY_TARGET_FLY_TAIL = "eb_tail";

    // Care mini game
    public const string SYNTHETIC_MINIGAME_SOAP = "ems_soap";
    public const string SYNTHETIC_MINIGAME_TOWEL = "ems_towel";
    public const string SYNTHETIC_MINIGAME_CLOTH = "ems_cloth";
    public const string SYNTHETIC_MINIGAME_UNICORN = "ems_unicorn";
    public const string SYNTHETIC_MINIGAME_DIAPER = "ems_diaper";
    public const string SYNTHETIC_MINIGAME_BOTTLE = "ems_bottle";
    public const string SYNTHETIC_MINIGAME_CLOTH_BEAR_HAT = "ems_cb_hat";
    public const string SYNTHETIC_MINIGAME_CLOTH_BEAR_BODY = "ems_cb_body";
    public const string SYNTHETIC_MINIGAME_CLOTH_BEAR_SOCKS = "ems_cb_socks";
    public const string SYNTHETIC_MINIGAME_TOY_BEAR = "ems_t_bear";
    public const string SYNTHETIC_MINIGAME_TOY_DOUGHNUT = "ems_t_doughnut";
    public const string SYNTHETIC_MINIGAME_TOY_CAR = "ems_t_car";
    public const string SYNTHETIC_MINIGAME_TOY_PANDA = "ems_t_panda";
    public const string SYNTHETIC_MINIGAME_TOY_RABBIT = "ems_t_rabbit";
    public const string SYNTHETIC_MINIGAME_TOY_GIFT_BOX = "ems_t_giftbox";
}

/*
 * Holds the names of effects that are shared by the board rather than tied to one obstacle, as
 * plain constants without any logic. The effects of a single item type are looked up through
 * GetParticleName instead, so code that plays one of these has to choose the constant itself, the
 * plain variant included. The constants join those of the class's other parts, so each identifier
 * must be unique across all of them.
 */
namespace EliminateModule;

// Effects that belong to no single obstacle. "LOW" ones are the plain variants for slow machines.
public static partial class EliminateConstant
{
    public const string PARTICLE_UI_CANNON = "ef_uip_cannon";
    public const string PARTICLE_UI_BRUSH = "ef_uip_brush";
    public const string PARTICLE_EXCHANGE = "ef_ex";
    public const string PARTICLE_EXCHANGE_TWO = "ef_extwo";
    public const string PARTICLE_EXCHANGE_FADE = "ef_exfade";
    public const string PARTICLE_EXCHANGE_SHOOT = "ef_ex_shoot";
    public const string PARTICLE_EXCHANGE_HIT = "ef_ex_hit";
    public const string PARTICLE_EXCHANGE_HIT_END = "ef_ex_hitend";
    /// <summary>
    /// The numbered endings 1 to 6 stand beside the one without a number, which is a name of its
    /// own and not a prefix to complete.
    /// </summary>
    public const string PARTICLE_EXCHANGE_HIT_END1 = "ef_ex_hitend1";
    public const string PARTICLE_EXCHANGE_HIT_END2 = "ef_ex_hitend2";
    public const string PARTICLE_EXCHANGE_HIT_END3 = "ef_ex_hitend3";
    public const string PARTICLE_EXCHANGE_HIT_END4 = "ef_ex_hitend4";
    public const string PARTICLE_EXCHANGE_HIT_END5 = "ef_ex_hitend5";
    public const string PARTICLE_EXCHANGE_HIT_END6 = "ef_ex_hitend6";
    public const string PARTICLE_EXCHANGE_SYNTHETIC = "ef_ex_syn";
    public const string PARTICLE_EXCHANGE_SEND = "ef_ex_send";
    public const string PARTICLE_BOMB = "ef_bomb";
    /// <summary>
    /// The plain variants have no common suffix: this one adds "_a", while those of the lines and
    /// the missile add a bare "a". Deriving one from the full name would miss, so each has its
    /// constant.
    /// </summary>
    public const string PARTICLE_BOMB_LOW = "ef_bomb_a";
    /// <summary>
    /// The big bomb and the line bomb have no plain variant here.
    /// </summary>
    public const string PARTICLE_BIG_BOMB = "ef_bbomb";
    public const string PARTICLE_LINE_BOMB = "ef_lbomb";
    public const string PARTICLE_BOMB_SYNTHETIC = "ef_bomb_syn";
    public const string PARTICLE_BOMB_SEND = "ef_bomb_send";
    public const string PARTICLE_LINE_HORIZON = "ef_line_hor";
    public const string PARTICLE_LINE_VERTICAL = "ef_line_ver";
    public const string PARTICLE_LINE_HORIZON_LOW = "ef_line_hora";
    public const string PARTICLE_LINE_VERTICAL_LOW = "ef_line_vera";
    public const string PARTICLE_VERTICAL_SYNTHETIC = "ef_ver_syn";
    public const string PARTICLE_VERTICAL_SEND = "ef_ver_send";
    public const string PARTICLE_HORIZON_SYNTHETIC = "ef_hor_syn";
    public const string PARTICLE_HORIZON_SEND = "ef_hor_send";
    public const string PARTICLE_MISSLE = "ef_missle";
    public const string PARTICLE_MISSLE_LOW = "ef_misslea";
    public const string PARTICLE_MISSLE_TARGET = "ef_misst";
    public const string PARTICLE_MISSLE_HIT = "ef_miss_hit";
    public const string PARTICLE_MISSLE_SYNTHETIC = "ef_miss_syn";
    public const string PARTICLE_MISSLE_SEND = "ef_mis_send";
    public const string PARTICLE_MATCH_POP = "ef_mppop";
    public const string PARTICLE_SYNTHETIC_SPECIAL = "ef_synspe";
    public const string PARTICLE_GENERATE = "ef_generate";
    public const string PARTICLE_TO_PROP = "ef_topp";
    public const string PARTICLE_FINALE = "ef_finale"; // and the number of the colour
    /// <summary>
    /// One name for each of the directions Up, Down, Left and Right; EliminateDirection.None has no
    /// counterpart.
    /// </summary>
    public const string PARTICLE_SWITCH_UP = "ef_switch_u";
    public const string PARTICLE_SWITCH_DOWN = "ef_switch_d";
    public const string PARTICLE_SWITCH_LEFT = "ef_switch_l";
    public const string PARTICLE_SWITCH_RIGHT = "ef_switch_r";
    public const string PARTICLE_UI_HAMMER = "ef_hammer";
    public const string PARTICLE_UI_HAMMER_LAND = "ef_hammer_l";
    public const string PARTICLE_UI_DICE_MOVE = "ef_dice";
    public const string PARTICLE_DICE_DROP = "ef_dice_drop";
}

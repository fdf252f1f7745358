namespace EliminateModule;

public static partial class EliminateConstant
{
    public const int MAX_GRID_WIDTH = 9;
    public const int MAX_GRID_HEIGHT = 12;
    public const int MAX_LAYER_NUMBER = 9;

    /// <summary>Side of a cell in art pixels.</summary>
    public const float GRID_TEXEL_SIZE = 76.0f;

    /// <summary>Side of a cell in world units.</summary>
    public const float GRID_SIDE_SIZE = 0.76f;

    /// <summary>What is one cell's beyond doubt; of the hairline around it, a touch goes to the nearest cell.</summary>
    public const float GRID_COLLIDER_SIZE = 0.759f;

    /// <summary>Art pixels per world unit.</summary>
    public const float PixelsPerUnit = 100.0f;

    public const int FLY_SORTING_ORDER_BASE = 9000;

    /// <summary>The largest serial number of a reaction; after it they start again at 0.</summary>
    public const int REACTION_MAX_COUNT = 99999;

    /// <summary>A countdown above this is endless: it was set to the largest float and waits for its release.</summary>
    public const float FLOAT_MAXVALUE_HALF = float.MaxValue / 2;

    public const int ICECREAM_DEFAULT_STATE = 541147266;
    public const long BULB_DEFAULT_STATE = 1082400;
    public const long BULB_NEW_STATE_TAG = 1L << 38;
    public const long BULB_USE_SPAWN_TAG = 1L << 37;

    /// <summary>Object layer of the cells; touches are tested against it.</summary>
    public const string LAYER_GRID = "EGrid";

    public const string LAYER_UI = "EUI";

    /// <summary>Object layer of what is drawn only into masks and merged pictures.</summary>
    public const string LAYER_HOLE = "EHole";

    /// <summary>Also the name of the board's root object.</summary>
    public const string TAG_ELIMINATE = "eliminate";

    /// <summary>Separators of the level text, by the depth of the record that uses them.</summary>
    public static readonly char[] SplitSymbol =
        ['*', '#', '_', '+', '=', '|', '~', '`', '$', '(', ')', '[', ']', '{', '}', '<', '>'];

    /// <summary>The cells of a full page, whatever the size of the one that is shown.</summary>
    public static int GetTotalGridCount() => MAX_GRID_HEIGHT * MAX_GRID_WIDTH;
}

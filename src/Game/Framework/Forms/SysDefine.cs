/*
 * Compile-time constants: the tag and node names by which UIMgr and UIMaskMgr find their places in
 * the root canvas, and a grey level and alpha, each from 0 to 1, for the kinds of mask that show
 * the panel.
 */
namespace UIFramework;

/// <summary>The names and colours that the root canvas and the forms agree on.</summary>
public static class SysDefine
{
    public const string SYS_PATH_CANVAS = "Canvas";
    public const string SYS_PATH_UIFORMS_CONFIG_INFO = "UIFormsConfigInfo";
    public const string SYS_TAG_CANVAS = "_TagCanvas";
    public const string SYS_NORMAL_NODE = "Normal";
    public const string SYS_FIXED_NODE = "Fixed";
    public const string SYS_POPUP_NODE = "PopUp";
    public const string SYS_SCRIPTMANAGER_NODE = "_ScriptMgr";
    public const float SYS_UIMASK_LUCENCY_COLOR_RGB = 0;
    public const float SYS_UIMASK_LUCENCY_COLOR_RGB_A = 0;
    public const float SYS_UIMASK_TRANS_LUCENCY_COLOR_RGB = 0;
    /// <summary>
    /// About 0.816; the f keeps the division from being an integer one, which would give 0.
    /// </summary>
    public const float SYS_UIMASK_TRANS_LUCENCY_COLOR_RGB_A = 208 / 255f;
    public const float SYS_UIMASK_IMPENETRABLE_COLOR_RGB = 0;
    public const float SYS_UIMASK_IMPENETRABLE_COLOR_RGB_A = 208 / 255f;
}

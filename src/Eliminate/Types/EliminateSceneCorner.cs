/*
 * Names the four corners of a scene; None is the default value.
 */
namespace EliminateModule;

public enum EliminateSceneCorner { None = 0, TopLeft = 1, TopRight = 2, BottomLeft = 3, BottomRight = 4 }

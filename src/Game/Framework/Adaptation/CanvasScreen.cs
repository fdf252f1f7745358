using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>The canvas that all forms lie on.</summary>
public sealed class CanvasScreen
{
    public static CanvasScreen GetInstance() => Scene.Current.Singleton<CanvasScreen>();

    public Canvas? MainCanvas => field = field.Living() ?? Scene.Current.FindByTag(SysDefine.SYS_TAG_CANVAS).FirstOrDefault()?.Get<Canvas>();

    /// <summary>In canvas units; 0 while there is none.</summary>
    public Vector2 CanvasSize => MainCanvas?.Object.Area?.Rect.Size ?? Vector2.Zero;

    /// <summary>The one that sees the forms.</summary>
    internal Camera View => field = field.Living() ?? Scene.Current.FindByTag("_TagUICamera")[0].Get<Camera>()!;
}

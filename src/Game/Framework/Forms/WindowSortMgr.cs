using Engine;

namespace UIFramework;

/// <summary>Keeps what lies on a window above the window's own canvas, for windows that the form manager doesn't look after.</summary>
public sealed class WindowSortMgr : Component
{
    private Canvas? _SelfCanvas;
    private (Canvas Canvas, int Above)[] _CanvasList = [];
    private (Renderer Renderer, int Above)[] renderers = [];

    /// <summary>The order of the window's canvas as it was last read.</summary>
    public int m_CanvasLayerNum { get; private set; } = -1;

    /// <summary>Remembers how far above the window everything lies.</summary>
    public void Init()
    {
        _SelfCanvas = Get<Canvas>();
        _CanvasList = [.. Object.GetAll<Canvas>().Where(canvas => canvas != _SelfCanvas).Select(static canvas => (canvas, canvas.SortingOrder))];
        renderers = [.. Object.GetAll<Renderer>().Select(static renderer => (renderer, renderer.SortingOrder))];
    }

    /// <param name="isForce">Does nothing before <see cref="Init"/>.</param>
    public void UpdateSortingLayer(bool isForce)
    {
        if (_SelfCanvas is null && !isForce) Init();
        if (_SelfCanvas is null) return;
        m_CanvasLayerNum = _SelfCanvas.SortingOrder;
        foreach (var (canvas, above) in _CanvasList) canvas.SortingOrder = m_CanvasLayerNum + above;
        foreach (var (renderer, above) in renderers) renderer.SortingOrder = m_CanvasLayerNum + above;
    }

    public void ForceUpdateSortingOrder() => UpdateSortingLayer(isForce: false);
}

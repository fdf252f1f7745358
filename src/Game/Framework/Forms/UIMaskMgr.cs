using Engine;

namespace UIFramework;

/// <summary>The dark panel behind the top pop-up. It catches what misses the pop-up.</summary>
public sealed class UIMaskMgr
{
    private const float DepthStep = 100;

    private readonly SceneObject _GoCanvasRoot;
    private readonly Camera? _UICamera;
    private readonly float _OriginalUICameralDepth;

    public UIMaskMgr()
    {
        _GoCanvasRoot = UIMgr.GetInstance().GetTraCanvasTransfrom();
        NodeHelper.AddChildNodeToParentNode(NodeHelper.FindTheChildNode(_GoCanvasRoot, SysDefine.SYS_SCRIPTMANAGER_NODE)!, new SceneObject("_UIMaskMgr"));
        _GoMaskPanel = NodeHelper.FindTheChildNode(_GoCanvasRoot, "_UIMaskPanel")!;
        _UICamera = Scene.Current.FindByTag("_TagUICamera").FirstOrDefault()?.Get<Camera>();
        if (_UICamera is null) Log.Warning("UI_Camera is Null!,Please Check!");
        else _OriginalUICameralDepth = _UICamera.Depth;
    }

    public SceneObject _GoMaskPanel { get; }

    public static UIMaskMgr GetInstance() => Scene.Current.Singleton<UIMaskMgr>();

    public void SetMaskWindow(SceneObject goDisplayUIForms, UIFormLucenyType lucenyType)
    {
        _GoCanvasRoot.SetAsLastSibling();
        var image = _GoMaskPanel.Get<Image>()!;
        switch (lucenyType)
        {
            case UIFormLucenyType.Lucency:
                Show(SysDefine.SYS_UIMASK_LUCENCY_COLOR_RGB, SysDefine.SYS_UIMASK_LUCENCY_COLOR_RGB_A);
                break;
            case UIFormLucenyType.Translucence:
                Show(SysDefine.SYS_UIMASK_TRANS_LUCENCY_COLOR_RGB, SysDefine.SYS_UIMASK_TRANS_LUCENCY_COLOR_RGB_A);
                break;
            case UIFormLucenyType.ImPenetrable:
                Show(SysDefine.SYS_UIMASK_IMPENETRABLE_COLOR_RGB, SysDefine.SYS_UIMASK_IMPENETRABLE_COLOR_RGB_A);
                break;
            case UIFormLucenyType.Pentrate:
                _GoMaskPanel.SetActive(false);
                break;
        }
        _GoMaskPanel.SetAsLastSibling();
        goDisplayUIForms.SetAsLastSibling();
        _GoMaskPanel.Get<Canvas>()!.SortingOrder = goDisplayUIForms.GetAll<Canvas>()[0].SortingOrder - 1;
        if (_UICamera is not null) _UICamera.Depth += DepthStep;

        void Show(float grey, float alpha)
        {
            _GoMaskPanel.SetActive(true);
            image.Color = new Color(grey, grey, grey, alpha);
            _GoMaskPanel.Find("dusk")?.SetActive(alpha > 0);
        }
    }

    public void CancelMaskWindow()
    {
        _GoCanvasRoot.SetAsFirstSibling();
        _GoMaskPanel.SetActive(false);
        if (_UICamera is not null) _UICamera.Depth = _OriginalUICameralDepth;
    }
}

/*
 * Keeps one mask panel just below the top pop-up and gives it a picture of the screen behind.
 * BaseUIForm drives it: Display calls Prepare before a dark form becomes active, then
 * SetMaskWindow; Hiding calls See while the form is still active, then CancelMaskWindow, and
 * SetMaskWindow again if another pop-up is still up. The picture travels in the form's Behind,
 * which SetMaskWindow and See read.
 */
using Engine;

namespace UIFramework;

/// <summary>The dark panel behind the top pop-up. It catches what misses the pop-up.</summary>
public sealed class UIMaskMgr
{
    private const float DepthStep = 100, FadeIn = 0.1f;
    private const string Unseen = "unseen";

    private readonly SceneObject _GoCanvasRoot;
    private readonly Camera? _UICamera;
    private readonly float _OriginalUICameralDepth;
    private readonly LeavingForm leaving;

    public UIMaskMgr()
    {
        // UIMgr comes first, because its constructor loads the canvas that the lookups below
        // search.
        _GoCanvasRoot = UIMgr.GetInstance().GetTraCanvasTransfrom();
        NodeHelper.AddChildNodeToParentNode(NodeHelper.FindTheChildNode(_GoCanvasRoot, SysDefine.SYS_SCRIPTMANAGER_NODE)!, new SceneObject("_UIMaskMgr"));
        _GoMaskPanel = NodeHelper.FindTheChildNode(_GoCanvasRoot, "_UIMaskPanel")!;
        leaving = _GoCanvasRoot.Find("leaving")!.Get<LeavingForm>()!;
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
                // Only the panel goes; sibling order, sorting order and camera depth below are
                // still set.
                _GoMaskPanel.SetActive(false);
                break;
        }
        _GoMaskPanel.SetAsLastSibling();
        goDisplayUIForms.SetAsLastSibling();
        // ReviseSortOrder puts a form 100 above the highest, so a form at 300 gets its mask at
        // 299, still above a form at 200.
        _GoMaskPanel.Get<Canvas>()!.SortingOrder = goDisplayUIForms.GetAll<Canvas>()[0].SortingOrder - 1;
        if (_UICamera is not null) _UICamera.Depth += DepthStep;

        void Show(float grey, float alpha)
        {
            _GoMaskPanel.SetActive(true);
            image.Color = new Color(grey, grey, grey, alpha);
            // With alpha 0 neither picture nor dusk shows, yet the active panel catches touches.
            // With a dark mask, dusk stands in when there is no picture.
            var behind = alpha > 0 ? goDisplayUIForms.Get<BaseUIForm>()?.Behind : null;
            _GoMaskPanel.Find("dusk")!.SetActive(alpha > 0 && behind is null);
            var backdrop = _GoMaskPanel.Find("backdrop")!;
            backdrop.SetActive(behind is not null);
            if (behind is not null) backdrop.Get<Image>()!.Sprite = LeavingForm.Whole(behind);
        }
    }

    /// <summary>A pop-up is about to come up: what the screen shows now will lie behind it, blurred.</summary>
    internal void Prepare(BaseUIForm form)
    {
        var picture = form.Behind ?? new RenderTexture(Screen.Width / 4, Screen.Height / 4);
        // Read before the leaving form is switched off below, since Darkness is 0 for an inactive
        // object.
        float darkness = leaving.Darkness;
        // The array fixes the list now: only what was active is switched on again.
        SceneObject[] going = [.. new[] { leaving.Object, _GoCanvasRoot.Find("dissolve")!, _GoMaskPanel }.Where(static item => item.ActiveSelf)]; // they don't belong there
        // Nor do other windows: only one at a time is seen. Nor counters that the form has itself.
        (SceneObject Item, string Layer)[] others =
            [.. UIMgr.GetInstance().Windows.Select(static window => window.Object).Concat(CountersOf(form)).Select(static item => (item, item.Layer))];
        foreach (var item in going) item.SetActive(false);
        foreach (var (item, _) in others) item.Layer = Unseen;
        picture.DrawBackdrop(Scene.Current);
        // An item listed twice still gets its own layer back, because each layer was noted before
        // the first change.
        foreach (var (item, layer) in others) item.Layer = layer;
        foreach (var item in going) item.SetActive(true);
        form.Behind = picture.Image is null ? null : picture;
        // The panel has its earlier state back here, so an active one means that a mask was
        // already up and needs no fade.
        if (_GoMaskPanel.ActiveSelf) return;
        leaving.GiveUpGround();
        _GoMaskPanel.KillTweens();
        // The new mask goes on from the darkness that the leaving form still had: at 0.6 it fades
        // from 0.6 to 1, without a flash of light between.
        _GoMaskPanel.Get<CanvasGroup>()!.Alpha = darkness;
        _GoMaskPanel.FadeTo(1, FadeIn);
    }

    /// <summary>What shows on the screen the same as the form's own counters.</summary>
    private static IEnumerable<SceneObject> CountersOf(BaseUIForm form) =>
        form.Object.GetAll<Steady>().SelectMany(static purse => purse.Object.Children).SelectMany(static counter => Scene.Current.FindByTag(counter.Tag))
            .SelectMany(static counter => counter.Walk());

    /// <summary>Lets the player see the form go.</summary>
    internal void See(BaseUIForm leaves) => leaving.Show(leaves, _GoMaskPanel.ActiveSelf && leaves.Darkens ? leaves.Behind : null);

    public void CancelMaskWindow()
    {
        _GoCanvasRoot.SetAsFirstSibling();
        _GoMaskPanel.SetActive(false);
        // Each SetMaskWindow adds 100, so the first depth is put back whole: after three calls,
        // 300 goes at once.
        if (_UICamera is not null) _UICamera.Depth = _OriginalUICameralDepth;
    }
}

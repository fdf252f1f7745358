/*
 * Gives a text a gold material and tells that material where the letters lie. SetText and OnCreate
 * both run Init, which fetches text and material, and then Fit, which measures and so needs the
 * content already set. SetText needs a Text on the object.
 */
using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>The golden name of players who have the season pass.</summary>
public sealed class GoldName : Component
{
    private Material? _golaNameMat;
    private Text? _txtComp;
    private bool _init;

    public void SetText(string content)
    {
        Init();
        _txtComp!.Content = content;
        Fit();
    }

    protected override void OnCreate()
    {
        if (_init) return;
        _init = true;
        Init();
        Fit();
    }

    private void Init()
    {
        _txtComp = Get<Text>();
        // A copy, since Fit writes this one text's measures into it.
        _golaNameMat = ResourcesMgr.GetInstance().LoadResource<Material>("Material/UIGoldName")?.Copy();
        if (_txtComp is not null) _txtComp.Material = _golaNameMat;
    }

    /// <summary>The gold spans the text, not the whole rectangle.</summary>
    private void Fit()
    {
        if (_golaNameMat is null || _txtComp is null || Object.Area is not { } _tRect) return;
        var pivot = _tRect.Pivot;
        // Borrowed for the measuring and put back below: with it a 200 by 40 rectangle gives the
        // border 0, 200, -20, 20.
        _tRect.Pivot = new Vector2(0, 0.5f);
        var size = _tRect.Rect.Size;
        _golaNameMat.SetVector("_Border", new Vector4(size.X * -_tRect.Pivot.X, size.X * (1 - _tRect.Pivot.X), size.Y * -_tRect.Pivot.Y, size.Y * (1 - _tRect.Pivot.Y)));
        // A text 120 wide in 200 gives 0.6; one that overflows stays at 1.
        _golaNameMat.SetFloat("_Range", size.X > 0 ? Math.Min(_txtComp.PreferredWidth / size.X, 1) : 1);
        _golaNameMat.SetFloat("_ExtraRange", 0.24f);
        _tRect.Pivot = pivot;
    }
}

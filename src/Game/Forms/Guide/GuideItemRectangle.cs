using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A step with a square hole in the dark. The dark fades in first; then hole, arrows and text appear.</summary>
public sealed class GuideItemRectangle : GuideItem
{
    private const float FadeTime = 0.35f; // longer than a page takes to turn

    private SceneObject? _MaskTagrget;
    private SceneObject? _ReverseCutoutTagrget;
    private SequenceAnimation? _sequenceAnimation;
    private float? dark;

    /// <summary>In seconds: something is to be seen before it grows dark.</summary>
    public float _Wait;

    /// <summary>The names of the targets.</summary>
    public string[] _GuideGameObj = [];

    /// <summary>Covers the whole screen.</summary>
    public Image _Mask = null!;

    /// <summary>The name of what the hole lies over.</summary>
    public string _GuideMask = "";

    /// <summary>There is a hole.</summary>
    public bool EnableGroupOne = true;
    public string GroupOneTitle = "矩形数据";

    /// <summary>The hole takes the size of what it lies over.</summary>
    public bool _RectAutomatic;

    /// <summary>Half the hole's size, when it isn't taken from there.</summary>
    public float _RectWidth;
    public float _RectHeight;

    /// <summary>Width of the soft edge.</summary>
    public float _RectFadeBorder = 15;
    public Material _RectMaterial = null!;

    public bool EnableGroupTwo = true;
    public string GroupTwoTitle = "其他数据";
    public ArrowParent[] _ArrowParent = [];
    public SceneObject? _Text;

    public bool EnableGroupThree;
    public string GroupThreeTitle = "图片扣取遮罩教程";

    /// <summary>The name of what the two pictures below are laid over.</summary>
    public string _ReverseCutoutPos = "";
    public SceneObject? _MaskImage;
    public SceneObject? _MaskImage2;

    public override void EnableGuideStep(Action action, Tables.Guide.Sheet1 sheet)
    {
        _Action = action;
        _Mask.Material = _RectMaterial = _RectMaterial.Copy(); // the file's own belongs to everybody
        var form = FindForm();
        if (form is not null)
        {
            SetHole(Vector2.Zero, Vector2.Zero, 0);
            Collect(form, _GuideGameObj);
            _MaskTagrget = FindLast(form, _GuideMask);
            _ReverseCutoutTagrget = FindLast(form, _ReverseCutoutPos);
        }

        float full = dark ??= _Mask.Color.A;
        Fade(0);
        _sequenceAnimation = new SequenceAnimation()
            .AppendInterval(_Wait)
            .Append(ToolsAnimation.DO(_Mask.Object, Fade, 0, full, FadeTime))
            .OnComplete(() =>
            {
                if (form is not null) LayOut();
                CutOut();
            });
        base.EnableGuideStep(action, sheet);
    }

    protected override void OnDisable() => _sequenceAnimation?.Kill();

    private void Fade(float alpha) => _Mask.Color = _Mask.Color.WithAlpha(alpha);

    private void LayOut()
    {
        if (_Copy)
            foreach (var target in _Tagrget.Values) CopyTarget(target);
        foreach (var arrow in _ArrowParent)
        {
            bool points = _Tagrget.TryGetValue(arrow.guideGameObj, out var target);
            arrow.arrowObject.SetActive(points);
            if (points) arrow.arrowObject.LocalPosition = new Vector3(PlaceOf(target!), 0) + arrow.offset;
        }
        if (_MaskTagrget.Exists() && EnableGroupOne)
        {
            var size = _RectAutomatic ? SizeOf(_MaskTagrget) / 2 - new Vector2(_RectFadeBorder) : new Vector2(_RectWidth, _RectHeight);
            SetHole(PlaceOf(_MaskTagrget), size, _RectFadeBorder);
        }
        _Text?.SetActive(true);
    }

    private void SetHole(Vector2 center, Vector2 halfSize, float border)
    {
        _RectMaterial.SetVector("_Center", new Vector4(center, 0, 0));
        _RectMaterial.SetFloat("_RectWidth", halfSize.X);
        _RectMaterial.SetFloat("_RectHeight", halfSize.Y);
        _RectMaterial.SetFloat("_SliderBorder", border);
    }

    /// <summary>The copy's click goes on with the lesson and does nothing else.</summary>
    private void CopyTarget(SceneObject target)
    {
        var copy = target.Copy(_Mask.Object);
        copy.LocalScale *= target.WorldScale / copy.WorldScale;
        copy.LocalPosition = new Vector3(PlaceOf(target), 0);
        copy.SetAsFirstSibling();
        if (!_CancelNextStep)
        {
            EventTriggerListener.Get(copy);
            foreach (var listener in copy.GetAll<EventTriggerListener>()) listener.onClick = Event;
        }
        _CopyList.Add(copy);
        foreach (var (text, shown) in copy.GetAll<Text>().Zip(target.GetAll<Text>())) text.Content = shown.Content;
    }

    private void CutOut()
    {
        if (!_ReverseCutoutTagrget.Exists() || _MaskImage is null || _MaskImage2 is null) return;
        var scale = _MaskImage.LocalScale * (_ReverseCutoutTagrget.WorldScale / _MaskImage.WorldScale);
        foreach (var picture in (SceneObject[])[_MaskImage, _MaskImage2])
        {
            picture.SetActive(true);
            picture.LocalPosition = new Vector3(PlaceOf(_ReverseCutoutTagrget), 0);
            picture.LocalScale = scale;
        }
    }

    private Vector2 SizeOf(SceneObject item)
    {
        var scale = item.WorldScale / Object.WorldScale;
        return item.Area!.Rect.Size * new Vector2(scale.X, scale.Y);
    }
}

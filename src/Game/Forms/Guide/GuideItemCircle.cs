using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>A step with a round hole in the dark.</summary>
public sealed class GuideItemCircle : GuideItem
{
    /// <summary>The names of the targets.</summary>
    public string[] _GuideGameObj = [];

    /// <summary>The name of what the hole lies over.</summary>
    public string _GuideMask = "";
    public float _CircleDiameter;

    /// <summary>Width of the soft edge.</summary>
    public float _CircleFadeBorder = 33.3f;
    public Material _CircleMaterial = null!;
    public SceneObject[] _ArrowParent = [];

    /// <summary>Stands below the hole.</summary>
    public SceneObject? _Text;

    /// <summary>Covers the whole screen.</summary>
    public Image _Mask = null!;

    private SceneObject? _MaskTagrget;

    public override void EnableGuideStep(Action action, Tables.Guide.Sheet1 sheet)
    {
        _Action = action;
        var hole = _CircleMaterial.Copy(); // the file's own belongs to everybody
        _Mask.Material = hole;
        hole.SetFloat("_CircleDiameter", _CircleDiameter);
        hole.SetFloat("_SliderBorder", _CircleFadeBorder);
        if (FindForm() is { } form)
        {
            Collect(form, _GuideGameObj);
            _MaskTagrget = FindLast(form, _GuideMask);
            if (_MaskTagrget is not null)
            {
                var center = PlaceOf(_MaskTagrget);
                hole.SetVector("_Center", new Vector4(center, 0, 0));
                if (_Text is not null) _Text.LocalPosition = new Vector3(center.X, center.Y - _Text.Area!.Height, 0);
            }
        }
        base.EnableGuideStep(action, sheet);
    }
}

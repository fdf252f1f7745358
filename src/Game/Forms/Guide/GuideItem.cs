using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A step of a lesson.</summary>
public abstract class GuideItem : BaseItem, IPointerFilter
{
    protected readonly Dictionary<string, SceneObject> _Tagrget = [];
    protected readonly List<SceneObject> _CopyList = [];
    protected Action? _Action;
    protected Tables.Guide.Sheet1? _GuideSheet;

    /// <summary>The form whose parts the step points at.</summary>
    public string _GuideWindowName = "";

    /// <summary>A click on the step itself also ends it.</summary>
    public bool _clickNext;

    /// <summary>Shows copies of the targets above the dark, so that their own buttons are not pressed.</summary>
    public bool _Copy;

    /// <summary>Clicks don't end the step, only <see cref="ProConst.MESSAGE_GUIDE_NEXT"/> does.</summary>
    public bool _CancelNextStep;

    public virtual bool Accepts(Vector2 screenPoint, Camera camera) => true;

    /// <param name="action">Called when the step has ended.</param>
    public virtual void EnableGuideStep(Action action, Tables.Guide.Sheet1 sheet) => (_Action, _GuideSheet) = (action, sheet);
}

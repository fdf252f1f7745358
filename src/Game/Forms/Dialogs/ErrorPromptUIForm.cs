using System.Numerics;
using Engine;
using UIFramework;

/// <summary>A line that rises and is gone. It keeps no touch away.</summary>
public sealed class ErrorPromptUIForm : BaseUIForm
{
    private const float Way = 300, Time = 1, Gap = 70;

    private SequenceAnimation? sequenceAnimation;

    public Text _Text = null!;

    /// <summary>Where it rises from.</summary>
    public SceneObject _Start = null!;

    /// <summary>Rises with the text on it.</summary>
    public SceneObject _Band = null!;

    /// <param name="str">Takes the place of {0} in the text of that number.</param>
    public void Init(int id, string str)
    {
        LanguageMgr.GetInstance().ShowText(id, _Text);
        Init(string.Format(_Text.Content, str));
    }

    public void Init(string str)
    {
        _Text.Content = str;
        Init();
    }

    public void Init()
    {
        sequenceAnimation?.Kill();
        _Start.LocalPosition = Vector3.Zero;
        _Band.LocalPosition = Vector3.Zero;
        sequenceAnimation = new SequenceAnimation().Append(ToolsAnimation.DOLocalMove(_Band, new Vector3(0, Way, 0), Time)).AppendCallback(CloseUIForm);
    }

    /// <summary>It rises up to the lower edge of that window, which stays free, instead of over the middle of the screen.</summary>
    public void StayBelow(RectArea window) => _Start.LocalPosition = new Vector3(0, Object.ToLocal(window.WorldCorners()[0]).Y - Gap - Way, 0);
}

using System.Numerics;
using Engine;
using UIFramework;

/// <summary>A line that rises and is gone. It keeps no touch away.</summary>
public sealed class ErrorPromptUIForm : BaseUIForm
{
    private const float Way = 300, Time = 1;

    private SequenceAnimation? sequenceAnimation;

    public Text _Text = null!;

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
        _Band.LocalPosition = Vector3.Zero;
        sequenceAnimation = new SequenceAnimation().Append(ToolsAnimation.DOLocalMove(_Band, new Vector3(0, Way, 0), Time)).AppendCallback(CloseUIForm);
    }
}

using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>A question with up to three buttons. There is one for all who ask; each answer closes it, unless it led to the next question.</summary>
public sealed class ConfirmUIForm : BaseUIForm
{
    private readonly Dictionary<SceneObject, Action?> answers = [];
    private Action? onCloseCallback;
    private int questions;

    public SceneObject _GreenButton = null!;
    public SceneObject _RedButton = null!;
    public SceneObject _BlueButton = null!;
    public Language _GreenButtonText = null!;
    public Language _RedButtonText = null!;
    public Language _BlueButtonText = null!;

    /// <summary>Holds the buttons side by side.</summary>
    public HorizontalLayout _Buttons = null!;
    public Language _Title = null!;
    public Language _Info = null!;
    public Skeleton _Bear = null!;

    /// <summary>Life, streak and balloon, side by side.</summary>
    public SceneObject[] _Lost = [];

    public override void Display()
    {
        base.Display();
        HideButtons();
    }

    /// <summary>Asks. The buttons that belong to the question are set afterwards.</summary>
    /// <param name="onClose">Also called when the player leaves without an answer.</param>
    public void SetInfo(int title, int info, Action? onClose = null)
    {
        questions++;
        HideButtons();
        onCloseCallback += onClose;
        _Title.LauguageID = title;
        _Info.LauguageID = info;
        _Bear.Set(0, "idle", loop: true);
        ShowPictures(LevelStake.None);
    }

    /// <summary>The news is bad, and the bear doesn't smile at it.</summary>
    public void Worry() => _Bear.Set(0, "nervous_2", loop: true);

    public void ShowLost(LevelStake lost)
    {
        Worry();
        ShowPictures(lost);
    }

    public void SetGreenButton(int languageID, Action? callBack = null) => Offer(_GreenButton, _GreenButtonText, languageID, callBack);

    public void SetRedButton(int languageID, Action? callBack = null) => Offer(_RedButton, _RedButtonText, languageID, callBack);

    public void SetBlueButton(int languageID, Action? callBack = null) => Offer(_BlueButton, _BlueButtonText, languageID, callBack);

    public override void OnClose()
    {
        int before = questions;
        var closed = onCloseCallback;
        onCloseCallback = null;
        answers.Clear();
        if (closed is not null) Guard.Run(closed);
        if (questions == before) CloseUIForm();
    }

    protected override void OnCreate()
    {
        foreach (var button in Buttons) RigisterButtonObjectEvent(button, Answer);
    }

    private void ShowPictures(LevelStake lost)
    {
        _Lost[0].Parent!.SetActive(lost != LevelStake.None);
        for (int i = 0; i < _Lost.Length; i++) _Lost[i].SetActive(lost.HasFlag((LevelStake)(1 << i)));
    }

    private SceneObject[] Buttons => [_GreenButton, _RedButton, _BlueButton];

    private void HideButtons()
    {
        foreach (var button in Buttons) button.SetActive(false);
    }

    private void Offer(SceneObject button, Language text, int words, Action? answer)
    {
        button.SetActive(true);
        text.LauguageID = words;
        answers[button] = answer;
        float scale = Math.Min(1, _Buttons.Object.Area!.Width / _Buttons.PreferredWidth);
        _Buttons.Object.LocalScale = new Vector3(scale, scale, 1);
    }

    private void Answer(SceneObject button)
    {
        int before = questions;
        var (answer, closed) = (answers.GetValueOrDefault(button), onCloseCallback);
        onCloseCallback = null;
        if (answer is not null) Guard.Run(answer);
        if (questions != before)
        {
            if (closed is not null) Guard.Run(closed);
            return;
        }
        onCloseCallback = closed;
        OnClose();
    }
}

using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>
/// A question with up to three buttons. There is one form for all who ask. A question that comes before the last one was answered lies
/// over it, like a card: each stays until the player has answered it.
/// </summary>
public sealed class ConfirmUIForm : BaseUIForm
{
    /// <summary>The last one lies on top.</summary>
    private readonly List<Question> questions = [];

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

    /// <summary>Asks. The buttons that belong to the question are set afterwards.</summary>
    /// <param name="onClose">Also called when the player leaves without an answer.</param>
    public void SetInfo(int title, int info, Action? onClose = null)
    {
        questions.Add(new Question(title, info, onClose));
        ShowQuestion();
    }

    /// <summary>The news is bad, and the bear doesn't smile at it.</summary>
    public void Worry()
    {
        questions[^1].Mood = "nervous_2";
        ShowQuestion();
    }

    public void ShowLost(LevelStake lost)
    {
        questions[^1].Lost = lost;
        Worry();
    }

    public void SetGreenButton(int languageID, Action? callBack = null) => Offer(_GreenButton, languageID, callBack);

    public void SetRedButton(int languageID, Action? callBack = null) => Offer(_RedButton, languageID, callBack);

    public void SetBlueButton(int languageID, Action? callBack = null) => Offer(_BlueButton, languageID, callBack);

    /// <summary>A question that has answered itself goes, and no other: the player may not have seen what lies over it.</summary>
    public void Withdraw(int info) => Leave(questions.FindLast(question => question.Info == info), null);

    public override void OnClose() => Leave(questions.LastOrDefault(), null);

    public override void Hiding()
    {
        questions.Clear();
        base.Hiding();
    }

    protected override void OnCreate()
    {
        foreach (var (button, _) in Buttons) RigisterButtonObjectEvent(button, pressed => Leave(questions[^1], questions[^1].Answers[pressed].Run));
    }

    private (SceneObject Button, Language Text)[] Buttons => [(_GreenButton, _GreenButtonText), (_RedButton, _RedButtonText), (_BlueButton, _BlueButtonText)];

    private void Offer(SceneObject button, int words, Action? answer)
    {
        questions[^1].Answers[button] = (words, answer);
        ShowQuestion();
    }

    private void ShowQuestion()
    {
        var question = questions[^1];
        _Title.LauguageID = question.Title;
        _Info.LauguageID = question.Info;
        _Bear.Set(0, question.Mood, loop: true);
        _Lost[0].Parent!.SetActive(question.Lost != LevelStake.None);
        for (int i = 0; i < _Lost.Length; i++) _Lost[i].SetActive(question.Lost.HasFlag((LevelStake)(1 << i)));
        foreach (var (button, text) in Buttons)
        {
            button.SetActive(question.Answers.TryGetValue(button, out var answer));
            if (button.ActiveSelf) text.LauguageID = answer.Words;
        }
        float scale = Math.Min(1, _Buttons.Object.Area!.Width / _Buttons.PreferredWidth);
        _Buttons.Object.LocalScale = new Vector3(scale, scale, 1);
    }

    /// <summary>What the answer does may ask the next question.</summary>
    private void Leave(Question? left, Action? answer)
    {
        if (left is not null) questions.Remove(left);
        if (answer is not null) Guard.Run(answer);
        if (left?.OnClose is { } closed) Guard.Run(closed);
        if (questions.Count > 0) ShowQuestion();
        else CloseUIForm();
    }

    private sealed record Question(int Title, int Info, Action? OnClose)
    {
        public string Mood { get; set; } = "idle";

        public LevelStake Lost { get; set; }

        public Dictionary<SceneObject, (int Words, Action? Run)> Answers { get; } = [];
    }
}

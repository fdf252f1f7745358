using Engine;
using MatchGame;
using UIFramework;

/// <summary>The player writes a name. Others see it, so the server has to take it before it counts.</summary>
public sealed class EnterNameUIForm : BaseUIForm
{
    private const int Shortest = 3, Longest = 15;

    // Tips
    private const int NotSaved = 823, Unfriendly = 841, OnlyLetters = 842, WrongLength = 845;

    private const float ShakeTime = 0.5f, ShakeWidth = 12;
    private const int Shakes = 3;

    private static readonly Color red = Color.Parse("#d8142c");

    private Action? _Action;
    private Color calm;
    private string corrected = "", offered = "";
    private bool _IsForce;
    private bool saving, untouched;

    public SceneObject _Btn = null!;
    public SceneObject _Close = null!;
    public InputField _InputField = null!;
    public RectArea _Panel = null!;

    /// <summary>Says what a name may be, and is red while the player has yet to heed it.</summary>
    public Text _Hint = null!;

    private static TeamServices Rules => ServiceMgr.Get<TeamServices>();

    /// <param name="isForce">Nobody gets out without a name, unless they have given one before.</param>
    /// <param name="action">Runs once there is a name.</param>
    public void Init(bool isForce, Action? action)
    {
        (_IsForce, _Action, saving) = (isForce, action, false);
        _Close.SetActive(!isForce);
        _Hint.Color = calm;
        string name = Account.GetUserNickName(base64DeCode: true), writable = Writable(name);
        _InputField.Content = offered = Rules.IsEnterRegex(writable) ? name : "";
        untouched = offered.Contains('-');
        Scene.Pointers.Select(_InputField.Object); // there is a keyboard: whoever comes here can write at once
        if (writable != name) _InputField.SelectAll(); // the name that everybody begins with is none to go on from
        if (!isForce || !DataMgr.GetObjectData<bool>(ProConst.DATA_HAS_THE_NAME_BEEN_MODIFIED)) return;
        CloseUIForm();
        action?.Invoke();
    }

    public override void Display()
    {
        base.Display();
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
    }

    public override void OnClose()
    {
        if (!_IsForce) CloseUIForm();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Btn, _ => Confirm());
        calm = _Hint.Color;
        _InputField.Changed += Correct;
        _InputField.Submitted += _ => Confirm();
    }

    /// <summary>The name that everybody begins with has a hyphen, which nobody can write.</summary>
    private static string Writable(string name) => name.Replace('-', ' ');

    private void Tell(int tip)
    {
        if (UIMgr.GetInstance().ShowUIForms<ErrorPromptUIForm>() is { } line)
        {
            line.Init(tip, "");
            line.StayBelow(_Panel);
        }
        if (tip is not (OnlyLetters or WrongLength)) return;
        _Hint.Color = red;
        _Hint.Object.KillTweens();
        Tween.Number(0, 1, ShakeTime, part => Shift(MathF.Sin(part * Shakes * MathF.Tau) * ShakeWidth * (1 - part)), _Hint.Object).Ease(Ease.Linear);

        void Shift(float x) => _Hint.Object.LocalPosition = _Hint.Object.LocalPosition with { X = x };
    }

    /// <summary>
    /// Leaves only what a name may hold: letters, digits and spaces. The name that was there may stay as it is. Too many spaces
    /// go at once only behind all else: between two of them a word may be about to come.
    /// </summary>
    private void Correct(string text)
    {
        if (text.Length > 0 && text != corrected) _Hint.Color = calm;
        if (text == offered) return;
        string written = untouched && text.Length >= offered.Length - 1 ? Writable(text) : text; // who writes on at that name is not to blame for its hyphen
        untouched = false;
        string allowed = string.Concat(written.Where(static letter => char.IsAsciiLetterOrDigit(letter) || letter == ' '));
        if (written.Length > 0 && !Rules.IsEnterRegex(written)) Tell(OnlyLetters);
        while (allowed == " " || allowed.EndsWith("  ", StringComparison.Ordinal)) allowed = allowed[..^1];
        if (allowed.Length > Longest) allowed = allowed[..Longest];
        if (allowed != text) _InputField.Content = corrected = allowed;
    }

    private void Confirm()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        if (saving) return;
        string name = string.Join(' ', _InputField.Content.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (!Rules.IsEnterLength(name, Shortest, Longest)) Refuse(WrongLength);
        else if (ServiceMgr.Get<DFAAlgorithm>().IsSensitiveWords(name)) Refuse(Unfriendly);
        else Save(name);
    }

    private void Refuse(int tip)
    {
        Tell(tip);
        _InputField.Content = "";
        Scene.Pointers.Select(_InputField.Object);
    }

    private void Save(string name)
    {
        saving = true;
        var values = new Dictionary<string, object> { [ProConst.DATA_USER_NICK_NAME] = Base64Helper.Base64Encode(name) };
        // Without an answer the old name stays, here too.
        ServiceMgr.Get<ServerService>().UserSaveData(values, isUserData: true, SaveObjectData: false, saved =>
        {
            if (saved) Account.SetUserNickName(name);
            else Tell(NotSaved);
            if (!saving) return; // the form was opened anew meanwhile
            saving = false;
            CloseUIForm();
            if (saved) _Action?.Invoke();
        });
    }
}

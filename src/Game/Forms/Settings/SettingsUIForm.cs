using Engine;
using MatchGame;
using UIFramework;

/// <summary>The main screen's last page: who the player is, sound, music and language.</summary>
public sealed partial class SettingsUIForm : BaseItem
{
    public SettingsSwitch _Sound = null!;
    public SettingsSwitch _Music = null!;
    public SceneObject _Language = null!;

    /// <summary>Names the language in use.</summary>
    public Language _LanguageText = null!;
    public Text _Name = null!;
    public SceneObject _NameEedit = null!;
    public HeadItem _Headitem = null!;

    private static SoundMgr Sounds => SoundMgr.GetInstance();

    protected override void OnCreate()
    {
        _Sound.Show(Sounds.GetVoice(), glides: false);
        _Music.Show(Sounds.GetMusic(), glides: false);
        RigisterButtonObjectEvent(_Sound.button, static _ => Press(() => Sounds.SetSound(!Sounds.GetVoice())));
        RigisterButtonObjectEvent(_Music.button, static _ => Press(() => Sounds.SetMusic(!Sounds.GetMusic())));
        ReceiveMessage(ProConst.MESSAGE_UPDATE_SOUND, _ => _Sound.Show(Sounds.GetVoice()));
        ReceiveMessage(ProConst.MESSAGE_UPDATE_MUSIC, _ => _Music.Show(Sounds.GetMusic()));

        ShowLanguage(null);
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE, ShowLanguage);
        RigisterButtonObjectEvent(_Language, static _ => Press(static () => UIMgr.GetInstance().ShowUIForms<LanguageUIForm>()));

        _Headitem.Init(redDot: false);
        RigisterButtonObjectEvent(_Headitem.Object, static _ => Press(static () => UIMgr.GetInstance().ShowUIForms<HeadUIForm>()?.Init(null)));
        ShowName(null);
        ReceiveMessage(ProConst.MESSAGE_NAME_UPDATE, ShowName);
        RigisterButtonObjectEvent(_NameEedit, static _ => UIMgr.GetInstance().ShowUIForms<EnterNameUIForm>()?.Init(isForce: false, null));
        OfferLogin();
    }

    private static void Press(Action action)
    {
        Sounds.PlayAudioEffect("UI_Btn");
        action();
    }

    private void ShowLanguage(object? value) => _LanguageText.LauguageID = LanguageBtn.NameOf(LanguageMgr.GetInstance().GetCrrLanguage());

    private void ShowName(object? value) => _Name.Content = Account.GetUserNickName(base64DeCode: true);
}

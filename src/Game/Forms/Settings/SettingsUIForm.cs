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
    public NameItem _Name = null!;
    public SceneObject _NameEedit = null!;
    public HeadItem _Headitem = null!;

    private static SoundMgr Sounds => SoundMgr.GetInstance();

    protected override void OnCreate()
    {
        _Sound.Show(Sounds.GetVoice(), glides: false);
        _Music.Show(Sounds.GetMusic(), glides: false);
        OnClick(_Sound.button, static () => Sounds.SetSound(!Sounds.GetVoice()));
        OnClick(_Music.button, static () => Sounds.SetMusic(!Sounds.GetMusic()));
        ReceiveMessage(ProConst.MESSAGE_UPDATE_SOUND, _ => _Sound.Show(Sounds.GetVoice()));
        ReceiveMessage(ProConst.MESSAGE_UPDATE_MUSIC, _ => _Music.Show(Sounds.GetMusic()));

        ShowLanguage(null);
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE, ShowLanguage);
        OnClick(_Language, static () => UIMgr.GetInstance().ShowUIForms<LanguageUIForm>());

        _Headitem.Init(redDot: false);
        OnClick(_Headitem.Object, static () => UIMgr.GetInstance().ShowUIForms<HeadUIForm>()?.Init(null));
        ShowName(null);
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, ShowName); // a paid pass makes it golden
        RigisterButtonObjectEvent(_NameEedit, static _ => UIMgr.GetInstance().ShowUIForms<EnterNameUIForm>()?.Init(isForce: false, null));
        OfferLogin();
    }

    private void ShowLanguage(object? value) => _LanguageText.LauguageID = LanguageBtn.NameOf(LanguageMgr.GetInstance().GetCrrLanguage());

    private void ShowName(object? value) => _Name.Init(Color.White, NameItem.Golden);
}

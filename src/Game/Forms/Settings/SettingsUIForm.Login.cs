using Engine;
using MatchGame;
using Nimbrel;
using UIFramework;

/// <summary>The social account that carries the progress to other devices, in builds that have one.</summary>
public sealed partial class SettingsUIForm
{
    public SceneObject _FacebookRoot = null!;
    public SceneObject _FBLogin = null!;
    public SceneObject _FBLogout = null!;

    protected override void OnDestroy()
    {
        Account.OnChannelLoginCompleted -= LoginChanged;
        base.OnDestroy();
    }

    private void OfferLogin()
    {
        Account.OnChannelLoginCompleted += LoginChanged;
        ShowLogin();
        OnClick(_FBLogin, () =>
        {
            GlobalLoadingUIForm.Show();
            Account.LoginWithFacebook(LoginEnded);
        });
        OnClick(_FBLogout, () =>
        {
            if (UIMgr.GetInstance().ShowUIForms<ConfirmUIForm>() is not { } question) return;
            question.SetInfo(228, 229);
            question.SetGreenButton(230, () =>
            {
                Account.Logout();
                StartGame.Reload();
            });
            question.SetRedButton(231);
        });
    }

    private void LoginChanged(string error, ChannelUserInfo? user) => ShowLogin();

    private void ShowLogin()
    {
        _FacebookRoot.SetActive(ProjectConfig.EnableFacebook);
        _FBLogin.SetActive(!Account.IsLogin());
        _FBLogout.SetActive(Account.IsLogin());
    }

    private void LoginEnded(int code, UserInfo? user)
    {
        GlobalLoadingUIForm.Close();
        if (code == Constants.code_200 && user is not null)
        {
            TemporaryData.Current.IsFBLogin = 1;
            Account.OverrideCloudArchive(user);
            StartGame.Reload();
            return;
        }
        Account.LogoutWithFacebook();
        Log.Warning($"登录失败->{code}");
        ShowLogin();
        if (UIMgr.GetInstance().ShowUIForms<ConfirmUIForm>() is not { } told) return;
        told.SetInfo(224, 225);
        told.SetBlueButton(223);
    }
}

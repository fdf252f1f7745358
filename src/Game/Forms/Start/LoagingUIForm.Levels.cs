using Engine;
using MatchGame;
using UIFramework;

/// <summary>New levels come first. Whatever goes wrong with them, the player can go on with those that are there.</summary>
public sealed partial class LoagingUIForm : IUpdate
{
    private const int CheckTime = 5;
    private const int Title = 1711, Words = 1712, TryAgain = 1713, PlayOn = 1714, Progress = 1701;

    private ConfirmUIForm? _networkConfirmUIForm;
    private bool isDownloading;
    private double nextOpenNoNetworkFormsTime;

    public Image fill = null!;
    public Text progressText = null!;
    public SceneObject progressBarRoot = null!;

    /// <summary>Seconds until a player who waits for the network is asked again.</summary>
    public float openNoNetworkFormsInterval = 2;

    private bool HasNetwork => Scene.Application.Reachability() != Reachability.None && !LevelUpdater.This.IsCutOff;

    private static double Now => Device.Current.Time.GetElapsedTime(0).TotalSeconds;

    void IUpdate.Update()
    {
        if (!isDownloading) return;
        if (HasNetwork) ClearConfirmUIForm();
        else if (_networkConfirmUIForm is null && Now >= nextOpenNoNetworkFormsTime) ShowNoNetworkTipsForms();
    }

    public void CheckLevelUpdate()
    {
        progressBarRoot.SetActive(false);
        SetProgress(0);
        LevelUpdater.This.CheckLevelUpdate((error, headers) =>
        {
            Log.Info($"关卡云更新检测完成->{error}, 云更个数->{headers?.Length}");
            if (!string.IsNullOrEmpty(error) || headers is not { Length: > 0 })
            {
                PreloadResources();
                return;
            }
            isDownloading = true;
            LevelUpdater.This.UnPauseDownload(); // it may have been left so before a soft restart
            LevelUpdater.This.StartLevelUpdate(headers, SetProgress, OnLevelUpdateFinished);
        }, CheckTime);
    }

    public void SetProgress(float progress)
    {
        Log.Info($"关卡云更进度->{progress}");
        fill.FillAmount = progress;
        progressText.Content = $"{LanguageMgr.GetInstance().GetLanguageStr(Progress)}: {progress * 100}%";
    }

    public void OnLevelUpdateFinished(string? error)
    {
        if (!isDownloading) return; // the player went on without them
        isDownloading = false;
        if (string.IsNullOrEmpty(error)) PreloadResources();
        else OpenLevelUpdateErrorTips();
    }

    /// <summary>Whoever leaves without an answer plays on.</summary>
    public void OpenLevelUpdateErrorTips()
    {
        ClearConfirmUIForm();
        bool again = false;
        Ask(() => again = true, null, () =>
        {
            if (again) CheckLevelUpdate();
            else PreloadResources();
        });
    }

    /// <summary>It closes by itself when the network returns; the download goes on meanwhile.</summary>
    public void ShowNoNetworkTipsForms() => _networkConfirmUIForm = Ask(null, () =>
    {
        LevelUpdater.This.PauseDownload();
        isDownloading = false;
        PreloadResources();
    }, () =>
    {
        _networkConfirmUIForm = null;
        nextOpenNoNetworkFormsTime = Now + openNoNetworkFormsInterval;
    });

    public void ClearConfirmUIForm() => _networkConfirmUIForm?.Withdraw(Words);

    private static ConfirmUIForm? Ask(Action? tryAgain, Action? playOn, Action left)
    {
        if (UIMgr.GetInstance().ShowUIForms<ConfirmUIForm>() is not { } form) return null;
        form.SetInfo(Title, Words, left);
        form.SetGreenButton(TryAgain, tryAgain);
        form.SetRedButton(PlayOn, playOn);
        return form;
    }
}

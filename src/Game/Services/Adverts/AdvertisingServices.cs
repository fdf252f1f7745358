using System.Text.Json;
using Engine;
using UIFramework;
using AdStrategyRow = MatchGame.Tables.AdStartegy.Local;

namespace MatchGame;

/// <summary>The game's single door to adverts: says whether a placement may offer one now, shows it, and passes on its reward.</summary>
public sealed class AdvertisingServices
{
    private const string RemoteRules = "default_ad_strategy_new";

    private DefaultAdStrategy _adStrategy = new();
    private AdSdkEvent? _Action;

    /// <summary>Once a run: a soft restart leaves it as it is.</summary>
    public void Init()
    {
        Advertising.Initialize();
        Advertising.OnVideoRewarded += VideoRewarded;
        Advertising.OnAdClosed += AdClosed;
        Advertising.OnAdLoadSucceeded += AdLoaded;

        _adStrategy = new DefaultAdStrategy();
        _adStrategy.Apply(ExcelMgr.GetInstance().GetList<AdStrategyRow>() ?? []);
        _adStrategy.playerLevel = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;
        _adStrategy.BeginDay();
        SdkUtils.This.WhenInitialized(ApplyRemoteRules);
    }

    /// <summary>Whether a video that pays a reward may be offered.</summary>
    public bool HasVideo(string page) => Advertising.HasVideo(page) && _adStrategy.HasVideo(page);

    /// <summary>How long that placement still rests after its last video.</summary>
    public TimeSpan Pause(string page) => _adStrategy.Pause(page);

    /// <param name="action">Grants the reward. It and the mark that the advert was seen are one write.</param>
    /// <param name="fail">Runs after the player has read that there is no advert.</param>
    public void ShowVideo(string page, AdSdkEvent? action, Action? fail = null)
    {
        if (Scene.Current.Pointers.IsHasty) return; // nobody has asked for one
        if (!HasVideo(page))
        {
            // Without the form nobody is kept waiting for it.
            if (UIMgr.GetInstance().ShowUIForms<FailUIForm>() is { } form) form.ADFail(fail);
            else fail?.Invoke();
            return;
        }
        _Action = action;
        Advertising.ShowVideo(page);
    }

    public bool HasInterstitial(string page) => Advertising.HasInterstitial(page) && _adStrategy.HasInterstitial(page);

    /// <summary>Not to those who bought their removal.</summary>
    public void ShowInterstitial(string page)
    {
        if (GameData.GetInstance().GetData(GameDataEnum.REMOVEADS) != 1) Advertising.ShowInterstitial(page);
    }

    /// <summary>Here an interstitial may come. Says whether one was due.</summary>
    public bool OfferInterstitial(string page)
    {
        AddFrequency(page);
        if (!HasInterstitial(page)) return false;
        ShowInterstitial(page);
        return true;
    }

    /// <summary>There was a chance for an interstitial. Callers tell this first, then ask.</summary>
    public void AddFrequency(string page) => _adStrategy.AddFrequency();

    /// <param name="level">The highest one open.</param>
    public void SetLevel(int level) => _adStrategy.playerLevel = level;

    private void VideoRewarded(AdSdkData adData)
    {
        using var together = DataMgr.Together();
        var action = _Action;
        _Action = null;
        // Whatever the reward's owner does, the advert was seen.
        Guard.Run(() => action?.Invoke(adData));
        _adStrategy.Count(adData);
    }

    private void AdClosed(AdSdkData adData)
    {
        if (adData.IsInterstitial()) _adStrategy.Count(adData);
    }

    private void AdLoaded(AdSdkData adData)
    {
        Log.Info($"广告加载成功（缓存成功）   点位 = {adData.page}");
        if (adData.IsVideo()) MessageCenter.SendMessage(ProConst.AD_LOAD_SUCCEEDED, adData.page);
    }

    private void ApplyRemoteRules()
    {
        string json = SdkUtils.This.GetOnlineParameters(RemoteRules);
        try
        {
            if (json.Length > 0 && Json.Read<List<AdStrategyRow>>(json) is { Count: > 0 } rows && rows.TrueForAll(static row => row?.page is not null))
            {
                _adStrategy.Apply(rows);
                Log.Info($"更新广告关控成功。json->{json}");
                return;
            }
            Log.Info($"更新广告关控失败。json->{json}");
        }
        catch (JsonException fault)
        {
            Log.Warning($"更新广告关控失败。json->{json}, error->{fault.Message}");
        }
    }
}

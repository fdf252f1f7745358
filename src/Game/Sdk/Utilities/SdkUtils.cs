using Engine;

namespace MatchGame;

/// <summary>Asks the publisher's agent about the device, the player's country and remote settings.</summary>
public sealed class SdkUtils : Component
{
    private readonly IUtilityAgent baseAgent = NativeAgents.Current.Utilities;

    public static SdkUtils This => Scene.Current.Singleton<State>().Made ??= new SceneObject("SdkUtils").Add<SdkUtils>();

    /// <summary>Remote settings are known from then on.</summary>
    public event SdkUtilsEvent? OnInitialized;

    public event SdkUtilsEvent? OnBackButtonClick;

    public bool IsInitialized { get; private set; }

    /// <summary>Empty when there is none of that name.</summary>
    public string GetOnlineParameters(string key) => baseAgent.getOnlineParameters(key);

    public string GetGeo() => baseAgent.getGeo();

    public bool IsEu() => baseAgent.isEu();

    public string GetDeviceUniqueID() => baseAgent.getGAID();

    public void SetPolicyResult(bool result) => baseAgent.setPolicyResult(result);

    public void OpenInAppReview() => baseAgent.rateUs();

    public string GetPlayerSourceNetwork() => baseAgent.getPlayerSourceNetwork();

    public string GetPlayerSourceCampaign() => baseAgent.getPlayerSourceCampaign();

    /// <summary>Acts as soon as remote settings are known: now, or when the agent says so.</summary>
    public void WhenInitialized(SdkUtilsEvent act)
    {
        if (IsInitialized) act();
        else OnInitialized += act;
    }

    protected override void OnCreate()
    {
        baseAgent.OnInitializedEvent += OnInitializedEvent;
        baseAgent.OnBackButtonClickCallBack += OnBackButtonClickCallBack;
    }

    protected override void OnDestroy()
    {
        baseAgent.OnInitializedEvent -= OnInitializedEvent;
        baseAgent.OnBackButtonClickCallBack -= OnBackButtonClickCallBack;
    }

    private void OnInitializedEvent(string nothing)
    {
        Log.Info("SdkUtils初始化成功回调");
        IsInitialized = true;
        OnInitialized?.Invoke();
    }

    private void OnBackButtonClickCallBack(string nothing)
    {
        Log.Info("back按钮点击回调");
        OnBackButtonClick?.Invoke();
    }

    private sealed class State
    {
        public SdkUtils? Made { get; set; }
    }
}

using UIFramework;

namespace MatchGame;

/// <summary>The paid time of the season pass.</summary>
public sealed class VipServices
{
    public void Init() { }

    public bool GetVip() => Saved is { vip: true };

    /// <summary>Seconds that are left of it.</summary>
    public double TimeVip() => Saved is { } saved ? Math.Max(0, TimeMgr.GetInstance().GetSubSeconds(saved.endDateTime, TimeMgr.GetInstance().GetDateTime()).TotalSeconds) : 0;

    private static VipServicesDate? Saved => DataMgr.GetObjectData<VipServicesDate>(ProConst.DATA_VIP);
}

namespace MatchGame;

/// <summary>The season pass.</summary>
public sealed class PassCheckServices
{
    private readonly PassCheckServicesData data = new();

    public void Init() { }

    public bool IsPopUp() => false;

    public void OpenPopUp() { }

    public void TutorialEnd() { }

    public bool IsEndPopUp() => false;

    public PassCheckServicesData GetPassCheckServicesData() => data;

    /// <summary>The paid track can be offered now.</summary>
    public bool IsVipShow() => false;
}

using Engine;

namespace MatchGame;

/// <summary>What a build without an advert agent says of its adverts. A scene may bring its own.</summary>
public sealed class AdSdkSettings : Component
{
    public AdSdkData adSdkData = new();

    public static AdSdkSettings Default => Scene.Current.Root.GetAll<AdSdkSettings>().FirstOrDefault() ?? new SceneObject("CommonSdk").Add<AdSdkSettings>();
}

using Engine;

namespace MatchGame;

/// <summary>
/// The outside services that the game talks to. These are a desktop's stand-ins; a program that has the real ones puts them in their
/// place. All answer with one text, on the game's thread, never inside the call that asked.
/// </summary>
public sealed class NativeAgents
{
    private readonly EventLog log = new();

    public static NativeAgents Current => Scene.Current.Singleton<NativeAgents>();

    public IAdvertAgent Adverts
    {
        get => field ??= new TestAdverts();
        set;
    }

    public IPurchaseAgent Purchases
    {
        get => field ??= new TestPurchases();
        set;
    }

    public ISocialLoginAgent SocialLogin
    {
        get => field ??= new NoSocialLogin();
        set;
    }

    public IUtilityAgent Utilities
    {
        get => field ??= new DesktopUtilities(log);
        set;
    }

    public IAttributionAgent Attribution
    {
        get => field ?? log;
        set;
    }

    public IAnalyticsAgent Analytics
    {
        get => field ?? log;
        set;
    }
}

namespace MatchGame;

/// <summary>Tells advertising networks what became of the players they brought.</summary>
public interface IAttributionAgent
{
    void trackEvent(string token);

    void logFirebaseEvent(string name);
}
